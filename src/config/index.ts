export * from './appConfig';
export * from './buildFlags';
