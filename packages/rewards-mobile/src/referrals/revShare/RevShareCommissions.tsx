/*
 * Lists what each commission source has brought, with a badge for the share of fees it pays.
 * Earned and upcoming rows are first summed by source, while the badge percentages come from the
 * fees that getOpenFees leaves for the user's geo. The two meet through
 * commissionSourceToRevShareFeeKey, so a source without an open fee keeps its amount but gets no
 * badge.
 */
import { Container, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import {
  type CommissionSource,
  type RevShareCommissions as Commissions,
  commissionSourceToRevShareFeeKey,
  getOpenFees,
  REVSHARE_DISPLAY_CURRENCY,
  type RevShareFees,
} from '@frontend/rewards-core';
import { Decimal } from 'decimal.js';
import { useUserGeo } from '../data/useUserGeo';
import { useTranslation } from '../texts';
import { CommissionSourceLabel, useCommissionSourceLabels } from './commissionSources';

interface RevShareCommissionsProps {
  /** Missing while they are loading. */
  commissions: Commissions | undefined;
  revShareFees: RevShareFees | undefined;
  isMaxedOut: boolean;
  isRefereeSide?: boolean;
}

/** What each source has brought so far, paid or still to be paid. */
function sumBySource({ earned, upcoming }: Commissions): [CommissionSource, number][] {
  // A Map keeps the order in which sources first occur: earned rows set it, and sources found only
  // among the upcoming ones follow.
  const sums = new Map<CommissionSource, number>();
  for (const { source, amount } of [...earned.rows, ...upcoming.rows]) {
    // Decimal avoids binary rounding drift: 0.1 earned and 0.2 upcoming give 0.3, not
    // 0.30000000000000004.
    sums.set(source, Decimal.add(amount, sums.get(source) ?? 0).toNumber());
  }
  return [...sums];
}

export function RevShareCommissions({
  commissions,
  revShareFees = {},
  isMaxedOut,
  isRefereeSide = false,
}: RevShareCommissionsProps) {
  const { t } = useTranslation();
  const labels = useCommissionSourceLabels();
  const format = useAssetFormatter(REVSHARE_DISPLAY_CURRENCY, { isOwn: true });
  const formatPercent = usePercentFormatter({ decimals: 'none' });
  const openFees = getOpenFees(revShareFees, useUserGeo());
  // Must stay below the hooks, which have to run in the same order whether or not the commissions
  // are there.
  if (!commissions) return null;
  const shareOf = (source: CommissionSource) =>
    Number(openFees[commissionSourceToRevShareFeeKey[source]]?.percentage ?? 0);
  const sources = sumBySource(commissions);
  // The leading 0 keeps Math.max from giving -Infinity for an empty list. Ties all count as
  // highest: with shares 20, 20 and 10, the first two are both highlighted.
  const highest = Math.max(0, ...sources.map(([source]) => shareOf(source)));
  return (
    <Container paddingSize="lg">
      <Text accessibilityRole="header" spacingBottom={4} type="label1">
        {t(`referrer.revShare.commissions.title${isRefereeSide ? '.referee' : ''}`)}
      </Text>
      {sources.length === 0 && (
        <Text tone="neutral" type="body2">
          {t('referrer.revShare.commissions.empty')}
        </Text>
      )}
      <Layout gap={4}>
        {sources.map(([source, amount]) => (
          <Layout align="center" gap={3} horizontal justify="between" key={source}>
            <CommissionSourceLabel
              {...labels[source]}
              // It draws further friends to it, where there can be any.
              isHighestPercentBadge={!isMaxedOut && shareOf(source) === highest}
              percentBadge={shareOf(source) > 0 ? formatPercent(shareOf(source)) : undefined}
            />
            <Text type="label2">{format(amount)}</Text>
          </Layout>
        ))}
      </Layout>
    </Container>
  );
}
