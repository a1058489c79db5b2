import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { type Colors, Opacity } from '@/common/palette';
import { Screen } from '@/common/screen';
import type { InstituteSettings } from '@/common/student';
import { radius, space, textSize, touchSize, useStyles } from '@/common/theme';
import { Text, Touchable } from '@/components/basics';
import { useText } from '@/localisation';
import { useAppSelector } from '@/store';

type Tab = {
  image: number;
  label: 'VEXA_281' | 'VEXA_282' | 'VEXA_283' | 'VEXA_284';
  route: string;
  /** Shown when the institute has switched one of these on. */
  switches?: (keyof InstituteSettings)[];
};

/** In the order of the navigator's routes. */
const tabs: Tab[] = [
  { image: Images.whiteLabelBottomHome, label: 'VEXA_281', route: Screen.WhiteLabelHomeScreen },
  {
    image: Images.whiteLabelBottomVideo,
    label: 'VEXA_283',
    route: Screen.StrategiesScreen,
    switches: ['strategy_videos', 'strategy_videos_own'],
  },
  {
    image: Images.whiteLabelBottomBook,
    label: 'VEXA_282',
    route: Screen.StudyPlanScreen,
    switches: ['study_plan'],
  },
  { image: Images.whiteLabelBottomAccount, label: 'VEXA_284', route: Screen.WhiteLabelAccount },
];

/** The bar at the bottom of the main tabs. */
export function AppTabView({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  const styles = useStyles(myStyles);
  const t = useText();
  const { bottom } = useSafeAreaInsets();
  const settings = useAppSelector(({ Auth }) => Auth.instituteInfo?.settings);

  return (
    <View
      accessibilityRole="tablist"
      style={[styles.bar, { paddingBottom: Math.max(bottom, space.s) }]}
    >
      {tabs.map(({ image, label, route, switches }, position) => {
        if (switches && !switches.some((name) => settings?.[name] === '1')) return null;
        const selected = position === state.index;
        return (
          <Touchable
            key={route}
            accessibilityRole="tab"
            aria-selected={selected}
            accessibilityLabel={t(label)}
            onPress={() => navigation.navigate(route)}
            style={[styles.tab, !selected && styles.resting]}
          >
            <View style={[styles.circle, selected && styles.selectedCircle]}>
              <Image source={image} style={[styles.image, selected && styles.selectedImage]} />
            </View>
            <Text numberOfLines={2} style={[styles.label, selected && styles.selectedLabel]}>
              {t(label)}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    bar: {
      backgroundColor: colors.whiteDM4,
      borderTopLeftRadius: radius.l,
      borderTopRightRadius: radius.l,
      boxShadow: `0 0 5px ${colors.blackDM1}${Opacity[20]}`,
      flexDirection: 'row',
      marginTop: -radius.l, // the page shows behind the corners
      paddingHorizontal: space.s,
      paddingTop: space.s,
    },
    tab: { alignItems: 'center', flex: 1, gap: space.xs / 2, minHeight: touchSize },
    resting: { opacity: 0.5 },
    circle: {
      alignItems: 'center',
      borderRadius: radius.round,
      height: space.xxl,
      justifyContent: 'center',
      width: space.xxl,
    },
    selectedCircle: { backgroundColor: colors.skyShade01DM2 },
    image: {
      height: textSize.heading,
      resizeMode: 'contain',
      tintColor: colors.blackDM1,
      width: textSize.heading,
    },
    selectedImage: { tintColor: colors.white },
    label: { fontFamily: Fonts.medium, fontSize: textSize.small, textAlign: 'center' },
    selectedLabel: { color: colors.skyShade01DM2 },
  });
