import { useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { StrategyVideo } from '@/api/records/study';
import { Const } from '@/common/constants';
import { Fonts } from '@/common/fonts';
import { useAppNavigation, useParams } from '@/common/navigation';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { useScreenEvent } from '@/common/useScreenEvent';
import { VideoUrl } from '@/common/utility/files';
import { AppButtonHeader } from '@/components/AppButtonHeader';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView, Text, Touchable } from '@/components/basics';
import { Html } from '@/components/Html';
import { useText } from '@/localisation';
import { Video } from '@/platform/video';

import { sectionCategories } from './useStrategies';
import { VideoCard } from './VideoCard';

/** Shared links have more behind the id. */
const idOf = (video: StrategyVideo) => VideoUrl(video)?.[1]?.replace(/[^\w-].*/, '');

/** One video with its description, and the way to those of another section. */
export function StrategiesDetailsScreen() {
  useScreenEvent(Const.analytics.StrategiesDetailsScreen);
  const styles = useStyles(myStyles);
  const t = useText();
  const { width } = useWindowDimensions();
  const { videoData } = useParams('StrategiesDetailsScreen');
  const id = idOf(videoData);
  return (
    <AppContainer>
      <AppButtonHeader isWhiteLabel isImageVisible={false} title={t('VEXA_355')} />
      <ScrollView contentContainerStyle={styles.page}>
        <Categories />
        {id ? <Player id={id} /> : <VideoCard video={videoData} />}
        <Html html={videoData.video_main_content} width={width - 2 * space.l} />
      </ScrollView>
    </AppContainer>
  );
}

function Categories() {
  const styles = useStyles(myStyles);
  const t = useText();
  const navigation = useAppNavigation();
  const { selectedCategoriesType = 0, selectCategories } = useParams('StrategiesDetailsScreen');

  function choose(place: number) {
    if (!navigation.isFocused()) return; // a second tap while the screen leaves
    selectCategories?.(place);
    navigation.goBack();
  }

  return (
    <View style={styles.categories}>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('VEXA_268')}
      </Text>
      <View accessibilityRole="radiogroup" style={styles.chips}>
        {sectionCategories.map(({ nameKey }, place) => {
          const isChosen = place === selectedCategoriesType;
          return (
            <Touchable
              key={nameKey}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => choose(place)}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              <Text style={[styles.label, isChosen && styles.onColor]}>{t(nameKey)}</Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/** Busy until the player is there. The way back stays free meanwhile. */
function Player({ id }: { id: string }) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const [isReady, setReady] = useState(false);
  return (
    <View style={styles.player}>
      <Video id={id} onReady={() => setReady(true)} />
      {!isReady && (
        <ActivityIndicator
          size="large"
          color={colors.skyShade01DM2}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    page: { gap: space.l, padding: space.l },
    categories: { gap: space.s },
    heading: { fontFamily: Fonts.semi_bold },
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
    chip: {
      alignItems: 'center',
      borderColor: colors.skyShade01DM2,
      borderRadius: radius.round,
      borderWidth: 1,
      flexBasis: '22%',
      flexGrow: 1,
      justifyContent: 'center',
      minHeight: touchSize,
      paddingHorizontal: space.xs,
    },
    chosen: { backgroundColor: colors.skyShade01DM2 },
    label: { fontFamily: Fonts.medium, fontSize: textSize.label },
    onColor: { color: colors.white },
    player: {
      aspectRatio: 16 / 9,
      backgroundColor: colors.black,
      borderRadius: radius.m,
      overflow: 'hidden',
    },
  });
