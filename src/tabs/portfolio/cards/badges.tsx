/*
 * Draws two small badges for portfolio rows: one for equity that is on loan, one for the rate of a
 * bundle. The bundle badge has two layers, as a hook can't be called conditionally: the outer one
 * reads the flag, and the inner one, which holds the query, is mounted only while that flag is on.
 */
import { queryRequestParam } from '@frontend/app-core';
import { Badge } from '@frontend/design-system-ui-kit-mobile';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { selectResult, useGetReferenceBundles } from '@frontend/zweb-internal-handlers';
import { memo } from 'react';
import { BundleAprBadge } from '../../../trading/bundles';
import { useTranslation } from '../texts';

const EARNING = { tone: 'positive', size: 'sm', emphasis: 'low' } as const;

export function EquityOnLoanBadge({ isOnLoan }: { isOnLoan: boolean }) {
  const { t } = useTranslation();
  return isOnLoan ? <Badge {...EARNING} text={t('STOCK_LENDING.ON_LOAN')} /> : null;
}

interface BundleBadgeProps {
  bundleSymbol: string;
}

const PortfolioBundleAprBadgeCore = memo(function PortfolioBundleAprBadgeCore({
  bundleSymbol,
}: BundleBadgeProps) {
  // One request for all rows.
  const { data: referenceBundleData } = useGetReferenceBundles({
    params: { query: queryRequestParam },
    options: {
      // Runs for each row on the same answer and keeps the entry whose asset is this symbol;
      // without a match the badge gets undefined.
      select: (answer) => selectResult(answer).find(({ asset }) => asset === bundleSymbol),
    },
  });
  return <BundleAprBadge referenceBundleData={referenceBundleData} />;
});

/** What a bundle earns as a whole. While the flag is off, nothing is fetched. */
export const PortfolioBundleAprBadge = memo(function PortfolioBundleAprBadge(
  props: BundleBadgeProps,
) {
  const isEnabled = useBooleanFlag('bundleAprPortfolioBadgeEnabled');
  return isEnabled ? <PortfolioBundleAprBadgeCore {...props} /> : null;
});
