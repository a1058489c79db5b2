import { View } from 'react-native';

import type { SectionName } from '@/api/records/mocktest';
import { Fonts } from '@/common/fonts';
import { space } from '@/common/theme';
import { secondsTommss } from '@/common/utility/time';
import { Text } from '@/components/basics';
import { useText } from '@/localisation';
import { useStudent } from '@/store/student';

import { Bullet } from '../Bullet';
import { IntroPage } from '../run/IntroPage';
import { contentsOf } from './contents';

type Props = {
  previousQuestionSequence: SectionName;
  /** Minutes. */
  totalTiming: number;
  onTimeEnd(): void;
};

/** Before a sectional test: what it asks, and how long it may take. */
export function SectionalContinueComponent(props: Props) {
  const { previousQuestionSequence, totalTiming, onTimeEnd } = props;
  const t = useText();
  const isCore = useStudent((student) => student.pte_mode) !== 0;
  const { name, sections } = contentsOf(isCore)[previousQuestionSequence];
  const isMixed = sections.length > 1;
  return (
    <IntroPage title={`${t('VEXA_424')} - ${name} Module`} onTimeEnd={onTimeEnd}>
      <Text style={bold}>{t('VEXA_574')}</Text>
      {sections.map((tasks, place) => (
        <View key={tasks[0]} style={list}>
          {isMixed && <Text style={bold}>Section {place + 1} :</Text>}
          {tasks.map((task) => (
            <Bullet key={task}>{task}</Bullet>
          ))}
        </View>
      ))}
      <Text>
        {t('VEXA_402')}
        <Text style={bold}>{secondsTommss(totalTiming * 60)}</Text>
      </Text>
      {isMixed && (
        <Text>
          {t('VEXA_575')} {name} {t('VEXA_178')}.
        </Text>
      )}
    </IntroPage>
  );
}

const bold = { fontFamily: Fonts.bold };
const list = { gap: space.s };
