import type { AssetTab } from '@frontend/explore-content';
import type { AssetEntry } from '@frontend/trade-foundation';
import type { AssetAmount, AssetReference } from '@frontend/trading-utils';
import type { CallbackParam } from '../../../base/navigation';
import { type DefineRouteParams, type TradePrefill, withTradedAsset } from '../router/params';

type Prefill = Pick<
  TradePrefill,
  'openOnMountPanelType' | 'preselectRecurringOrderInterval' | 'preselectCustomOrder'
>;

export interface TradeSearchParams extends Prefill {
  variant: 'buy' | 'sell' | 'convertFromExtended' | 'convertToExtended';
  conversionOtherAsset?: AssetReference;
  tab?: AssetTab;
  hideTabs?: readonly AssetTab[];
  excludeAssets?: readonly AssetReference[];
  prefillTransactionAmount?: AssetAmount;
  /** What the flow was opened with, for the define view that follows. */
  defineParams?: DefineRouteParams;
  /** For a define view that is open already: it gets the pick, and the search closes. */
  onSelect?: CallbackParam<[asset: AssetEntry]>;
}

/** A bundle has no price of its own, so nothing can wait for one. */
export const waitsForPrice = ({ defineParams, ...own }: TradeSearchParams): boolean =>
  [own, defineParams].some((params) => params?.preselectCustomOrder);

const sideOf = (side: 'spend' | 'receive', asset: AssetReference | undefined) =>
  asset && { [`${side}Asset`]: asset.asset, [`${side}AssetClass`]: asset.asset_class };

/** The define view to which a pick leads. */
export function getDefineParams(
  { variant, conversionOtherAsset: other, defineParams, ...own }: TradeSearchParams,
  picked: AssetReference,
): DefineRouteParams {
  if (variant === 'sell') return withTradedAsset({ ...defineParams, tradeType: 'sell' }, picked);
  if (variant !== 'buy') {
    const [spend, receive] = variant === 'convertFromExtended' ? [picked, other] : [other, picked];
    const sides = { ...sideOf('spend', spend), ...sideOf('receive', receive) };
    return { ...defineParams, ...sides, tradeType: 'convert' };
  }

  const { openOnMountPanelType, preselectRecurringOrderInterval, prefillTransactionAmount } = own;
  const isCustom = own.preselectCustomOrder ?? defineParams?.preselectCustomOrder;
  return withTradedAsset(
    {
      ...defineParams,
      tradeType: 'buy',
      ...(openOnMountPanelType && { openOnMountPanelType }),
      ...(preselectRecurringOrderInterval && { preselectRecurringOrderInterval }),
      ...(prefillTransactionAmount && { amount: prefillTransactionAmount }),
      ...(isCustom && { scheduledOrderType: 'custom' }),
    },
    picked,
  );
}
