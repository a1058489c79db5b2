import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { navigationRef } from '@/common/navigation';
import { Screen } from '@/common/screen';
import { render } from '@/testing/render';

import { AppButtonHeader } from './AppButtonHeader';

const Stack = createNativeStackNavigator();
const onPressBack = jest.fn();

/** Two screens down, with this header on each. */
function openThird(props: ComponentProps<typeof AppButtonHeader>) {
  const Page = () => <AppButtonHeader onPressBack={onPressBack} {...props} />;
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={Screen.MainStack} component={Page} />
        <Stack.Screen name={Screen.SectionScreen} component={Page} />
        <Stack.Screen name={Screen.QuestionListScreen} component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigationRef.navigate(Screen.SectionScreen, { index: 0 }));
  act(() => navigationRef.navigate(Screen.QuestionListScreen));
}

const { SectionScreen, QuestionListScreen } = Screen;
test.each([
  ['goes back', {}, SectionScreen, 0],
  ['stays when told to', { doNotPopThere: true }, QuestionListScreen, 0],
  ['asks the screen', { backPressCallback: true, doNotPopThere: true }, QuestionListScreen, 1],
])('the back arrow %s', (_, props, route, calls) => {
  onPressBack.mockClear();
  openThird(props);
  fireEvent.press(screen.getAllByLabelText('Back').at(-1)!);
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
  expect(onPressBack).toHaveBeenCalledTimes(calls);
});

test('two quick taps go back one screen', () => {
  openThird({});
  const arrow = screen.getAllByLabelText('Back').at(-1)!;
  act(() => {
    fireEvent.press(arrow);
    fireEvent.press(arrow);
  });
  expect(navigationRef.getCurrentRoute()?.name).toBe(SectionScreen);
});
