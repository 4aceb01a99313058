export * from './appConfig';
export * from './buildFlags';
export * from './socketAddresses';
