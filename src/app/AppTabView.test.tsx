import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { InstituteSettings } from '@/common/student';
import { newStore } from '@/store';
import { Auth } from '@/store/auth';
import { render } from '@/testing/render';

import { AppTabView } from './AppTabView';

const Tab = createBottomTabNavigator();
const Page = () => null;

function showTabs(settings?: InstituteSettings) {
  const store = newStore();
  const switchOn = (next?: InstituteSettings) =>
    store.dispatch(Auth.actions.updateInstituteInfo({ settings: next }));
  switchOn(settings);
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Tab.Navigator tabBar={(props) => <AppTabView {...props} />}>
          <Tab.Screen name="WhiteLabelHomeScreen" component={Page} />
          <Tab.Screen name="StrategiesScreen" component={Page} />
          <Tab.Screen name="StudyPlanScreen" component={Page} />
          <Tab.Screen name="WhiteLabelAccount" component={Page} />
        </Tab.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return switchOn;
}

const labels = () => screen.getAllByRole('tab').map((tab) => tab.props.accessibilityLabel);

test.each<[InstituteSettings | undefined, string[]]>([
  [undefined, ['Home', 'Account']],
  [{ study_plan: '1', strategy_videos: '0' }, ['Home', 'Study-Plan', 'Account']],
  [{ strategy_videos: '0', strategy_videos_own: '1' }, ['Home', 'Strategies', 'Account']],
])('an institute with the switches %j has the tabs %j', (settings, shown) => {
  showTabs(settings);
  expect(labels()).toEqual(shown);
});

test('the tab in front stays selected while others come and go', () => {
  const switchOn = showTabs();
  fireEvent.press(screen.getByRole('tab', { name: 'Account' }));
  expect(screen.getByRole('tab', { selected: true })).toHaveProp('accessibilityLabel', 'Account');

  act(() => void switchOn({ study_plan: '1', strategy_videos: '1' }));
  expect(labels()).toHaveLength(4);
  expect(screen.getByRole('tab', { selected: true })).toHaveProp('accessibilityLabel', 'Account');
});
