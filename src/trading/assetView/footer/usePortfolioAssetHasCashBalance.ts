import { type HeldAssets, usePortfolioDetail } from '../../../markets/markets';

interface Asked {
  asset: string | undefined;
  asset_class: string | undefined;
}

/** No answer for an asset that the portfolio does not list. */
export function hasCashBalance({ assets }: Pick<HeldAssets, 'assets'>, asked: Asked) {
  if (asked.asset_class === 'bundle') {
    return assets.some(({ bundles }) =>
      bundles?.some(({ id, balance }) => id === asked.asset && Number(balance) > 0),
    );
  }
  const held = assets.find(
    (one) => one.asset === asked.asset && (one.class ?? 'currency') === asked.asset_class,
  );
  return held?.cash_balance ? Number(held.cash_balance) > 0 : undefined;
}

/** The largest bundle that holds all there is of an asset: it can only be sold through it. */
export function bundleToSellFrom({ assets }: Pick<HeldAssets, 'assets'>, asked: Asked) {
  const held = assets.find(
    (one) => one.asset === asked.asset && (one.class ?? 'currency') === asked.asset_class,
  );
  if (!held || Number(held.avail_trade) > 0) return undefined;
  return held.bundles?.toSorted((one, other) => Number(other.balance) - Number(one.balance))[0]?.id;
}

export const useBundleToSellFrom = (asked: Asked & { enabled: boolean }) =>
  usePortfolioDetail({
    enabled: asked.enabled,
    select: (detail) => bundleToSellFrom(detail, asked),
  }).data;

export function usePortfolioAssetHasCashBalance({
  enabled = true,
  ...asked
}: Asked & { enabled?: boolean }) {
  const { data, isLoading, failureCount, errorUpdateCount } = usePortfolioDetail({
    enabled: enabled && Boolean(asked.asset),
    select: (detail) => hasCashBalance(detail, asked),
  });
  // A portfolio that cannot be read is loading again with every new attempt: buying waits for none.
  return { data, isLoading: isLoading && failureCount + errorUpdateCount === 0 };
}
