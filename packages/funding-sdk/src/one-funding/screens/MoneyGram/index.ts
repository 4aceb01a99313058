export * from './useMoneyGramInstructionsScreen';
export * from './useMoneyGramWithdrawalConfirmationScreen';
export * from './useMoneyGramWithdrawalDisclosuresScreen';
export * from './useMoneyGramWithdrawalFraudWarningScreen';
