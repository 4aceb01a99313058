import './withdrawalModule';

export { sanitizeAddressName } from '@frontend/funding-sdk';
export * from './hooks';
export * from './methods';
export * from './operations';
export * from './withdrawalSlice';
