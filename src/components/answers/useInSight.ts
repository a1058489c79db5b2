import { type ComponentRef, use, useRef } from 'react';
import type { View } from 'react-native';

import { space } from '@/common/theme';

import { PageScroller } from '../IndicatorScrollView';

/** Scrolls the page so far that what opens over its foot leaves this view in sight. */
export function useInSight() {
  const page = use(PageScroller);
  const view = useRef<ComponentRef<typeof View>>(null);

  function bringIntoSight() {
    const scroller = page?.current;
    scroller?.getInnerViewRef()?.measureInWindow((_x, top) =>
      scroller.getNativeScrollRef()?.measureInWindow((_left, pageTop, _width, pageHeight) =>
        view.current?.measureInWindow((_from, y, _wide, height) => {
          const isLow = y + height > pageTop + pageHeight * 0.35;
          if (isLow) scroller.scrollTo({ y: y - top - space.xxl });
        }),
      ),
    );
  }
  return { view, bringIntoSight };
}
