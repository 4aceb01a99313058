/*
 * Compares by `uid` once either route has one, and by screen name otherwise.
 */
import type { RouteDescriptor } from './routes';

export const isSameRouteDescriptor = (one?: RouteDescriptor, other?: RouteDescriptor): boolean =>
  one?.uid || other?.uid ? one?.uid === other?.uid : one?.screenName === other?.screenName;
