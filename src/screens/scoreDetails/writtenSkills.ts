import type { SpeechTranscript } from '@/api/records/score';
import { sectionColor, type Theme } from '@/common/palette';
import type { TaskCode } from '@/common/taskTypes';
import type { TextKey } from '@/localisation';
import { shareOf } from '@/marking/scoreFraction';
import { readTraits, type Trait } from '@/marking/traits';

import type { EnablingSkill } from './EnablingSkillsPanel';

const titles: Record<Trait, TextKey> = {
  content: 'VEXA_137',
  grammer_count: 'VEXA_99',
  spelling_count: 'VEXA_138',
  paragraph: 'VEXA_229',
  general_range: 'VEXA_230',
  form: 'VEXA_139',
  organization_count: 'VEXA_593',
  email_count: 'VEXA_594',
  vocab_range: 'VEXA_140',
};

const paint = (theme: Theme): Record<Trait, string> => {
  const { colors } = theme;
  return {
    content: colors.redShadeE8,
    grammer_count: sectionColor(theme, 3),
    spelling_count: colors.themeBlueDM1,
    paragraph: colors.greenShade5144,
    general_range: colors.darkPinkShade,
    form: colors.orangeShadeFF,
    organization_count: colors.greenShade5144,
    email_count: colors.darkPinkShade,
    vocab_range: colors.themeSkyBlue,
  };
};

/** What makes up the score of a written answer. */
export function writtenSkills(
  type: TaskCode,
  transcript: SpeechTranscript | undefined,
  theme: Theme,
): EnablingSkill[] {
  const colors = paint(theme);
  return readTraits(type, transcript).map(({ trait, got, total }) => ({
    title: titles[trait],
    color: colors[trait],
    userScore: got,
    finalScore: total,
    progress: shareOf({ got, total }),
  }));
}

/** What the examiner says about an answer. Summaries are judged by fewer traits than longer texts. */
export const readRemarks = (type: TaskCode, said: Partial<SpeechTranscript> = {}) => ({
  content: said.content_suggestion,
  form: said.form_suggestion,
  grammar: said.grammer_count_suggestion,
  vocab: said.vocab_range_suggestion,
  ...(!type.startsWith('q_writing_summarize') && { spelling: said.spelling_count_suggestion }),
  ...(!type.includes('summarize') && {
    range: said.general_range_suggestion,
    paragraph: said.paragraph_range_suggestion,
    organization: said.organization_suggestion,
    email: said.email_suggestion,
  }),
});
