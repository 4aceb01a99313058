import { type TradeRouteParams, withTradedAsset } from './params';

/** The define view (a bundle has its own) once the asset is known, else the search. A conversion picks its own assets. */
export function getFirstScreen({
  contextualAsset: asset,
  assetClass = 'currency',
  UNSAFE_handleSuccessNavigate: _handedToTheProvider,
  ...rest
}: TradeRouteParams) {
  const params = asset ? withTradedAsset(rest, { asset, asset_class: assetClass }) : rest;
  const traded = params.tradeType === 'buy' ? params.receiveAsset : params.spendAsset;
  if (traded && assetClass === 'bundle') return { name: 'BundleDefine', params } as const;
  return traded || params.tradeType === 'convert'
    ? ({ name: 'Define', params } as const)
    : ({ name: 'Search', params: { variant: params.tradeType, defineParams: params } } as const);
}
