import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';

import {
  navigate,
  navigationRef,
  ResetStack,
  type RouteParams,
  useAppNavigation,
} from './navigation';

const Root = createNativeStackNavigator<RouteParams>();
const SignIn = createNativeStackNavigator<RouteParams>();
const Page = () => null;
const SignInPages = () => (
  <SignIn.Navigator>
    <SignIn.Screen name="WhiteLabelInstituteCode" component={Page} />
    <SignIn.Screen name="WhiteLabelLogin" component={Page} />
  </SignIn.Navigator>
);

const history = () => navigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];

test('two quick taps open one screen, and close one', () => {
  function Way() {
    const navigation = useAppNavigation();
    return (
      <>
        <Pressable testID="open" onPress={() => navigation.push('Announcement')} />
        <Pressable testID="back" onPress={navigation.goBack} />
      </>
    );
  }
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="MainStack" component={Way} />
        <Root.Screen name="Announcement" component={Way} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  const tapTwice = (name: string) => {
    const button = screen.getAllByTestId(name).at(-1)!;
    act(() => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    return history();
  };
  expect(tapTwice('open')).toEqual(['MainStack', 'Announcement']);
  expect(tapTwice('open')).toEqual(['MainStack', 'Announcement', 'Announcement']);
  expect(tapTwice('back')).toEqual(['MainStack', 'Announcement']);
});

test('a reset changes the innermost history that knows the routes, and never opens a closed app', () => {
  const reset = (name: keyof RouteParams) => {
    act(() => ResetStack([{ name }]));
    return [...history(), navigationRef.getCurrentRoute()?.name];
  };
  ResetStack([{ name: 'AuthStack' }]); // nothing is there yet

  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="AuthStack" component={SignInPages} />
        <Root.Screen name="MainStack" component={Page} />
        <Root.Screen name="MaintenanceScreen" component={Page} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  expect(reset('WhiteLabelLogin')).toEqual(['AuthStack', 'WhiteLabelLogin']);
  expect(reset('MainStack')).toEqual(['MainStack', 'MainStack']);

  act(navigate);
  expect(history()).toEqual(['MaintenanceScreen']);
  expect(reset('MainStack')).toEqual(['MaintenanceScreen', 'MaintenanceScreen']);
});
