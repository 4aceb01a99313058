/*
 * Turns a deposit link into an open funding modal. The asset that the link names, or else the
 * quote currency from the state, is looked up in the cached list of assets, and both name and
 * record go to the modal. The fiat variant skips the lookup and passes a flag instead. Both end in
 * the same opener, which puts the home tabs beneath the modal first.
 */
import { queryRequestParam, quoteSelector, type StateWithAppShared } from '@frontend/app-core';
import { getCommonAssetName } from '@frontend/formatting-core';
import {
  type AssetInfo,
  type getAssetInfo,
  getAssetInfoCacheKeys,
} from '@frontend/zweb-internal-handlers';
import { CommonActions } from '@react-navigation/native';
import type { navigationRef } from '../navigation';
import { queryClient } from '../queryClient';

interface FundingLink {
  url: { url: string };
  navigation: typeof navigationRef;
  state?: StateWithAppShared;
}

/** "vorlan://deposit/BTC" names an asset; a link with more or fewer parts does not. */
function readAssetName(link: string): string | undefined {
  const parts = link.split('/');
  return parts.length === 4 ? parts[3] : undefined;
}

/** The asset's record, if the customer can have the asset and the list of assets has loaded. */
function getAvailableAsset(assetName: string): AssetInfo | undefined {
  // Reads the cache and fetches nothing, so the key must be built just as it is for the query that
  // fills it.
  const answer = queryClient.getQueryData<Awaited<ReturnType<typeof getAssetInfo>>>(
    getAssetInfoCacheKeys({ query: queryRequestParam }),
  );
  return answer?.data?.result?.find(
    ({ asset, status }) => getCommonAssetName(asset) === assetName && status === 'enabled',
  );
}

function openFundingModal({ current }: typeof navigationRef, params: object): void {
  const root = current?.getRootState();
  // Before the navigation has a state there is nothing to open the modal on, and the link is
  // dropped.
  if (!root) return;
  // Closing the modal must lead somewhere.
  if (!root.routes.some(({ name }) => name === 'HomeTabs')) {
    current?.dispatch(CommonActions.navigate('HomeTabs', undefined, { pop: true }));
  }
  current?.dispatch(
    CommonActions.navigate('FundingModal', { screen: 'DeeplinkFunding', params }, { pop: true }),
  );
}

export function handleFundingDeeplink({ url, navigation, state }: FundingLink): void {
  // Without a state there is no name and no record, and the modal opens with both undefined.
  const assetName = state && getCommonAssetName(readAssetName(url.url) || quoteSelector(state));
  const asset = assetName && getAvailableAsset(assetName);
  openFundingModal(navigation, { asset, assetName });
}

export const handleFundingFiatDeeplink = ({ navigation }: Pick<FundingLink, 'navigation'>): void =>
  openFundingModal(navigation, { isDefaultFiat: true });
