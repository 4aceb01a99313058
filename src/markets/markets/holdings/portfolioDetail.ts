import { useIsVisible } from '@frontend/hooks';
import {
  getAssetTotalBalanceFromPortfolioDetail,
  getAssetTotalValueFromPortfolioDetail,
  type PortfolioDetail,
  type PortfolioDetailAnswer,
  type PortfolioDetailAsset,
  usePortfolioDetail as usePortfolioDetailQuery,
} from '@frontend/portfolio-sdk';
import { selectResult } from '@frontend/zweb-internal-handlers';
import { weakMapMemoize } from '@reduxjs/toolkit';

export const DEFAULT_PORTFOLIO_DETAIL_REFETCH_INTERVAL = 10_000;

/** Fees that are still to be charged stand among the assets, but nobody owns them. */
export const isOwned = ({ asset }: PortfolioDetailAsset): boolean => asset !== 'FEE';

/** The numbers are for showing and comparing; an order takes `cash_balance` or `avail_trade`. */
export interface HeldAsset extends Omit<PortfolioDetailAsset, 'cash_value'> {
  cash_value: number;
  total_cash_balance: number;
  total_cash_value: number;
}

export interface HeldAssets extends Omit<PortfolioDetail, 'assets'> {
  assets: HeldAsset[];
}

export const selectHeldAssets = weakMapMemoize((answer: PortfolioDetailAnswer): HeldAssets => {
  const detail = selectResult(answer);
  const assets = detail.assets.filter(isOwned).map((entry) => ({
    ...entry,
    cash_value: Number(entry.cash_value),
    total_cash_balance: Number(getAssetTotalBalanceFromPortfolioDetail(entry)),
    total_cash_value: Number(getAssetTotalValueFromPortfolioDetail(entry)),
  }));
  return { ...detail, assets };
});

interface DetailOptions {
  accountId?: string;
  enabled?: boolean;
}

export function usePortfolioDetail<Selected = HeldAssets>({
  accountId,
  enabled,
  select,
  refetchInterval = DEFAULT_PORTFOLIO_DETAIL_REFETCH_INTERVAL,
}: DetailOptions & {
  select?: (detail: HeldAssets) => Selected;
  /** In milliseconds, while the screen is shown; null and 0 mean never. */
  refetchInterval?: number | null;
} = {}) {
  const isVisible = useIsVisible();
  return usePortfolioDetailQuery({
    params: { accountId },
    options: {
      enabled,
      // Without a `select`, `Selected` is the detail.
      select: (answer) =>
        select ? select(selectHeldAssets(answer)) : (selectHeldAssets(answer) as Selected),
      refetchInterval: (isVisible && refetchInterval) || false,
    },
  });
}

/** Of a coin or money. Nothing, rather than 0, for an asset that is not held. */
export function usePortfolioAssetCashBalance({
  asset,
  enabled = true,
}: {
  asset: string | undefined;
  enabled?: boolean;
}) {
  const { data, isLoading } = usePortfolioDetail({
    enabled: enabled && Boolean(asset),
    refetchInterval: null,
    select: ({ assets }) => {
      const entry = assets.find(
        (held) => held.asset === asset && (held.class ?? 'currency') === 'currency',
      );
      return entry && Number.parseFloat(entry.cash_balance);
    },
  });
  return { data, isLoading };
}

export const usePortfolioAssetDetail = ({
  accountId,
  asset,
  assetClass,
  enabled = true,
}: DetailOptions & { asset: string | undefined; assetClass?: string }) =>
  usePortfolioDetail({
    accountId,
    enabled: enabled && Boolean(asset),
    select: ({ assets }) =>
      assets.find(
        (held) => held.asset === asset && (!assetClass || !held.class || held.class === assetClass),
      ),
  });
