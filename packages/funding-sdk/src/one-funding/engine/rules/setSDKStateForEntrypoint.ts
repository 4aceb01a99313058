/*
 * Turns an entrypoint into the selections with which a flow begins. The old selections are cleared
 * and the mode set first; once the methods and the asset map are there, getEntryPatch derives a
 * patch from the loaded store, and that is written last. The order matters, because the asset
 * look-ups need the map that the first wait ensures. Automatic selection and address verification
 * also write a patch of their own in between, since they need data that loads only after it.
 */
import { getCommonAssetName } from '@frontend/formatting-core';
import { FundingMode } from '../../../core/constants';
import type {
  EntrypointDescriptor,
  FundingSDKAsset,
  FundingSDKPrivateStore,
  FundingSDKStatePatch,
} from '../../../core/types';
import { getFieldIfExists } from '../../../core/utils';
import type { SDKStateSetter } from '../../context';
import { findCountryCurrency, getCountryCurrency } from '../../data/limits/getCountryCurrency';
import { WITHDRAWAL_ENTRYPOINTS } from './entrypointKinds';
import {
  getFiatAssetAndMethodFromLastUsed,
  getFiatAssetAndMethodToAutoSelect,
} from './fiatAutoSelection';
import { NO_ASSET_SELECTIONS } from './selections';

/**
 * Says that loading has ended, not that it went well; loadMethods therefore checks `isError`
 * afterwards.
 */
export const hasLoadedMethods = ({ sdkQueries: { isLoading } }: FundingSDKPrivateStore) =>
  !isLoading.readSettings && !isLoading.methods && !isLoading.assetInfoMap;

/**
 * Finished queries are not enough here, as every look-up of an asset below goes through the map.
 */
export const isReadyForNavigation = (store: FundingSDKPrivateStore): boolean =>
  hasLoadedMethods(store) && store.sdkAssetsMap !== undefined;

const listAssets = (store: FundingSDKPrivateStore) => [...(store.sdkAssetsMap?.values() ?? [])];

/** Links name an asset as people do, the app as the backend does. */
function findAsset(store: FundingSDKPrivateStore, name: string | undefined) {
  if (!name) return undefined;
  // Both sides are upper-cased before the names are compared, so "eur" in a link finds the asset
  // "EUR" although the exact look-up by key misses it.
  const commonName = getCommonAssetName(name.toUpperCase());
  return (
    store.sdkAssetsMap?.get(name) ??
    listAssets(store).find(({ asset }) => getCommonAssetName(asset.toUpperCase()) === commonName)
  );
}

function countryOf(store: FundingSDKPrivateStore): string {
  const settings = getFieldIfExists(store.sdkQueries.queries.readSettings, 'data');
  return String(getFieldIfExists(settings, 'country'));
}

/**
 * Where the country's currency is not on offer, the first fiat asset in the map's order takes its
 * place.
 */
const findHomeCurrency = (store: FundingSDKPrivateStore) =>
  findAsset(store, getCountryCurrency(countryOf(store))) ??
  listAssets(store).find(({ isFiat }) => isFiat);

/** The customer's own currency alone where it is offered, however quickly another would come in. */
function listCurrenciesToChooseFrom(store: FundingSDKPrivateStore) {
  const assets = store.sdkAssetsMapV0 ?? store.sdkAssetsMap;
  const currency = findCountryCurrency(countryOf(store)) ?? '';
  const own = assets?.get(currency);
  return own ? new Map([[currency, own]]) : assets;
}

/**
 * The asset's defaults come along with it. No asset gives an empty patch, which selects nothing.
 */
const choose = (sdkAsset: FundingSDKAsset | undefined): FundingSDKStatePatch =>
  sdkAsset ? { asset: sdkAsset.asset, ...sdkAsset.defaultSelections } : {};

/** An entry may name a method alone, and without a network nothing asks about the travel rule. */
function withNetworkOfMethod(patch: FundingSDKStatePatch, { perNetwork }: FundingSDKAsset) {
  // The first network that lists the method is taken; a method that belongs to none leaves the
  // patch as it was.
  const network = Object.keys(perNetwork).find((name) =>
    perNetwork[name]?.methodNames.includes(patch.method ?? ''),
  );
  return network ? { ...patch, network } : patch;
}

