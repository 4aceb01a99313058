export * from './useFiatInteracConfirmationScreen';
export * from './useFiatInteracEmbedScreen';
