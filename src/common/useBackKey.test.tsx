import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';

import { Text } from '@/components/basics';
import { zelvoDevice } from '@/platform/zelvoDevice';
import { render } from '@/testing/render';

import { navigationRef, type RouteParams } from './navigation';
import { Screen } from './screen';
import { useBackKey } from './useBackKey';

const Stack = createNativeStackNavigator<RouteParams>();

test('a screen leaves the back key to those that open above it', async () => {
  const ask = jest.fn();
  function Redo() {
    useBackKey(ask);
    return <Text>Redo</Text>;
  }
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={Screen.RedoForMockTestScreen} component={Redo} />
        <Stack.Screen name={Screen.SectionScreen}>{() => <Text>Section</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await screen.findByText('Redo');
  expect(zelvoDevice.pressBack()).toBe(true);
  act(() => navigationRef.navigate(Screen.SectionScreen, { index: 0 }));
  expect(zelvoDevice.pressBack()).toBe(false);
  expect(ask).toHaveBeenCalledTimes(1);
});
