export * from './core';
export * from './one-funding/data';
export * from './one-funding/info';
export * from './operations';
export * from './useAssetRate';
export * from './useCheckDeviceTrustOnDemand';
export * from './useUserPreference';
