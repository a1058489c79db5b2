import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Color } from '@/common/palette';
import { useTheme } from '@/common/theme';

/** What shows before there is anything to show. */
export const Starting = ({ ground = Color.white }: { ground?: string }) => (
  <View style={[styles.starting, { backgroundColor: ground }]}>
    <ActivityIndicator size="large" color={Color.skyShade01} />
  </View>
);

/** The same once the student's theme is known: no white flash in the dark. */
export const Opening = () => <Starting ground={useTheme().colors.whiteDM2} />;

const styles = StyleSheet.create({
  starting: {
    alignItems: 'center',
    flex: 1,
    justifyContent: 'center',
  },
});
