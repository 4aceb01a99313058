/*
 * Reads the user account slice: plain fields, flags derived from profile and settings, and single
 * preferences by key. Profile and settings can be undefined, so the selectors built on them chain
 * optionally and give undefined or false until the data is there. Preferences go through one
 * memoized selector that lays the pending changes, oldest first, over the saved values, so a
 * change is visible before the backend has answered.
 */
import { createSelector } from '@reduxjs/toolkit';
import { extractAccountPreferencesValue } from '../preferences/extractAccountPreferencesValue';
import { withChange } from './preferenceChanges';
import type { StateWithUserAccount, StoredAccountProfile } from './types';

type State = StateWithUserAccount;

export const accountProfileSelector = ({ userAccount }: State) => userAccount.accountProfile;
export const accountSettingsSelector = ({ userAccount }: State) => userAccount.accountSettings;
/** With the changes that are still being saved. */
export const accountPreferencesSelector = createSelector(
  [
    ({ userAccount }: State) => userAccount.accountPreferences,
    ({ userAccount }: State) => userAccount.unsavedPreferences,
  ],
  (saved, changes) => changes.reduce(withChange, saved),
);

export const accountProfileCountrySelector = (state: State) =>
  accountProfileSelector(state)?.country;
export const accountProfileProvinceSelector = (state: State) =>
  accountProfileSelector(state)?.province;
export const accountProfileTierSelector = (state: State) => accountProfileSelector(state)?.tier;
export const tierBucketSelector = (state: State) => accountProfileSelector(state)?.tier_bucket;
/** In seconds since the epoch. */
export const accountCreationDateSelector = (state: State) =>
  accountProfileSelector(state)?.created_time;
/** In seconds since the epoch. */
export const accountFinPromCompletedAtSelector = (state: State) =>
  accountProfileSelector(state)?.fin_prom_completed_time;

/**
 * Preferences are not part of this: profile and settings suffice.
 */
export const hasAccountDataSelector = (state: State) =>
  Boolean(accountProfileSelector(state) && accountSettingsSelector(state));

/**
 * Buckets that count as unverified even when the tier is above 0.
 */
const UNVERIFIED_BUCKETS = ['none', 'unknown', 'express_failed', 'locked'];
/**
 * The unverified buckets that still allow express verification; 'express_failed' and 'locked' are
 * left out on purpose of the check below.
 */
const EXPRESS_BUCKETS = ['none', 'unknown'];

/**
 * Either sign is enough: tier 0 with any bucket gives true, and so does tier 2 with the bucket
 * 'locked'.
 */
export const isUnverifiedProfile = ({
  tier,
  tier_bucket,
}: Pick<StoredAccountProfile, 'tier' | 'tier_bucket'>) =>
  tier === 0 || UNVERIFIED_BUCKETS.includes(tier_bucket);

const isCorporate = (state: State) =>
  accountSettingsSelector(state)?.account_tags?.user_kyc?.is_corporate === true;

/**
 * An unknown profile gives false, so nobody is called unverified before the profile is there.
 */
export const hasIncompleteVerifySelector = (state: State) => {
  const profile = accountProfileSelector(state);
  return profile !== undefined && isUnverifiedProfile(profile);
};
/**
 * Narrower than the check above: tier 0 with the bucket 'locked' is incomplete, yet gives false
 * here, as does a corporate account.
 */
export const canExpressVerifySelector = (state: State) =>
  hasIncompleteVerifySelector(state) &&
  !isCorporate(state) &&
  EXPRESS_BUCKETS.includes(tierBucketSelector(state) ?? '');
export const isUnverifiedCorporateAccountSelector = (state: State) =>
  isCorporate(state) && hasIncompleteVerifySelector(state);

/** Null where the region has none, which nobody needs to wait for. */
export const accountBaselRiskCodeSelector = ({ userAccount: { baselRisk } }: State) =>
  baselRisk && (baselRisk.code ?? null);
/**
 * Needs an explicit true; while the risk is unknown, the account counts as not restricted.
 */
