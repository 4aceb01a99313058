export * from './useAmountInputScreen';
export * from './useWithdrawalAvailableBalanceScreen';
