import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { Storage } from '@/common/storage';
import { hideToast } from '@/common/toast';
import { store } from '@/store';
import { Auth } from '@/store/auth';
import { render } from '@/testing/render';
import { withSandbox } from '@/testing/sandbox';

import { signIn } from '../../../sandbox/state';
import { SetTargetModal } from './SetTargetModal';

const sandbox = withSandbox();
const onSave = jest.fn();
const onClose = jest.fn();

beforeEach(() => jest.clearAllMocks());
afterEach(() => {
  store.dispatch(Auth.actions.clearData());
  hideToast();
});

const chosen = () => screen.getByRole('radio', { checked: true });
const open = (student: Parameters<typeof Auth.actions.updateUserData>[0], disabled = false) => {
  store.dispatch(Auth.actions.updateUserData(student));
  render(<SetTargetModal onSave={onSave} onClose={onClose} disabled={disabled} />);
};

test.each([
  [{ pte_mode: 0, overall_target: '50' }, '50 - 64', 5, true],
  [{ pte_mode: 1, overall_target: '50', overall_target_pte_core: '79' }, '79+', 5, true],
  [{ pte_mode: 0, overall_target: '70' }, '65 - 78', 0, true],
  [{ pte_mode: 0, overall_target: '0' }, '65 - 78', 0, false],
  [{ pte_mode: 1, overall_target: '50' }, '65 - 78', 5, false],
])('%j chooses %s, on %i rings', (student, band, rings, canClose) => {
  open(student);
  expect(chosen()).toHaveTextContent(band);
  expect(screen.getAllByText(band)).toHaveLength(rings + 1);
  expect(screen.queryAllByRole('button', { name: /Close|Cancel/ })).toHaveLength(canClose ? 2 : 0);
  fireEvent.press(screen.getByTestId('aboveSheet', { includeHiddenElements: true }));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the sheet stays until the target is saved, for the exam and each of its sections', async () => {
  await Storage.setUserData(signIn(sandbox.current.state.students.dev));
  open({ pte_mode: 0 }, true);
  fireEvent.press(screen.getByTestId('aboveSheet', { includeHiddenElements: true }));
  expect(onClose).not.toHaveBeenCalled();
  const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  fireEvent.press(screen.getByRole('radio', { name: '79+' }));

  sandbox.current.faults.once('setScoreTarget', { code: -1 });
  save();
  await waitFor(() => expect(sandbox.current.requests).toHaveLength(1));
  expect(chosen()).toHaveTextContent('79+');
  expect(onSave).not.toHaveBeenCalled();
  fireEvent.press(await screen.findByRole('button', { name: 'Cancel' })); // nobody is locked out of the app
  expect(onClose).toHaveBeenCalledTimes(1);

  await new Promise((resolve) => setTimeout(resolve, 600));
  save();
  await waitFor(() => expect(onSave).toHaveBeenCalledTimes(1));
  await screen.findByText('Target Updated');
  expect(store.getState().Auth.user?.overall_target).toBe('79');
  expect(sandbox.current.requests[1]?.fields).toMatchObject({
    overall_target: 79,
    speaking_target: 79,
    writing_target: 79,
    reading_target: 79,
    listening_target: 79,
  });
});
