export { getAttributionTarget, pendingAttributionLink$ } from './attribution';
export { linkActions$ } from './destinations';
export * from './incomingLinks';
export * from './linkState';
export * from './openDeepLink';
export * from './openInitialURL';
