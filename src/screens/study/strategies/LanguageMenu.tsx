import { Image, StyleSheet, View } from 'react-native';

import type { StrategyLanguage } from '@/api/records/study';
import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import type { Colors } from '@/common/palette';
import { space, textSize, touchSize, useStyles } from '@/common/theme';
import { capitalizeWordFirstCharacter } from '@/common/utility/text';
import { Text } from '@/components/basics';
import { PopupMenu } from '@/components/PopupMenu';

type Props = {
  languages: StrategyLanguage[];
  language?: StrategyLanguage;
  pick(language: StrategyLanguage): void;
};

const nameOf = ({ lang_name }: StrategyLanguage) => capitalizeWordFirstCharacter(lang_name);

/** The language that is spoken in the videos. */
export function LanguageMenu({ languages, language, pick }: Props) {
  const styles = useStyles(myStyles);
  if (!language) return null;
  const items = languages.map((each) => ({
    label: nameOf(each),
    selected: each.id === language.id,
    onPress: () => pick(each),
  }));
  return (
    <PopupMenu items={items}>
      <View style={styles.button}>
        <Image source={Images.language} style={styles.icon} />
        <Text numberOfLines={1} style={styles.name}>
          {nameOf(language)}
        </Text>
        <Image source={Images.arrowDown} style={styles.arrow} />
      </View>
    </PopupMenu>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    button: { alignItems: 'center', flexDirection: 'row', gap: space.xs, minHeight: touchSize },
    icon: { height: 20, resizeMode: 'contain', tintColor: colors.blackDM1, width: 20 },
    name: { fontFamily: Fonts.medium, fontSize: textSize.label, maxWidth: 96 },
    arrow: { height: 10, resizeMode: 'contain', tintColor: colors.blackDM1, width: 10 },
  });
