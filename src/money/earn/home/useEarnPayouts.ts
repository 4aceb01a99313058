/*
 * Puts the running payout, if there is one, before the paid ones, which come from the weekly
 * reward ledger.
 */
import {
  requestOptions,
  useDisplayCurrency,
  useListLedgersAgg,
  useNextPayouts,
} from '@frontend/earn-sdk';
import { useNow } from '@frontend/hooks';
import { getPaidPayouts, getRunningPayout } from './earnPayouts';

/** Of auto-earn: the payout that is under way, and the latest that were made. */
export function useEarnPayouts() {
  const converted_asset = useDisplayCurrency();
  const { data, isLoading } = useListLedgersAgg({
    params: {
      query: {
        ledger_type: ['reward'],
        lock_type: 'flex',
        converted_asset,
        preferred_asset_name: 'new',
        period: 'weekly',
        limit: 5,
      },
      options: requestOptions,
    },
  });
  const totalEarnPayouts = getPaidPayouts(data?.items ?? []);
  const running = getRunningPayout(useNextPayouts().flex, useNow());
  // The running payout is left out of `totalEarnPayouts`, so that list is empty until something
  // has been paid, even with a period under way.
  return {
    totalEarnPayouts,
    payoutsWithProgress: running ? [running, ...totalEarnPayouts] : totalEarnPayouts,
    isLoading,
  };
}
