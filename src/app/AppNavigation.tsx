import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useEffect } from 'react';
import { StatusBar, type StatusBarStyle } from 'react-native';

import { APPConfig } from '@/common/appConfig';
import type { RouteParams } from '@/common/navigation';
import { runtime } from '@/common/runtime';
import { Screen } from '@/common/screen';
import { ignoreSecondTap } from '@/components/layers';

import { AppTabView } from './AppTabView';
import { firebaseData } from './maintenance/remoteConfiguration';
import { pushedScreens, type Screens, signInScreens, tabScreens } from './screens';

type Props = { checkLogin: boolean; statusBarStyle: StatusBarStyle };
const Root = createNativeStackNavigator<RouteParams>();
const SignIn = createNativeStackNavigator<RouteParams>();
const Tabs = createBottomTabNavigator<RouteParams>();

const rows = (screens: Screens) => Object.entries(screens) as [keyof RouteParams, ComponentType][];

/** Here a swipe would throw a running test away. */
const withoutSwipe: string[] = [
  Screen.FullMockStartScreen,
  Screen.SectionalMTMainScreen,
  Screen.RedoForMockTestScreen,
];

/** Every screen of the app. It mounts once; signing in and out only replaces its history. */
export function AppNavigation({ checkLogin, statusBarStyle }: Props) {
  useEffect(() => {
    if (!APPConfig.isUAT) void firebaseData();
  }, []);

  return (
    <>
      <StatusBar barStyle={statusBarStyle} />
      <Root.Navigator
        initialRouteName={checkLogin ? Screen.MainStack : Screen.AuthStack}
        screenOptions={{ headerShown: false, animation: 'slide_from_right' }}
        screenListeners={{ focus: ignoreSecondTap }}
      >
        <Root.Screen name={Screen.AuthStack} component={RenderAuthStack} />
        <Root.Screen name={Screen.MainStack} component={RenderPatientTab} />
        {rows(pushedScreens).map(([name, component]) => (
          <Root.Screen
            key={name}
            name={name}
            component={component}
            options={{ gestureEnabled: !withoutSwipe.includes(name) }}
          />
        ))}
      </Root.Navigator>
    </>
  );
}

/** Opens at the login screen while an institute is chosen. */
const RenderAuthStack = () => (
  <SignIn.Navigator
    initialRouteName={
      runtime.instituteCode ? Screen.WhiteLabelLogin : Screen.WhiteLabelInstituteCode
    }
    screenOptions={{ headerShown: false }}
  >
    {rows(signInScreens).map(([name, component]) => (
      <SignIn.Screen key={name} name={name} component={component} />
    ))}
  </SignIn.Navigator>
);

const tabBar = (bar: BottomTabBarProps) => <AppTabView {...bar} />;

const RenderPatientTab = () => (
  <Tabs.Navigator tabBar={tabBar} screenOptions={{ headerShown: false, lazy: true }}>
    {rows(tabScreens).map(([name, component]) => (
      <Tabs.Screen key={name} name={name} component={component} />
    ))}
  </Tabs.Navigator>
);
