import { type ReactNode, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { type SectionIndex, sectionIndexes } from '@/common/taskTypes';
import { Tabs } from '@/components/Tabs';

/** The same in every language. */
const titles = ['Speaking', 'Writing', 'Reading', 'Listening'];
const routes = sectionIndexes.map((index) => ({ key: `${index}`, index }));

type Props = {
  labels?: string[];
  /** Out of sight, the tabs go back to the first one. */
  isShown?: boolean;
  children(index: SectionIndex, isChosen: boolean): ReactNode;
};

/** A page for each section, side by side. Each is built when it is first seen, and stays. */
export function SectionTabs({ labels = titles, isShown = true, children }: Props) {
  const { width } = useWindowDimensions();
  const [chosen, choose] = useState(0);
  if (!isShown && chosen !== 0) choose(0);
  return (
    <TabView
      lazy
      navigationState={{ index: chosen, routes }}
      onIndexChange={choose}
      renderScene={({ route }) => children(route.index, route.index === chosen)}
      renderTabBar={({ jumpTo }) => (
        <Tabs labels={labels} chosen={chosen} onPress={(place) => jumpTo(`${place}`)} />
      )}
      initialLayout={{ width }}
    />
  );
}
