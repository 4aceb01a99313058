/*
 * Turns a competition plan and its leaderboard into the facts on a card. `toCompetitionMetaInput`
 * flattens the API shapes, and `getCompetitionMetaItems` builds from that an object of items keyed
 * by their type. `getCompetitionMetaOrder` picks the keys to show from the plan's status alone.
 * The status label depends on the same status, so both need the same `now` to agree with each
 * other.
 */
import type { LeaderboardContext } from '@frontend/zweb-internal-handlers';
import type { IncentivePlan } from '../incentives/useUserIncentiveListCore';
import { getTradingCompetitionIncentiveStatus, type TradingCompetitionStatus } from './status';

export interface AssetAmount {
  asset: string;
  /** Decimal text. */
  amount: string;
}

export const COMPETITION_MARKET_TYPES = ['spot', 'futures', 'margin'] as const;
export type CompetitionMarketType = (typeof COMPETITION_MARKET_TYPES)[number];

/** The facts that a competition's card is made of. */
export interface CompetitionMetaInput {
  marketTypes: readonly string[];
  maxReward: AssetAmount | null;
  rank: number | null;
  /** An estimate changes with every trade of the others. */
  rewardVariant: 'granted' | 'estimated';
  rewardAmount: AssetAmount | null;
  statusLabel: 'notQualified' | 'disqualified' | null;
}

export type CompetitionMetaItem =
  | { type: CompetitionMarketType }
  | ({ type: 'maxReward' } & AssetAmount)
  | { type: 'rank'; value: number | null }
  | {
      type: 'reward';
      variant: CompetitionMetaInput['rewardVariant'];
      value: AssetAmount | null;
    }
  | { type: 'statusLabel'; variant: NonNullable<CompetitionMetaInput['statusLabel']> };

export type CompetitionMetaItemType = CompetitionMetaItem['type'];

/**
 * Ties each key to the one item shape whose `type` equals it, so a rank can't be stored under
 * `reward`.
 */
export type CompetitionMetaItems = {
  [Type in CompetitionMetaItemType]?: Extract<CompetitionMetaItem, { type: Type }>;
};

/**
 * Both texts must be non-empty, or the whole amount becomes null. The text "0" is truthy, so an
 * amount of zero is kept.
 */
const toAssetAmount = (value: Partial<AssetAmount> | null | undefined): AssetAmount | null =>
  value?.asset && value.amount ? { asset: value.asset, amount: value.amount } : null;

/**
 * An ended competition that the customer never joined has the status `expired` too, and so also
 * gets `notQualified`.
 */
const STATUS_LABELS: Partial<
  Record<TradingCompetitionStatus, CompetitionMetaInput['statusLabel']>
> = {
  expired: 'notQualified',
  ineligible: 'disqualified',
};

export const findOwnEntry = (leaderboard: LeaderboardContext | undefined) =>
  leaderboard?.leaderboard_context.entries.find(({ is_current_user }) => is_current_user);

export function toCompetitionMetaInput(
  plan: IncentivePlan,
  leaderboard: LeaderboardContext | undefined,
  now: number,
): CompetitionMetaInput {
  const { instance, trading_challenge_plan_info: info } = plan;
  return {
    marketTypes: info?.qualifying_product ? [info.qualifying_product] : [],
    maxReward: toAssetAmount(info?.max_reward_amount),
    rank: findOwnEntry(leaderboard)?.rank ?? null,
    rewardVariant: instance?.reward_status === 'granted' ? 'granted' : 'estimated',
    rewardAmount: toAssetAmount(instance?.trading_challenge?.estimated_share?.reward),
    statusLabel: STATUS_LABELS[getTradingCompetitionIncentiveStatus(plan, now)] ?? null,
  };
}

/**
 * `rank` and `reward` are present even without a value, which is then null. The other keys are
 * left out when there is nothing to tell.
 */
export function getCompetitionMetaItems(input: CompetitionMetaInput): CompetitionMetaItems {
  const { marketTypes, rank, rewardVariant, statusLabel } = input;
  const maxReward = toAssetAmount(input.maxReward);
  // Filtering the constant instead of the input drops unknown markets and duplicates: ['margin',
  // 'other', 'spot'] leaves spot and margin, in that order.
  const markets = COMPETITION_MARKET_TYPES.filter((type) => marketTypes.includes(type));
  return {
    ...Object.fromEntries(markets.map((type) => [type, { type }])),
    ...(maxReward && { maxReward: { type: 'maxReward', ...maxReward } }),
    rank: { type: 'rank', value: rank },
    reward: { type: 'reward', variant: rewardVariant, value: toAssetAmount(input.rewardAmount) },
    ...(statusLabel && { statusLabel: { type: 'statusLabel', variant: statusLabel } }),
  };
}

type MetaOrder = readonly CompetitionMetaItemType[];

const OFFER: MetaOrder = [...COMPETITION_MARKET_TYPES, 'maxReward'];
const STANDING: MetaOrder = ['rank', 'reward'];
const VERDICT: MetaOrder = ['statusLabel'];

/**
 * The full `Record` makes the compiler demand an order for any status that is added.
 */
const ORDERS: Record<TradingCompetitionStatus, MetaOrder> = {
  notEnrolled: OFFER,
  enrolled: STANDING,
  qualifiedForBonus: STANDING,
  completed: STANDING,
  pendingPayout: STANDING,
  expired: VERDICT,
  ineligible: VERDICT,
};

/** Which facts a card shows, in their order; those that it has none of are skipped. */
export const getCompetitionMetaOrder = (plan: IncentivePlan, now: number): MetaOrder =>
  ORDERS[getTradingCompetitionIncentiveStatus(plan, now)];
