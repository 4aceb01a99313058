import { useGetSweepableAssets } from '@frontend/cts-core';
import { useNow } from '@frontend/hooks';
import { useGetPortfolioTransactionsV2 } from '@frontend/zweb-internal-handlers';
import { useCashCurrency } from '../payment/useCashCurrency';

const COOLDOWN_MS = 86_400_000;

/** The balances that are too small to trade, valued in the currency that they would become. */
export function useDustBalances() {
  const receiveAsset = useCashCurrency();
  const query = useGetSweepableAssets({ receive_asset: receiveAsset });
  const dustBalances = query.data ?? [];
  return { query, receiveAsset, dustBalances, hasDustBalances: dustBalances.length > 0 };
}

/** When the next sweep is allowed; nothing if it is now. The backend has the last word. */
export function useSweepCooldownExpirationTime(): number | undefined {
  const { data } = useGetPortfolioTransactionsV2({
    params: { query: { types: ['dust_sweep'], statuses: ['successful'], page_size: 1 } },
  });
  const now = useNow();
  const last = data?.transactions[0];
  const end = last && new Date(last.time).getTime() + COOLDOWN_MS;
  return end && end > now ? end : undefined;
}
