import { type ComponentType, type ReactNode, useEffect, useState } from 'react';

/**
 * A component that is loaded when it is first shown, with something in its place until then:
 * `later(async () => (await import('./Poster')).Poster, <PosterSkeleton />)`. React's `lazy` would always show
 * that for a third of a second, though phones have everything at hand.
 */
export function later<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  meanwhile: ReactNode = null,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;
  const getReady = async () => (loaded = await load());

  return function Later(props) {
    const [Component, setComponent] = useState(() => loaded);
    useEffect(() => {
      void getReady().then((ready) => setComponent(() => ready));
    }, []);
    return Component ? <Component {...props} /> : meanwhile;
  };
}
