export * from './createErrorParser';
export * from './trimDecimals';
