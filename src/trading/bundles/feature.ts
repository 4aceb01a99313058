/*
 * Registers bundles with the app: their routes with parameter types, the screens behind them, a
 * page part, the flags and a link. The screens and the part sit behind dynamic imports, so their
 * code is loaded when it is asked for and not along with this module.
 */
import { deferComponent } from '@frontend/app-core';
import type { UserBundle } from '@frontend/zweb-internal-handlers';
import { openRoute } from '../../base/navigation';
import { defineFeature, screen, sheet, sheets } from '../../base/registry';
import type {
  BundleBreakdownParams,
  BundleCompositionParams,
  BundleQuoteDetailsParams,
  DefineRouteParams,
  TradeEntryAsset,
  TradeOptions,
} from '../trade';

import { flags } from './flags';

/** The bundle that the customer was about to buy. */
type IntroParams = { asset: TradeEntryAsset; options?: TradeOptions };

/**
 * The names are those given to `navigate` and `useRouteParams`, and the type argument of `screen`
 * or `sheet` describes the parameters that travel with them.
 */
export const routes = {
  root: {
    BundlesEducationScreen: screen(),
    BundlesOnboardingIntro: screen<IntroParams>(),
    BundlesUnlockIntroScreen: screen<IntroParams>(),
    EquitiesBundlesIntro: screen<IntroParams>(),
    TokenizedAssetsBundlesRequireHoldexOnboarding: screen<IntroParams>(),
    TokenizedAssetsBundlesUnlockIntro: screen<IntroParams>(),
    UnbundleView: screen<{ userBundle: Pick<UserBundle, 'asset'>; amount: number }>(),
    BundleBreakdownPanel: sheet<BundleBreakdownParams>(),
    ...sheets(
      'BundleIntroBottomSheet',
      'BundleDetailsRiskSheet',
      'BundleTargetAllocationsBottomSheet',
      'UnbundleUnavailableSheet',
    ),
  },
  Trade: {
    BundleDefine: screen<DefineRouteParams>(),
    BundleQuoteDetailsPanel: sheet<BundleQuoteDetailsParams>(),
    BundleCompositionDetailsPanel: sheet<BundleCompositionParams>(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  parts: {
    BundlePage: {
      component: deferComponent(
        () => import('./details/BundleDetailsView'),
        ({ BundleDetailsView }) => BundleDetailsView,
      ),
    },
  },
  flags,
  links: {
    bundle: {
      route: 'Asset',
      // The first segment of a link is the symbol, put in upper case: 'top10' opens the asset
      // 'TOP10'. With no segment, or an empty one, nothing is opened.
      open: ({ segments: [symbol] }) =>
        symbol && openRoute('Asset', { assetName: symbol.toUpperCase(), assetClass: 'bundle' }),
    },
  },
});
