import { render } from '@testing-library/react-native';

import { notice } from '@/platform/notice';

import { FaultBoundary } from './FaultBoundary';

test('a screen that cannot be drawn ends in the restart alert', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const show = jest.spyOn(notice, 'show').mockImplementation();
  const Broken = () => {
    throw new TypeError('No such thing');
  };
  render(
    <FaultBoundary>
      <Broken />
    </FaultBoundary>,
  );
  expect(show.mock.calls).toEqual([
    [
      expect.any(String),
      expect.stringContaining('Fatal: TypeError No such thing'),
      expect.any(Array),
    ],
  ]);
});
