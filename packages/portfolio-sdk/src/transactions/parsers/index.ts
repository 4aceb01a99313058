export * from './funding';
export * from './hybridEarn';
export * from './orders';
export * from './payments';
export * from './shares';
