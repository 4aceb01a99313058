export { ForceStoreUpdate } from './ForceStoreUpdate';
export { useAppUpdateNotification } from './useAppUpdateNotification';
export { useIsOtaUpdatesEligible } from './useIsOtaUpdatesEligible';
export { useShouldUpdateApp } from './useShouldUpdateApp';
