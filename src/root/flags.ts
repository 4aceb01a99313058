export const flags = {
  /** Raised when the stored copies of the backend's answers get another shape. */
  cacheVersion: { type: 'number', defaultValue: 1 },
  maintenanceModeFullScreenEnabled: { type: 'boolean', defaultValue: false },
  ignoreVorlanStatusAPI: { type: 'boolean', defaultValue: false },
  enableSentryBetaLogs: { type: 'boolean', defaultValue: false },
};
