export * from './operations';
export * from './amountCaps';
export * from './loanFigures';
