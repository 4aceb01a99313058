import { getFuturesBalances, useGetFuturesBalances } from '@frontend/futures-handlers';
import { FuturesV1Channel } from '@frontend/monorepo-websocket-legacy';
import {
  futuresBalancesStore$,
  futuresStore$,
  minutes,
  seconds,
  setAssetBalances,
} from '../../../markets/futures';

import { followAccountFeed } from '../auth/followAccountFeed';
import { takeFuturesBalances } from './fetchFuturesBalances';

export const BACKGROUND_CHECK_MS = minutes(1);
export const TRANSFER_TIMEOUT_MS = seconds(15);
export const BALANCE_TOLERANCE = 0.01;

/** Follows the balances while there is a futures session; the returned function ends that. */
function subscribeToBalances(fetchBalances: () => Promise<void>): () => void {
  const endFeed = followAccountFeed(
    FuturesV1Channel.balances,
    getFuturesBalances,
    takeFuturesBalances,
  );
  // Where no socket gets through, the balances still follow.
  const check = setInterval(() => {
    if (futuresStore$.isSignedIn.peek()) void fetchBalances();
  }, BACKGROUND_CHECK_MS);
  return () => {
    clearInterval(check);
    endFeed();
  };
}

export const futuresBalances = {
  store: futuresBalancesStore$,
  setAssetBalances,
  initialize: subscribeToBalances,
};

/** What the futures account is worth in US dollars. */
export const useFuturesBalancesQuery = ({ enabled }: { enabled: boolean }) =>
  useGetFuturesBalances({
    options: {
      enabled,
      refetchInterval: seconds(10),
      select({ data }) {
        if (!data.flexAccount) throw new Error('The futures account has no balance');
        return data.flexAccount.portfolioValue;
      },
    },
  });
