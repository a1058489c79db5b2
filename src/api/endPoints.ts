import { APPConfig } from '@/common/appConfig';

import { paths } from './paths';

/** Every operation that the app knows: pass its path to APICall or ask. */
export const EndPoints = {
  ...paths,
  /** The update service, not the back-end: whether a newer version waits. */
  codePush: `${APPConfig.updateServer}/v0.1/public/codepush/update_check`,
} as const;