export const accountRestrictedSelector = ({ userAccount }: State) =>
  userAccount.baselRisk?.restricted === true;

export const accountIibanSelector = (state: State) => accountSettingsSelector(state)?.account_id;
export const userHashSelector = (state: State) => accountSettingsSelector(state)?.analytics_cookie;
export const mainTfaMethodSelector = (state: State) => accountSettingsSelector(state)?.tfa_method;
/**
 * False as well while the settings are missing: an unknown lock counts as none.
 */
export const hasSettingsLockSelector = (state: State) =>
  accountSettingsSelector(state)?.settings_lock === true;
export const hasAccountSettingsAccessFundingWithdrawsSelector = (state: State) =>
  accountSettingsSelector(state)?.access_flags?.tfa_funds_withdraw === true;

/**
 * Looks for one layer that is active, has expired and treats withdrawals as asked. A layer without
 * temporary_withdrawals counts as false, so { active: true, period_expired: true } matches only
 * when leavesWithdrawalsOpen is false.
 */
const hasExpiredFlagLayer = (state: State, leavesWithdrawalsOpen: boolean) =>
  accountSettingsSelector(state)?.flag_layers?.some(
    ({ active, period_expired, temporary_withdrawals = false }) =>
      active && period_expired && temporary_withdrawals === leavesWithdrawalsOpen,
  ) ?? false;

/**
 * This selector and the next split the expired layers between them; both are true when the account
 * has one layer of each kind.
 */
export const hasActiveFlagLayersPeriodExpiredSelector = (state: State) =>
  hasExpiredFlagLayer(state, false);
export const hasActiveFlagLayersPeriodExpiredTemporaryWithdrawalsSelector = (state: State) =>
  hasExpiredFlagLayer(state, true);

/**
 * Builds a selector for one key. It reads the preferences with pending changes applied, and turns
 * null into undefined, so callers have one value for "not set". Value is only asserted by the
 * caller, not checked.
 */
const preferenceSelector =
  <Value>(key: string) =>
  (state: State) =>
    extractAccountPreferencesValue<Value>(accountPreferencesSelector(state), key) ?? undefined;

/** Each acknowledged notice with the day of its acknowledgement. */
export const acknowledgementsSelector = preferenceSelector<Record<string, { dt: string }>>(
  'global.terms_acknowledgement',
);
export const autoEarnEnrollmentSelector = preferenceSelector<Record<string, unknown>>(
  'global.earn.auto_earn_enrollment',
);
export const autoEarnTakeoverCompletedSelector = preferenceSelector<boolean>(
  'global.earn.auto_earn_takeover_completed',
);

/**
 * Memoized so that the same time gives the same Date object; a new one on each call would look
 * like a change to whoever compares by reference.
 */
export const lastAccountFetchSelector = createSelector(
  [({ userAccount }: State) => userAccount.lastAccountFetch],
  (time) => (time === undefined ? undefined : new Date(time)),
);
export const accountLoadsSelector = ({ userAccount }: State) => userAccount.loads;
/**
 * A part that was never loaded and one whose last load failed both give false.
 */
export const accountSettingsLoadedSelector = (state: State) =>
  accountLoadsSelector(state).settings === 'loaded';
/**
 * Can turn false again when a later load fails, although the earlier preferences stay in the
 * store; arePreferencesKnown stays true in that case.
 */
export const accountPreferencesLoadedSelector = (state: State) =>
  accountLoadsSelector(state).preferences === 'loaded';
export const accountProfileLoadedSelector = (state: State) =>
  accountLoadsSelector(state).profile === 'loaded';
export const userAccountRehydratedSelector = ({ userAccount }: State) =>
  userAccount._persist?.rehydrated === true;

export const marginEligibilityDeclarationSelector = ({ userAccount }: State) =>
  userAccount.marginEligibilityDeclaration;
export const canadaClientCertificationSelector = ({ userAccount }: State) =>
  userAccount.canadaClientCertification;
export const canadaClientCertificationStatusSelector = (state: State) =>
  canadaClientCertificationSelector(state).status;
