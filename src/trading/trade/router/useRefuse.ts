import {
  equitiesTraderOnboardingFlowSelector,
  kycFlowLoadedSelector,
  kycTradingStateSelector,
  tokenizedAssetsOnboardingFlowSelector,
  useKycTradeNavigation,
  useSchemaDrivenKycFlows,
} from '@frontend/onboarding-mobile';
import { CommonActions } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { loadPtlAssets } from '../../../base/appLoading';
import { navigationRef, openRoute, useRootNavigation } from '../../../base/navigation';
import {
  findDelisting,
  toAssetDelistingParams,
  useAssetDelistings,
} from '../../../markets/markets';

import type { InfoPanelParams } from '../panels/infoPanelParams';
import type { Refusal, TradeEntryAsset } from './entryChecks';
import type { TradeOptions } from './params';

/** For a visitor, whom the sign-in would leave on the home tab. */
function rememberPlace(): () => void {
  const place = navigationRef.current?.getRootState()?.routes.at(-1);
  return () => {
    if (!place || place.name === 'HomeTabs') return;
    navigationRef.current?.dispatch(CommonActions.navigate(place.name, place.params));
  };
}

/** `passes` answers a refusal with the screen that explains it or starts its remedy. */
export function useRefuse() {
  const navigation = useRootNavigation();
  const dispatch = useDispatch();
  const { navigateTo: openKycFlow } = useSchemaDrivenKycFlows();
  const { navigateToKycFlow } = useKycTradeNavigation();
  const areFlowsLoaded = useSelector(kycFlowLoadedSelector);
  const hasApplication = {
    EquitiesIntro: useSelector(equitiesTraderOnboardingFlowSelector) !== undefined,
    TokenizedAssetsIntro: useSelector(tokenizedAssetsOnboardingFlowSelector) !== undefined,
  };
  const isCoolingOff = useSelector(kycTradingStateSelector) === 'coolOff';
  const delistings = useAssetDelistings();
  const delistingOf = (asset: TradeEntryAsset | undefined) =>
    asset && findDelisting(delistings, asset);
  const explain = (params: InfoPanelParams) => navigation.navigate('InfoPanel', params);

  // A remedy that is not known yet must not leave the press unanswered.
  const verify = (open: () => void) =>
    areFlowsLoaded ? open() : explain({ message: 'VERIFICATION_REQUIRED' });

  function refuse(
    refusal: Refusal,
    asset: TradeEntryAsset | undefined,
    options: TradeOptions | undefined,
  ) {
    switch (refusal.to) {
      case 'signIn':
        return navigation.navigate('SignInRouter', {
          screen: 'SignIn',
          params: { onSuccessfulLogin: asset && rememberPlace() },
        });
      case 'onboarding':
        return verify(openKycFlow);
      case 'verification':
        if (isCoolingOff) return navigation.navigate('CoolOff', { isAfterVerification: false });
        return verify(navigateToKycFlow);
      case 'dayTraderNotice':
        return navigation.navigate('PDTRestrictedPanel');
      case 'infoPanel':
        if (refusal.params.message === 'NOT_KNOWN_YET') dispatch(loadPtlAssets());
        return explain(refusal.params);
      case 'delistingNotice': {
        const delisting = delistingOf(asset);
        if (!asset || !delisting) return;
        return navigation.navigate(
          'AssetDelistingPanel',
          toAssetDelistingParams(asset.asset, delisting),
        );
      }
      case 'intro': {
        const { intro } = refusal;
        if (intro === 'EquitiesIntro' || intro === 'TokenizedAssetsIntro') {
          // Not every country has an application that the introduction could lead to.
          return hasApplication[intro] ? openRoute(intro) : explain({ message: 'NOT_SET_UP' });
        }
        return asset && openRoute(intro, { asset, options });
      }
    }
  }

  return {
    isSellOnly: (asset: TradeEntryAsset | undefined) => delistingOf(asset)?.isSellOnly === true,
    /** True when there is no refusal. An introduction goes on to the trade with its `options`. */
    passes(
      refusal: Refusal | undefined,
      asset: TradeEntryAsset | undefined,
      options?: TradeOptions,
    ): boolean {
      if (refusal) refuse(refusal, asset, options);
      return !refusal;
    },
  };
}
