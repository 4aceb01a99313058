/*
 * Picks a fiat asset and deposit method on the customer's behalf, either by a fixed order of flows
 * or from the method used last. Both ways may find nothing, and callers must handle undefined.
 */
import { type FundingFlowKey, METHOD_NAMES } from '../../../core/constants';
import type { FundingSDKAssetsMap, FundingSDKPrivateStore } from '../../../core/types';
import { fundingSDKListItemHelpers } from '../../../core/utils';

const FLOWS_BY_PRIORITY: FundingFlowKey[] = [
  'IdealDeposit',
  'InteracETransferDeposit',
  'PlaidUSDeposit',
  'PlaidEUDeposit',
];

/**
 * Flows are the outer loop, so their priority beats the order of the assets. If the first asset
 * has only `PlaidUSDeposit` and the second has `IdealDeposit`, the second is returned. A flow
 * whose first matching asset lists no method is skipped.
 */
export function getFiatAssetAndMethodToAutoSelect(assets: FundingSDKAssetsMap | undefined) {
  for (const flowKey of FLOWS_BY_PRIORITY) {
    const sdkAsset = [...(assets?.values() ?? [])].find(({ flowKeys }) => flowKeys.has(flowKey));
    const method = sdkAsset?.perFlowKey[flowKey]?.methodNames[0];
    if (sdkAsset && method) return { asset: sdkAsset.asset, method, flowKey };
  }
  return undefined;
}

const DEPOSIT_METHODS_BY_STATUS_METHOD = new Map<string, string>([
  ['SEPA (via Ivy)', METHOD_NAMES.IVY_DEPOSIT],
  ['ACH (Plaid Transfer, via Plaid)', METHOD_NAMES.PLAID_US_DEPOSIT],
  ['Banking Circle UK EMI (FPS)', METHOD_NAMES.BANKING_CIRCLE_PLAID_EU_FPS],
]);

/**
 * A name without an entry is returned unchanged.
 */
export const mapStatusMethodToDepositMethodName = (name: string): string =>
  DEPOSIT_METHODS_BY_STATUS_METHOD.get(name) ?? name;

/** The method of the last deposit, else the one that heads the asset's list. */
export function getFiatAssetAndMethodFromLastUsed(
  {
    sdkAssetsMapV0,
    lastUsedSDKMethodName: lastUsed,
    getSDKGroupedListItems,
  }: Pick<
    FundingSDKPrivateStore,
    'sdkAssetsMapV0' | 'lastUsedSDKMethodName' | 'getSDKGroupedListItems'
  >,
  asset: string,
): { asset: string; method?: string } | undefined {
  const sdkAsset = sdkAssetsMapV0?.get(asset);
  if (!sdkAsset?.assetInfo.isFiat) return undefined;
  // The mapped name is tried before the raw one. For `SEPA (via Ivy)` that means
  // `METHOD_NAMES.IVY_DEPOSIT` first, then the status name itself, and either must be among the
  // asset's methods.
  const names = lastUsed ? [mapStatusMethodToDepositMethodName(lastUsed), lastUsed] : [];
  const offered = names.find((name) => sdkAsset.methodNames.has(name));
  if (offered) return { asset, method: offered };
  const item = getSDKGroupedListItems('FiatMethodsOrTransferTypesWithRecommendation')[0]?.items[0];
  const method = item && fundingSDKListItemHelpers.getFirstSDKMethod(item)?.name;
  // A fiat asset with no method to offer is still returned, so the asset at least can be selected.
  return method ? { asset, method } : { asset };
}
