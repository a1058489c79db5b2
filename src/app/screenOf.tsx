import type { ComponentType } from 'react';

import { later } from '@/common/later';

import { Opening } from './start/Starting';

/** A screen of an area that is loaded when it is first opened. */
export const screenOf = <Name extends string>(
  area: () => Promise<Record<Name, ComponentType>>,
  name: Name,
) => later(async () => (await area())[name], <Opening />);
