import { act, fireEvent, screen } from '@testing-library/react-native';

import { Const } from '@/common/constants';
import { Emitter, emitEvents } from '@/common/events';
import type { Draft } from '@/store/drafts';
import { render } from '@/testing/render';

import { AppButton } from '../../AppButton';
import { CommentModal } from './CommentModal';
import { useEditor } from './useEditor';

const send = jest.fn<Promise<boolean>, [Draft]>();

function Reply({ to }: { to: number }) {
  const { open, close, submit, ...editor } = useEditor(`reply/${to}`, send);
  return (
    <>
      <AppButton label="Reply" onPress={open} />
      <CommentModal
        {...editor}
        isAttachment
        onRequestClose={close}
        onPressSave={(commentInput, selectedImagePath) =>
          submit({ commentInput, selectedImagePath })
        }
      />
    </>
  );
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const box = () => screen.queryByPlaceholderText('Comment Here...');
const press = (label: string) => act(async () => fireEvent.press(screen.getByText(label)));
async function pressSubmit() {
  await press('Submit');
  await wait(500);
  await wait(500);
}
async function write(text: string) {
  await press('Reply');
  fireEvent.changeText(screen.getByPlaceholderText('Comment Here...'), text);
}

beforeEach(() => {
  jest.useFakeTimers();
  send.mockReset();
});

test('what could not be sent stands in its editor again, wherever the student has been', async () => {
  let answer: (accepted: boolean) => void = () => {};
  send.mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  const { rerender } = render(<Reply to={41} />);
  await write('See 🐝 you');
  await press('Submit');
  await pressSubmit();
  expect(send.mock.calls).toEqual([[{ commentInput: 'See  you', selectedImagePath: [] }]]);
  expect(box()).toBeNull();

  rerender(<Reply key="other" to={42} />);
  await act(async () => answer(false));
  expect(box()).toBeNull();
  rerender(<Reply to={41} />);
  expect(box()?.props.value).toBe('See  you');

  await press('Submit');
  await wait(1000);
  await act(async () => answer(true));
  await press('Reply');
  expect(box()?.props.value).toBe('');
});

test('what fails while the student writes on opens after that', async () => {
  let answer: (accepted: boolean) => void = () => {};
  send.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
  send.mockResolvedValue(true);
  render(<Reply to={41} />);
  await write('One');
  await pressSubmit();
  await write('Two');
  await act(async () => answer(false));
  expect(box()?.props.value).toBe('Two');

  await pressSubmit();
  expect(box()?.props.value).toBe('One');
  await pressSubmit();
  expect(box()).toBeNull();
  expect(send.mock.calls.map(([{ commentInput }]) => commentInput)).toEqual(['One', 'Two', 'One']);
});

test('an editor closes with its question, but not for a photo', async () => {
  render(<Reply to={1} />);
  await write('Look at this');
  Const.isCameraGalleryModal = true;
  act(() => Emitter.emit(emitEvents.closeForumModal));
  await wait(1000);
  expect(box()?.props.value).toBe('Look at this');

  Const.isCameraGalleryModal = false;
  act(() => Emitter.emit(emitEvents.closeForumModal));
  await wait(1000);
  await press('Reply');
  expect(box()?.props.value).toBe('');
});

test('nothing is sent without a text', async () => {
  render(<Reply to={1} />);
  await press('Reply');
  await press('Submit');
  await wait(1000);
  expect(screen.getByText('Please add comment')).toBeOnTheScreen();
  expect(send).not.toHaveBeenCalled();
});
