import { useEffect, useState } from 'react';

import { Permission } from '@/common/permission';
import { splash } from '@/platform/splash';

/** The opening picture stays this long, whatever has come behind it. */
const SHOWN = 1500;

/** True while the opening picture covers the app: what a student must read or answer waits until it is gone. */
export function usePicture(): boolean {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => {
      splash.hide();
      setUp(false);
      void Permission.getAppTransparencyPermission();
    }, SHOWN);
    return () => clearTimeout(timer);
  }, []);
  return isUp;
}
