import './plaidUSModuleConfig';

export * from './banks';
export * from './operations';
export { plaidUSModuleConfig } from './plaidUSModuleConfig';
export * from './plaidUSSlice';
