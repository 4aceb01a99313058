export { linkActions$ } from './destinations';
export * from './linkState';
export * from './openDeepLink';
export * from './openInitialURL';
export { openRoute } from './openRoute';
export { incomingLinks$ } from './platformLinks';
