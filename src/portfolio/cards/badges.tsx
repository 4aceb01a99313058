/*
 * Renders small badges for holdings that earn something: a stock that is on loan, or a bundle with
 * its weighted rate. Each renders nothing when there is nothing to tell.
 */
import { queryRequestParam } from '@frontend/app-core';
import { Badge } from '@frontend/design-system-ui-kit-mobile';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useGetReferenceBundle } from '@frontend/zweb-internal-handlers';
import { memo } from 'react';
import { useBundleWeightedApr } from '../../bundles/useBundleWeightedApr';
import { useTranslation as useEarnTranslation } from '../../earn/tags/texts';
import { useIsAprToApyEnabled } from '../../earn/useIsAprToApyEnabled';
import { useTranslation } from '../texts';

const EARNING = { tone: 'positive', size: 'sm', emphasis: 'low' } as const;

export function EquityOnLoanBadge({ isOnLoan }: { isOnLoan: boolean }) {
  const { t } = useTranslation();
  return isOnLoan ? <Badge {...EARNING} text={t('STOCK_LENDING.ON_LOAN')} /> : null;
}

interface BundleBadgeProps {
  bundleSymbol: string;
}

/**
 * Holds the hooks that fetch. They cannot be called conditionally, so the exported component
 * decides by the flag whether to mount this one at all.
 */
const PortfolioBundleAprBadgeCore = memo(function PortfolioBundleAprBadgeCore({
  bundleSymbol,
}: BundleBadgeProps) {
  const { t } = useEarnTranslation();
  // Completes the text key below, `EARN.SHARED_VIEW.APY` or `EARN.SHARED_VIEW.APR`.
  const rate = useIsAprToApyEnabled() ? 'APY' : 'APR';
  const { data: referenceBundleData } = useGetReferenceBundle({
    params: { path: { symbol: bundleSymbol }, query: queryRequestParam },
  });
  // Builds on the bundle fetched above, whose data is undefined until the response is in.
  const { formattedApr, hasEligibleAssets, isLoading } = useBundleWeightedApr({
    referenceBundleData,
  });
  // No skeleton while loading: the badge appears once there is a rate to show.
  if (isLoading || !hasEligibleAssets || !formattedApr) return null;
  return <Badge {...EARNING} text={t(`EARN.SHARED_VIEW.${rate}`, { amount: formattedApr })} />;
});

/** What a bundle earns as a whole. While the flag is off, nothing is fetched. */
export const PortfolioBundleAprBadge = memo(function PortfolioBundleAprBadge(
  props: BundleBadgeProps,
) {
  const isEnabled = useBooleanFlag('bundleAprPortfolioBadgeEnabled');
  return isEnabled ? <PortfolioBundleAprBadgeCore {...props} /> : null;
});
