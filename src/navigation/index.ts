export * from './focusedRoute';
export * from './hasRoute';
export * from './navigationRef';
export * from './openOverTabs';
export type * from './routes';
export * from './useOptionalRoute';
export * from './useRootNavigation';
export * from './useRootState';
export * from './useStartSignInFlow';
