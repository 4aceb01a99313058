export { useTransferInNavigation } from './acats/useTransferInNavigation';
export { calculateDaysLeft, hasDayPassed } from './ipos/calculateDaysLeft';
export { useEquitiesRewards } from './lending/useEquitiesRewards';
