export * from './openDeepLink';
export * from './openInitialURL';
