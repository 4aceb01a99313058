export * from './OneFundingScreen';
export * from './useMonitorScreenMount';
export * from './useScreenHook';
export * from './withErrorBoundary';
