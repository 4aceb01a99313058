export * from './fiatMethodCountries';
export * from './operations';
export * from './useAssetRate';
export * from './useCheckDeviceTrustOnDemand';
export * from './useUserPreference';
