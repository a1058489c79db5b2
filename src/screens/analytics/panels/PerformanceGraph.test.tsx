import { fireEvent, screen } from '@testing-library/react-native';

import { Storage } from '@/common/storage';
import { render } from '@/testing/render';
import { withSandbox } from '@/testing/sandbox';

import { signIn } from '../../../../sandbox/state';
import { PerformanceGraph } from './PerformanceGraph';

const sandbox = withSandbox();

test('a student without any scores sees zeros, also when the server sends lists for nothing', async () => {
  const { faults, state } = sandbox.current;
  await Storage.setUserData(signIn(state.students.amy));
  faults.once('analytics/performanceAnalytics', {
    data: { categoryWise: [], questionCategoryWise: [] },
  });
  render(<PerformanceGraph />);
  fireEvent.press(screen.getByRole('button', { name: 'Performance Progress' }));
  expect(await screen.findAllByText('0 / 0')).toHaveLength(4);
  expect(screen.getByText('Write Essay')).toBeTruthy();
});
