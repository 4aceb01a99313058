/*
 * Picks the success and warning pictures once, as the module loads; for the warning, `isPay` is
 * asked before `isPro`.
 */
import { isPay, isPro } from '@frontend/design-system-core';
import {
  BixoSuccess,
  BixoWarning,
  ProWarningExclMark,
  Success,
  WarningExclMark,
} from '@frontend/design-system-mobile-illustrations';

export const SUCCESS_ILLUSTRATION = isPay ? BixoSuccess : Success;

const OWN_WARNING = isPro ? ProWarningExclMark : WarningExclMark;
export const WARNING_ILLUSTRATION = isPay ? BixoWarning : OWN_WARNING;
