export * from './createConfirmationScreen';
export * from './useConfirmationScreenBase';
export * from './useFundingSubmit';
