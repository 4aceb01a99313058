import {
  isBaseRewardsStrategy,
  isOptInRewardsStrategy,
  isStakingStrategy,
} from '../model/predicates';
import { EARN_LOCK_TYPES, type EarnLockType } from '../model/records';
import type { CallerOptions } from '../queries/types';
import { useListStrategies } from '../queries/useListStrategies';

export interface StrategiesArgs {
  enabled?: boolean;
  notifyOnChangeProps?: CallerOptions<never, never>['notifyOnChangeProps'];
  applyNewPreferredAssetName?: boolean;
}

export type LockTypeSelector = 'all' | 'non-flex' | 'flex';

interface Args extends StrategiesArgs {
  lockTypes?: LockTypeSelector;
  /** Wins over `lockTypes`. */
  forcedLockTypes?: readonly EarnLockType[];
}

const LOCK_TYPES: Record<LockTypeSelector, readonly EarnLockType[]> = {
  all: EARN_LOCK_TYPES,
  'non-flex': EARN_LOCK_TYPES.filter((type) => type !== 'flex'),
  flex: ['flex'],
};

export function useEarnStrategies({
  enabled,
  notifyOnChangeProps = 'all',
  applyNewPreferredAssetName = true,
  lockTypes = 'non-flex',
  forcedLockTypes = LOCK_TYPES[lockTypes] ?? LOCK_TYPES.flex,
}: Args = {}) {
  const query = useListStrategies({ applyNewPreferredAssetName }, { enabled, notifyOnChangeProps });
  const strategies =
    query.data?.items.filter(({ lock_type }) => forcedLockTypes.includes(lock_type.type)) ?? [];
  return {
    ...query,
    strategies,
    stakingStrategies: strategies.filter(isStakingStrategy),
    optInStrategies: strategies.filter(isOptInRewardsStrategy),
    baseRewardsStrategies: strategies.filter(isBaseRewardsStrategy),
  };
}

/** The strategies that earn on a balance without locking it. */
export const useAutoEarnStrategies = (args: StrategiesArgs = {}) =>
  useEarnStrategies({ ...args, lockTypes: 'flex' });
