import { fireEvent, screen } from '@testing-library/react-native';

import { render } from '@/testing/render';

import { Text } from './basics';
import { PressableOpacity } from './PressableOpacity';

test.each([
  ['a hasty student', [0, 300, 600, 1600], [0, 1600]],
  ['a steady drummer', [0, 800, 1600, 2400], [0]],
  ['a patient student', [0, 1000, 2000], [0, 1000, 2000]],
])('%s is heard once a tap', (_, presses, heard) => {
  jest.useFakeTimers({ now: 0 });
  const acted: number[] = [];
  render(
    <PressableOpacity onPress={() => acted.push(Date.now())}>
      <Text>Send</Text>
    </PressableOpacity>,
  );
  for (const time of presses) {
    jest.advanceTimersByTime(time - Date.now());
    fireEvent.press(screen.getByText('Send'));
  }
  expect(acted).toEqual(heard);
});
