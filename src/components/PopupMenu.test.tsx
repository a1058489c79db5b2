import { act, fireEvent, screen } from '@testing-library/react-native';

import { pressBack } from '@/platform/device.web';
import { render } from '@/testing/render';

import { Text } from './basics';
import { PopupMenu } from './PopupMenu';

const choose = jest.fn();
const open = () => fireEvent.press(screen.getByRole('button', { name: 'Speed' }));

beforeEach(() => {
  choose.mockClear();
  const items = ['0.8', '1.0'].map((label) => ({
    label,
    disabled: label === '1.0',
    onPress: () => choose(label),
  }));
  render(
    <PopupMenu accessibilityLabel="Speed" items={items}>
      <Text>1.0</Text>
    </PopupMenu>,
  );
});

test('a choice closes the menu; a disabled one cannot be chosen', () => {
  open();
  fireEvent.press(screen.getByRole('menuitem', { name: '1.0' }));
  expect(choose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('menuitem', { name: '0.8' }));
  expect(choose.mock.calls).toEqual([['0.8']]);
  expect(screen.queryByRole('menu')).toBeNull();
});

test.each([
  ['back key', () => pressBack()],
  ['tap beside it', () => fireEvent.press(screen.getByTestId('backdrop'))],
])('a %s closes it without a choice', (_, leave) => {
  open();
  expect(screen.getAllByRole('menuitem')).toHaveLength(2);
  act(() => void leave());
  expect(screen.queryByRole('menuitem')).toBeNull();
  expect(choose).not.toHaveBeenCalled();
  expect(pressBack()).toBe(false);
});
