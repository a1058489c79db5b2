import Slider from '@react-native-community/slider';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { type Colors, sectionColor } from '@/common/palette';
import { radius, space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { AppBottomSheet } from '@/components/AppBottomSheet';
import { Text, Touchable } from '@/components/basics';
import { IconButton } from '@/components/IconButton';
import { useText } from '@/localisation';
import { useAppDispatch, useAppSelector } from '@/store';
import { changePlayback } from '@/store/playbackActions';

const choices = [
  { times: 2, key: 'VEXA_614' },
  { times: 3, key: 'VEXA_615' },
  { times: 5, key: 'VEXA_616' },
] as const;

type Props = { isVisible: boolean; onRequestClose(): void };

/** How often each question plays, and how long the pause after it is. */
export function AudioOptionModal({ isVisible, onRequestClose }: Props) {
  const styles = useStyles(myStyles);
  const theme = useTheme();
  const { activeIndex = 0 } = useAppSelector((state) => state.AudioSections.selectedSection);
  const color = sectionColor(theme, activeIndex);
  return (
    <AppBottomSheet visible={isVisible} onClose={onRequestClose} disableClose>
      <View style={styles.sheet}>
        <IconButton
          image={Images.cancel_round}
          label="Close"
          onPress={onRequestClose}
          style={styles.close}
        />
        <Repetitions color={color} />
        <Interval color={color} />
      </View>
    </AppBottomSheet>
  );
}

function Repetitions({ color }: { color: string }) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const t = useText();
  const dispatch = useAppDispatch();
  const inForce = useAppSelector((state) => state.AudioSections.totalRepeatCountForTrack);
  const choose = (times: number) =>
    dispatch(
      changePlayback({
        isRepeatCurrentTrackForTwoTimes: times === 2,
        isRepeatCurrentTrackForThreeTimes: times === 3,
        isRepeatCurrentTrackForFiveTimes: times === 5,
        totalRepeatCountForTrack: times,
      }),
    );
  return (
    <View style={styles.row}>
      {choices.map(({ times, key }) => {
        const isChosen = times === inForce;
        return (
          <Touchable
            key={key}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => choose(isChosen ? 1 : times)}
            style={styles.choice}
          >
            <View style={[styles.disc, isChosen && { backgroundColor: color }]}>
              <Image
                source={Images.Repeat}
                tintColor={isChosen ? colors.white : colors.blackDM1}
                style={styles.icon}
              />
            </View>
            <Text style={styles.label}>{t(key)}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const LONGEST = 60;

function Interval({ color }: { color: string }) {
  const styles = useStyles(myStyles);
  const t = useText();
  const dispatch = useAppDispatch();
  const inForce = useAppSelector((state) => state.AudioSections.plackBackIntervalBetweenTwoAudio);
  const [dragged, setDragged] = useState<number>();
  const shown = dragged ?? inForce;
  const ends = [styles.label, { color }];
  return (
    <View>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('VEXA_610')}
      </Text>
      <View style={styles.scale}>
        <View style={[styles.marker, { left: `${(shown / LONGEST) * 100}%` }]}>
          <Text style={[styles.bubble, { backgroundColor: color }]}>{shown} sec</Text>
          <Image source={Images.Polygon} tintColor={color} style={styles.pointer} />
        </View>
      </View>
      <Slider
        accessibilityLabel={t('VEXA_610')}
        value={inForce}
        maximumValue={LONGEST}
        step={1}
        onValueChange={setDragged}
        onSlidingComplete={(seconds) => {
          setDragged(undefined);
          dispatch(changePlayback({ plackBackIntervalBetweenTwoAudio: seconds }));
        }}
        minimumTrackTintColor={color}
        thumbTintColor={color}
        style={styles.slider}
      />
      <View style={styles.row}>
        <Text style={ends}>0 sec</Text>
        <Text style={ends}>{LONGEST} sec</Text>
      </View>
    </View>
  );
}

const THUMB = 20;

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    sheet: { gap: space.l, paddingHorizontal: space.xl },
    close: { alignSelf: 'flex-end', marginRight: -space.m, marginVertical: -space.m },
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    choice: { alignItems: 'center', flex: 1, gap: space.xs },
    disc: {
      alignItems: 'center',
      borderRadius: radius.round,
      height: touchSize,
      justifyContent: 'center',
      width: touchSize,
    },
    icon: { height: 24, resizeMode: 'contain', width: 24 },
    label: { fontFamily: Fonts.medium, fontSize: textSize.small, textAlign: 'center' },
    heading: { fontFamily: Fonts.bold },
    /** As wide as the way of the slider's knob. */
    scale: { height: 44, marginHorizontal: THUMB / 2 },
    marker: { alignItems: 'center', bottom: 0, marginLeft: -40, position: 'absolute', width: 80 },
    bubble: {
      borderRadius: radius.s,
      color: colors.white,
      fontFamily: Fonts.semi_bold,
      fontSize: textSize.small,
      overflow: 'hidden',
      paddingHorizontal: space.s,
      paddingVertical: space.xs,
    },
    pointer: { height: 10, marginTop: -3, width: 12 },
    slider: { height: touchSize },
  });
