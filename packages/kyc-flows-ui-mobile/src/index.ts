export * from './config';
export * from './FlagProvider';
export * from './flow/flowSessions';
export * from './plaid/autofillTracking';
export * from './schema-components/texts/translationDelegator';
