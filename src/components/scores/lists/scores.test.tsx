import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { Screen } from '@/common/screen';
import { Auth, store, useAppSelector } from '@/store';
import { practise } from '@/testing/practice';
import { withSandbox } from '@/testing/sandbox';

import { loadQuestion } from '../../practice/loadQuestion';
import { TaskType } from '../../taskType';
import { ScoreTab } from '../ScoreTab';

const sandbox = withSandbox();
const path = 'questions/getCommunityScore';
const asked = () =>
  sandbox.current.requests
    .filter((request) => request.path === path)
    .map(({ fields: { parameter, page, scoreType } }) => [parameter, page, scoreType].join(' '));
const press = async (role: 'tab' | 'radio' | 'button', name: string) =>
  fireEvent.press(await screen.findByRole(role, { name }));

function Question() {
  const { activeSectionDetail, activeSelectedQuestionDetails } = useAppSelector(
    (state) => state.ActiveQuestion,
  );
  if (!activeSectionDetail.type || !activeSelectedQuestionDetails.detail) return null;
  return (
    <TaskType value={activeSectionDetail}>
      <ScoreTab />
    </TaskType>
  );
}

test('a band narrows everybody’s scores; what still comes for the one before is dropped', async () => {
  const settings = { community_score: '1', forum: '0' };
  store.dispatch(Auth.actions.updateInstituteInfo({ settings }));
  const type = 'q_speaking_read_aloud';
  await practise(sandbox.current, type, [Screen.SpeakingDetailsScreen, Question]);
  await act(() => loadQuestion(type, undefined, () => false));
  await screen.findAllByText('Amy Rao');

  await press('tab', 'Community Score');
  const more = await screen.findByRole('button', { name: 'View More' });
  sandbox.current.faults.once(path, { delay: 400 });
  fireEvent.press(more);
  await waitFor(() => expect(asked()).toContain('2 2 '));
  await press('radio', '65');
  const scores = () => store.getState().MyScore.communityScoreData;
  const points = () => scores().map(({ speaking_score }) => Number(speaking_score));
  await waitFor(() => expect(points().every((each) => each >= 65)).toBe(true));
  const shown = scores();
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(scores()).toEqual(shown);

  await press('tab', 'My Score');
  await press('tab', 'Community Score');
  expect(await screen.findByRole('radio', { name: '65' })).toBeChecked();
  expect(asked()).toEqual(['1 1 ', '2 1 ', '2 2 ', '2 1 65']);
});
