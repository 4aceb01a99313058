import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';

/** Rates are told as a yearly yield, with compounding. */
export const useIsAprToApyEnabled = () => useBooleanFlag('enableAPYConversion');
