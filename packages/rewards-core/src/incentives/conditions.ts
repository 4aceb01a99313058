/*
 * Turns the backend's condition records into one shape for the app and adds up what they pay.
 * `mapConditions` pairs each record with the progress at the same index, and the record's keys
 * then decide its kind: a deposit, a transfer, a volume, or levels that become nested conditions.
 * A record that fits none of these stays in the list under its own name, with no reward. The sums
 * and the trade kind are read from the mapped conditions, where levels stand in for the condition
 * that holds them.
 */
import { isRecord } from '@frontend/guards';
import type {
  IncentiveConditionProgress,
  IncentiveConditionRecord,
  IncentivePlan,
  IncentiveReward,
} from '@frontend/zweb-internal-handlers';
import { mapPlanReward, NO_REWARD, type PlanReward, sumConditionsRewards } from './planReward';

export type IncentiveConditionType =
  | 'verifyAccount'
  | 'deposit'
  | 'bixoTransfer'
  | 'trade'
  | 'tradeLevels'
  | 'instantTrade'
  | 'instantTradeLevels'
  | 'futuresTrade'
  | 'futuresTradeLevels'
  | 'equityTrade'
  | 'marginTrade';

/** Which trades count towards a condition of type "trade". */
export type TradeKind = 'combined' | 'spot';

export interface ConditionVolume {
  asset: string;
  /** To reach, and reached so far. */
  amount: number;
  progress?: number;
}

/** Its volume or count stands under the name of its kind. */
export interface IncentiveCondition {
  /** A kind that this version of the app doesn't know comes under the backend's name for it. */
  type: IncentiveConditionType;
  name?: string;
  isCompleted: boolean;
  /** "nothing" where the condition pays nothing by itself. */
  reward: PlanReward;
  /**
   * Of a condition with levels, each level carries it and the parent doesn't.
   */
  tradeKind?: TradeKind;
  deposit?: ConditionVolume;
  /** By which a deposit has to arrive; any will do where there are none. */
  fundingMethods?: readonly string[];
  trade?: ConditionVolume;
  instantTrade?: ConditionVolume;
  futuresTrade?: ConditionVolume;
  equityTrade?: ConditionVolume;
  marginTrade?: ConditionVolume;
  bixoTransfer?: { count: number };
  /** Of the kinds that are named after levels. */
  milestones?: readonly IncentiveCondition[];
}

type ConditionTerms = Exclude<IncentiveConditionRecord, string>;
type VolumeType = 'trade' | 'instantTrade' | 'futuresTrade' | 'equityTrade' | 'marginTrade';

/**
 * Two backend keys share the type "trade" and differ only in `tradeKind`. Keys of levels are
 * looked up here too, once their `_levels` ending is cut off.
 */
const VOLUMES: ReadonlyMap<string, { type: VolumeType; tradeKind?: TradeKind }> = new Map([
  ['combined_trade_volume', { type: 'trade', tradeKind: 'combined' }],
  ['spot_trade_volume', { type: 'trade', tradeKind: 'spot' }],
  ['instant_trade_volume', { type: 'instantTrade' }],
  ['futures_trade_volume', { type: 'futuresTrade' }],
  ['equity_trade_volume', { type: 'equityTrade' }],
  ['margin_trade_volume', { type: 'marginTrade' }],
]);

interface VolumeRecord {
  asset: string;
  amount: string;
  reward?: IncentiveReward;
}

/** Nothing before the customer has joined. */
const reachedOf = ({ amount }: IncentiveConditionProgress) =>
  amount === undefined ? undefined : Number(amount);

/**
 * Gives undefined for a key that `VOLUMES` lacks. The type also names the field that holds the
 * volume: `spot_trade_volume` with an amount of "100" gives type "trade", trade kind "spot" and a
 * `trade` whose amount is 100.
 */
function mapVolume(
  key: string,
  { asset, amount, reward }: VolumeRecord,
  progress: IncentiveConditionProgress,
): IncentiveCondition | undefined {
  const kind = VOLUMES.get(key);
  if (!kind) return undefined;
  return {
    ...kind,
    isCompleted: progress.completed,
    reward: mapPlanReward(reward),
    [kind.type]: { asset, amount: Number(amount), progress: reachedOf(progress) },
  };
}

/**
 * The first kind that fits wins, with deposits and transfers tried before volumes. Undefined tells
 * `mapCondition` to fall back to the record's name.
 */
