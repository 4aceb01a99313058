export * from './useFiatPlnBlikCodeEntryScreen';
export * from './useFiatPlnBlikConfirmationScreen';
export * from './useFiatPlnBlikPendingScreen';
