export * from './config';
export * from './FlagProvider';
export * from './flow/flowSessions';
export * from './schema-components/texts/translationDelegator';
