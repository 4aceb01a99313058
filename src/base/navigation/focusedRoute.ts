interface NestedRoute {
  key?: string;
  name: string;
  params?: object;
  state?: RoutesState;
}

/** A navigator that has not been shown yet has no index. */
interface RoutesState {
  routes: readonly NestedRoute[];
  index?: number;
}

function findDeepestRoute(
  { routes, index }: RoutesState,
  isEntered: (nested: RoutesState) => boolean,
): NestedRoute | undefined {
  const route = index === undefined ? undefined : routes[index];
  return route?.state && isEntered(route.state) ? findDeepestRoute(route.state, isEntered) : route;
}

/** The screen that the customer sees, or the navigator that has not chosen its first screen yet. */
export const getActiveViewFromNavigationState = (state: RoutesState | undefined) =>
  state && findDeepestRoute(state, ({ index }) => index !== undefined);

/** The deepest focused route; nothing when some index on the way points at no route. */
export const getCurrentNavigationRoute = (state: RoutesState) =>
  findDeepestRoute(state, () => true);
