/*
 * Converts the backend's rewards into the `PlanReward` union, and reads, replaces and adds up the
 * amounts in it. Amounts of payments become numbers on the way in, while the percentages of fees
 * are passed on as they came. The kinds are told apart by `type`, but a reward takes part in sums
 * only if it has an `amount` field, so a new kind with that field would join them. Changes are
 * made on copies, and the rewards passed in stay as they are.
 */
import type { FeeSharesRecord, IncentiveReward } from '@frontend/zweb-internal-handlers';

type RewardRecord = Exclude<IncentiveReward, string>;
type RevShareRecord = NonNullable<RewardRecord['revshare']>;
type TransferRecord = NonNullable<RewardRecord['denominated_asset_transfer']>;

interface FeeShare {
  percentage: string;
  /** Countries where it isn't paid. */
  blockedGeos: readonly string[];
}

export type RevShareFees = Partial<
  Record<
    | 'spotTrading'
    | 'marginTrading'
    | 'futuresOrderFill'
    | 'tokenizedEquityPtlTrading'
    | 'tokenizedEquitySpotTrading'
    | 'ptlTrading',
    FeeShare
  >
>;

/**
 * 5 USD paid out in BTC has the asset USD, the payout asset BTC and the amount 5.
 */
interface Transfer {
  /** What the amount is expressed in. */
  asset: string;
  /** Both name what is paid. */
  payoutAsset: string;
  denominatedAsset: string;
  class: string;
  amount: number;
}

export type DenominatedReward = { type: 'denominatedAssetTransfer' } & Transfer;

export type PlanReward =
  | { type: 'nothing' }
  | { type: 'assetTransfer'; asset: string; amount: number; class: string }
  | DenominatedReward
  | ({
      type: 'dynamicPayout';
      /**
       * Every possible payout in the backend's order; the fields of `Transfer` beside it repeat
       * the one that is shown.
       */
      distributions: readonly { probabilityPercentage: number; value: DenominatedReward }[];
      /** ISO 8601, once it is paid. */
      createdAt?: string;
    } & Transfer)
  | { type: 'lotteryTickets'; ticketsPerUnit: number }
  | {
      type: 'revShare';
      referrerFees: RevShareFees;
      participantFees: RevShareFees;
      payout: {
        interval: string | undefined;
        payoutAsset: string;
        lockPayments: boolean;
        intervalStart: string | undefined;
      };
    };

export const NO_REWARD: PlanReward = { type: 'nothing' };

const mapTransfer = ({ from, to, to_class = 'currency', amount }: TransferRecord): Transfer => ({
  asset: from,
  payoutAsset: to,
  denominatedAsset: to,
  class: to_class,
  amount: Number(amount),
});

/** A payout that is drawn is shown by its rarest value. */
function mapDynamicPayout({
  distributions: records,
}: NonNullable<RewardRecord['dynamic_payout']>): PlanReward {
  const distributions = records.map(({ probability_percentage, value }) => ({
    probabilityPercentage: Number(probability_percentage),
    value: { type: 'denominatedAssetTransfer' as const, ...mapTransfer(value) },
  }));
  // Taking the first one out covers the empty draw and gives the search below a value to start
  // from.
  const [first, ...others] = distributions;
  if (!first) return NO_REWARD;
  // The comparison is strict, so the later of equals wins: chances of 40, 20 and 20 pick the
  // third.
  const headline = others.reduce(
    (rarest, next) => (rarest.probabilityPercentage < next.probabilityPercentage ? rarest : next),
    first,
  );
  // `type` has to follow the spread, which would otherwise put "denominatedAssetTransfer" in its
  // place.
  return { ...headline.value, type: 'dynamicPayout', distributions };
}

/** Lottery tickets and revenue shares give nothing here: `mapRevShareReward` reads the latter. */
export function mapPlanReward(reward: IncentiveReward | undefined): PlanReward {
  // `typeof null` is "object", so the first check is what stops a null; a text such as "nothing"
  // fails the second.
  if (!reward || typeof reward !== 'object') return NO_REWARD;
  const { asset_transfer, denominated_asset_transfer, dynamic_payout } = reward;
  // Where a record holds several payments, the order of these checks decides which one counts.
  if (asset_transfer) {
    const { asset, amount, class: assetClass = 'currency' } = asset_transfer;
    return { type: 'assetTransfer', asset, amount: Number(amount), class: assetClass };
  }
  if (denominated_asset_transfer) {
    return { type: 'denominatedAssetTransfer', ...mapTransfer(denominated_asset_transfer) };
  }
  return dynamic_payout ? mapDynamicPayout(dynamic_payout) : NO_REWARD;
}

/**
 * Keeps all other fields of a milestone as they are and replaces only its reward.
 */
