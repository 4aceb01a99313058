export * from './symbolLookupQuery';
export * from './symbolLookups';
export * from './useEquityDetails';
