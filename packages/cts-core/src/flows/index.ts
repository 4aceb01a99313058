export * as bulkSweeper from './bulkSweeper';
export * as bundle from './bundle';
export * as dustSweeper from './dustSweeper';
export * as instant from './instant';
export * as scheduled from './scheduled';
