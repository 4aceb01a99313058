export * from './core';
export * from './operations';
export * from './useAssetRate';
export * from './useCheckDeviceTrustOnDemand';
export * from './useUserPreference';
