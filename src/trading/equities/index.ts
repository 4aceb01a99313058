export { useTransferInNavigation } from './acats/useTransferInNavigation';
export { calculateDaysLeft } from './ipos/calculateDaysLeft';
export { useEquitiesRewards } from './lending/useEquitiesRewards';
