import {
  FilterMappingForContinueForSetInAPI,
  FilterMappingForContinueForSetInRedux,
} from '../savedFilters';
import { setColors, showToast } from '../toast';
import * as device from './device';
import * as files from './files';
import { isMaintenanceScreen } from './maintenance';
import * as records from './records';
import * as text from './text';
import * as time from './time';
import * as validation from './validation';

/**
 * All small services under one name, kept as a list of contents: import each from its own file. Those that nobody calls
 * yet are kept on purpose.
 */
export const Utility = {
  ...device,
  ...files,
  ...records,
  ...text,
  ...time,
  ...validation,
  isMaintenanceScreen,
  setColors,
  showToast,
  FilterMappingForContinueForSetInAPI,
  FilterMappingForContinueForSetInRedux,
};
