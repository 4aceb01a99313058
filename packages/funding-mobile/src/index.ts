export * from './module/useNotification';
export * from './one-funding';
export * from './operations';
export * from './paylinks';
export * from './provider';
