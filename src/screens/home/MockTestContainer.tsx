/*
 * Shows up to two tiles, for full and for sectional mock tests, each only if the institute's
 * settings switch it on. The counts come from a request of their own through `useFreshData`, so
 * the tiles do not wait for them. A press first notes in the store which kind was chosen and then
 * opens the matching list.
 */
import { Image, StyleSheet, View } from 'react-native';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { mockTestStatistics } from '@/api/records/home';
import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { useAppNavigation } from '@/common/navigation';
import { Screen } from '@/common/screen';
import { radius, space, textSize, useTheme } from '@/common/theme';
import { Text, Touchable } from '@/components/basics';
import { useText } from '@/localisation';
import { useAppDispatch, useAppSelector } from '@/store';
import { MockTest } from '@/store/mockTest';

import { Heading } from './Heading';
import { useFreshData } from './useFreshData';

/**
 * Stands outside the component so that `useFreshData` gets the same function on every render; one
 * made inside would be new each time.
 */
const getMtSmtStatistics = () => ask(EndPoints.MtSmtStatistics, null, { read: mockTestStatistics });

/** The ways to the mock tests that the institute offers, with how many the student has taken. */
export function MockTestContainer() {
  const t = useText();
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const settings = useAppSelector(({ Auth }) => Auth.instituteInfo?.settings);
  // Undefined as long as there is no answer, in which case both tiles read 0/0. With 3 taken out
  // of 20, the first one reads 3/20, followed by the translated word.
  const counts = useFreshData(getMtSmtStatistics);

  return (
    <View style={styles.section}>
      <Heading>{t('VEXA_169')}</Heading>
      <View style={styles.tiles}>
        {settings?.mock_test === '1' && (
          <WhiteLabelMockItem
            item={{
              name: t('VEXA_475'),
              image: Images.whiteLabelFullMockLogo,
              backgroundColor: colors.pinkShadeF7,
              color: colors.black,
              taken: `${counts?.mock_test_taken ?? 0}/${counts?.total_mock_test ?? 0} ${t('VEXA_451')}`,
            }}
            onPressItem={() => {
              // Set before the push, so that the flag is already right when the new screen first
              // renders.
              dispatch(MockTest.actions.setIsMocktest(true));
              navigation.push(Screen.FullMockTestListScreen);
            }}
          />
        )}
        {settings?.section_mock_test === '1' && (
          <WhiteLabelMockItem
            item={{
              name: t('VEXA_424'),
              image: Images.whiteLabelSectionalLogo,
              backgroundColor: colors.blueShade2673,
              color: colors.white,
              taken: `${counts?.section_mock_taken ?? 0}/${counts?.total_section_mock_test ?? 0} ${t('VEXA_450')}`,
            }}
            onPressItem={() => {
              // Has to be reset here: the flag may still be true from an earlier press on the
              // other tile.
              dispatch(MockTest.actions.setIsMocktest(false));
              navigation.push(Screen.SectionalMockTestScreen);
            }}
          />
        )}
      </View>
    </View>
  );
}

type ItemProps = {
  /**
   * Texts and colours arrive ready to draw, so the tile needs neither the translations nor the
   * theme.
   */
  item: { name: string; image: number; backgroundColor: string; color: string; taken: string };
  onPressItem(): void;
};

const WhiteLabelMockItem = ({ item, onPressItem }: ItemProps) => (
  <Touchable onPress={onPressItem} style={[styles.tile, { backgroundColor: item.backgroundColor }]}>
    <Image source={item.image} style={styles.picture} />
    <View style={styles.texts}>
      <Text style={[styles.name, { color: item.color }]}>{item.name}</Text>
      <Text style={[styles.taken, { color: item.color }]}>{item.taken}</Text>
    </View>
  </Touchable>
);

/**
 * Both tiles have `flex: 1`: they share the row equally, and a single one fills it. As a row
 * stretches its children to one height, `space-between` keeps the counts at the bottom even when
 * one name wraps.
 */
const styles = StyleSheet.create({
  section: { gap: space.m },
  tiles: { flexDirection: 'row', gap: space.m },
  tile: { borderRadius: radius.m, flex: 1, gap: space.m, padding: space.m },
  picture: { height: 36, resizeMode: 'contain', width: 36 },
  texts: { flex: 1, gap: space.xs, justifyContent: 'space-between' },
  name: { fontFamily: Fonts.bold },
  taken: { fontFamily: Fonts.medium, fontSize: textSize.label },
});
