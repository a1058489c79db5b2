/**
 * What Chromium has and the phones' JavaScript engine lacks: found by running Hermes, built from the branch from which
 * React Native 0.88 takes it, and for `Intl` in its documentation. Two more can't be taken away: `Symbol.dispose` and
 * `Symbol.asyncDispose`.
 */
const missing = [
  'Array.fromAsync',
  'Array.prototype.toSorted',
  'ArrayBuffer.prototype.maxByteLength',
  'ArrayBuffer.prototype.resizable',
  'ArrayBuffer.prototype.resize',
  'ArrayBuffer.prototype.transfer',
  'ArrayBuffer.prototype.transferToFixedLength',
  'Intl.DisplayNames',
  'Intl.ListFormat',
  'Intl.Locale',
  'Intl.PluralRules',
  'Intl.RelativeTimeFormat',
  'Intl.Segmenter',
  'RegExp.prototype.unicodeSets',
  'TypedArray.prototype.toReversed',
  'TypedArray.prototype.toSorted',
  'TypedArray.prototype.with',
];

/** A script for the start of a page: the app then has to do without, as on a phone. */
export const phoneEngine = `{
  const TypedArray = Object.getPrototypeOf(Int8Array);
  ${missing.map((name) => `delete ${name};`).join(' ')}
}`;
