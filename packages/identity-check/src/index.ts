export * from './runInquiry';
export type * from './types';
