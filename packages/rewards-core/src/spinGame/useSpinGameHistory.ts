import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { useGetSpinHistory } from '../operations';

/** While it is not `enabled`, it gives what has been fetched before. */
export function useSpinGameHistory(enabled = true) {
  const { data, error, isLoading, isRefetching } = useGetSpinHistory({ options: { enabled } });
  const isSpinAvailable = data?.status === 'can_play_first_time' || data?.status === 'can_play';
  return { data, error, isLoading, isRefreshing: isRefetching, isSpinAvailable };
}

const fetchedAt = defineStoredValue<string | null>('spinToWin.tradeSuccessFetchedAt', {
  default: null,
  owner: 'customer',
});

/** When a finished trade last asked for the history, as an ISO time. */
export function useTradeSuccessFetchedAtStorage() {
  const [tradeSuccessFetchedAt, setTradeSuccessFetchedAt] = useStoredValue(fetchedAt);
  return { tradeSuccessFetchedAt, setTradeSuccessFetchedAt };
}
