import {
  EARN_LOCK_TYPES,
  type EarnAllocation,
  type EarnLockType,
  type EarnStrategy,
  type EarnStrategyWithAllocation,
  RewardTypes,
} from './records';

type Locked = Pick<EarnStrategy, 'lock_type'>;
type Yielding = Pick<EarnStrategy, 'yield_source'>;
type Tagged = Pick<EarnStrategy, 'tags'>;

export const isHybridStrategy = ({ lock_type }: Locked) => lock_type.type === 'hybrid';
export const isBondedStrategy = ({ lock_type }: Locked) => lock_type.type === 'bonded';
export const isAutoEarnStrategy = ({ lock_type }: Locked) => lock_type.type === 'flex';
export const isTimedStrategy = ({ lock_type }: Locked) => lock_type.type === 'timed';
/** Follows the balance at once, and so has nothing to take out: what can't come out isn't added to. */
export const isInstantStrategy = ({
  lock_type,
  can_deallocate,
}: Pick<EarnStrategy, 'lock_type' | 'can_deallocate'>) =>
  lock_type.type === 'instant' && can_deallocate !== true;
/** A lock type that is newer than the app has no screens yet. */
export const isEarnStrategy = ({ lock_type }: Locked) =>
  (EARN_LOCK_TYPES as readonly string[]).includes(lock_type.type);

export const isStakingStrategy = ({ yield_source }: Yielding) =>
  yield_source.type === RewardTypes.Staking;
export const isOptInRewardsStrategy = ({ yield_source }: Yielding) =>
  yield_source.type === RewardTypes.OptInRewards;
export const isBaseRewardsStrategy = ({ yield_source }: Yielding) =>
  yield_source.type === RewardTypes.BaseRewards;

/** What is allocated works on a chain. What is bonded for opt-in rewards is lent out by us. */
export const isOnChainStrategy = (strategy: Locked & Yielding) =>
  isHybridStrategy(strategy) || (isBondedStrategy(strategy) && !isOptInRewardsStrategy(strategy));
/** Its stake is taken from the one that is tagged "transfer_source". */
export const isRestakingStrategy = ({ tags }: Tagged) => tags?.includes('restaking') === true;
export const isBondedRestakingStrategy = (strategy: Locked & Tagged) =>
  isBondedStrategy(strategy) && isRestakingStrategy(strategy);
export const isTransferSource = ({ tags }: Tagged) => tags?.includes('transfer_source') === true;

/** In percent. */
export function getStrategyApy(strategy: Locked & Pick<EarnStrategy, 'apy'>): number {
  const apy = Number((isHybridStrategy(strategy) ? strategy.lock_type.apy : strategy.apy) ?? 0);
  return Number.isFinite(apy) ? apy : 0;
}

export const isAutoEarnEnabledForAllocation = ({
  auto_allocate,
}: Pick<EarnAllocation, 'auto_allocate'>) => auto_allocate === true;

export const hasActiveAllocation = ({
  amount_allocated,
}: Pick<EarnAllocation, 'amount_allocated'>) => Number(amount_allocated.total.native) > 0;

/** No lock types, or an empty list of them, are all. */
export const hasMatchingLockType = (
  { lock_type }: Locked,
  lockTypes: readonly EarnLockType[] = [],
) => lockTypes.length === 0 || lockTypes.includes(lock_type.type);

export interface EarnAllocationItem {
  id: string;
  asset: string;
  strategy: EarnStrategyWithAllocation;
  allocation: EarnAllocation;
}

export const createAllocationItem = (
  strategy: EarnStrategyWithAllocation,
  allocation: EarnAllocation,
): EarnAllocationItem => ({ id: strategy.id, asset: strategy.asset, strategy, allocation });
