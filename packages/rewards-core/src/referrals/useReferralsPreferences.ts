/*
 * Keeps a record, in the account preferences, of what the customer has seen of each referral plan.
 * Reading goes through a selector, writing through `markAsSeen`, which merges one change into the
 * stored record.
 */
import {
  accountPreferencesLoadedSelector,
  accountPreferencesSelector,
  changeAccountRecord,
  extractAccountPreferencesValue,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import { useSelector, useStore } from 'react-redux';
import type { ReferralsUiPreferences, SeenPlan } from './changeType';

export const REFERRALS_PREFERENCES_KEY = 'global.referrals_ui';

/**
 * One constant, because `useSelector` compares by reference: a new object each time would cause
 * needless renders.
 */
const NOTHING_SEEN: ReferralsUiPreferences = { plans: {} };

const orNothingSeen = (stored: ReferralsUiPreferences | null): ReferralsUiPreferences =>
  stored?.plans ? stored : NOTHING_SEEN;

/** Nothing until the preferences are loaded; a new customer has seen nothing. */
function referralsPreferencesSelector(
  state: StateWithUserAccount,
): ReferralsUiPreferences | undefined {
  if (!accountPreferencesLoadedSelector(state)) return undefined;
  return orNothingSeen(
    extractAccountPreferencesValue(accountPreferencesSelector(state), REFERRALS_PREFERENCES_KEY),
  );
}

export const markAsSeen = (
  preferences: ReferralsUiPreferences,
  planName: string,
  { referee, referrer }: SeenPlan,
): ReferralsUiPreferences => {
  const seen = preferences.plans?.[planName];
  // Merges field by field within each role, so a change for the referrer keeps what was stored for
  // the referee. Copies are made on the way; the stored record isn't mutated.
  const plan = {
    ...seen,
    ...(referee && { referee: { ...seen?.referee, ...referee } }),
    ...(referrer && { referrer: { ...seen?.referrer, ...referrer } }),
  };
  return { ...preferences, plans: { ...preferences.plans, [planName]: plan } };
};

/** What the customer has been told of their referral plans, on any device. */
export function useReferralsPreferences() {
  const store = useStore<StateWithUserAccount>();
  return {
    preferences: useSelector(referralsPreferencesSelector),
    // Builds on the record passed to the callback, not on the `preferences` of the last render,
    // which may be older.
    updatePreferences: (planName: string, part: SeenPlan): void =>
      changeAccountRecord<ReferralsUiPreferences>(store, REFERRALS_PREFERENCES_KEY, (newest) =>
        markAsSeen(orNothingSeen(newest), planName, part),
      ),
  };
}
