export * from './useFundingSuccessScreen';
