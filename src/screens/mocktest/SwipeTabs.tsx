import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { Tabs } from '@/components/Tabs';

type Props = {
  labels: string[];
  index: number;
  onIndexChange(index: number): void;
  isSwitch?: boolean;
  /** Pages that are swiped themselves are only turned by their tabs. */
  swipeEnabled?: boolean;
  children(index: number): ReactNode;
};

/** Pages side by side under their tabs. Each is built when it is first seen, and stays. */
export function SwipeTabs({
  labels,
  index,
  onIndexChange,
  isSwitch,
  swipeEnabled,
  children,
}: Props) {
  const { width } = useWindowDimensions();
  const routes = labels.map((_, place) => ({ key: `${place}` }));
  return (
    <TabView
      lazy
      swipeEnabled={swipeEnabled}
      navigationState={{ index, routes }}
      onIndexChange={onIndexChange}
      renderScene={({ route }) => children(Number(route.key))}
      renderTabBar={({ jumpTo }) => (
        <Tabs
          isSwitch={isSwitch}
          labels={labels}
          chosen={index}
          onPress={(place) => jumpTo(`${place}`)}
        />
      )}
      initialLayout={{ width }}
    />
  );
}
