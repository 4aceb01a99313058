export * from './content';
export * from './mapContent';
export * from './mapStatus';
export * from './releasePlan';
export * from './useCoreLoyaltyData';
