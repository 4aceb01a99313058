import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render } from '@testing-library/react';
import { useIsVisible, useVisibleEffect, useVisibleInterval } from '.';

const events: string[] = [];
const take = () => events.splice(0);

function First() {
  useVisibleEffect(() => void events.push('without a clean-up'), []);
  useVisibleEffect(() => {
    events.push('begin');
    return () => void events.push('end');
  }, []);
  useVisibleInterval(() => events.push('tick'), 1000);
  return useIsVisible() ? 'shown' : 'hidden';
}

const Tabs = createBottomTabNavigator();
const navigation = createNavigationContainerRef<{ First: undefined; Second: undefined }>();

function renderScreens() {
  return render(
    <NavigationContainer ref={navigation}>
      <Tabs.Navigator>
        <Tabs.Screen component={First} name="First" />
        <Tabs.Screen name="Second">{() => null}</Tabs.Screen>
      </Tabs.Navigator>
    </NavigationContainer>,
  );
}

const leaveApp = (isHidden: boolean) => {
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(isHidden ? 'hidden' : 'visible');
  fireEvent(document, new Event('visibilitychange'));
};

test.each([
  [
    'another screen',
    () => act(() => navigation.navigate('Second')),
    () => act(() => navigation.navigate('First')),
  ],
  ['the background', () => leaveApp(true), () => leaveApp(false)],
])(
  'what a screen does while it is shown rests during %s, and begins once after it',
  (_, leave, comeBack) => {
    jest.useFakeTimers();
    const { container, unmount } = renderScreens();
    expect(take()).toEqual(['without a clean-up', 'begin']);
    for (const _round of [1, 2, 3]) {
      leave();
      act(() => jest.advanceTimersByTime(1500));
      expect([container.textContent, take()]).toEqual([expect.stringContaining('hidden'), ['end']]);
      comeBack();
      act(() => jest.advanceTimersByTime(1500));
      expect(take()).toEqual(['without a clean-up', 'begin', 'tick']);
      expect(container.textContent).toContain('shown');
    }
    unmount();
    expect(take()).toEqual(['end']);
    jest.useRealTimers();
  },
);
