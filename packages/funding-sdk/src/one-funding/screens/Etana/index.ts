export * from './useFiatDepositEtanaConnectRiskAssessmentCheckScreen';
export * from './useFiatDepositEtanaConnectUnavailableScreen';
export * from './useFiatDepositEtanaCustodyConfirmationScreen';
