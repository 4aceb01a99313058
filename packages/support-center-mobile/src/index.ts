export { getInitialUrl } from './messaging/nativeModule';
export * from './operations';
