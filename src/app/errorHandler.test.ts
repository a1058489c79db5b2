import { device } from '@/platform/device';
import { notice } from '@/platform/notice';
import { telemetry } from '@/platform/telemetry';

import { errorHandler } from './errorHandler';

test('after an unexpected error the app is reported and started again', () => {
  const show = jest.spyOn(notice, 'show').mockImplementation();
  const report = jest.spyOn(telemetry, 'error').mockImplementation();
  const restart = jest.spyOn(device, 'restartApp').mockResolvedValue();

  errorHandler(new TypeError('No such thing'), true);
  const [title, message, [button]] = show.mock.calls[0]!;
  expect(title).toBe('Unexpected error occurred');
  expect(message).toContain('Error: Fatal: TypeError No such thing\n\n');
  expect(report).not.toHaveBeenCalled();

  button?.onPress?.();
  expect(report.mock.calls[0]?.[0].message).toBe('{"name":"TypeError","message":"No such thing"}');
  expect(restart).toHaveBeenCalled();
});
