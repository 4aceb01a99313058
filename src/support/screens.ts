/*
 * Maps the route to its component under the name `routes` uses.
 */
import { RestrictedAccountLockedScreen } from './restricted/RestrictedAccountLockedScreen';

export const screens = { RestrictedAccountLocked: RestrictedAccountLockedScreen };
