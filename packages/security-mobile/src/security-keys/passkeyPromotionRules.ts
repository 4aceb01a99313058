/*
 * Decides which reason for a passkey fits the customer's present methods, and remembers on the
 * device when the offer was last shown.
 */
import { isAuthenticator } from '@frontend/accounts-sdk';
import { persistentStorage } from '@frontend/storage';
import { subDays } from 'date-fns/subDays';
import type { TfaOption } from '../two-factor/methods';

export const LAST_SEEN_PASSKEY_ONBOARDING_TIMESTAMP_KEY = 'lastSeenPasskeyOnboardingTimestamp';

export const PasskeyPromotionType = {
  No2FA: 'No2FA',
  LegacyMethod: 'LegacyMethod',
  AuthenticatorApp: 'AuthenticatorApp',
} as const;
export type PasskeyPromotionType = (typeof PasskeyPromotionType)[keyof typeof PasskeyPromotionType];

/**
 * The empty list has to be handled first: `some` gives false for it, and it would pass for
 * 'LegacyMethod'.
 */
export function getPasskeyPromotionType(main: readonly TfaOption[]): PasskeyPromotionType {
  if (main.length === 0) return PasskeyPromotionType.No2FA;
  return main.some(isAuthenticator)
    ? PasskeyPromotionType.AuthenticatorApp
    : PasskeyPromotionType.LegacyMethod;
}

export const markPasskeyPromotionSeen = () =>
  persistentStorage.set(LAST_SEEN_PASSKEY_ONBOARDING_TIMESTAMP_KEY, String(Date.now()));

/** On this device, by whichever customer. */
export function hasSeenPasskeyPromotionInLast30Days(): boolean {
  const stored = persistentStorage.getString(LAST_SEEN_PASSKEY_ONBOARDING_TIMESTAMP_KEY);
  const seenAt = Number.parseInt(stored ?? '', 10);
  const now = Date.now();
  // With nothing stored `seenAt` is NaN, both comparisons are false, and the offer counts as
  // unseen. So does a time in the future, as after the clock was set back.
  return seenAt >= subDays(now, 30).getTime() && seenAt <= now;
}
