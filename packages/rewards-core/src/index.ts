import './referralsModule';

export * from './cms';
export * from './depositMatch';
export * from './incentives';
export * from './operations';
export * from './referrals';
export * from './share/shareCards';
export * from './spinGame/useSpinGameHistory';
