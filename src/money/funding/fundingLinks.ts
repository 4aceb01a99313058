import { quoteSelector, type StateWithAppShared } from '@frontend/app-core';
import { getCommonAssetName } from '@frontend/formatting-core';
import { CommonActions } from '@react-navigation/native';
import { availableAssetSelector, type StateWithAssets } from '../../base/appLoading';
import type { navigationRef } from '../../base/navigation';

/** A deposit of one asset, of money by the usual method, or with neither whatever is chosen. */
export type FundingEntry = {
  assetName?: string;
  asset?: { asset: string };
  isDefaultFiat?: boolean;
  /** Of a withdrawal: leaves out money. */
  isCrypto?: boolean;
};

interface FundingLink {
  url: { url: string };
  navigation: typeof navigationRef;
  state?: StateWithAppShared & StateWithAssets;
}

/** "vorlan://deposit/BTC" names an asset; a link with more or fewer parts does not. */
function readAssetName(link: string): string | undefined {
  const parts = link.split('/');
  return parts.length === 4 ? parts[3] : undefined;
}

function openFundingModal({ current }: typeof navigationRef, params: object): void {
  const root = current?.getRootState();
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
  const assetName = state && getCommonAssetName(readAssetName(url.url) || quoteSelector(state));
  const asset = assetName ? availableAssetSelector(state, { assetName }) : undefined;
  openFundingModal(navigation, { asset, assetName });
}

export const handleFundingFiatDeeplink = ({ navigation }: Pick<FundingLink, 'navigation'>): void =>
  openFundingModal(navigation, { isDefaultFiat: true });
