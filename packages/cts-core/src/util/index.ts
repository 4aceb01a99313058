export * from './createErrorParser';
export * from './trimDecimals';
export * from './unitPriceOf';
