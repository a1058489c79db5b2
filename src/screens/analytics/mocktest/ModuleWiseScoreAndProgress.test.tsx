import { screen } from '@testing-library/react-native';

import { mockTestAnalytics } from '@/api/records/analytics';
import type { SectionIndex } from '@/common/taskTypes';
import { render } from '@/testing/render';

import { ModuleWiseScoreAndProgress } from './ModuleWiseScoreAndProgress';

const { individualScore } = mockTestAnalytics({
  categoryWiseAverageScore: {},
  individualScore: { read_aloud_score: '61', repeat_sentence_score: null, asq_score: 0 },
});

test.each<[string, SectionIndex | undefined, string[]]>([
  ['full', undefined, ['Read Aloud', 'Repeat Sentence', 'Answer Short Question']],
  ['sectional', 0, ['Read Aloud', 'Answer Short Question']],
])('a %s test lists its tasks, with or without a score', (_, section, tasks) => {
  render(<ModuleWiseScoreAndProgress scores={individualScore} section={section} />);
  const names = screen.getAllByText(/^(Read|Repeat|Answer) /).map(({ props }) => props.children);
  expect(names).toEqual(tasks);
});
