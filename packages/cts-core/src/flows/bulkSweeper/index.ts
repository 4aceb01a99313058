export * as error from './error';
export * from './useBulkSweeper';
