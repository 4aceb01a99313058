/*
 * Answers whether the redesign shows. The flag's own value goes through the user override, so a
 * choice stored for the current customer comes first.
 */
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useBetaTestingUserOverride } from './useBetaTestingUserOverride';

export const useAgenticUIRedesignEnabledFeatureFlag = (): boolean =>
  useBooleanFlag('agenticUIRedesignEnabled');

/** Whether this customer sees the redesign. */
export const useAgenticUIRedesignEnabled = (): boolean =>
  useBetaTestingUserOverride('agenticUIRedesignEnabled', useAgenticUIRedesignEnabledFeatureFlag())
    .isEnabled;