async function getAutoSelection(store: FundingSDKPrivateStore, setState: SDKStateSetter) {
  const preferred = getFiatAssetAndMethodToAutoSelect(listCurrenciesToChooseFrom(store));
  // The preferred asset comes first, then the home currency; if neither exists nothing is
  // selected.
  const sdkAsset = findAsset(store, preferred?.asset) ?? findHomeCurrency(store);
  if (!sdkAsset) return {};
  // The last used method is asked for only once an asset is selected.
  const loaded = await setState(choose(sdkAsset), {
    resolveWhen: ({ sdkQueries }) => !sdkQueries.isLoading.ANY,
  });
  // The older map is filled from the newer one where it is missing, so the helper finds assets
  // either way.
  const lastUsed = getFiatAssetAndMethodFromLastUsed(
    { ...loaded, sdkAssetsMapV0: loaded.sdkAssetsMapV0 ?? loaded.sdkAssetsMap },
    sdkAsset.asset,
  );
  // With a last used name on record only that method counts, and if it doesn't fit this asset no
  // method is preselected. Without one, the preferred pair goes before `lastUsed`. The asset is
  // not returned, since it was written above.
  const method = loaded.lastUsedSDKMethodName ? lastUsed?.method : (preferred ?? lastUsed)?.method;
  return method ? { method } : {};
}

async function getEntryPatch(
  descriptor: EntrypointDescriptor,
  store: FundingSDKPrivateStore,
  setState: SDKStateSetter,
): Promise<FundingSDKStatePatch> {
  switch (descriptor.type) {
    case 'deposit':
      return {};
    case 'depositFiatAutoSelectAssetAndMethod':
      return getAutoSelection(store, setState);
    case 'depositFiatPlaidUSConnectBankAccount': {
      // The first asset with this flow is used. If there is none, asset and method stay unset, but
      // the item id is still passed on.
      const sdkAsset = listAssets(store).find(({ flowKeys }) => flowKeys.has('PlaidUSDeposit'));
      return {
        ...choose(sdkAsset),
        method: sdkAsset?.perFlowKey.PlaidUSDeposit?.methodNames[0],
        flowSpecific: { PlaidUSDeposit: { itemId: descriptor.payload?.itemId } },
      };
    }
    case 'depositAddressVerification': {
      const { payload } = descriptor;
      // The payload's name for the asset is replaced by the store's own, or by undefined when it
      // is not on offer.
      const patch = { ...payload, asset: findAsset(store, payload.asset)?.asset };
      // Where it begins depends on whether a test deposit is awaited already.
      await setState(patch, {
        resolveWhen: ({ sdkQueries }) => !sdkQueries.isLoading.travelRuleEligibility,
      });
      // The patch is already written, so the caller's last write adds nothing and only waits for
      // readiness.
      return {};
    }
    default: {
      const { asset, ...more } = descriptor.payload ?? {};
      const sdkAsset = findAsset(store, asset);
      // The payload is spread after the defaults, so what the entry names outright wins over them.
      // If the asset is unknown, the rest of the payload is dropped with it.
      return sdkAsset ? withNetworkOfMethod({ ...choose(sdkAsset), ...more }, sdkAsset) : {};
    }
  }
}

/** An asset that is not on offer is left unselected, and the flow begins with the list. */
export async function setSDKStateForEntrypoint(
  descriptor: EntrypointDescriptor,
  setState: SDKStateSetter,
): Promise<void> {
  const isWithdrawal = WITHDRAWAL_ENTRYPOINTS.includes(descriptor.type);
  const mode = isWithdrawal ? FundingMode.Withdraw : FundingMode.Deposit;
  const options = { resolveWhen: isReadyForNavigation };
  // A start that was overtaken gets a promise here that never settles (see applyEntrypoint), so it
  // stops at its next write without an error.
  const store = await setState({ ...NO_ASSET_SELECTIONS, mode }, options);
  await setState(await getEntryPatch(descriptor, store, setState), options);
}
