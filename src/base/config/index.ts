export * from './appConfig';
export * from './buildFlags';
export * from './serviceKeys';
export * from './socketAddresses';
