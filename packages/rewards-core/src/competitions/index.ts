export * from './lifecycle';
export * from './lists';
export * from './meta';
export * from './status';
export * from './useCompetitions';
