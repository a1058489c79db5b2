import type { TextKey } from '@/localisation';

import type { ListPatch, ListState } from './listRequest';

type Order = Pick<ListState, 'orderBy' | 'orderByField' | 'selectShortedData'>;

/** 0 all lengths, 1 long answers first, 2 short answers first. */
export function chooseLength({ orderByField }: Order, length: number): ListPatch {
  if (length === 0)
    return {
      selectShortedData: 0,
      orderByField: orderByField === 'appeared' ? 'appeared' : 'date_created',
      orderBy: 'DESC',
    };
  return {
    selectShortedData: length,
    orderByField: 'answer_word_count',
    orderBy: length === 1 ? 'DESC' : 'ASC',
  };
}

/** Back from the frequency, the newest come first, whatever the order was before. */
export const toggleFrequency = ({ orderByField }: Order): ListPatch =>
  orderByField === 'appeared'
    ? { orderByField: 'date_created', orderBy: 'DESC', selectShortedData: null }
    : { orderByField: 'appeared' };

export const toggleDate = ({ orderBy }: Order): ListPatch => ({
  orderByField: 'date_created',
  orderBy: orderBy === 'ASC' ? 'DESC' : 'ASC',
  selectShortedData: 0,
});

/** Tells the student the order in force. */
export function describeOrder(
  { orderByField, orderBy, selectShortedData }: Order,
  t: (key: TextKey) => string,
  isMp3 = false,
): string {
  const byDate = t(orderBy === 'ASC' ? 'VEXA_520' : 'VEXA_521');
  const byLength = t(selectShortedData === 1 ? 'VEXA_544' : 'VEXA_545');
  const isByLength = orderByField === 'answer_word_count';
  if (orderByField === 'appeared') return isMp3 ? t('VEXA_522') : `(${t('VEXA_522')})`;
  if (isMp3) return isByLength ? `( ${byLength} |  ${byDate} )` : `( ${byDate} )`;
  return isByLength ? `(${byLength} | ${byDate} )` : `(${byDate} )`;
}
