import { type HeldAssets, usePortfolioDetail } from '../../markets';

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
  const held = assets.find((one) => one.asset === asked.asset && one.class === asked.asset_class);
  return held?.cash_balance ? Number(held.cash_balance) > 0 : undefined;
}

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
