/*
 * Lists study material as tiles, each of which opens its own screen. The fixed table `tiles` says
 * what a tile shows and where it leads; `Material` leaves out those that the institute's settings
 * do not switch on, and `MaterialItem` draws the rest. Texts and colours are stored as keys and
 * functions and are resolved only while drawing, so they follow the current language and theme.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { useAppNavigation } from '@/common/navigation';
import { type Colors, Opacity } from '@/common/palette';
import { Screen } from '@/common/screen';
import type { InstituteSettings } from '@/common/student';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { Text, Touchable } from '@/components/basics';
import { type TextKey, useText } from '@/localisation';
import { useAppSelector } from '@/store';

import { Heading } from './Heading';

type Tile = {
  name: TextKey;
  description: TextKey;
  image: number;
  /**
   * A function, because the table is built once, when the module loads, and the theme's colours
   * are known only inside a component.
   */
  ground(colors: Colors): string;
  /**
   * Only these screens are allowed, as a tile pushes its route without any params.
   */
  route:
    | 'TemplateScreen'
    | 'GrammarScreen'
    | 'PredictionScreen'
    | 'VocabBankCategoryScreen'
    | 'AudioSections';
  /** Shown when the institute has switched one of these on. */
  switches?: (keyof InstituteSettings)[];
};

/**
 * The order here is the order on the screen.
 */
const tiles: Tile[] = [
  {
    name: 'VEXA_116',
    description: 'VEXA_117',
    image: Images.whiteLabelTemplateLogo,
    ground: ({ pinkShade }) => pinkShade,
    route: Screen.TemplateScreen,
    switches: ['templates', 'templates_own'],
  },
  {
    name: 'VEXA_99',
    description: 'VEXA_120',
    image: Images.whiteLabelGrammarLogo,
    ground: ({ grayShade }) => grayShade,
    route: Screen.GrammarScreen,
    switches: ['grammer', 'grammer_own'],
  },
  {
    name: 'VEXA_118',
    description: 'VEXA_119',
    image: Images.whiteLabelPredictionLogo,
    ground: ({ yellowShadeLight }) => yellowShadeLight,
    route: Screen.PredictionScreen,
    switches: ['predictions_own'],
  },
  {
    name: 'VEXA_122',
    description: 'VEXA_121',
    image: Images.whiteLabelVocabBankLogo,
    // With no `switches`, this tile shows whatever the settings say.
    ground: ({ lightBlueShade }) => lightBlueShade,
    route: Screen.VocabBankCategoryScreen,
  },
  {
    name: 'VEXA_607',
    description: 'VEXA_609',
    image: Images.Mp3PlayIcon,
    // The opacity is appended to the text of the colour, so `redShadeF4` has to be in a form that
    // takes alpha digits at its end.
    ground: ({ redShadeF4 }) => `${redShadeF4}${Opacity[10]}`,
    route: Screen.AudioSections,
  },
];

/** What there is to study beside the questions. */
export function Material() {
  const styles = useStyles(myStyles);
  const t = useText();
  const navigation = useAppNavigation();
  const settings = useAppSelector(({ Auth }) => Auth.instituteInfo?.settings);
  return (
    <View style={styles.section}>
      <Heading>{t('WHITE_LABEL_10')}</Heading>
      {tiles.map((item) => {
        // One switch is enough: with `grammer` at '0' and `grammer_own` at '1' the grammar tile
        // shows, with both at '0' it does not. Only the string '1' counts as on. Until there are
        // settings, tiles with switches stay hidden.
        if (item.switches && !item.switches.some((name) => settings?.[name] === '1')) return null;
        // Each route occurs once in the table, which is what lets it serve as the key.
        return (
          <MaterialItem
            key={item.route}
            item={item}
            onPressItem={() => navigation.push(item.route)}
          />
        );
      })}
    </View>
  );
}

/**
 * Calls `useStyles` and `useTheme` itself, so the table's `ground` gets the colours of the theme
 * in use.
 */
function MaterialItem({ item, onPressItem }: { item: Tile; onPressItem(): void }) {
  const styles = useStyles(myStyles);
  const t = useText();
  const { colors } = useTheme();
  return (
    <Touchable
      onPress={onPressItem}
      style={[styles.tile, { backgroundColor: item.ground(colors) }]}
    >
      <Image source={item.image} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name}>{t(item.name)}</Text>
        <Text style={styles.description}>{t(item.description)}</Text>
      </View>
      <Image source={Images.arrowRight} style={styles.arrow} />
    </Touchable>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    section: { gap: space.m },
    tile: {
      alignItems: 'center',
      borderRadius: radius.m,
      flexDirection: 'row',
      gap: space.m,
      padding: space.m,
    },
    picture: { height: 50, resizeMode: 'contain', width: 50 },
    texts: { flex: 1, gap: space.xs },
    name: { fontFamily: Fonts.bold },
    description: { color: colors.blackShade20DM1, fontSize: textSize.label, lineHeight: 19 },
    arrow: {
      height: textSize.body,
      resizeMode: 'contain',
      tintColor: colors.blackDM1,
      width: textSize.body,
    },
  });
