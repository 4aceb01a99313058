/*
 * Maps both routes to their components under the names `routes` uses.
 */
import { AccountScreen } from './AccountScreen';
import { VisitorAccountScreen } from './VisitorAccountScreen';

export const screens = { Account: AccountScreen, VisitorAccount: VisitorAccountScreen };
