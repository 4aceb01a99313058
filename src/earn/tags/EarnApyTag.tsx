/*
 * Shows an asset's earning rate as a small badge, fed by observables. The tag checks first whether
 * auto-earn is available, the badge then picks a range, and RateBadge formats it.
 */
import { useTap } from '@frontend/app-core';
import { Badge, type BadgeProps } from '@frontend/design-system-ui-kit-mobile';
import { usePercentIntervalFormatter } from '@frontend/formatting-core';
import { memo } from 'react';
import {
  assetBondedRange$,
  assetEarnStrategyRange$,
  isAutoEarnAvailable$,
} from '../earnObservables';
import { useTranslation } from './texts';

function RateBadge({ low, high, size }: { low: number; high: number; size: BadgeProps['size'] }) {
  const { t } = useTranslation();
  // Both ends are in percent and the formatter wants fractions: 2 and 5 go in as 0.02 and 0.05.
  const rate = usePercentIntervalFormatter()(low / 100, high / 100);
  return (
    <Badge
      emphasis="low"
      size={size}
      text={t('EARN.SHARED_VIEW.APR', { amount: rate })}
      tone="positive"
    />
  );
}

/** What an asset can earn; nothing where it can't. */
export function AssetRewardsAPRBadge({
  assetTicker,
  size = 'sm',
}: {
  assetTicker: string;
  size?: BadgeProps['size'];
}) {
  // The observables are keyed by ticker and class, so BTC is looked up as BTC_currency.
  const flexible = useTap(assetEarnStrategyRange$(`${assetTicker}_currency`));
  const bonded = useTap(assetBondedRange$(`${assetTicker}_currency`));
  // A flexible range wins even where the bonded one is higher. Both are read before choosing, as
  // hooks may not depend on a condition.
  const range = flexible ?? bonded;
  return range ? <RateBadge {...range} size={size} /> : null;
}

/** The same, only for customers to whom auto-earn is open. */
export const EarnApyTag = memo(function EarnApyTag({ assetName }: { assetName: string }) {
  // Until auto-earn is available the badge isn't mounted, so it doesn't subscribe to any range.
  return useTap(isAutoEarnAvailable$) ? <AssetRewardsAPRBadge assetTicker={assetName} /> : null;
});
