import type {
  NavigationAction,
  NavigationState,
  PartialState,
  Router,
} from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { getRoutes } from '../registry';

export interface AnyRoute {
  key?: string;
  name: string;
  /** Since it was opened: the phone can’t move a screen that is open. */
  isAboveSheet?: boolean;
  state?: { routes: readonly AnyRoute[] };
}

/** Whether the phone presents it above all its screens, as it does with a sheet. */
export function isPresented(navigator: string, { name, isAboveSheet }: AnyRoute): boolean {
  const route = getRoutes(navigator).find((registered) => registered.name === name);
  return !!isAboveSheet || route?.kind === 'sheet' || route?.options?.presentation !== undefined;
}

/** A stack's first screen is never presented, whatever it is. */
export const holdsPresented = ({ name, state }: AnyRoute): boolean =>
  state?.routes.some(
    (route, index) => (index > 0 && isPresented(name, route)) || holdsPresented(route),
  ) ?? false;

/**
 * An iPhone pushes screens below all sheets that are open, also those of a flow's own stack, and
 * nobody would see them. So what opens while there is a sheet is presented above it.
 */
export const openAboveSheets = <State extends NavigationState, Action extends NavigationAction>(
  navigator: string,
  router: Router<State, Action>,
): Router<State, Action> => {
  const isAboveSheet = (routes: readonly AnyRoute[], index: number) =>
    holdsPresented({ name: navigator, state: { routes: routes.slice(0, index) } });
  return {
    ...router,
    getStateForAction(state, action, options) {
      const next: State | PartialState<State> | null = router.getStateForAction(
        state,
        action,
        options,
      );
      if (next === null || next === state) return next;
      const isOpen = ({ key }: AnyRoute) => state.routes.some((route) => route.key === key);
      const routes = next.routes.map((route, index, all) =>
        !isOpen(route) && isAboveSheet(all, index) ? { ...route, isAboveSheet: true } : route,
      );
      return { ...next, routes } as typeof next;
    },
    // With the session go the customer's routes, and with a sheet all that the phone presents above it.
    getStateForRouteNamesChange(state, options) {
      const next = router.getStateForRouteNamesChange(state, options);
      const isLeft = (route: AnyRoute, index: number) =>
        index > 0 && route.isAboveSheet && !isAboveSheet(next.routes, index);
      const end = next.routes.findIndex(isLeft);
      return end < 0 ? next : { ...next, routes: next.routes.slice(0, end), index: end - 1 };
    },
  };
};

export const getPlacement = ({ isAboveSheet }: AnyRoute): NativeStackNavigationOptions => ({
  presentation: isAboveSheet ? 'fullScreenModal' : 'card',
});
