export * from './appHooks';
export * from './FundingExperiments';
export * from './FundingProvider';
export * from './RegisterRoutingDriver';
export * from './routes';
export * from './useOneFundingExternal';
export * from './useOnUnmountOfAllScreens';
export * from './useStartOneFunding';
