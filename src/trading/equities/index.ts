export { useTransferInNavigation } from './acats/useTransferInNavigation';
export { calculateDaysLeft } from './ipos/calculateDaysLeft';
export { StockLendingEntry } from './lending/StockLendingEntry';
export { useEquitiesRewards } from './lending/useEquitiesRewards';
