import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { Provider } from 'react-redux';

import { AppTabView } from '@/app/AppTabView';
import { Screen } from '@/common/screen';
import { space, useTheme } from '@/common/theme';
import { ScrollView, Text, Touchable } from '@/components/basics';
import { newStore } from '@/store';
import { Auth } from '@/store/auth';

const Tab = createBottomTabNavigator();
const store = newStore();
const drawTabs = (props: BottomTabBarProps) => <AppTabView {...props} />;

function Page() {
  const { colors } = useTheme();
  const [isOn, setOn] = useState(false);
  const change = () => {
    const strategy_videos = isOn ? '0' : '1';
    const settings = { strategy_videos, study_plan: strategy_videos };
    store.dispatch(Auth.actions.updateInstituteInfo({ settings }));
    setOn(!isOn);
  };
  return (
    <ScrollView
      style={{ backgroundColor: colors.whiteDM4 }}
      contentContainerStyle={{ padding: space.xl }}
    >
      <Touchable onPress={change}>
        <Text>Switch Strategies and Study-Plan {isOn ? 'off' : 'on'}</Text>
      </Touchable>
    </ScrollView>
  );
}

export default function Tabs() {
  return (
    <Provider store={store}>
      <NavigationContainer>
        <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={drawTabs}>
          <Tab.Screen name={Screen.WhiteLabelHomeScreen} component={Page} />
          <Tab.Screen name={Screen.StrategiesScreen} component={Page} />
          <Tab.Screen name={Screen.StudyPlanScreen} component={Page} />
          <Tab.Screen name={Screen.WhiteLabelAccount} component={Page} />
        </Tab.Navigator>
      </NavigationContainer>
    </Provider>
  );
}
