export * from './symbolLookupQuery';
export * from './symbolLookups';
