export * from './useFundingTfaRequirements';
export * from './useNavigateToFundingSDKInfoPanels';
