/*
 * Gathers the screens, panels and sheets of bundles into one object, keyed by name.
 */
import { bundleSheets } from './infoSheets';
import {
  BundlesEducationScreen,
  BundlesOnboardingIntro,
  BundlesUnlockIntroScreen,
} from './intro/BundlesIntro';
import { EquitiesBundlesIntro } from './intro/EquitiesBundlesIntro';
import {
  TokenizedAssetsBundlesRequireHoldexOnboarding,
  TokenizedAssetsBundlesUnlockIntro,
} from './intro/TokenizedBundlesIntro';
import { BundleDefineView } from './trade/BundleDefineView';
import {
  BundleBreakdownPanel,
  BundleCompositionDetailsPanel,
  BundleQuoteDetailsPanel,
} from './trade/panels';
import { UnbundleView } from './unbundle/UnbundleView';

/**
 * In the shorthand entries the component's name is the key, so renaming an import changes the key
 * as well. "UnbundleView" is also the name the notices navigate to, and BundleDefine differs from
 * its component's name on purpose of its explicit key. The sheets are spread last, so a sheet
 * would replace an earlier entry of the same key.
 */
export const screens = {
  BundlesEducationScreen,
  BundlesOnboardingIntro,
  BundlesUnlockIntroScreen,
  EquitiesBundlesIntro,
  TokenizedAssetsBundlesRequireHoldexOnboarding,
  TokenizedAssetsBundlesUnlockIntro,
  UnbundleView,
  BundleDefine: BundleDefineView,
  BundleBreakdownPanel,
  BundleQuoteDetailsPanel,
  BundleCompositionDetailsPanel,
  ...bundleSheets,
};
