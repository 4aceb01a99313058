import { DollarCircle, Gift, Stake } from '@frontend/design-system-icons';
import { RewardTypes } from '@frontend/earn-sdk';

/** The programmes that earn by themselves, with the names of their texts. */
export const PROGRAMS = [
  { type: RewardTypes.Staking, key: 'STAKING', icon: Stake },
  { type: RewardTypes.OptInRewards, key: 'OPT_IN_REWARDS', icon: Gift },
  { type: RewardTypes.BaseRewards, key: 'BASE_REWARDS', icon: DollarCircle },
] as const;

export type ProgramType = (typeof PROGRAMS)[number]['type'];
