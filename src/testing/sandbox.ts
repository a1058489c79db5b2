import { APPConfig } from '@/common/appConfig';

import { type Sandbox, startSandbox } from '../../sandbox/sandbox';

/** A new back-end for each test of a file, which the app asks by real requests: `current` is the running one. */
export function withSandbox(): { readonly current: Sandbox } {
  let sandbox: Sandbox;
  beforeEach(async () => {
    sandbox = await startSandbox();
    APPConfig.URL = sandbox.url;
  });
  afterEach(() => sandbox.close());
  return {
    get current() {
      return sandbox;
    },
  };
}
