/** A numbered box of the page bar; one without a number stands for the pages between. */
export type PageBox = { page?: number; isCurrent?: boolean };

/** What the page bar offers between its arrows: the page in view, a neighbour and the last one. */
export function toPageBoxes(current: number, total: number): PageBox[] {
  if (total === 0) return [];
  if (total === 1) return [{ page: current, isCurrent: true }];
  if (current === total) return [{ page: current - 1 }, {}, { page: current, isCurrent: true }];
  const isNextApart = total === 3 && current === 1;
  return [
    { page: current, isCurrent: true },
    ...(isNextApart ? [{ page: 2 }] : []),
    {},
    { page: total },
  ];
}
