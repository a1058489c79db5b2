import { act, fireEvent, screen } from '@testing-library/react-native';

import { setOnline } from '@/platform/network.web';
import { render } from '@/testing/render';

import { TryAgain } from './TryAgain';

test.each([
  ['offline', 'No Internet Connection', 2],
  ['failed', /Something went/, 1],
  [{ reason: 'Closed today' }, 'Closed today', 1],
] as const)(
  '%j says why; only a lost connection is tried again by itself',
  (failure, why, tries) => {
    const retry = jest.fn();
    render(<TryAgain failure={failure} onPress={retry} />);
    expect(screen.getByText(why)).toBeVisible();
    fireEvent.press(screen.getByRole('button', { name: /Retry/ }));
    act(() => setOnline(true));
    expect(retry).toHaveBeenCalledTimes(tries);
  },
);
