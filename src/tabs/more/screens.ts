/*
 * Ties the name More to the component that draws it.
 */
import { MoreScreen } from './MoreScreen';

export const screens = { More: MoreScreen };
