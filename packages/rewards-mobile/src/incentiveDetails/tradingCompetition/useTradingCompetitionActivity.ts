import { useAssetFormatter } from '@frontend/formatting-core';
import type { IncentivePlan, TradingCompetitionStatus } from '@frontend/rewards-core';
import { getTradingCompetitionPrimaryAsset } from './plan';

export interface FormattedAmount {
  /** Ready to be shown, without its asset. */
  amount: string;
  asset: string;
}

const FORMAT = { decimals: 'display', noCurrencyCode: true } as const;

/** How much the customer has traded in a competition, and what that would win. */
export function useTradingCompetitionActivity(
  plan: IncentivePlan,
  status: TradingCompetitionStatus,
) {
  const { instance, trading_challenge_plan_info } = plan;
  const { total_volume, estimated_share } = instance?.trading_challenge ?? {};
  const primary = getTradingCompetitionPrimaryAsset(plan);
  const asset = primary?.name ?? '';
  const [pool] = trading_challenge_plan_info?.prize_pools ?? [];
  const prizeAsset = estimated_share?.reward?.asset || pool?.pool_size.direct.asset || asset;
  const traded = { asset, asset_class: primary?.class ?? 'currency' };
  const formatVolume = useAssetFormatter(traded, { ...FORMAT, isOwn: true });
  const formatMinimum = useAssetFormatter(traded, FORMAT);
  const formatPrize = useAssetFormatter(prizeAsset, { ...FORMAT, isOwn: true });
  const formatWithUnit = useAssetFormatter(prizeAsset, { decimals: 'display', isOwn: true });
  const prize = estimated_share?.reward?.amount ?? '0';
  const minimum = trading_challenge_plan_info?.min_volume_threshold?.amount;

  return {
    /** Has begun, and not traded enough to win anything. */
    showVolumeWarning:
      Boolean(Number(minimum) && Number(total_volume?.amount)) &&
      status === 'enrolled' &&
      instance?.reward_status === 'incomplete',
    /** A prize is known, or estimated. */
    hasPrizeShare: Number(prize) > 0,
    /** As all sums of money are shown: "$59.05". Nothing where none is told. */
    prizeText: primary && (estimated_share || pool) ? formatWithUnit(prize) : undefined,
    formattedVolume: primary ? { amount: formatVolume(total_volume?.amount ?? '0'), asset } : null,
    formattedPrizeShare: primary ? { amount: formatPrize(prize), asset: prizeAsset } : null,
    formattedMinimumVolumeThreshold:
      primary && minimum ? { amount: formatMinimum(minimum), asset } : null,
  };
}
