import { useRef } from 'react';

import { useLatest } from '@/common/latest';

/** The picture of a question: nothing begins before the student can see it. */
export function usePicture() {
  const begin = useLatest();
  const shown = useRef('');
  const wanted = useRef({ url: '', start: () => {} });

  return {
    /** Calls when it shows, unless the student has turned to something else meanwhile. */
    prepare(url: string, onShown: () => void) {
      const isLate = begin();
      const start = () => void (isLate() || onShown());
      wanted.current = { url, start };
      if (shown.current === url) start();
    },
    pause: begin,
    /** On its way, or to be asked for again. */
    isMissing: () => wanted.current.url !== shown.current,
    onLoad(url: string) {
      shown.current = url;
      if (wanted.current.url === url) wanted.current.start();
    },
  };
}
