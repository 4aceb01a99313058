/*
 * Compares uids if either route has one, else screen names; two missing routes are equal.
 */
import type { RouteDescriptor } from './types';

export const isSameRouteDescriptor = (one?: RouteDescriptor, other?: RouteDescriptor): boolean =>
  one?.uid || other?.uid ? one?.uid === other?.uid : one?.screenName === other?.screenName;
