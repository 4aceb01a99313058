import type { RouteDescriptor, RoutingDriver } from '@frontend/funding-sdk';
import type { NavigationState } from '@react-navigation/native';
import { createNavigatorHost } from './navigatorHost';

function setUp() {
  let state = { key: 'stack', routes: [] } as never as NavigationState;
  let history: readonly RouteDescriptor[] = [];
  const close = jest.fn();
  const driver = {
    history: { getStack: () => history },
    report(route: RouteDescriptor) {
      history = history.slice(0, history.indexOf(route) + 1);
    },
    show(routes: readonly RouteDescriptor[]) {
      history = routes;
      host.show(routes);
    },
  } as never as RoutingDriver;
  const host = createNavigatorHost(
    {
      getState: () => state,
      dispatch({ payload }) {
        state = payload as NavigationState;
      },
    },
    driver,
  );
  return {
    close,
    /** Gives what a browser would remember of it. */
    show(names: string) {
      driver.show([...names].map((name) => ({ screenName: name, uid: name })));
      return state;
    },
    bringBack(remembered: NavigationState) {
      state = remembered;
      host.followNavigator(close);
      const shown = state.routes.map(({ key }) => key[0]).join('');
      expect(history.map(({ uid }) => uid).join('')).toBe(close.mock.calls.length ? 'S' : shown);
      return shown;
    },
  };
}

test('back leads to the screen below, and forward brings back nothing that was left', () => {
  const { show, bringBack } = setUp();
  const first = show('A');
  const second = show('AB');
  expect(bringBack(first)).toBe('A');
  expect(bringBack(second)).toBe('A');
});

test('back to a screen that the flow has dropped is one step back in what is left', () => {
  const { show, bringBack } = setUp();
  const withForm = show('ABF');
  show('ABC');
  expect(bringBack(withForm)).toBe('AB');
});

test('back from the result to the confirmation ends the flow', () => {
  const { show, bringBack, close } = setUp();
  const confirming = show('ABC');
  show('S');
  bringBack(confirming);
  expect(close).toHaveBeenCalledTimes(1);
});
