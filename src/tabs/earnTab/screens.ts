/*
 * Ties the `Earn` route to the component that draws it.
 */
import { EarnTab } from './EarnTab';

export const screens = { Earn: EarnTab };
