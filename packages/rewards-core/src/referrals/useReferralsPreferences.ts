import {
  accountPreferencesLoadedSelector,
  accountPreferencesSelector,
  extractAccountPreferencesValue,
  type StateWithUserAccount,
  setAccountPreferences,
  updateAccountPreferences,
} from '@frontend/monorepo-user-account-legacy';
import { useSelector, useStore } from 'react-redux';
import type { ReferralsUiPreferences, SeenPlan } from './changeType';

export const REFERRALS_PREFERENCES_KEY = 'global.referrals_ui';

const NOTHING_SEEN: ReferralsUiPreferences = { plans: {} };

/** Nothing until the preferences are loaded; a new customer has seen nothing. */
function referralsPreferencesSelector(
  state: StateWithUserAccount,
): ReferralsUiPreferences | undefined {
  if (!accountPreferencesLoadedSelector(state)) return undefined;
  const stored = extractAccountPreferencesValue<ReferralsUiPreferences>(
    accountPreferencesSelector(state),
    REFERRALS_PREFERENCES_KEY,
  );
  return stored?.plans ? stored : NOTHING_SEEN;
}

export const markAsSeen = (
  preferences: ReferralsUiPreferences,
  planName: string,
  { referee, referrer }: SeenPlan,
): ReferralsUiPreferences => {
  const seen = preferences.plans?.[planName];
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
    updatePreferences(planName: string, part: SeenPlan): void {
      const newest = referralsPreferencesSelector(store.getState());
      // Saving now would overwrite what other devices have marked.
      if (!newest) return;
      const value = markAsSeen(newest, planName, part);
      // The store would otherwise wait for the backend, and a second mark lose the first.
      store.dispatch(
        setAccountPreferences({ [REFERRALS_PREFERENCES_KEY]: { value, is_valid: true } }),
      );
      store.dispatch(updateAccountPreferences({ [REFERRALS_PREFERENCES_KEY]: value }));
    },
  };
}