function mapTerms(
  terms: ConditionTerms,
  progress: IncentiveConditionProgress,
): IncentiveCondition | undefined {
  const { completed: isCompleted, completed_levels = 0 } = progress;
  const { asset_deposit, pay_transfers } = terms;
  if (asset_deposit) {
    const { asset, amount } = asset_deposit.asset_amount;
    const { accepted_method_names: fundingMethods, reward } = asset_deposit;
    return {
      type: 'deposit',
      isCompleted,
      reward: mapPlanReward(reward),
      deposit: { asset, amount: Number(amount), progress: reachedOf(progress) },
      ...(fundingMethods?.length && { fundingMethods }),
    };
  }
  if (pay_transfers) {
    const { count, reward } = pay_transfers;
    return {
      type: 'bixoTransfer',
      isCompleted,
      reward: mapPlanReward(reward),
      bixoTransfer: { count },
    };
  }
  for (const [key, value] of Object.entries(terms)) {
    // A kind that is new to the app has been checked by nobody.
    if (!isRecord(value)) continue;
    if ('amount' in value) return mapVolume(key, value, progress);
    if (!('milestones' in value && Array.isArray(value.milestones))) continue;
    const milestones = value.milestones.flatMap((level, index) => {
      if (!isRecord(level)) return [];
      // With `completed_levels` at 1, index 0 is completed and index 1 is not, unless the whole
      // condition is completed. The levels share the condition's amount, so 150 traded shows as
      // progress towards both 100 and 500.
      const levelProgress = { ...progress, completed: isCompleted || index < completed_levels };
      return mapVolume(key.replace(/_levels$/, ''), level, levelProgress) ?? [];
    });
    // Levels of type "trade" give "tradeLevels". With no usable level this text is meaningless,
    // which is why the length is checked before it is returned.
    const type = `${milestones[0]?.type}Levels` as IncentiveConditionType;
    // The levels hold the rewards, so the parent pays nothing by itself.
    if (milestones.length > 0) return { type, isCompleted, reward: NO_REWARD, milestones };
  }
  return undefined;
}

/**
 * Gives a condition for any record, so the mapped list keeps the length and order of the
 * backend's. `{ moon_walk: { steps: 3 } }` becomes a condition of type "moon_walk".
 */
function mapCondition(
  record: IncentiveConditionRecord,
  progress: IncentiveConditionProgress,
): IncentiveCondition {
  const mapped = typeof record === 'string' ? undefined : mapTerms(record, progress);
  if (mapped) return mapped;
  const name = typeof record === 'string' ? record : Object.keys(record)[0];
  const type = name === 'account_verified' ? 'verifyAccount' : (name as IncentiveConditionType);
  return { type, isCompleted: progress.completed, reward: NO_REWARD };
}

/** Of a plan that the customer has not joined, none is completed. */
export const mapConditions = ({
  conditions,
  instance,
}: Pick<IncentivePlan, 'conditions' | 'instance'>): IncentiveCondition[] =>
  conditions.map((record, index) => {
    // A missing entry means not completed, while a completed plan completes all its conditions,
    // whatever their own entries say.
    const { completed = false, ...progress } = instance?.condition_progress?.[index] ?? {};
    return mapCondition(record, { ...progress, completed: completed || !!instance?.completed });
  });

/**
 * Levels replace the condition that holds them; a condition without levels stands for itself.
 */
const flattenMilestones = (conditions: readonly IncentiveCondition[]) =>
  conditions.flatMap((condition) =>
    'milestones' in condition ? (condition.milestones ?? []) : condition,
  );

export const calculateMaxMilestonesRewards = (conditions: readonly IncentiveCondition[]) =>
  sumConditionsRewards(flattenMilestones(conditions));

/**
 * The fallback comes back when no completed step pays an amount.
 */
export const calculateCurrentMilestonesRewards = (
  conditions: readonly IncentiveCondition[],
  fallback: PlanReward,
) =>
  sumConditionsRewards(
    flattenMilestones(conditions).filter(({ isCompleted }) => isCompleted),
    fallback,
  );

/** Which trades count for the first condition that asks for any. */
export function getConditionTradeKind(
  conditions: readonly IncentiveCondition[],
): TradeKind | undefined {
  for (const condition of conditions) {
    if (condition.type === 'trade') return condition.tradeKind;
    if (condition.type !== 'tradeLevels') continue;
    // Levels come from one backend key and so share a trade kind; the first one speaks for all.
    const level = condition.milestones?.find(({ type }) => type === 'trade');
    if (level) return level.tradeKind;
  }
  return undefined;
}
