/*
 * Holds the screens that links land on, which show a loader until the facts they depend on are
 * known and then give way to the real target. Each one gathers its loading flags and a function
 * that opens the target, and hands both to useDeferredRoute, which runs that function once. The
 * target is chosen inside the function, so it rests on the values of the render in which loading
 * ended.
 */
import { useGetTokenizedAssetFromEquity } from '@frontend/equities-core';
import { useSelector } from 'react-redux';
import { assetSelector, assetsLoadedSelector } from '../../../base/appLoading';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { DeferredRouteLoader } from '../../../components/DeferredRouteLoader';
import { useIsEquitiesEnabled } from '../../../markets/markets';
import { useUnifiedHoldexDeepLinkResolution } from '../../assetView';

import { useDeferredRoute } from './useDeferredRoute';

function useOpenAsset() {
  const navigation = useRootNavigation();
  return (assetName: string, assetClass: string) => {
    // Going back to the tabs first leaves exactly the tabs and the asset page in the root stack,
    // so that going back from the asset leads to the tabs.
    navigation.popTo('HomeTabs');
    navigation.navigate('Asset', { assetName, assetClass });
  };
}

export function EquityDeepLink() {
  const { assetName } = useRouteParams<'EquityDeepLink'>();
  const { isLoading, shouldRedirectToUnifiedHoldex } = useUnifiedHoldexDeepLinkResolution();
  const twin = useGetTokenizedAssetFromEquity()(assetName) ?? '';
  const counterpart = useSelector((state: Parameters<typeof assetSelector>[0]) =>
    assetSelector(state, { assetName: twin }),
  );
  // A link that starts the app comes before the list of assets.
  const isTwinUnknown = !useSelector(assetsLoadedSelector) && shouldRedirectToUnifiedHoldex;
  const openAsset = useOpenAsset();
  // With the unified product on, ALDV has the twin ALDVx and opens as a tokenized asset, while
  // FJDL has none and stays a stock. Without it the code opens as a stock and the asset list isn’t
  // waited for.
  useDeferredRoute(isLoading || isTwinUnknown, () =>
    shouldRedirectToUnifiedHoldex && counterpart
      ? openAsset(counterpart.asset, 'tokenized_asset')
      : openAsset(assetName, 'equity'),
  );
  return <DeferredRouteLoader />;
}

export function TokenizedAssetDeepLink() {
  const { assetName } = useRouteParams<'TokenizedAssetDeepLink'>();
  const { isLoading } = useUnifiedHoldexDeepLinkResolution();
  const openAsset = useOpenAsset();
  // The asset is the same either way, but the landing still waits for the resolution to finish
  // before it leaves.
  useDeferredRoute(isLoading, () => openAsset(assetName, 'tokenized_asset'));
  return <DeferredRouteLoader />;
}

type Intro = 'EquitiesIntro' | 'TokenizedAssetsIntro';

/** One introduction stands for both where both kinds of stocks are one product. */
function useOpenIntro(intro: Intro) {
  const navigation = useRootNavigation();
  const { isLoading, shouldOpenUnifiedHoldexIntro } = useUnifiedHoldexDeepLinkResolution({
    includeOnboardingFlag: true,
  });
  const openIntro = () =>
    navigation.navigate(shouldOpenUnifiedHoldexIntro ? 'UnifiedEquitiesFeatureIntroPanel' : intro);
  return { isLoading, openIntro };
}

export function EquitiesIntroDeepLink() {
  const { isLoading, openIntro } = useOpenIntro('EquitiesIntro');
  useDeferredRoute(isLoading, openIntro);
  return <DeferredRouteLoader />;
}

export function HoldexIntroDeepLink() {
  const { isLoading, openIntro } = useOpenIntro('TokenizedAssetsIntro');
  useDeferredRoute(isLoading, openIntro);
  return <DeferredRouteLoader />;
}

/** Whoever has a stock account, or can't get one, is led to the transfer, which tells them so. */
export function EquitiesAcatsDeepLink() {
  const navigation = useRootNavigation();
  const { isLoading, openIntro } = useOpenIntro('EquitiesIntro');
  const { canOnboard, isLoading: isAccountLoading } = useIsEquitiesEnabled();
  // canOnboard means nothing before the account has loaded, so both flags have to clear. Deciding
  // earlier could send somebody without an account into the transfer.
  useDeferredRoute(isLoading || isAccountLoading, () =>
    canOnboard
      ? openIntro()
      : navigation.navigate('EquitiesAcatsStack', { screen: 'EquitiesAcatsSelectBroker' }),
  );
  return <DeferredRouteLoader />;
}
