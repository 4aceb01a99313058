export * from './UnknownOutcome';
