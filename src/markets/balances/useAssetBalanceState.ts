import { type AssetLike, isEqualAsset } from '@frontend/trade-foundation';
import { useLiveFigure } from '../markets';
import { usePortfolioHoldings } from './usePortfolioHoldings';
import { getValue } from './valuation';

interface AssetBalanceRequest {
  asset: AssetLike;
  /** Gives "0" for an asset that is known not to be held, in place of nothing. */
  showZeroBalance?: boolean;
}

/** One holding, and its live value in the customer's currency: the figures of its portfolio row. */
export function useAssetBalanceState({ asset, showZeroBalance }: AssetBalanceRequest) {
  const { holdings, ...state } = usePortfolioHoldings();
  const wanted = { asset: asset.asset, asset_class: asset.asset_class ?? 'currency' };
  const held = holdings?.find((holding) => isEqualAsset(holding.asset, wanted));
  const value = useLiveFigure((prices) => held && getValue(held, prices));
  const none = holdings && showZeroBalance ? '0' : undefined;
  return { ...state, total: held?.balance ?? none, quoteTotal: value ?? none };
}
