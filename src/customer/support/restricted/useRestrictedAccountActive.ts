/*
 * Reports a restriction only while its feature flag is on, by enabling the library's hook with it.
 */
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useRestrictedAccountActive as useHasRestriction } from '@frontend/support-center-mobile';

/**
 * The library's hook has the same name and is imported under another one to leave the name free.
 * Import this one within the app, since the library's own knows nothing of the flag.
 */
export const useRestrictedAccountActive = (): boolean =>
  useHasRestriction({ enabled: useBooleanFlag('isRestrictedAccountUiEnabled') });
