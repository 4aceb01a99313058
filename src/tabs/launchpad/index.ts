export { useGetAssetDetail, useHasEverOwnedAnyAsset } from './assetHooks';
export { LaunchpadChecklist } from './LaunchpadChecklist';
export { useIsLaunchpadOffered, useLaunchpadProgress } from './useLaunchpadProgress';
