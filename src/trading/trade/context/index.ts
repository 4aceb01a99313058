export * from './analyticsFlowId';
export * from './diagnostics';
export * from './selectors';
export * from './successNavigation';
export * from './useDexEnabledState';
export * from './useDexOnboarding';
