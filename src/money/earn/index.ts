export { AllocationBar } from './asset/AllocationBar';
export { isEarnTabAvailableSelector } from './earnSlice';
export { useAssetAllocate } from './gates/useAssetAllocate';
export { EarnActions, EarnFrame } from './home/EarnView';
export {
  useIsDefiEarnCardEnabled,
  useNavigateToDeFiEarn,
  useNavigateToEarn,
} from './useNavigateToEarn';
export { useShowAutoEarnPill } from './useShowAutoEarnPill';
