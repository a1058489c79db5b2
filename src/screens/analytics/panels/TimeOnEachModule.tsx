import { StyleSheet, View } from 'react-native';

import { EndPoints } from '@/api/endPoints';
import { averageTimeSpent } from '@/api/records/analytics';
import { APICall } from '@/api/request';
import { Fonts } from '@/common/fonts';
import { sectionColor } from '@/common/palette';
import { optional } from '@/common/read';
import { offeredTypes, sectionIndexes, sections } from '@/common/taskTypes';
import { space, textSize, useTheme } from '@/common/theme';
import { Text } from '@/components/basics';
import { TimeSpentOnEachModuleSkeleton } from '@/components/skeletons/analytics';
import { useText } from '@/localisation';
import { useStudent } from '@/store/student';

import { Panel } from '../Panel';
import { EachModuleTimeWithModuleName } from '../widgets/EachModuleTimeWithModuleName';
import { ModuleTimer } from '../widgets/ModuleTimer';

/** The figures stand beside the code of this answer, and count whatever the code. */
async function load(dayFilter: number) {
  const { statusCode, data } = await APICall(
    'post',
    { dayFilter },
    EndPoints.analyticsAverageTimeSpent,
  );
  const times = statusCode === 200 ? optional(averageTimeSpent)(data) : undefined;
  return times && { data: times };
}

const noTime = '00:00';

/** Where the student's time went: for each task, for each section, and in all. */
export function TimeOnEachModule() {
  const t = useText();
  const theme = useTheme();
  const pteMode = useStudent(({ pte_mode }) => pte_mode);
  return (
    <Panel
      title={t('VEXA_719')}
      load={load}
      daysArray={[1, 7, 15, 30]}
      placeholder={<TimeSpentOnEachModuleSkeleton />}
    >
      {({ all_questions, module, totalTime }) => (
        <>
          {offeredTypes(pteMode).map(({ type, nameKey, activeIndex }) => (
            <EachModuleTimeWithModuleName
              key={type}
              moduleName={t(nameKey)}
              color={sectionColor(theme, activeIndex)}
              fillCount={all_questions[type]?.fillTime}
              timeTaken={all_questions[type]?.timeTakenFormat || noTime}
            />
          ))}
          {totalTime !== '' && <Text style={styles.total}>{`${t('VEXA_720')} ${totalTime}`}</Text>}
          <View style={styles.tiles}>
            {sectionIndexes.map((section) => (
              <ModuleTimer
                key={section}
                section={section}
                moduleTime={module[sections[section].category] || noTime}
                isMinuteSecondTextVisible
              />
            ))}
          </View>
        </>
      )}
    </Panel>
  );
}

const styles = StyleSheet.create({
  total: { fontFamily: Fonts.semi_bold, fontSize: textSize.label, textAlign: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
});
