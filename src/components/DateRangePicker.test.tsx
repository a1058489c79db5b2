import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { render } from '@/testing/render';

import { DateRangePicker } from './DateRangePicker';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 15, 12) }));

test.each([
  ['a day to come', '20-05-2026', '2026-05-20'],
  ['today', '15-05-2026', '2026-05-15'],
  ['a day gone by', '14-05-2026', '2026-05-15'],
  ['no day of the calendar', '31-06-2026', 'Invalid date'],
  ['nothing', undefined, 'Invalid date'],
])('%s begins as the marked day it should be', (_, dateRange, dateString) => {
  const onSuccess = jest.fn();
  render(<DateRangePicker dateRange={dateRange} onSuccess={onSuccess} />);
  expect(onSuccess.mock.calls).toEqual([[{ dateString }]]);
});

test('the mark moves to the day that is tapped', () => {
  const onSuccess = jest.fn();
  const theme = { markColor: 'red', markTextColor: 'white' };
  render(
    <DateRangePicker
      current="2026-05-01"
      dateRange="20-05-2026"
      theme={theme}
      onSuccess={onSuccess}
    />,
  );
  const marked = () =>
    screen
      .getAllByText(/^\d+$/)
      .filter((day) => StyleSheet.flatten(day.props.style).color === 'white');
  expect(marked().map((day) => day.props.children)).toEqual(['20']);

  fireEvent.press(screen.getByText('22'));
  expect(onSuccess).toHaveBeenLastCalledWith(expect.objectContaining({ dateString: '2026-05-22' }));
  expect(marked().map((day) => day.props.children)).toEqual(['22']);
});
