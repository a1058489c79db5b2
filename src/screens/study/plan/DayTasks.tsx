import dayjs from 'dayjs';
import { Image, StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { type Colors, Opacity, sectionColor } from '@/common/palette';
import { Storage } from '@/common/storage';
import { hasTarget } from '@/common/student';
import { type SectionIndex, sectionIndexes, sections, toSectionDetail } from '@/common/taskTypes';
import { radius, space, textSize, touchSize, useStyles, useTheme } from '@/common/theme';
import { Text, Touchable } from '@/components/basics';
import { oneTap } from '@/components/layers';
import { ProgressBar } from '@/components/ProgressBar';
import type { useSectionPanels } from '@/components/SectionPanel';
import { useOpenQuestions } from '@/components/questionList/useOpenQuestions';
import { useText } from '@/localisation';
import { useStudent } from '@/store/student';

import type { PlanTask } from './plan';

const pictures = [
  Images.speakingImage,
  Images.writingImage,
  Images.readingImage,
  Images.listeningImage,
];

const dayOfAdvice = () => dayjs().format('DD-MM-YYYY');
/** Once a day. */
const headsetAdvice = {
  isDue: async () => (await Storage.getMicrophoneDate()) !== dayOfAdvice(),
  onRead: () => void Storage.setMicrophoneDate(dayOfAdvice()),
};

type Props = { tasks: PlanTask[]; panelOf: ReturnType<typeof useSectionPanels> };

/** The tasks of a day, in a panel for each section. A tap on one leads to its questions. */
export function DayTasks({ tasks, panelOf }: Props) {
  const { open, dialogs } = useOpenQuestions(headsetAdvice);
  return (
    <>
      {sectionIndexes.map((section) => (
        <DayPanel
          key={section}
          {...panelOf(section)}
          section={section}
          tasks={tasks.filter(({ row, totalCount }) => row.activeIndex === section && totalCount)}
          onPressTask={({ row }) => open(toSectionDetail(row))}
        />
      ))}
      {dialogs}
    </>
  );
}

type PanelProps = {
  section: SectionIndex;
  tasks: PlanTask[];
  isOpen: boolean;
  onToggle(): void;
  onPressTask(task: PlanTask): void;
};

function DayPanel({ section, tasks, isOpen, onToggle, onPressTask }: PanelProps) {
  const styles = useStyles(myStyles);
  const t = useText();
  const { colors } = useTheme();
  const color = colors[sections[section].colorKey];
  return (
    <View style={[styles.panel, { backgroundColor: `${color}${Opacity[10]}` }]}>
      <Touchable
        aria-expanded={isOpen}
        onPress={oneTap(onToggle)}
        style={[styles.header, { backgroundColor: color }]}
      >
        <Image source={pictures[section]} style={styles.picture} />
        <Text style={styles.title}>{t(sections[section].nameKey)}</Text>
        <Image source={Images.arrowDown} style={[styles.arrow, !isOpen && styles.closed]} />
      </Touchable>
      {isOpen &&
        (tasks.length ? (
          tasks.map((task) => (
            <TaskRow key={task.row.type} task={task} onPress={() => onPressTask(task)} />
          ))
        ) : (
          <NoTasks />
        ))}
    </View>
  );
}

function TaskRow({ task, onPress }: { task: PlanTask; onPress(): void }) {
  const styles = useStyles(myStyles);
  const t = useText();
  const theme = useTheme();
  const { row, practiceCount, totalCount } = task;
  const color = sectionColor(theme, row.activeIndex);
  return (
    <Touchable onPress={onPress} style={styles.task}>
      <View style={styles.line}>
        <Text style={styles.name}>{t(row.nameKey)}</Text>
        <Text style={[styles.counts, { color }]}>{`${practiceCount}/${totalCount}`}</Text>
      </View>
      <ProgressBar
        name={t(row.nameKey)}
        percentage={(practiceCount / totalCount) * 100}
        color={color}
        trackColor={`${color}${Opacity[52]}`}
        style={styles.bar}
      />
    </Touchable>
  );
}

function NoTasks() {
  const styles = useStyles(myStyles);
  const t = useText();
  const isAiming = useStudent(hasTarget);
  return (
    <View style={styles.nothing}>
      <Text style={styles.message}>{t('VEXA_216')}</Text>
      {!isAiming && <Text style={styles.message}>{t('VEXA_217')}</Text>}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    panel: { borderRadius: radius.m, overflow: 'hidden' },
    header: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: space.m,
      minHeight: touchSize + space.s,
      paddingHorizontal: space.l,
    },
    picture: { height: 24, resizeMode: 'contain', width: 24 },
    title: { color: colors.white, flex: 1, fontFamily: Fonts.semi_bold },
    arrow: { height: 14, resizeMode: 'contain', tintColor: colors.white, width: 14 },
    closed: { transform: [{ rotate: '270deg' }] },
    task: { gap: space.s, padding: space.l },
    line: { flexDirection: 'row', gap: space.m, justifyContent: 'space-between' },
    name: { flexShrink: 1, fontFamily: Fonts.medium, fontSize: textSize.label },
    counts: { fontFamily: Fonts.bold, fontSize: textSize.label },
    bar: { height: 5 },
    nothing: { gap: space.xs, padding: space.l },
    message: { fontSize: textSize.label, textAlign: 'center' },
  });
