export { ManageAlertsContent } from './list/ManageAlertsContent';
export { useAskForPush, useTurnOnPush } from './pushPermission';
export { useIsVolatilityAlertsEnabled } from './useIsVolatilityAlertsEnabled';
