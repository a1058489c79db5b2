import { Image, StyleSheet } from 'react-native';

import { Images } from '@/common/images';
import { useAppNavigation } from '@/common/navigation';
import type { Colors } from '@/common/palette';
import { Screen } from '@/common/screen';
import { radius, space, touchSize, useStyles } from '@/common/theme';
import { Text, Touchable } from '@/components/basics';
import { useText } from '@/localisation';

/** Looks like a search field, and opens the search. */
export function Search() {
  const styles = useStyles(myStyles);
  const t = useText();
  const navigation = useAppNavigation();
  return (
    <Touchable onPress={() => navigation.push(Screen.SearchScreen)} style={styles.pill}>
      <Text style={styles.text}>{t('VEXA_201')}</Text>
      <Image source={Images.whiteLabelSearch} style={styles.icon} />
    </Touchable>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    pill: {
      alignItems: 'center',
      backgroundColor: colors.primaryShadeLight,
      borderRadius: radius.round,
      flexDirection: 'row',
      justifyContent: 'space-between',
      minHeight: touchSize + space.xs,
      paddingHorizontal: space.l,
    },
    text: { color: colors.blackDM3 },
    icon: { height: 20, resizeMode: 'contain', tintColor: colors.blackDM1, width: 20 },
  });
