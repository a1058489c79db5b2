import { Fonts } from '@/common/fonts';
import { Text } from '@/components/basics';
import { useText } from '@/localisation';
import { useAppSelector } from '@/store';

import { Bullet } from '../Bullet';
import { IntroPage } from './IntroPage';

/** The same words in every language, as in the exam; the times are minutes. */
const parts = {
  speaking: { part: 'Part 1', name: 'Speaking and Writing', time: '54 - 67' },
  writing: { part: 'Part 1', name: 'Speaking and Writing', time: '77 - 93' },
  reading: { part: 'Part 2', name: 'Reading', time: '29 - 30' },
  listening: { part: 'Part 3', name: 'Listening', time: '30 - 43' },
};

type Props = { previousQuetionSequence: keyof typeof parts; onTimeEnd(): void };

/** Before each part of a full test. */
export function ContinueComponent({ previousQuetionSequence, onTimeEnd }: Props) {
  const t = useText();
  const title = useAppSelector(({ MockTest }) => MockTest.currentMockTest?.name ?? '');
  const { part, name, time } = parts[previousQuetionSequence];
  return (
    <IntroPage title={title} onTimeEnd={onTimeEnd}>
      <Bullet>
        {t('VEXA_400')}
        {part}
        {t('VEXA_401')}
        <Text style={bold}>{name}</Text>
      </Bullet>
      <Bullet>
        {t('VEXA_402')}
        <Text style={bold}>
          {time} {t('VEXA_478')}
        </Text>
      </Bullet>
      {previousQuetionSequence !== 'reading' && <Bullet>{t('VEXA_403')}</Bullet>}
    </IntroPage>
  );
}

const bold = { fontFamily: Fonts.bold };
