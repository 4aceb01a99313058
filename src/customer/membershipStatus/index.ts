export {
  useBoostedYieldByAssetName,
  useFormattedBoostedYieldBenefit,
  useOfferedBenefits,
  useResolvedSubscriptionBenefits,
} from './benefits';
export { GoldenBadge } from './GoldenBadge';
export { GoldenBorder } from './GoldenBorder';
export { GoldPlusText } from './GoldPlusText';
export { GoldenText, VorlanPlusSvgIcon } from './gold';
export { isVorlanPlusSubscription } from './isVorlanPlusSubscription';
export {
  useIsSubscriptionPlansEnabled,
  useIsTradingStatusKnown,
  useUserHasSubscription,
} from './membershipStatus';
export { useIsAirdropBenefitEnabled } from './useIsAirdropBenefitEnabled';
export {
  useHasActiveVorlanPlusSubscription,
  useOpenSubscriptionPlan,
} from './useOpenSubscriptionPlan';
export {
  filterVorlanPlus,
  toDate,
  type UserSubscription,
  useUserSubscription,
} from './useUserSubscription';
export { useVorlanPlusVisibility } from './useVorlanPlusVisibility';
