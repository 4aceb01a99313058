import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { navigationRef } from '../navigation';
import { getRoutes, type RegisteredRoute } from '../registry';

const isForCustomer = ({ navigator, access = 'customer' }: RegisteredRoute): boolean =>
  navigator === 'root' && access === 'customer';

/**
 * Whoever is inside a feature keeps all of it until they leave, whatever becomes of its flag: it may be
 * moving their money just then, and has to tell how that ends.
 */
function isInside({ chunk }: RegisteredRoute, routes: readonly RegisteredRoute[]): boolean {
  const open = navigationRef.current?.getRootState()?.routes ?? [];
  return routes.some(
    (route) => route.chunk === chunk && open.some(({ name }) => name === route.name),
  );
}

/** The routes that a navigator holds right now. */
export function useOfferedRoutes(navigator: string): RegisteredRoute[] {
  const [routes] = useState(() => getRoutes(navigator));
  return useSelector(
    (state: never) =>
      routes.filter(
        (route) =>
          (!isForCustomer(route) || isAuthenticatedSelector(state)) &&
          ((route.when?.(state) ?? true) || isInside(route, routes)),
      ),
    shallowEqual,
  );
}
