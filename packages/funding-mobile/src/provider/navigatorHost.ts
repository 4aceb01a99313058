import {
  getSyncRouteUtilsSync,
  type RouteDescriptor,
  type RoutingDriver,
} from '@frontend/funding-sdk';
import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
} from '@react-navigation/native';
import { type OneFundingScreenParams, ROUTE_OF_LAYER } from './routes';

export interface FlowNavigator {
  getState(): NavigationState;
  dispatch(action: NavigationAction): void;
}

type NavigatorRoute = NavigationState['routes'][number];

const paramsOf = (route: NavigatorRoute | undefined) =>
  route?.params as OneFundingScreenParams | undefined;

const getLayer = ({ screenName }: RouteDescriptor) =>
  getSyncRouteUtilsSync()?.getScreenDefinition.ByScreenName(screenName).layer ?? 'Main';

/** Makes a stack navigator mirror the driver's history, and tells the driver what else moved it. */
export function createNavigatorHost(navigator: FlowNavigator, driver: RoutingDriver) {
  // As this host last left the navigator.
  let shown: readonly NavigatorRoute[] = navigator.getState().routes;
  let opened = 0;

  function toNavigatorRoute(route: RouteDescriptor): NavigatorRoute {
    const uid = route.uid ?? route.screenName;
    const known = shown.find((each) => paramsOf(each)?.uid === uid);
    if (known) return known;
    opened += 1;
    const name = ROUTE_OF_LAYER[getLayer(route)];
    return { key: `${uid}-${opened}`, name, params: { uid, order: opened } };
  }

  const isInStep = ({ routes }: NavigationState) =>
    routes.length === shown.length && routes.every(({ key }, index) => key === shown[index]?.key);

  function show(routes: readonly RouteDescriptor[]): void {
    shown = routes.map(toNavigatorRoute);
    const state = navigator.getState();
    if (isInStep(state)) return;
    const next = { ...state, routes: [...shown], index: shown.length - 1 };
    navigator.dispatch({ ...CommonActions.reset(next), target: state.key });
  }

  /**
   * A swipe or a system's back pops. A browser brings back whole stacks from its own history, with
   * routes that the flow has dropped since: an older one means one step back, a newer one nothing.
   */
  function followNavigator(close: () => void): void {
    const state = navigator.getState();
    const history = driver.history.getStack();
    if (history.length === 0 || isInStep(state)) return;
    const top = state.routes.at(-1);
    const isOlder = (paramsOf(top)?.order ?? 0) < (paramsOf(shown.at(-1))?.order ?? 0);
    const found = shown.findIndex(({ key }) => key === top?.key);
    const route = history.at(found >= 0 ? found : isOlder ? -2 : -1);
    if (route) driver.report(route);
    else close();
    driver.show(driver.history.getStack());
  }

  return { show, followNavigator };
}
