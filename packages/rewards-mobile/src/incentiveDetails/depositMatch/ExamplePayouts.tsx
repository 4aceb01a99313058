/*
 * Shows in a small table what sample deposits would earn at the highest tier. The rates come from
 * the tier table, which depends on the community's running net deposits, and the plan's limit
 * decides which samples appear. `ExamplePayouts` works out and formats the amounts, and
 * `ExamplePayoutItem` lays out one row, the header included. With the membership flag on, a
 * further column shows the member rate.
 */
import { useIsNarrow } from '@frontend/design-system-core';
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import {
  BASE_PLAN_ASSET,
  useDepositMatchIncentiveFlag,
  useDepositMatchTierTable,
} from '@frontend/rewards-core';
import { Decimal } from 'decimal.js';
import type { GradientTextComponent } from './pieces';
import { useTranslation } from './texts';

/** In US dollars. */
const EXAMPLES = [1000, 10_000, 100_000, 1_000_000];

/**
 * `vorlanPlusText` is needed even while the flag is off; the row then simply leaves its column
 * out.
 */
interface ExamplePayoutItemProps {
  leftText: string;
  rightText: string;
  isHeader?: boolean;
  isVorlanPlusEnabled: boolean;
  vorlanPlusText: string;
  GradientText: GradientTextComponent;
}

/** What members get stands beside the lower amount, which is struck through. */
export function ExamplePayoutItem({
  leftText,
  rightText,
  isHeader = false,
  isVorlanPlusEnabled,
  vorlanPlusText,
  GradientText,
}: ExamplePayoutItemProps) {
  // Three amounts of a million fill the row.
  const isSmall = useIsNarrow() || isHeader;
  const type = isSmall ? 'body3' : 'body1';
  // The base amount steps back as soon as a member amount stands beside it, and header texts are
  // neutral in any case. Only amounts are struck through, not the header.
  const isDimmed = isHeader || isVorlanPlusEnabled;
  return (
    <Layout align="center" gap={2} horizontal>
      <Text flex={1} tone={isHeader ? 'neutral' : 'primary'} type={type}>
        {leftText}
      </Text>
      <Text
        flex={1}
        textAlign="right"
        textDecorationLine={isVorlanPlusEnabled && !isHeader ? 'line-through' : undefined}
        tone={isDimmed ? 'neutral' : 'positive'}
        type={type}
      >
        {rightText}
      </Text>
      {isVorlanPlusEnabled && (
        <GradientText
          flex={1}
          textAlign="right"
          tone={isHeader ? 'neutral' : 'positive'}
          type={type}
        >
          {vorlanPlusText}
        </GradientText>
      )}
    </Layout>
  );
}

interface ExamplePayoutsProps {
  GradientText: GradientTextComponent;
  communityRunningNetDepositsAmount: number;
  /** In US dollars; missing where everything is matched. */
  limit: number | undefined;
}

/** What the best rate makes of four deposits, of which the plan may match only the smaller ones. */
export function ExamplePayouts({
  GradientText,
  communityRunningNetDepositsAmount,
  limit = Infinity,
}: ExamplePayoutsProps) {
  const { t } = useTranslation();
  const { isVorlanPlusEnabled } = useDepositMatchIncentiveFlag();
  // The two tiers are the base rate and the member rate for the same community total.
  const { maxTierBase, maxTierPlus } = useDepositMatchTierTable({
    communityRunningNetDepositsAmount,
  });
  const format = useAssetFormatter(BASE_PLAN_ASSET, { decimals: 'exact' });
  const shared = { isVorlanPlusEnabled, GradientText };
  // The percentage is a fraction that is multiplied as it stands: 0.01 of 1000 gives 10. A missing
  // tier counts as zero. `Decimal` avoids the rounding errors of binary fractions before the
  // amount is formatted exactly.
  const boostOf = (amount: number, tier = maxTierBase) =>
    format(Decimal.mul(amount, tier?.rewardPercentage ?? 0).toNumber());
  // The limit itself still counts: 100,000 keeps three examples and 500 keeps none, in which case
  // the whole card is dropped, header and all. Without a limit the default of Infinity keeps all
  // four.
  const examples = EXAMPLES.filter((amount) => amount <= limit);
  if (examples.length === 0) return null;
  return (
    <Card>
      <Layout gap={4}>
        <ExamplePayoutItem
          {...shared}
          isHeader
          leftText={t('rewardsHub.depositMatchIncentiveDetails.topSection.youDeposit')}
          rightText={t('rewardsHub.depositMatchIncentiveDetails.topSection.weBoost')}
          vorlanPlusText={t('rewardsHub.depositMatchIncentiveDetails.topSection.weBoostVorlanPlus')}
        />
        {examples.map((amount) => (
          <ExamplePayoutItem
            {...shared}
            key={amount}
            leftText={format(amount)}
            rightText={boostOf(amount)}
            vorlanPlusText={boostOf(amount, maxTierPlus)}
          />
        ))}
      </Layout>
    </Card>
  );
}
