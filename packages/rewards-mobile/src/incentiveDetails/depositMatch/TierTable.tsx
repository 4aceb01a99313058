/*
 * Draws a table with one row per tier: its deposit range, the base rate and, when the flag is on,
 * a second rate in gradient text. TierTable turns the community amount into a number, gets the
 * tiers and the current one from a hook, and passes values and formatters down to rows that hold
 * no state. Header and rows are separate horizontal layouts, so they line up just because they
 * share the same gap and the widths in styles. A sentence below gives the community total, worded
 * by whether the offer is over.
 */
import { CheckSmall, Lock } from '@frontend/design-system-icons';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import {
  BASE_PLAN_ASSET,
  type DepositMatchTier,
  hasPassed,
  useDepositMatchIncentiveFlag,
  useDepositMatchTierTable,
} from '@frontend/rewards-core';
import { StyleSheet } from 'react-native';
import type { GradientTextComponent } from './pieces';
import { useTranslation } from './texts';

const PREFIX = 'rewardsHub.depositMatchDetailsPanel.tierTable';

/**
 * The last heading depends on the same flag as the last cell in TierTableRow; given different
 * values, the headings would no longer stand above their figures.
 */
export function TierTableHeader({
  isVorlanPlusConditionActive,
}: {
  isVorlanPlusConditionActive: boolean;
}) {
  const { t } = useTranslation();
  const look = { tone: 'neutral', type: 'body4' } as const;
  return (
    <Layout align="end" gap={3} horizontal>
      <Layout style={styles.tier}>
        <Text {...look} textTransform="uppercase">
          {t(`${PREFIX}.header.tiers`)}
        </Text>
      </Layout>
      <Text {...look} flex={1} textTransform="uppercase">
        {t(`${PREFIX}.header.totalDeposits`)}
      </Text>
      <Layout style={styles.rate}>
        <Text {...look} textAlign="right">
          {t(`${PREFIX}.header.rewardPercentage`)}
        </Text>
      </Layout>
      {isVorlanPlusConditionActive && (
        <Layout style={styles.rate}>
          <Text {...look} textAlign="right" textTransform="uppercase">
            {t(`${PREFIX}.header.vPlus`)}
          </Text>
        </Layout>
      )}
    </Layout>
  );
}

interface TierTableRowProps {
  tier: DepositMatchTier;
  isCurrentTier: boolean;
  /**
   * Both formatters are made once in TierTable and handed down, so the rows need no formatting
   * hooks of their own.
   */
  formatUsd: (amount: number) => string;
  formatPercent: (fraction: number) => string;
  baseRewardPercentage: number;
  plusRewardPercentage: number;
  isVorlanPlusConditionActive: boolean;
  GradientText: GradientTextComponent;
}

/**
 * The current tier gets a tick and stronger type. The other rows carry a lock, those below the
 * current tier as well as those above it.
 */
export function TierTableRow({
  tier: { tier, minThreshold, maxThreshold },
  isCurrentTier,
  formatUsd,
  formatPercent,
  baseRewardPercentage,
  plusRewardPercentage,
  isVorlanPlusConditionActive,
  GradientText,
}: TierTableRowProps) {
  const { t } = useTranslation();
  const look = {
    tone: isCurrentTier ? 'primary' : 'neutral',
    type: isCurrentTier ? 'label3' : 'body3',
  } as const;
  // A tier without a finite upper bound is open upwards. Thresholds of 0 and 1000 give both
  // amounts joined by a dash; 1000 and Infinity give ≥ and the lower amount, so the formatter is
  // not asked to print Infinity.
  const range = Number.isFinite(maxThreshold)
    ? `${formatUsd(minThreshold)}–${formatUsd(maxThreshold)}`
    : `≥ ${formatUsd(minThreshold)}`;
  return (
    <Layout align="center" gap={3} horizontal>
      <Layout align="center" gap={1} horizontal style={styles.tier}>
        {isCurrentTier ? (
          <CheckSmall size="xs" tone="primary" />
        ) : (
          <Lock size="xs" tone="neutral" />
        )}
        <Text {...look}>{t(`${PREFIX}.tier`, { tier })}</Text>
      </Layout>
      <Text {...look} flex={1}>
        {range}
      </Text>
      <Layout style={styles.rate}>
        <Text {...look} textAlign="right">
          {formatPercent(baseRewardPercentage)}
        </Text>
      </Layout>
      {isVorlanPlusConditionActive && (
        <Layout style={styles.rate}>
          <GradientText {...look} textAlign="right">
            {formatPercent(plusRewardPercentage)}
          </GradientText>
        </Layout>
      )}
    </Layout>
  );
}

interface TierTableProps {
  GradientText: GradientTextComponent;
  /** Decimal text, in US dollars. */
  communityNetDeposits: string;
  /** ISO 8601. */
  incentiveExpiresAt: string | undefined;
}

/** The rates by what all participants have deposited together. */
export function TierTable({
  GradientText,
  communityNetDeposits,
  incentiveExpiresAt,
}: TierTableProps) {
  const { t } = useTranslation();
  const { isVorlanPlusEnabled } = useDepositMatchIncentiveFlag();
  // The two tables must list the tiers in the same order, since a row takes its plus rate from the
  // second one by index; where that has no entry, the rate falls back to 0. If there is no current
  // tier, the rows appear locked.
  const { currentTier, tierTableBase, tierTableVorlanPlus } = useDepositMatchTierTable({
    communityRunningNetDepositsAmount: Number(communityNetDeposits),
  });
  const formatUsd = useAssetFormatter(BASE_PLAN_ASSET, { decimals: 'exact' });
  const formatPercent = usePercentFormatter({ decimals: 'flex' });
  // Chooses between the final and the rising sentence under the table. That sentence needs an
  // amount above 0, so '0' shows none, and neither does text that is not a number, as NaN > 0 is
  // false.
  const isOver = hasPassed(incentiveExpiresAt, useNow());
  return (
    <Layout gap={5}>
      <TierTableHeader isVorlanPlusConditionActive={isVorlanPlusEnabled} />
      {tierTableBase.map((tier, index) => (
        <TierTableRow
          GradientText={GradientText}
          baseRewardPercentage={tier.rewardPercentage}
          formatPercent={formatPercent}
          formatUsd={formatUsd}
          isCurrentTier={tier.tier === currentTier?.tier}
          isVorlanPlusConditionActive={isVorlanPlusEnabled}
          key={tier.tier}
          plusRewardPercentage={tierTableVorlanPlus[index]?.rewardPercentage ?? 0}
          tier={tier}
        />
      ))}
      {Number(communityNetDeposits) > 0 && (
        <Text tone="neutral" type="body3">
          {t(isOver ? `${PREFIX}.final` : `${PREFIX}.rising`, {
            amount: formatUsd(Number(communityNetDeposits)),
          })}
        </Text>
      )}
    </Layout>
  );
}

/**
 * The middle column has no width here, because it takes the remaining space through its flex of 1.
 * Header and row cells use the same two entries, so a change moves both.
 */
const styles = StyleSheet.create({ tier: { width: 64 }, rate: { width: 44 } });
