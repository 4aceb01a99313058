export { BundleAprBadge } from './BundleAprBadge';
export { useBundlePerformanceHistory } from './chart/useBundlePerformanceHistory';
export { useSetUserAssetBlacklist } from './useSetUserAssetBlacklist';
