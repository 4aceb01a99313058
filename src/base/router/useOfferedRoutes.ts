import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { navigationRef } from '../navigation';
import { getRoutes, type RegisteredRoute } from '../registry';

const isForCustomer = ({ navigator, access = 'customer' }: RegisteredRoute): boolean =>
  navigator === 'root' && access === 'customer';

/**
 * Whoever is inside what a flag offers keeps all of that feature until they leave, whatever becomes of the
 * flag: it may be moving their money just then, and has to tell how that ends.
 */
function findChunksInUse(routes: readonly RegisteredRoute[]) {
  const open = navigationRef.current?.getRootState()?.routes.map(({ name }) => name) ?? [];
  return routes.flatMap(({ name, when, chunk }) => (when && open.includes(name) ? [chunk] : []));
}

/** The routes that a navigator holds right now. */
export function useOfferedRoutes(navigator: string): RegisteredRoute[] {
  const [routes] = useState(() => getRoutes(navigator));
  return useSelector((state: never) => {
    const inUse = findChunksInUse(routes);
    return routes.filter(
      (route) =>
        (!isForCustomer(route) || isAuthenticatedSelector(state)) &&
        ((route.when?.(state) ?? true) || inUse.includes(route.chunk)),
    );
  }, shallowEqual);
}
