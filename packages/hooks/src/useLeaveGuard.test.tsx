/*
 * Mounts a guarded screen in a stack inside another stack, and tries seven ways out of it under
 * three guards. Each way gets a freshly rendered app, and counts as leaving if the outer stack
 * ends on Home. The ways that fail to leave are compared with those the guard should hold.
 */
import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  NavigationContainer,
  type NavigationProp,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { useState } from 'react';
import { useLeaveGuard } from '.';

type Guard = Parameters<typeof useLeaveGuard>[0];

const Outer = createNativeStackNavigator();
const Inner = createNativeStackNavigator();
const root = createNavigationContainerRef<{ Home: undefined; Flow: undefined }>();
/**
 * Set anew by each render of the components below, so the ways out must read them only when they
 * run.
 */
let screen: NavigationProp<ReactNavigation.RootParamList>;
let guard: Guard;
let signOut: () => void;

function Step() {
  screen = useNavigation();
  useLeaveGuard(guard);
  return null;
}

const Flow = () => (
  <Inner.Navigator>
    <Inner.Screen component={Step} name="Step" />
  </Inner.Navigator>
);

function App() {
  const [isSignedIn, setIsSignedIn] = useState(true);
  signOut = () => setIsSignedIn(false);
  return (
    <NavigationContainer ref={root}>
      <Outer.Navigator>
        <Outer.Screen name="Home">{() => null}</Outer.Screen>
        {isSignedIn && <Outer.Screen component={Flow} name="Flow" />}
      </Outer.Navigator>
    </NavigationContainer>
  );
}

function leaves(way: () => void): boolean {
  const { unmount } = render(<App />);
  act(() => root.navigate('Flow'));
  act(way);
  const hasLeft = root.getCurrentRoute()?.name === 'Home';
  unmount();
  return hasLeft;
}

/**
 * Names the outer stack as target and the Flow route as source, as an action sent by the flow
 * itself would. The keys exist only once the app is rendered, hence the inner function.
 */
const flowThat = (action: NavigationAction) => () =>
  root.dispatch({
    ...action,
    source: root.getRootState()?.routes[1]?.key,
    target: root.getRootState()?.key,
  });

const HOME = { index: 0, routes: [{ name: 'Home' }] };

const WAYS = {
  'a sign-out': () => signOut(),
  'the way back': () => root.goBack(),
  'a link': () => root.dispatch(CommonActions.navigate('Home', undefined, { pop: true })),
  'the screen itself': () => screen.goBack(),
  'another address': () => root.resetRoot(HOME),
  'a flow that closes': flowThat(StackActions.pop()),
  'a flow that is replaced': flowThat(CommonActions.reset(HOME)),
};

// The held names stand in the order of WAYS, since the comparison is of ordered lists.
test.each<[string, Guard, (keyof typeof WAYS)[]]>([
  ['with a step before it', { onBack: jest.fn() }, ['the way back']],
  ['while money moves', { isBusy: true }, ['the way back', 'a link', 'another address']],
  ['with nothing to hold', {}, []],
])('a screen %s holds only what is aimed at it', (_, given, held) => {
  guard = given;
  const stays = Object.entries(WAYS).filter(([, way]) => !leaves(way));
  expect(stays.map(([name]) => name)).toEqual(held);
  // One mock serves all seven runs, so a single call shows that only the way back reached it.
  if (given.onBack) expect(given.onBack).toHaveBeenCalledTimes(1);
});
