import { device } from '@/platform/device';
import { notice } from '@/platform/notice';
import { telemetry } from '@/platform/telemetry';

/** After a fault that nobody expected the app can only start again: the student is told, the error reported. */
export function errorHandler(error: Error, fatal: boolean) {
  const { name, message } = error;
  notice.show(
    'Unexpected error occurred',
    `\n        Error: ${fatal ? 'Fatal:' : ''} ${name} ${message}\n\n        We will need to restart the app.\n        `,
    [
      {
        text: 'Restart',
        onPress() {
          telemetry.error(new Error(JSON.stringify({ name, message })));
          void device.restartApp();
        },
      },
    ],
  );
}
