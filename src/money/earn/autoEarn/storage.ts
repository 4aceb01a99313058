/*
 * Keeps two flags about opt-in rewards for the customer: whether they were paused, and whether the
 * reminder was seen.
 */
import { defineStoredValue } from '@frontend/storage';

/**
 * Saved values are found by this string, so another spelling would start from the default again.
 */
export const STORAGE_KEY_HAS_USER_SEEN_OIR_MEDIUM_NUDGE = 'storageKeyHasUserSeenOIRMediumNudge';
export const STORAGE_KEY_HAS_USER_PAUSED_OPTIN_REWARDS = 'storageKeyHasUserPausedOptinRewards';

/** Who has paused opt-in rewards is reminded of them once. */
export const hasSeenOptInNudge = defineStoredValue(STORAGE_KEY_HAS_USER_SEEN_OIR_MEDIUM_NUDGE, {
  default: false,
  owner: 'customer',
});
export const hasPausedOptInRewards = defineStoredValue(STORAGE_KEY_HAS_USER_PAUSED_OPTIN_REWARDS, {
  default: false,
  owner: 'customer',
});
