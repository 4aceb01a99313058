export * from './grouping';
export * from './preferenceCache';
export * from './preferences';
export * from './useApplyBundle';
export * from './useBundlesToRender';
export * from './useOptimisticBundleUpdate';
export * from './usePreferencesTabs';
export * from './useUpdatePreferences';
