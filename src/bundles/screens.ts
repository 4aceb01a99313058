/*
 * Gathers the bundle screens and sheets into one map.
 */
import { BundlesEducationScreen, BundlesUnlockIntroScreen } from './intro/BundlesIntro';
import { bundleSheets } from './sheets/infoSheets';
import { BundleDefineView } from './trade/BundleDefineView';
import {
  BundleBreakdownPanel,
  BundleCompositionDetailsPanel,
  BundleQuoteDetailsPanel,
} from './trade/panels';
import { UnbundleView } from './unbundle/UnbundleView';

/**
 * The keys are the route names, so renaming a component renames its route unless the key is
 * written out, as for `BundleDefine`. The sheets are spread last and would win over an equal key
 * above.
 */
export const screens = {
  BundlesEducationScreen,
  BundlesUnlockIntroScreen,
  UnbundleView,
  BundleDefine: BundleDefineView,
  BundleBreakdownPanel,
  BundleQuoteDetailsPanel,
  BundleCompositionDetailsPanel,
  ...bundleSheets,
};
