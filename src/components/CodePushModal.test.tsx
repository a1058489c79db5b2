import { act, fireEvent, screen } from '@testing-library/react-native';

import { lightMode } from '@/common/palette';
import { failUpdates } from '@/platform/updates.web';
import { render } from '@/testing/render';

import { CodePushModal } from './CodePushModal';

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const update = () => fireEvent.press(screen.getByText('Update'));
const onClose = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.location = { reload: jest.fn() } as unknown as Location;
  onClose.mockClear();
  render(<CodePushModal isVisible onClose={onClose} currentTheme={lightMode} />);
});

test('an update shows how far it is, and closes the dialog once it is installed', async () => {
  update();
  await wait(1000);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 50 });
  expect(screen.queryByText('Update')).toBeNull();
  expect(onClose).not.toHaveBeenCalled();

  await wait(1200);
  expect(location.reload).toHaveBeenCalled();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a failed download can be tried again; the second failure gives up', async () => {
  failUpdates(2);
  update();
  await wait(1200);
  screen.getByText('Something went to wrong. Please try again!');
  expect(onClose).not.toHaveBeenCalled();

  update();
  await wait(1200);
  expect(onClose).toHaveBeenCalledTimes(1);
});
