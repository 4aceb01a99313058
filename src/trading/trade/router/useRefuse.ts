import {
  equitiesTraderOnboardingFlowSelector,
  tokenizedAssetsOnboardingFlowSelector,
  tradingAccessSelector,
  useKycTradeNavigation,
  useSchemaDrivenKycFlows,
} from '@frontend/onboarding-mobile';
import { CommonActions } from '@react-navigation/native';
import { useSelector, useStore } from 'react-redux';
import {
  navigationRef,
  openRoute,
  toCallbackParam,
  useRootNavigation,
} from '../../../base/navigation';
import {
  findDelisting,
  getAssetUses,
  toAssetDelistingParams,
  useAssetDelistings,
} from '../../../markets/markets';

import type { InfoPanelParams } from '../panels/infoPanelParams';
import { LATE_FACTS, type LateFact, type LateFactsState } from '../panels/lateFacts';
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

const APPLICATIONS = {
  EquitiesIntro: equitiesTraderOnboardingFlowSelector,
  TokenizedAssetsIntro: tokenizedAssetsOnboardingFlowSelector,
};

/** `passes` answers a refusal with the screen that explains it or starts its remedy. */
export function useRefuse() {
  const navigation = useRootNavigation();
  const { navigateTo: openKycFlow } = useSchemaDrivenKycFlows();
  const { navigateToKycFlow } = useKycTradeNavigation();
  const store = useStore<LateFactsState>();
  const isCoolingOff = useSelector(tradingAccessSelector) === 'coolOff';
  const delistings = useAssetDelistings();
  const delistingOf = (asset: TradeEntryAsset | undefined) =>
    asset && findDelisting(delistings, asset);
  const explain = (params: InfoPanelParams) => navigation.navigate('InfoPanel', params);

  function refuse(
    refusal: Refusal,
    asset: TradeEntryAsset | undefined,
    options: TradeOptions | undefined,
    pressAgain: (() => unknown) | undefined,
  ): unknown {
    const whenKnown = (fact: LateFact, open: () => void) =>
      LATE_FACTS[fact].isKnown(store.getState())
        ? open()
        : navigation.navigate('StillLoadingPanel', {
            fact,
            onKnown: toCallbackParam(() => void pressAgain?.()),
          });
    // What a customer has yet to verify is known later than that they have to.
    const verify = (open: () => void) => whenKnown('verification', open);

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
        return explain(refusal.params);
      case 'stillLoading':
        return whenKnown('tradableAssets', () => {});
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
          return verify(() =>
            APPLICATIONS[intro](store.getState())
              ? openRoute(intro)
              : explain({ message: 'NOT_SET_UP' }),
          );
        }
        return asset && openRoute(intro, { asset, options });
      }
    }
  }

  return {
    usesOf: (asset: TradeEntryAsset | undefined) => getAssetUses(delistingOf(asset)),
    /**
     * True when there is no refusal. An introduction goes on to the trade with its `options`. Where
     * something isn't known yet, `pressAgain` is called as soon as it is.
     */
    passes(
      refusal: Refusal | undefined,
      asset: TradeEntryAsset | undefined,
      options?: TradeOptions,
      pressAgain?: () => unknown,
    ): boolean {
      if (refusal) refuse(refusal, asset, options, pressAgain);
      return !refusal;
    },
  };
}
