/*
 * Nests three stacks, each with the wrapped router, and opens the innermost second screen four
 * times with one constant object of parameters, twice by navigating and twice by a reset. After
 * each round it moves to the outer start screen, so the next has to follow the same object again.
 */
import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { withFreshParams } from './freshParams';

type Navigation = ReturnType<typeof useNavigationContainerRef<ReactNavigation.RootParamList>>;

const Blank = () => null;
const Outer = createNativeStackNavigator();
const Middle = createNativeStackNavigator();
const Inner = createNativeStackNavigator();

const InnerScreens = () => (
  <Inner.Navigator UNSTABLE_router={withFreshParams}>
    <Inner.Screen component={Blank} name="First" />
    <Inner.Screen component={Blank} name="Second" />
  </Inner.Navigator>
);
const MiddleScreens = () => (
  <Middle.Navigator UNSTABLE_router={withFreshParams}>
    <Middle.Screen component={InnerScreens} name="Inner" />
  </Middle.Navigator>
);

/**
 * The container's ref comes from a hook, so the wrapper calls it while it renders and hands it out
 * through the variable of the outer function.
 */
function renderNavigators() {
  let navigation: Navigation | undefined;
  const wrapper = ({ children }: { children: ReactNode }) => {
    navigation = useNavigationContainerRef();
    return (
      <NavigationContainer ref={navigation}>
        <Outer.Navigator UNSTABLE_router={withFreshParams}>
          <Outer.Screen component={Blank} name="Start" />
          <Outer.Screen component={MiddleScreens} name="Flow" />
        </Outer.Navigator>
        {children}
      </NavigationContainer>
    );
  };
  renderHook(() => null, { wrapper });
  // The cast lets the test name its screens by plain strings instead of the names in the app's own
  // parameter list.
  return navigation as unknown as {
    navigate: (name: string, params: object) => void;
    reset: (state: object) => void;
    goBack: () => void;
    getRootState: () => object;
    getCurrentRoute: () => { name: string } | undefined;
  };
}

/**
 * Shared by all the rounds on purpose: with a new literal in each, the test would pass without any
 * copying by the router.
 */
const TO_SECOND = { screen: 'Inner', params: { screen: 'Second', params: { of: 'constants' } } };

test('parameters lead to the same screen however often they are used', () => {
  const navigation = renderNavigators();
  const open = {
    navigate: () => navigation.navigate('Flow', TO_SECOND),
    reset: () => {
      // Neither route has a key, so the router copies the parameters. A route with a key would
      // keep the object it has.
      const routes = [{ name: 'Start' }, { name: 'Flow', params: TO_SECOND }];
      navigation.reset({ index: 1, routes });
    },
  };
  for (const way of ['navigate', 'navigate', 'reset', 'reset'] as const) {
    act(open[way]);
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: 'Second',
      params: { of: 'constants' },
    });
    // Leaves the flow, so that the next round can't pass merely by standing still.
    act(() => navigation.navigate('Start', {}));
  }
});
