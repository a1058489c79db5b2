import { screen } from '@testing-library/react-native';

import { offeredTypes } from '@/common/taskTypes';
import { render } from '@/testing/render';

import { TaskBars } from './TaskBars';

beforeEach(() => jest.useFakeTimers()); // bars would go on growing after the test

test('a hidden task moves none of the others to another section', () => {
  const hidden = 'q_speaking_describe_image';
  const tasks = offeredTypes(0).map(({ type }, y) => ({ x: type, y, isHide: type === hidden }));
  render(<TaskBars tasks={tasks} />);
  const figures = screen.getAllByRole('image').map((section) => section.props.accessibilityLabel);
  const barsOf = (section: string) =>
    tasks
      .filter(({ x, isHide }) => x.startsWith(`q_${section}`) && !isHide)
      .map(({ x, y }) => `${x} ${y}`)
      .join(', ');
  expect(figures).toEqual([
    `Speaking: ${barsOf('speaking')}`,
    `Writing: ${barsOf('writing')}`,
    `Reading: ${barsOf('reading')}`,
    `Listening: ${barsOf('listening')}`,
  ]);
});
