export * from './useDepositLimitsScreen';
