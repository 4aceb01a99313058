export * from './inputRules';
export * from './operations';
export * from './transferForm';
export * from './useHasAcatsTransfers';
