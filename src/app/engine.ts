// The phones' JavaScript engine has no `toSorted`; Node and browsers do.
if (!('toSorted' in Array.prototype))
  // oxlint-disable-next-line no-extend-native
  Object.defineProperty(Array.prototype, 'toSorted', {
    configurable: true,
    writable: true,
    value<T>(this: T[], compare?: (one: T, other: T) => number): T[] {
      const copy = [...this];
      copy.sort(compare);
      return copy;
    },
  });
