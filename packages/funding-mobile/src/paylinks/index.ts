export * from './paylinks';
export * from './paytags';
