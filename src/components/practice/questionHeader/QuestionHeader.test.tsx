import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';

import { Emitter, emitEvents } from '@/common/events';
import { Screen } from '@/common/screen';
import { lastSpoken } from '@/platform/speaker.web';
import { zelvoDevice } from '@/platform/zelvoDevice';
import { store } from '@/store';
import { practise } from '@/testing/practice';
import { withSandbox } from '@/testing/sandbox';

import { loadQuestion } from '../loadQuestion';
import { SectionHost } from '../SectionHost';
import { QuestionHeader } from './QuestionHeader';

const sandbox = withSandbox();
const sent = (path: string) =>
  sandbox.current.requests.filter((request) => request.path === path).map(({ fields }) => fields);
const refuse = (path: string) => sandbox.current.faults.once(path, { code: -1, msg: 'Not now' });
const press = async (name: string, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));

const type = 'q_speaking_retell';
function Host() {
  useEffect(() => void loadQuestion(type, undefined, () => false), []);
  return <SectionHost tasks={{ [type]: QuestionHeader }} bar={null} />;
}
beforeEach(() => practise(sandbox.current, type, [Screen.SpeakingDetailsScreen, Host]));

test('a colour is chosen only when the server has taken it', async () => {
  refuse('questions/doBookmarkOrFrequency');
  await press('Bookmark');
  expect(screen.queryByRole('menuitem', { name: 'Unmark' })).toBeNull();
  await press('Blue', 'menuitem');
  expect(await screen.findByText('Not now')).toBeOnTheScreen();

  await press('Bookmark');
  await press('Blue', 'menuitem');
  await press('Bookmark, marked');
  expect(screen.getByRole('menuitem', { name: 'Blue' })).toBeDisabled();
  await press('Unmark', 'menuitem');
  await screen.findByRole('button', { name: 'Bookmark' });
  expect(sent('questions/doBookmarkOrFrequency')).toMatchObject([
    { value: 3, bookmark_level: 3 },
    { value: 3, bookmark_level: 3 },
    { value: 2 },
  ]);
});

test('a note is kept in the editor until the server has it', async () => {
  await press('Note');
  fireEvent.changeText(screen.getByLabelText('Notes'), '\nListen for dates\n');
  act(() => Emitter.emit(emitEvents.appStateChange, 'background'));
  expect(screen.queryByLabelText('Notes')).toBeNull();

  await press('Note');
  act(() => zelvoDevice.pressBack());
  expect(screen.queryByLabelText('Notes')).toBeNull();

  await press('Note');
  refuse('questions/addUpdateNote');
  await press('Save');
  expect(await screen.findByText('Not now')).toBeOnTheScreen();
  expect(screen.getByLabelText('Notes')).toHaveDisplayValue('\nListen for dates\n');

  await waitFor(() => {
    const save = screen.queryByRole('button', { name: 'Save' });
    if (save) fireEvent.press(save); // deaf for a moment after each tap
    expect(Boolean(save)).toBe(false);
  });
  await press('Note, written');
  expect(screen.getByLabelText('Notes')).toHaveDisplayValue('Listen for dates');
  await press('Delete');
  expect(await screen.findByRole('button', { name: 'Note' })).toBeOnTheScreen();
  const notes = sent('questions/addUpdateNote').map(({ note }) => note);
  expect(notes).toEqual(['Listen for dates', 'Listen for dates']);
});

test('the dictionary stops the question before it covers it, and keeps words', async () => {
  const isCountingDown = jest.fn(() => store.getState().ActiveQuestion.isBottomTimer);
  const freeze = Emitter.addListener(emitEvents.freezeTimer, isCountingDown);
  await press('Dictionary');
  freeze.remove();
  expect(isCountingDown).toHaveReturnedWith(true);
  expect(store.getState().ActiveQuestion.isBottomTimer).toBe(false);

  sandbox.current.faults.once('dictionary/getWordMeaning', { status: 500 });
  fireEvent.press(screen.getByText('swarm '));
  expect(await screen.findByText(/^Something went to wrong/)).toBeOnTheScreen();
  fireEvent.press(await screen.findByText('swarm '));
  await press('Listen');
  expect(lastSpoken()).toBe('swarm');
  await press('Add To Vocab bank');
  fireEvent.press(await screen.findByText('swarm '));
  refuse('dictionary/save');
  await press('Remove');
  expect(await screen.findByText('Not now')).toBeOnTheScreen();
  expect(sent('dictionary/save')).toMatchObject([
    { word: 'swarm', insert_type: 'add' },
    { word: 'swarm', insert_type: 'remove' },
  ]);
});
