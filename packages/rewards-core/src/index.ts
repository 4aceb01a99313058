import './referralsModule';

export * from './cms';
export * from './competitions';
export * from './depositMatch';
export * from './hooks';
export * from './incentives';
export * from './loyalty';
export * from './operations';
export * from './referrals';
export * from './settings/appConstants';
export * from './share/shareCards';
export * from './spinToWin';
