export { Gatekeeper } from './deferredGatekeeper';
export { useAppStatus, useIsMaintenanceMode } from './maintenance';
