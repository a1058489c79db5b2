import { type ReactNode, useState } from 'react';

import { type SectionIndex, sectionIndexes } from '@/common/taskTypes';

import { SwipeTabs } from './SwipeTabs';

/** The same in every language. */
const titles = ['Speaking', 'Writing', 'Reading', 'Listening'];

type Props = {
  labels?: string[];
  /** Out of sight, the tabs go back to the first one. */
  isShown?: boolean;
  children(index: SectionIndex, isChosen: boolean): ReactNode;
};

/** A page for each section. */
export function SectionTabs({ labels = titles, isShown = true, children }: Props) {
  const [chosen, choose] = useState(0);
  if (!isShown && chosen !== 0) choose(0);
  return (
    <SwipeTabs labels={labels} index={chosen} onIndexChange={choose}>
      {(place) => {
        const section = sectionIndexes[place];
        return section !== undefined && children(section, place === chosen);
      }}
    </SwipeTabs>
  );
}
