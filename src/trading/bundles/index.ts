export { BundleAprBadge } from './BundleAprBadge';
export { useBundlePerformanceHistory } from './chart/useBundlePerformanceHistory';
export { BundleDetailsView } from './details/BundleDetailsView';
export { useSetUserAssetBlacklist } from './useSetUserAssetBlacklist';
