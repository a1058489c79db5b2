import { act, fireEvent, screen } from '@testing-library/react-native';

import { pressBack } from '@/platform/device.web';
import { render } from '@/testing/render';

import { AppButton } from './AppButton';
import { AppLoader } from './AppLoader';
import { AppModal } from './AppModal';
import { Text } from './basics';

const onClose = jest.fn();
const dialog = (visible: boolean, onPress?: () => unknown) => (
  <AppModal visible={visible} onRequestClose={onClose}>
    <Text>Leave the test?</Text>
    <AppButton label="Yes" onPress={onPress} />
  </AppModal>
);
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  onClose.mockClear();
});

test.each([
  ['back key', () => pressBack()],
  ['tap beside it', () => fireEvent.press(screen.getByTestId('backdrop'))],
])('asks to close at a %s, and tells when it has closed', async (_, leave) => {
  const { rerender } = render(dialog(true));
  fireEvent.press(screen.getByTestId('backdrop')); // the double tap that opened it
  expect(onClose).not.toHaveBeenCalled();
  await wait(400);
  act(() => void leave());
  expect(onClose).toHaveBeenCalledTimes(1);

  rerender(dialog(false));
  await wait(340);
  expect(screen.getByText('Leave the test?')).toBeOnTheScreen();
  act(() => void leave()); // already on its way out
  expect(onClose).toHaveBeenCalledTimes(1);

  await wait(20);
  expect(screen.queryByText('Leave the test?')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(2);
  expect(pressBack()).toBe(false);
});

test('while the app is busy, the back key leaves what stands in a dialog', () => {
  const page = (isBusy: boolean) => (
    <>
      {dialog(true)}
      <AppLoader visible={isBusy} />
    </>
  );
  const { rerender } = render(page(false));
  rerender(page(true));
  expect(pressBack()).toBe(true);
  expect(onClose).not.toHaveBeenCalled();
  rerender(page(false));
  act(() => void pressBack());
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('shown again while it closes, it stays', async () => {
  const { rerender } = render(dialog(true));
  rerender(dialog(false));
  await wait(200);
  rerender(dialog(true));
  await wait(1000);
  expect(screen.getByText('Leave the test?')).toBeOnTheScreen();
  expect(onClose).not.toHaveBeenCalled();
});

test('taken off the screen, it vanishes without a word', async () => {
  const { rerender } = render(dialog(true));
  rerender(<Text>Home</Text>);
  expect(screen.queryByText('Leave the test?')).toBeNull();
  await wait(1000);
  expect(onClose).not.toHaveBeenCalled();
  expect(pressBack()).toBe(false);
});

test('a button acts once until its action has ended', async () => {
  const send = jest.fn(() => new Promise((resolve) => setTimeout(resolve, 2000)));
  render(dialog(true, send));
  const tap = () => fireEvent.press(screen.getByText('Yes'));
  tap();
  tap();
  await wait(1900);
  tap();
  expect(send).toHaveBeenCalledTimes(1);
  await wait(200);
  tap();
  expect(send).toHaveBeenCalledTimes(2);
});
