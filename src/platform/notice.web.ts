import type { Notice } from './notice';

/** Browsers offer two buttons at most: the last one agrees, the first one cancels. */
export const notice: Notice = {
  show(title, message, buttons) {
    const words = `${title}\n\n${message}`;
    // Later, so that the page is drawn first: a browser's dialog stops everything.
    setTimeout(() => {
      const agreed = buttons.length > 1 ? window.confirm(words) : (window.alert(words), true);
      (agreed ? buttons.at(-1) : buttons[0])?.onPress?.();
    });
  },
};
