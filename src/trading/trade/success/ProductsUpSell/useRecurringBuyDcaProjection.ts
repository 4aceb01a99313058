import { parseDecimal } from '@frontend/formatting-core';
import { useGetPairTickHistory } from '@frontend/zweb-internal-handlers';
import { projectRegularBuys } from './dcaProjection';

const WEEK_MINUTES = 7 * 24 * 60;
const WEEKS = 52;

interface WeeklyBuy {
  amount: string;
  spendAsset: string;
  receiveAsset: string;
}

/** What a weekly buy would have come to. It is `visible` only with a whole year to show. */
export function useRecurringBuyDcaProjection({ amount, spendAsset, receiveAsset }: WeeklyBuy) {
  const history = useGetPairTickHistory({
    params: {
      path: { pair: `${receiveAsset}${spendAsset}` },
      query: { interval: WEEK_MINUTES, count: WEEKS },
    },
    // Without a history, the offer is made in words.
    options: { retry: false },
  });
  const weekly = parseDecimal(amount);
  const points = weekly && history.data && projectRegularBuys(weekly, history.data.data);
  return {
    data: points ? { points, visible: points.length >= WEEKS } : undefined,
    isLoading: history.isLoading,
  };
}
