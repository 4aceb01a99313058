export * from './directOpenInAppBrowser';
export * from './focusedRoute';
export * from './hasRoute';
export * from './navigationRef';
export type * from './routes';
export * from './useRootNavigation';
