export * from './useFundingTransactionErrorScreen';
