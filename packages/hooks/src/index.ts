export * from './closeThen';
export * from './useAsyncMutex';
export * from './useCountdown';
export * from './useDebouncedValue';
export * from './useIsIncrementalRenderLoading';
export * from './useIsVisible';
export * from './useVisibleEffect';
export * from './useVisibleInterval';
