import type { DefineRouteParams } from '../router/params';

export const tradeTypeOf = (params: DefineRouteParams) =>
  params.editingScheduledOrderSession?.action.type ?? params.tradeType;

export function chooseDefineView(params: DefineRouteParams) {
  const tradeType = tradeTypeOf(params);
  const classes = [params.receiveAssetClass, params.spendAssetClass];
  if (tradeType === 'convert') return 'convert';
  if (params.isIpo) return 'ipo';
  if (classes.includes('equity')) return 'equities';
  if (classes.includes('tokenized_asset')) return 'tokenized';
  return tradeType;
}

/** The asset that the route names for one side of the trade. */
export function namedAsset(params: DefineRouteParams, side: 'spend' | 'receive') {
  const asset = params[`${side}Asset`];
  return asset ? { asset, asset_class: params[`${side}AssetClass`] ?? 'currency' } : undefined;
}
