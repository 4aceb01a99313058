import type {
  EarnAllocation,
  EarnLockType as LockType,
  RewardType,
  EarnStrategy as Strategy,
} from '@frontend/zweb-internal-handlers';

export type {
  AllocationsList,
  EarnAllocation,
  EarnAmount,
  EarnBucket,
  EarnPayout,
  EarnPromotion,
  EarnStrategy,
  StrategiesList,
} from '@frontend/zweb-internal-handlers';

export type EarnLockType = LockType;
export const EARN_LOCK_TYPES = [
  'flex',
  'bonded',
  'timed',
  'instant',
  'custody',
  'hybrid',
] as const satisfies readonly EarnLockType[];

/** Where the yield comes from. */
export const RewardTypes = {
  Staking: 'staking',
  OptInRewards: 'opt_in_rewards',
  BaseRewards: 'base_rewards',
  Defi: 'defi',
} as const satisfies Record<string, RewardType>;
export type RewardTypes = RewardType;

export type EarnStrategyWithAllocation = Strategy & { allocation?: EarnAllocation };

const NO_AMOUNTS = {
  allocated: 0,
  bonding: 0,
  pending: 0,
  unbonding: 0,
  totalRewards: 0,
  nextRewards: 0,
  flexAllocated: 0,
  legacyBalanceHeldOnSpot: 0,
};

/** All that an asset earns. */
export interface AssetEarnSummary {
  asset: string;
  isValid: boolean;
  /** In the display currency. */
  values: typeof NO_AMOUNTS;
  /** In the asset. */
  balances: typeof NO_AMOUNTS;
  strategies: EarnStrategyWithAllocation[];
  combinedAPR: { low: number; high: number } | undefined;
  formattedCombinedAPR: string | undefined;
  combinedAPY: number | undefined;
  formattedCombinedAPY: string | undefined;
  canAllocate: boolean;
  canDeallocate: boolean;
  hasAnyAllocatedBalance: boolean;
  hasOffChainStrategies: boolean;
  hasOnChainStrategies: boolean;
  hasBaseRewardStrategies: boolean;
  hasPromotion: boolean;
  formattedPromotionAPR: string | undefined;
  promotionEndDate: string | undefined;
}

export const EMPTY_RESPONSE: AssetEarnSummary = {
  asset: '',
  isValid: false,
  values: { ...NO_AMOUNTS },
  balances: { ...NO_AMOUNTS },
  strategies: [],
  combinedAPR: undefined,
  formattedCombinedAPR: undefined,
  combinedAPY: undefined,
  formattedCombinedAPY: undefined,
  canAllocate: false,
  canDeallocate: false,
  hasAnyAllocatedBalance: false,
  hasOffChainStrategies: false,
  hasOnChainStrategies: false,
  hasBaseRewardStrategies: false,
  hasPromotion: false,
  formattedPromotionAPR: undefined,
  promotionEndDate: undefined,
};
