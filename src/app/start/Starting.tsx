import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Color } from '@/common/palette';

/** What shows before there is anything to show. */
export const Starting = () => (
  <View style={styles.starting}>
    <ActivityIndicator size="large" color={Color.skyShade01} />
  </View>
);

const styles = StyleSheet.create({
  starting: {
    alignItems: 'center',
    backgroundColor: Color.white,
    flex: 1,
    justifyContent: 'center',
  },
});
