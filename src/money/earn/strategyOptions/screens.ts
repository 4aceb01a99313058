/*
 * Gathers the sheet components under the same names as their routes.
 */
import { EarnStrategyOptionRedesignSheet, EarnStrategyOptionSheet } from './sheets';

export const screens = { EarnStrategyOptionRedesignSheet, EarnStrategyOptionSheet };
