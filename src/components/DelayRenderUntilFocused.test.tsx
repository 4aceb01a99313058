/*
 * Runs the delayed wrapper inside a real tab navigator, since focus is what it waits for. With
 * lazy off, the second tab is mounted while the first has the focus, so its fallback must appear.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { navigationRef } from '../base/navigation/navigationRef';
import { withDelayRenderUntilFocused } from './DelayRenderUntilFocused';

const Tab = createBottomTabNavigator();
const Blank = () => null;
const Delayed = withDelayRenderUntilFocused(() => 'content', { fallback: 'fallback' });
const open = (name: string) => act(() => navigationRef.current?.navigate(name as never));

test('a screen out of sight waits for its first focus, and keeps its content afterwards', async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Tab.Navigator screenOptions={{ lazy: false }} tabBar={Blank}>
        <Tab.Screen name="First" component={Blank} />
        <Tab.Screen name="Second" component={Delayed} />
      </Tab.Navigator>
    </NavigationContainer>,
  );
  await screen.findByText('fallback');
  open('Second');
  // Leaves the tab again, so the check below looks at a screen that has lost its focus.
  open('First');
  expect(screen.getByText('content')).toBeTruthy();
});
