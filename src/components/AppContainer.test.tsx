import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StatusBar } from 'react-native';

import { render } from '@/testing/render';

import { AppContainer } from './AppContainer';

test('the clock suits the tab in front, not the one that was opened last', async () => {
  const Tabs = createBottomTabNavigator();
  const Dark = () => <AppContainer barStyle="light-content" />;
  render(
    <NavigationContainer>
      <Tabs.Navigator>
        <Tabs.Screen name="Home" component={AppContainer} />
        <Tabs.Screen name="Account" component={Dark} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  const styles = () => screen.UNSAFE_getAllByType(StatusBar).map(({ props }) => props.barStyle);

  expect(styles()).toEqual(['dark-content']);
  await act(async () => fireEvent.press(screen.getByText('Account')));
  expect(styles()).toEqual(['light-content']);
  await act(async () => fireEvent.press(screen.getAllByText('Home').at(-1)!));
  expect(styles()).toEqual(['dark-content']);
});
