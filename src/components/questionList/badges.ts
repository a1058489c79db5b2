import type { QuestionDetail } from '@/api/records/question';
import type { Colors } from '@/common/palette';
import type { TextKey } from '@/localisation';

type Marks = Pick<
  QuestionDetail,
  'isNewQuestion' | 'is_prediction' | 'isPracticed' | 'practiceCount'
>;
export type Badge = { label: string; color: keyof Colors | 'section' };

/** What a student sees at a glance of a question: whether it is new, expected in the exam, or practised. */
export function badgesOf(question: Marks, t: (key: TextKey) => string): Badge[] {
  const { isNewQuestion, is_prediction, isPracticed, practiceCount } = question;
  const times = practiceCount ? ` (${practiceCount})` : '';
  return [
    ...(isNewQuestion ? [{ label: t('VEXA_127'), color: 'red' } as const] : []),
    ...(is_prediction === 1 ? [{ label: 'Prediction', color: 'section' } as const] : []),
    ...(isPracticed === 1 ? [{ label: t('VEXA_129') + times, color: 'themeGray' } as const] : []),
  ];
}
