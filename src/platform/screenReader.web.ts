import type { ScreenReader } from './screenReader';

export const screenReader: ScreenReader = {
  readFrom(view) {
    // Who is typing goes on typing.
    if (globalThis.document?.activeElement?.matches(':not(input, textarea)')) view?.focus();
  },
};
