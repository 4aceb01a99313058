export { isEarnTabAvailableSelector } from './earnSlice';
export { EarnActions, EarnFrame } from './home/EarnView';
export { useHasAutoEarn } from './useHasAutoEarn';
export {
  useIsDefiEarnCardEnabled,
  useNavigateToDeFiEarn,
  useNavigateToEarn,
} from './useNavigateToEarn';
export { useShowAutoEarnPill } from './useShowAutoEarnPill';
