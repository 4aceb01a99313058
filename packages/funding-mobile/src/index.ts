export * from './operations';
export * from './paylinks';
