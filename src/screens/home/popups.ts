import { Image } from 'react-native';

import type { PopupRow } from '@/api/records/home';
import { replaceImageLink } from '@/common/utility/files';

/** A picture that pops up over the home screen, with its measures. */
export type Banner = PopupRow & { width: number; height: number };

/** The rows of one kind, the most important first. */
export const rowsOfType = (rows: PopupRow[], type: 1 | 2): PopupRow[] =>
  rows
    .filter(({ ad_type }) => ad_type === type)
    .toSorted((one, other) => one.priority - other.priority);

/** Fails when a picture cannot be measured. */
export const measure = (row: PopupRow): Promise<Banner> =>
  new Promise((resolve, reject) => {
    const ad_image = replaceImageLink(row.ad_image);
    Image.getSize(
      ad_image,
      (width, height) => resolve({ ...row, ad_image, width, height }),
      reject,
    );
  });

/** What a screen reader says of a picture: where it leads, or whose it is. */
export const describe = ({ ad_link }: PopupRow, institute = ''): string =>
  ad_link.replace(/^\w+:(\/\/)?/, '') || institute;
