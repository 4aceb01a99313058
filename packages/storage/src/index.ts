export * from './lastAnswer';
export { getSoundFields, parseStoredRecord } from './storedRecords';
export * from './storedValue';
export * from './stores';
