export * from './limitsErrors';
export * from './useGetPtlQuoteLimits';
export * from './useGetPtlQuoteLimitsV2';
