export * from './operations';
export * from './restrictions';
export * from './search';
export * from './useUserRegion';
