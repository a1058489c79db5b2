import { StyleSheet, View } from 'react-native';

import type { MockTestAnalytics } from '@/api/records/analytics';
import { Const } from '@/common/constants';
import { sectionColor } from '@/common/palette';
import type { SectionIndex } from '@/common/taskTypes';
import { space, textSize, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import { CollapsableView } from '@/components/CollapsableView';
import { useText } from '@/localisation';

import { EachModuleTimeWithModuleName } from '../widgets/EachModuleTimeWithModuleName';
import { ModuleTimer } from '../widgets/ModuleTimer';
import { footnote, sectionTimes, totalTime } from './report';

type Props = { analytics: MockTestAnalytics; section?: SectionIndex };

/** Where the time of the test went. */
export function TimeTakenForTest({ analytics, section }: Props) {
  const t = useText();
  const theme = useTheme();
  const tasks = Const.mtAndSMTSectionFillTime(theme.colors);
  const rows = Object.entries(analytics.individualTimeSpentFormat).flatMap(([key, time]) => {
    const task = tasks[key];
    const fillCount = task && analytics.fillTime[task.fillKey];
    return task && fillCount !== undefined ? [{ ...task, key, time, fillCount }] : [];
  });
  const note = footnote(analytics, section);
  return (
    <CollapsableView
      title={`Time Taken : ${totalTime(analytics)}`}
      isCollapseViewVisible={false}
      childrenContainerStyle={styles.body}
    >
      {rows.map(({ key, time, name, index, fillCount }) => (
        <EachModuleTimeWithModuleName
          key={key}
          moduleName={name}
          fillCount={fillCount}
          color={sectionColor(theme, index)}
          timeTaken={time}
        />
      ))}
      <Text style={styles.note}>{t('VEXA_729')}</Text>
      <View style={styles.tiles}>
        {sectionTimes(analytics, section).map((tile) => (
          <ModuleTimer key={tile.section} {...tile} />
        ))}
      </View>
      {note && <Text style={styles.note}>{t(note)}</Text>}
    </CollapsableView>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.m },
  note: { fontSize: textSize.small },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
});
