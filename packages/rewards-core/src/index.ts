import './referralsModule';

export * from './cms';
export * from './depositMatch/depositMatchModel';
export type { PlanReward } from './incentives';
export * from './incentives';
export * from './operations';
export * from './referrals';
export * from './share/shareCards';
export * from './spinGame/useSpinGameHistory';
