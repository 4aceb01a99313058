export {
  LEARN_MORE_ON_AUTO_EARN_CA_URL,
  LEARN_MORE_ON_AUTO_EARN_URL,
  LEARN_MORE_ON_CHAIN_URL,
  LEARN_MORE_OPT_IN_REWARDS_URL,
  LEARN_MORE_USDG_REWARDS,
} from './articles';
export {
  assetAutoEarn$,
  assetEarnStrategyRange$,
  autoEarnStrategiesCount$,
  isAutoEarnAvailable$,
} from './earnObservables';
export { isBtcVault, useBtcHybridStrategies, useIsBtcVaultEnabled } from './rates/btcVault';
export {
  getStrategyLockPeriod,
  useFormatTimePeriod,
} from './rates/periods';
export {
  getHighestRate,
  getStrategyMaxApyRange,
} from './rates/strategyRange';
export { getStrategyRates, getYearlyRate } from './rates/strategyRates';
export { useAssetEarningStatusBadge } from './rates/useAssetEarningStatusBadge';
export { useEarnStrategyDisplayInfo } from './rates/useEarnStrategyDisplayInfo';
export { useFormatRate } from './rates/useFormatRate';
export { useFormattedReward } from './rates/useFormattedReward';
export { AssetRewardsAPRBadge } from './tags/AssetRewardsAPRBadge';
export { EarnApyTag } from './tags/EarnApyTag';
export { tagsTexts } from './tags/texts';
export { useEarnApyPercent } from './useEarnApyPercent';
export { useIsAprToApyEnabled } from './useIsAprToApyEnabled';
