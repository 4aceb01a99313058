export * from './convertTabToFilters';
export * from './operations';
export * from './restrictions';
export * from './search';
export * from './tradeMetadata';
export * from './useUserRegion';
