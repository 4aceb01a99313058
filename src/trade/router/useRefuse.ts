/*
 * Turns a refusal into a navigation: each kind leads to a screen that explains it or to the flow
 * that can lift it. The hook gathers the facts that this choice needs, such as onboarding flows,
 * cool-off and delistings, and returns two functions that read them. `passes` calls `refuse` for
 * its side effect and reports only whether the trade may go on.
 */
import {
  equitiesTraderOnboardingFlowSelector,
  kycFlowLoadedSelector,
  kycTradingStateSelector,
  tokenizedAssetsOnboardingFlowSelector,
  useKycTradeNavigation,
  useSchemaDrivenKycFlows,
} from '@frontend/onboarding-mobile';

import { useSelector } from 'react-redux';
import {
  findDelisting,
  toAssetDelistingParams,
  useAssetDelistings,
} from '../../markets/delistings';
import { openRoute, useRootNavigation } from '../../navigation';
import type { InfoPanelParams } from '../panels/infoPanelParams';
import type { Refusal, TradeEntryAsset } from './entryChecks';
import type { TradeOptions } from './params';

/** `passes` answers a refusal with the screen that explains it or starts its remedy. */
export function useRefuse() {
  const navigation = useRootNavigation();
  const { navigateTo: openKycFlow } = useSchemaDrivenKycFlows();
  const { navigateToKycFlow } = useKycTradeNavigation();
  const areFlowsLoaded = useSelector(kycFlowLoadedSelector);
  // An undefined flow means that there is no application to open, and the introduction is then
  // replaced by the 'NOT_SET_UP' message.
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
        return navigation.navigate('SignInRouter');
      case 'onboarding':
        return verify(openKycFlow);
      case 'verification':
        // Checked before `verify`, so a customer who cools off sees that screen whether or not the
        // flows have loaded.
        if (isCoolingOff) return navigation.navigate('CoolOff', { isAfterVerification: false });
        return verify(navigateToKycFlow);
      case 'dayTraderNotice':
        return navigation.navigate('PDTRestrictedPanel');
      case 'infoPanel':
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
        // These two introductions lead to an application and open without the asset. The others,
        // further down, take asset and options along to continue with the trade.
        if (intro === 'EquitiesIntro' || intro === 'TokenizedAssetsIntro') {
          // Not every country has an application that the introduction could lead to.
          return hasApplication[intro] ? openRoute(intro) : explain({ message: 'NOT_SET_UP' });
        }
        return asset && openRoute(intro, { asset, options });
      }
    }
  }

  return {
    // The comparison with true makes a missing asset, or one without a delisting, count as not
    // sell-only.
    isSellOnly: (asset: TradeEntryAsset | undefined) => delistingOf(asset)?.isSellOnly === true,
    /** True when there is no refusal. An introduction goes on to the trade with its `options`. */
    passes(
      refusal: Refusal | undefined,
      asset: TradeEntryAsset | undefined,
      options?: TradeOptions,
    ): boolean {
      // The screen is already being opened when false is returned, so the caller has only to stop.
      if (refusal) refuse(refusal, asset, options);
      return !refusal;
    },
  };
}
