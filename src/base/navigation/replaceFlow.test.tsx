/*
 * Renders a root stack in a real navigation container and checks which root routes remain after
 * `closeFlow` and `replaceFlow`. The flow's inner step and the sheet above it both hold a busy
 * leave guard, so the two calls have to get past what stops an ordinary step back.
 */
import { useLeaveGuard } from '@frontend/hooks';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { closeFlow, replaceFlow } from '.';
import { navigationRef } from './navigationRef';

const Root = createNativeStackNavigator();
const Inner = createNativeStackNavigator();

function Busy() {
  useLeaveGuard({ isBusy: true });
  return null;
}

/**
 * The guard sits in a nested stack, one level below the root route that is to go.
 */
const Flow = () => (
  <Inner.Navigator>
    <Inner.Screen component={Busy} name="Step" />
  </Inner.Navigator>
);

test.each([
  ['closeFlow', () => closeFlow('Flow'), ['Home']],
  ['replaceFlow', () => replaceFlow('Flow', 'Receipt', {}), ['Home', 'Receipt']],
])(
  '%s leaves a flow and the sheets over it, also while they let no customer go',
  (_, leave, left) => {
    render(
      <NavigationContainer ref={navigationRef}>
        <Root.Navigator>
          <Root.Screen name="Home">{() => null}</Root.Screen>
          <Root.Screen component={Flow} name="Flow" />
          <Root.Screen component={Busy} name="Sheet" />
          <Root.Screen name="Receipt">{() => null}</Root.Screen>
        </Root.Navigator>
      </NavigationContainer>,
    );
    const names = () => navigationRef.current?.getRootState()?.routes.map(({ name }) => name);
    act(() => navigationRef.current?.navigate('Flow' as never));
    act(() => navigationRef.current?.navigate('Sheet' as never));
    // This step back must change nothing, or the guards would be idle and the test would prove
    // little.
    act(() => navigationRef.current?.goBack());
    expect(names()).toEqual(['Home', 'Flow', 'Sheet']);
    act(leave);
    expect(names()).toEqual(left);
  },
);
