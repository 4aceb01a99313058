export { ConnectivityStatusIndicator } from './ConnectivityStatusIndicator';
export { ConnectivityStatusProvider, useConnectivityStatus } from './connectivityContext';
export type { ConnectivityStatus } from './connectivityStatusOf';
export { useIndicatorMeta } from './useIndicatorMeta';
export { useIndicatorVisibility } from './useIndicatorVisibility';
