export * from './amountCaps';
export * from './loanFigures';
export * from './operations';
