interface Stack<Route> {
  index?: number;
  routes: readonly Route[];
}

/** Nothing where no route would remain. */
export function dropRoutes<State extends Stack<{ name: string }>>(
  state: State,
  names: readonly string[],
): State | undefined {
  const routes = state.routes.filter(({ name }) => !names.includes(name));
  return routes.length > 0 ? { ...state, routes, index: routes.length - 1 } : undefined;
}

/** Puts `route` directly above `base`, in the place of all that stood there. */
export function placeAbove<Route extends { name: string }>(
  state: Stack<Route> | undefined,
  base: string,
  route: { name: string; params?: object },
) {
  const place = state?.routes.findIndex(({ name }) => name === base) ?? -1;
  const below = state && place >= 0 ? state.routes.slice(0, place + 1) : [{ name: base }];
  return { index: below.length, routes: [...below, route] };
}
