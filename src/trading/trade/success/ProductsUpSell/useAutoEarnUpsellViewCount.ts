/*
 * Keeps a count on the device, separately for each customer, of how often the auto-earn up-sell
 * was viewed. The account preferences can also say that it was seen, and that raises a count of
 * zero to one.
 */
import {
  accountPreferencesSelector,
  type StateWithUserAccount,
  userHashSelector,
} from '@frontend/monorepo-user-account-legacy';
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

export const AUTO_EARN_UPSELL_LAST_SEEN = 'global.earn.auto_earn_trade_upsell_last_seen';

/** The key itself names the customer. */
const viewCountOf = weakMapMemoize((customer: string) =>
  defineStoredValue(`AUTO_EARN_UPSELL_VIEW_COUNT:${customer}`, { default: 0, owner: 'device' }),
);

const hasSeenUpsellSelector = (state: StateWithUserAccount) =>
  Boolean(accountPreferencesSelector(state)?.[AUTO_EARN_UPSELL_LAST_SEEN]);

export function useAutoEarnUpsellViewCount() {
  const customer = useSelector(userHashSelector) ?? 'anonymous';
  const [count, setCount] = useStoredValue(viewCountOf(customer));
  // Setting the count to 1 makes this false again, so the effect below doesn't repeat, and a count
  // of 3 is never lowered to 1.
  const hasSeenElsewhere = useSelector(hasSeenUpsellSelector) && count === 0;
  useEffect(() => {
    if (hasSeenElsewhere) setCount(1);
  }, [hasSeenElsewhere, setCount]);
  return {
    autoEarnUpsellViewCount: count,
    // The updater form builds on the latest stored count, not on the one from this render.
    incrementAutoEarnUpsellViewCount: () => setCount((views) => views + 1),
  };
}
