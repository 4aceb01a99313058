import { useAssets } from '@frontend/formatting-core';
import { usePortfolioDetail } from '@frontend/portfolio-sdk';
import { useIsVisible } from '../../home/useIsVisible';
import { useLivePrices } from '../prices/useLivePrices';
import { sumValues, toHoldings } from './holdings';

const REFETCH_INTERVAL_MS = 10_000;

const NOTHING_HELD = { currency: '', assets: [] };

/** What the customer owns, at prices that change on their own while the screen is shown. */
export function usePortfolioHoldings() {
  const isVisible = useIsVisible();
  const { data, isLoading, isError, isFetching, refetch } = usePortfolioDetail({
    options: { refetchInterval: isVisible && REFETCH_INTERVAL_MS },
  });
  const { currency, assets: entries = [] } = data ?? NOTHING_HELD;
  const { assets } = useAssets();
  const prices = useLivePrices(
    entries.map(({ asset }) => asset),
    currency,
  );
  const holdings = toHoldings({ assets: entries }, assets, prices);
  return {
    holdings,
    /** Nothing while it is not known. */
    balance: data && sumValues(holdings),
    currency,
    isLoading,
    isError,
    isFetching,
    refetch,
  };
}

/** The total of the portfolio, in the customer's currency. */
export function usePortfolioBalances() {
  const { balance, isLoading } = usePortfolioHoldings();
  return { balance, isLoading };
}
