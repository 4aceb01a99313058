/*
 * Collects the screens and sheets of the earn area in one map from route name to component. It
 * holds no logic; what opens a route relies on its keys.
 */
import { EarnAssetEarningScreen } from './asset/EarnAssetEarningScreen';
import { PendingEarnAllocationsView } from './asset/PendingEarnAllocationsView';
import { BtcVaultUpsellSheet } from './BtcVaultUpsellSheet';
import { EarnAllocateByAssetDeepLinkScreen } from './deepLinks/EarnAllocateByAssetDeepLinkScreen';
import { EarnDeFiDeepLinkScreen } from './deepLinks/EarnDeFiDeepLinkScreen';
import { FixedRateIntroScreen } from './deepLinks/FixedRateIntroScreen';
import { EarnCADisclosure, EarnDefiNotAvailableSheet } from './gates/sheets';
import { VaultIntroScreen } from './gates/VaultIntroScreen';
import { EarnView } from './home/EarnView';
import { EarnHomeAutoEarnPanelView } from './panels/EarnHomeAutoEarnPanelView';
import {
  AutoEarnInfoSheet,
  EarnAssetLifetimeRewardsInfoPanel,
  EarnAssetUtilizedInfoPanel,
  EarnBalancePanel,
  EarnPayoutInfoPanelView,
} from './panels/infoPanels';
import {
  EarnLast30DaysRewardsPanelView,
  EarnLifetimeRewardsPanelView,
} from './panels/rewardsPanels';
import { AllocateToEarnView, BuyAndEarnView } from './search/entries';

/**
 * The key is the route name, which can differ from the component's name: EarnLifetimeRewardsPanel,
 * for one, is also the name under which that panel reads its route parameters. Entries in
 * shorthand take the component's own name as key, so renaming such a component renames its route
 * too, unless the old name is written out as the key.
 */
export const screens = {
  EarnView,
  EarnAssetEarningScreen,
  PendingEarnAllocations: PendingEarnAllocationsView,
  AllocateToEarn: AllocateToEarnView,
  BuyAndEarn: BuyAndEarnView,
  VaultIntroScreen,
  FixedRateIntroScreen,
  EarnAllocateByAssetDeepLink: EarnAllocateByAssetDeepLinkScreen,
  EarnDeFiDeepLink: EarnDeFiDeepLinkScreen,
  EarnCADisclosure,
  EarnDefiNotAvailableSheet,
  EarnAssetLifetimeRewardsInfoPanel,
  EarnAssetUtilizedInfoPanel,
  EarnLifetimeRewardsPanel: EarnLifetimeRewardsPanelView,
  EarnLast30DaysRewardsPanel: EarnLast30DaysRewardsPanelView,
  AutoEarnInfoSheet,
  BtcVaultUpsellSheet,
  EarnBalancePanel,
  EarnHomeAutoEarnPanel: EarnHomeAutoEarnPanelView,
  EarnPayoutInfoPanel: EarnPayoutInfoPanelView,
};
