import {
  TrackingBalanceOrigin,
  TrackingRewardsProgram,
  TrackingStrategyType,
} from '@frontend/monorepo-tracking-legacy';
import type { EarnStrategy, RewardType } from '@frontend/zweb-internal-handlers';
import { isAutoEarnStrategy, isHybridStrategy } from '../model/predicates';

export function getTrackingStrategyType(strategy: Pick<EarnStrategy, 'lock_type'>) {
  if (isAutoEarnStrategy(strategy)) return TrackingStrategyType.Flexible;
  return isHybridStrategy(strategy) ? TrackingStrategyType.Hybrid : TrackingStrategyType.Bonded;
}

export const getTrackingRewardProgram = (isStaking: boolean) =>
  isStaking ? TrackingRewardsProgram.Staking : TrackingRewardsProgram.OptInRewards;

const ORIGINS = new Map<string | undefined, TrackingBalanceOrigin>([
  ['bonded', TrackingBalanceOrigin.Bonded],
  ['main', TrackingBalanceOrigin.Spot],
  ['flexible', TrackingBalanceOrigin.Flexible],
]);

export const getTrackingBalanceOrigin = (balanceId: string | undefined) => ORIGINS.get(balanceId);

const PROGRAMS = {
  staking: TrackingRewardsProgram.Staking,
  opt_in_rewards: TrackingRewardsProgram.OptInRewards,
  base_rewards: TrackingRewardsProgram.BaseRewards,
  defi: TrackingRewardsProgram.Defi,
} satisfies Record<RewardType, TrackingRewardsProgram>;

export const getAutoEarnEnabledProgram = ([only, ...others]: readonly RewardType[]) =>
  only && others.length === 0 ? PROGRAMS[only] : TrackingRewardsProgram.All;
