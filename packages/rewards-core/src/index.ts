export * from './cms';
export * from './operations';
export * from './referrals';
