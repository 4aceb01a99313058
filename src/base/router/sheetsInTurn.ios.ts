import { getLeavingSheet, noteLeavingSheet } from '@frontend/hooks';
import type {
  NavigationAction,
  NavigationState,
  PartialState,
  Router,
} from '@react-navigation/native';
import { navigationRef } from '../navigation';
import { type AnyRoute, holdsPresented, isPresented } from './aboveSheets.ios';

/** Others, such as a reset, hold the navigator's whole state, which may be another one later. */
const MAY_WAIT = ['NAVIGATE', 'PUSH'];

/** Those of the first routes that the others lack. */
const without = (routes: readonly AnyRoute[], others: readonly AnyRoute[]) =>
  routes.filter(({ key }) => !others.some((other) => key !== undefined && other.key === key));

const isIn = (routes: readonly AnyRoute[], key: string | undefined): boolean =>
  routes.some((route) => route.key === key || isIn(route.state?.routes ?? [], key));

/** A screen may also ask where the way back leads, or keep itself from being closed. */
function noteClosing(closed: readonly AnyRoute[], from: string | undefined): void {
  const forget = noteLeavingSheet(from);
  queueMicrotask(() => {
    const { routes = [] } = navigationRef.current?.getRootState() ?? {};
    if (closed.every(({ key }) => isIn(routes, key))) forget();
  });
}

/**
 * An iPhone never opens a sheet while one of another navigator leaves, and from then on opens none
 * for the navigator that asked. So that one waits.
 */
export const openSheetsInTurn = <State extends NavigationState, Action extends NavigationAction>(
  navigator: string,
  router: Router<State, Action>,
): Router<State, Action> => ({
  ...router,
  getStateForAction(state, action, options) {
    const next: State | PartialState<State> | null = router.getStateForAction(
      state,
      action,
      options,
    );
    if (next === null || next === state) return next;
    const leaving = MAY_WAIT.includes(action.type) ? getLeavingSheet(state.key) : undefined;
    if (
      leaving &&
      without(next.routes, state.routes).some((route) => isPresented(navigator, route))
    ) {
      void leaving.then(() => navigationRef.current?.dispatch({ ...action, target: state.key }));
      return state;
    }
    const closed = without(state.routes, next.routes);
    if (closed.some(holdsPresented)) noteClosing(closed, undefined);
    else if (closed.some((route) => isPresented(navigator, route))) noteClosing(closed, state.key);
    return next;
  },
});
