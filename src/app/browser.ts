/** Phones bring along what `browser.web.ts` gives to a browser. */
export default undefined;
