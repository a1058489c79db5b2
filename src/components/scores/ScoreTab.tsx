import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, textSize, touchSize, useStyles } from '@/common/theme';
import { useText } from '@/localisation';
import { useAppSelector } from '@/store';

import { Text, Touchable } from '../basics';
import { useSectionColor } from '../taskType';
import { Forum } from './forum/Forum';
import { CommunityScore, MyScore } from './lists/ScoreLists';

const tabs = [
  { Body: Forum, label: 'VEXA_412', feature: 'forum' },
  { Body: MyScore, label: 'VEXA_161', feature: undefined },
  { Body: CommunityScore, label: 'VEXA_162', feature: 'community_score' },
] as const;
const [forum, own] = tabs;

/** What has become of the open question: the student's scores, everybody's, and what is said about it. */
export function ScoreTab() {
  const styles = useStyles(myStyles);
  const t = useText();
  const color = useSectionColor();
  const settings = useAppSelector(({ Auth }) => Auth.instituteInfo?.settings);
  const [chosen, onPressTab] = useState<(typeof tabs)[number]>(own);
  const offered = tabs.filter(({ feature }) => !feature || settings?.[feature] === '1');

  const reports = useAppSelector((state) => state.ActiveQuestion.appearLength);
  const [known, setKnown] = useState(reports);
  if (reports !== known) {
    setKnown(reports);
    // A new report from the exam stands there.
    if (reports > known && offered.includes(forum)) onPressTab(forum);
  }

  return (
    <>
      <View accessibilityRole="tablist" style={styles.strip}>
        {offered.map((tab) => {
          const isChosen = tab === chosen;
          const label = t(tab.label);
          return (
            <Touchable
              key={tab.label}
              accessibilityRole="tab"
              aria-selected={isChosen}
              onPress={() => onPressTab(tab)}
              style={[
                styles.tab,
                label.includes(' ') && styles.breakable,
                isChosen && { borderColor: color },
              ]}
            >
              <Text style={[styles.label, isChosen && [styles.chosen, { color }]]}>{label}</Text>
            </Touchable>
          );
        })}
      </View>
      <chosen.Body />
    </>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    strip: {
      borderBottomWidth: 1,
      borderColor: colors.lightGrayColorDM1,
      flexDirection: 'row',
      gap: space.l,
    },
    tab: {
      borderBottomWidth: 3,
      borderColor: colors.transparent,
      justifyContent: 'center',
      minHeight: touchSize,
    },
    /** Long labels break between their words, never within one. */
    breakable: { flexShrink: 1 },
    label: { color: colors.themeGrayDM1, fontFamily: Fonts.medium, fontSize: textSize.label },
    chosen: { fontFamily: Fonts.bold },
  });
