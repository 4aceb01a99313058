/*
 * Gives commission sources their look in a list. The hook supplies a translated name and, for
 * some, a suffix; a caller spreads that entry into CommissionSourceLabel, which adds the
 * percentage badge when it is given a text for it.
 */
import { Bolt } from '@frontend/design-system-icons';
import { Badge, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { CommissionSource } from '@frontend/rewards-core';
import { useTranslation } from '../texts';

interface SourceLabel {
  label: string;
  suffix?: string;
}

/**
 * The Record type demands an entry for each CommissionSource, so adding a source there fails to
 * compile until it is labelled here.
 */
export function useCommissionSourceLabels(): Record<CommissionSource, SourceLabel> {
  const { t } = useTranslation();
  // Shared by three sources; only the suffix tells holdexSpot and holdexInstantBuy from plain
  // holdex.
  const holdex = t('referrer.revShare.commissionRates.holdex');
  return {
    spot: { label: t('referrer.revShare.commissionRates.spot') },
    instantBuy: { label: t('referrer.revShare.commissionRates.instantBuy') },
    holdex: { label: holdex },
    holdexSpot: {
      label: holdex,
      suffix: t('referrer.revShare.commissionRates.holdexSpot.suffix'),
    },
    holdexInstantBuy: {
      label: holdex,
      suffix: t('referrer.revShare.commissionRates.holdexInstantBuy.suffix'),
    },
    margin: { label: t('referrer.revShare.commissionRates.margin') },
    futures: { label: t('referrer.revShare.commissionRates.futures') },
  };
}

export const CommissionPercentageBadge = ({
  text,
  isHighest = false,
}: {
  text: string;
  isHighest?: boolean;
}) => (
  <Badge
    emphasis="low"
    iconRight={isHighest ? Bolt : undefined}
    size="md"
    text={text}
    tone={isHighest ? 'primary' : 'neutral'}
  />
);

interface CommissionSourceLabelProps extends SourceLabel {
  percentBadge?: string;
  isHighestPercentBadge?: boolean;
}

/**
 * The highlight has no effect without percentBadge, so a caller may pass it for a source whose
 * share is 0, as happens when no source has a share.
 */
export const CommissionSourceLabel = ({
  label,
  suffix,
  percentBadge,
  isHighestPercentBadge = false,
}: CommissionSourceLabelProps) => (
  <Layout align="center" gap={1} horizontal shrink wrap>
    <Text tone="neutral" type="body2">
      {label}
    </Text>
    {suffix && (
      <Text tone="neutral" type="body2">
        {suffix}
      </Text>
    )}
    {percentBadge && (
      <Layout spacingStart={1}>
        <CommissionPercentageBadge isHighest={isHighestPercentBadge} text={percentBadge} />
      </Layout>
    )}
  </Layout>
);