export const mapMilestoneReward = <Milestone extends { reward?: IncentiveReward }>(
  milestones: readonly Milestone[],
) => milestones.map((milestone) => ({ ...milestone, reward: mapPlanReward(milestone.reward) }));

/**
 * The type check demands a backend name for each fee in `RevShareFees`, so a fee added there can't
 * be forgotten here.
 */
const FEE_NAMES = {
  spotTrading: 'spot_trading',
  marginTrading: 'margin_trading',
  futuresOrderFill: 'futures_order_fill',
  tokenizedEquityPtlTrading: 'tokenized_equity_ptl_trading',
  tokenizedEquitySpotTrading: 'tokenized_equity_spot_trading',
  ptlTrading: 'ptl_trading',
} as const satisfies Record<keyof RevShareFees, keyof FeeSharesRecord>;

/**
 * A fee that the backend leaves out gets no entry, instead of one at zero; without any fees the
 * result is an empty object.
 */
export const mapFees = (fees: FeeSharesRecord | undefined): RevShareFees =>
  Object.fromEntries(
    Object.entries(FEE_NAMES).flatMap(([name, rawName]) => {
      const share = fees?.[rawName];
      if (!share) return [];
      return [[name, { percentage: share.percentage, blockedGeos: share.blocked_geos ?? [] }]];
    }),
  );

export function mapRevShareReward({ revshare }: { revshare: RevShareRecord }): PlanReward {
  const { interval, currency, lock_payments = false, interval_start } = revshare.payout;
  return {
    type: 'revShare',
    referrerFees: mapFees(revshare.referrer_fees),
    participantFees: mapFees(revshare.participant_fees),
    payout: {
      interval,
      payoutAsset: currency,
      lockPayments: lock_payments,
      intervalStart: interval_start,
    },
  };
}

/** `assetTo` is what is paid; `asset` is there when the amount is expressed in another one. */
export function getRewardAmount(reward: PlanReward | undefined): {
  assetTo: string;
  amount: number;
  asset?: string;
} {
  // Rewards without a payment, and a missing reward, end in the default with an empty name and 0,
  // so callers need no check of their own.
  switch (reward?.type) {
    case 'assetTransfer':
      return { assetTo: reward.asset, amount: reward.amount };
    case 'denominatedAssetTransfer':
    case 'dynamicPayout':
      return { assetTo: reward.denominatedAsset, asset: reward.asset, amount: reward.amount };
    case 'revShare':
      return { assetTo: reward.payout.payoutAsset, amount: 0 };
    default:
      return { assetTo: '', amount: 0 };
  }
}

export interface PlanRewardAmount {
  asset: string;
  payoutAsset: string;
  amount: number;
}

/**
 * Fills in both assets: a plain transfer of 1 BTC names BTC twice, while 5 USD paid in BTC names
 * USD and then BTC.
 */
export function getPlanRewardAmount(reward: PlanReward | undefined): PlanRewardAmount {
  const { assetTo, asset = assetTo, amount } = getRewardAmount(reward);
  return { asset, payoutAsset: assetTo || asset, amount };
}

/**
 * For a drawn payout this changes the amount shown and leaves `distributions` alone. A revenue
 * share or an empty reward comes back as the same object.
 */
export function updateRewardAmount(reward: PlanReward, amount: number): PlanReward {
  if (reward.type === 'lotteryTickets') return { ...reward, ticketsPerUnit: amount };
  return 'amount' in reward ? { ...reward, amount } : reward;
}

/**
 * The rewards of one kind, added up; which kind, the first one says. Assets are not compared, so
 * ask `payOneAsset` where they may differ.
 */
export function sumConditionsRewards(
  conditions: readonly { reward: PlanReward }[],
  fallback: PlanReward = NO_REWARD,
): PlanReward {
  // Tickets and revenue shares have no `amount` and drop out here, so they can't be the first kind
  // either.
  const payments = conditions.flatMap(({ reward }) => ('amount' in reward ? [reward] : []));
  const [first] = payments;
  if (!first) return fallback;
  const amount = payments.reduce(
    (sum, reward) => (reward.type === first.type ? sum + reward.amount : sum),
    0,
  );
  // All but the amount is copied from the first payment, its assets included.
  return { ...first, amount };
}

/**
 * Compares the kind, the asset of the amount and the asset paid. It is also true where nothing
 * pays an amount, so that case has to be checked separately, as `getMaxReward` does.
 */
export const payOneAsset = (conditions: readonly { reward: PlanReward }[]): boolean => {
  const keys = conditions.flatMap(({ reward }) =>
    'amount' in reward ? [`${reward.type} ${reward.asset} ${getRewardAmount(reward).assetTo}`] : [],
  );
  return new Set(keys).size <= 1;
};
