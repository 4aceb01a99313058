import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { getRoutes, type RegisteredRoute } from '../registry';

const isForCustomer = ({ navigator, access = 'customer' }: RegisteredRoute): boolean =>
  navigator === 'root' && access === 'customer';

/** The routes that a navigator holds right now. */
export function useOfferedRoutes(navigator: string): RegisteredRoute[] {
  const [routes] = useState(() => getRoutes(navigator));
  return useSelector(
    (state: never) =>
      routes.filter(
        (route) =>
          (!isForCustomer(route) || isAuthenticatedSelector(state)) &&
          (route.when?.(state) ?? true),
      ),
    shallowEqual,
  );
}
