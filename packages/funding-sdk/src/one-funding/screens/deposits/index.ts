export * from './CopyButton';
export * from './DepositNotices';
export { depositTexts } from './texts';
export * from './useArrivingDeposits';
export * from './useDepositFrame';
