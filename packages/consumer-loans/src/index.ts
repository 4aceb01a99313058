export * from './amountCaps';
export * from './availableAmount';
export * from './collateral';
export * from './loanFigures';
export * from './loanQueries';
export * from './operations';
export * from './useFreeOfLoans';
