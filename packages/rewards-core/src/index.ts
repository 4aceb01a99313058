import './referralsModule';

export * from './appConstants';
export * from './cms';
export * from './competitions';
export * from './depositMatch';
export * from './hooks';
export * from './incentives';
export * from './loyalty';
export * from './operations';
export * from './referrals';
export * from './shareCards';
export * from './spinToWin';
