/** Alerts of sharp moves are on for every customer. */
export const useIsVolatilityAlertsEnabled = (): boolean => true;
