export * from './choiceScreens';
export * from './resultScreens';
export * from './satoshiTestDepositScreens';
export * from './satoshiTestInstructionsScreens';
export * from './signatureScreens';
export * from './useTravelRuleSelfAttestationScreen';
