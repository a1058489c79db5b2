import { setColors, showToast } from '../toast';
import { deepClone, setState } from './records';
import * as text from './text';
import * as time from './time';
import * as validation from './validation';

/** The small services that every screen uses. */
export const Utility = {
  ...text,
  ...time,
  ...validation,
  deepClone,
  setState,
  showToast,
  setColors,
};
