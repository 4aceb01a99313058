export * from './decryptWithHpke';
export * from './hybridStrategyMutations';
export * from './operations';
export * from './privyClient';
export * from './useIsHybridOperationInProgress';
export * from './useSignMessage';
