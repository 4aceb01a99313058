import { defineStoredValue, textOrNull, useStoredValue } from '@frontend/storage';
import {
  type SpinGameStatus,
  type SpinRecord,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { type getSpinHistory, useGetSpinHistory } from '../operations';
import { requestOptions } from '../operations/requestOptions';

export interface SpinGameData {
  status: SpinGameStatus;
  /** In which prizes are told. */
  baseAsset: string;
  /** Of the game; the first is 1. */
  today: number;
  spins: Readonly<Record<number, SpinRecord>>;
  /** Some spins could not be read, so that nobody knows what all have brought. */
  isIncomplete?: true;
  /** When there is another spin, in milliseconds since the epoch. */
  nextSpinAt?: number;
}

function select(response: Awaited<ReturnType<typeof getSpinHistory>>): SpinGameData {
  const { base_asset, next_spin_at, ...rest } = selectResult(response);
  return {
    ...rest,
    baseAsset: base_asset,
    nextSpinAt: next_spin_at ? Date.parse(next_spin_at) : undefined,
  };
}

const isPlayable = (status: SpinGameStatus | undefined): boolean =>
  status === 'can_play_first_time' || status === 'can_play';

/** While it is not `enabled`, it gives what has been fetched before. */
export function useSpinGameHistory(enabled = true) {
  const { data, error, isLoading, isRefetching, refetch } = useGetSpinHistory({
    params: { options: requestOptions },
    options: { enabled, select },
  });
  const isSpinAvailable = isPlayable(data?.status);
  return { data, error, isLoading, isRefreshing: isRefetching, isSpinAvailable, refetch };
}

const fetchedAt = defineStoredValue<string | null>('spinToWin.tradeSuccessFetchedAt', {
  default: null,
  owner: 'customer',
  schema: textOrNull,
});

/** When a finished trade last asked for the history, as an ISO time. */
export function useTradeSuccessFetchedAtStorage() {
  const [tradeSuccessFetchedAt, setTradeSuccessFetchedAt] = useStoredValue(fetchedAt);
  return { tradeSuccessFetchedAt, setTradeSuccessFetchedAt };
}
