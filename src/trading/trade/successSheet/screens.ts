/*
 * Ties the route name `SuccessSheet` to the component that draws it.
 */
import { SuccessSheetScreen } from './SuccessSheetScreen';

export const screens = { SuccessSheet: SuccessSheetScreen };
