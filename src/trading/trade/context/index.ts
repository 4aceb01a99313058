export * from './analyticsFlowId';
export * from './diagnostics';
export * from './selectors';
export * from './successNavigation';
export * from './useDexOnboarding';
