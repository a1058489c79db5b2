import { screen } from '@testing-library/react-native';

import { render } from '@/testing/render';

import { TaskBars } from './TaskBars';

beforeEach(() => jest.useFakeTimers()); // bars would go on growing after the test

test('a hidden task moves none of the others to another section', () => {
  const tasks = Array.from({ length: 14 }, (_, y) => ({ x: `T${y}`, y, isHide: y === 3 }));
  render(<TaskBars tasks={tasks} />);
  const figures = screen.getAllByRole('image').map((section) => section.props.accessibilityLabel);
  expect(figures).toEqual([
    'Speaking: T0 0, T1 1, T2 2, T4 4',
    'Writing: T5 5, T6 6',
    'Reading: T7 7, T8 8, T9 9, T10 10, T11 11',
    'Listening: T12 12, T13 13',
  ]);
});
