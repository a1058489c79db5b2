import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { navigate, navigationRef, ResetStack, type RouteParams } from './navigation';

const Root = createNativeStackNavigator<RouteParams>();
const SignIn = createNativeStackNavigator<RouteParams>();
const Page = () => null;
const SignInPages = () => (
  <SignIn.Navigator>
    <SignIn.Screen name="WhiteLabelInstituteCode" component={Page} />
    <SignIn.Screen name="WhiteLabelLogin" component={Page} />
  </SignIn.Navigator>
);

test('a reset changes the innermost history that knows the routes, and never opens a closed app', () => {
  const history = () => navigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];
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
