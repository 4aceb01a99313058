export * as getInstantMethods from './getInstantMethods';
export * as getPortfolioDetail from './getPortfolioDetail';
export * as getPtlAssets from './getPtlAssets';
export * as getPtlBundles from './getPtlBundles';
export * as getPtlQuoteBounds from './getPtlQuoteBounds';
export * as getPtlQuoteLimits from './getPtlQuoteLimits';
