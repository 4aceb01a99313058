export * from './directOpenInAppBrowser';
export * from './focusedRoute';
export * from './navigationRef';
export type * from './routes';
export * from './useRootNavigation';
