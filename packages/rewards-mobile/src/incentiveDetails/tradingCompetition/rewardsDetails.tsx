/*
 * Shows in an accordion what each rank of a competition wins: a description, then a table with one
 * row for each prize tier. CompetitionRewardsDetails works out the tiers from the plan and picks
 * the remaining one for the description, though that tier has its row in the table as well. The
 * tier without a fixed end has no reward for one person, so words take the place of an amount.
 */
import { Accordion, Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import {
  type IncentivePlan,
  readIncentiveDetails,
  type TradingCompetitionStatus,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getTradingCompetitionPrizeTiers, type PrizeTier, type PrizeTierRank } from './plan';
import { useTranslation } from './texts';

/**
 * Names the accordion item and also opens it by default, so both places must use the same id.
 */
const ITEM_ID = 'rewards-details';

interface DescriptionProps {
  prizeTiers: readonly PrizeTier[];
  remainingTier: PrizeTier | undefined;
}

export function Description({ prizeTiers, remainingTier }: DescriptionProps) {
  const { t } = useTranslation();
  // The fallbacks let the formatter hook below run even without a remaining tier; its result is
  // then not used.
  const { amount = 0, asset } = remainingTier?.poolSize ?? {};
  // The code is left out because the sentence gets the asset's name as a value of its own.
  const format = useAssetFormatter(asset?.name ?? '', {
    decimals: 'exact',
    noCurrencyCode: true,
  });
  return (
    <Layout gap={2}>
      {prizeTiers.length > 1 && (
        <Text type="label2">
          {t('rewardsHub.tradingCompetitionDetails.rewardsDetails.sectionTitle')}
        </Text>
      )}
      <Text tone="neutral" type="body2">
        {t('rewardsHub.tradingCompetitionDetails.rewardsDetails.description')}
      </Text>
      {remainingTier && (
        <Text tone="neutral" type="body2">
          {t('rewardsHub.tradingCompetitionDetails.rewardsDetails.remainingDescription', {
            amount: format(amount),
            asset: asset?.name,
          })}
        </Text>
      )}
    </Layout>
  );
}

export function TableHeader() {
  const { t } = useTranslation();
  const label = { tone: 'neutral', type: 'body3' } as const;
  return (
    <Layout horizontal justify="between">
      <Layout horizontal>
        <View style={styles.ranking}>
          <Text {...label}>
            {t('rewardsHub.tradingCompetitionDetails.rewardsDetails.columnRanking')}
          </Text>
        </View>
        <Text {...label}>
          {t('rewardsHub.tradingCompetitionDetails.rewardsDetails.columnPrizePool')}
        </Text>
      </Layout>
      <Text {...label}>
        {t('rewardsHub.tradingCompetitionDetails.rewardsDetails.columnIndividualReward')}
      </Text>
    </Layout>
  );
}

/** "1", "2–10"; nothing for those without a rank of their own. */
function formatRank(rank: PrizeTierRank): string | undefined {
  // Returning undefined lets each caller fall back with ?? on something of its own: the row on a
  // translated word, the list on the tier's type as its key.
  if (rank.type === 'remaining') return undefined;
  return rank.type === 'single' ? `${rank.rank}` : `${rank.topRank}–${rank.bottomRank}`;
}

export function TableRow({ tier }: { tier: PrizeTier }) {
  const { t } = useTranslation();
  const { rank, poolSize, individualReward } = tier;
  // Both amounts are formatted before it is known whether the reward is shown, as hooks can't be
  // called conditionally. The share of one place can be endless, such as 100 / 3, so it is rounded
  // down: the places together are never shown more than the pool holds. For the remaining tier a 0
  // is formatted and then ignored.
  const pool = useRewardAmountFormatted(poolSize.asset.name, poolSize.amount);
  // Never promises more than is paid.
  const reward = useRewardAmountFormatted(
    individualReward?.asset.name,
    individualReward?.amount ?? 0,
    { decimals: 'exact', rounding: 'down' },
  );
  // Read out as one item, so that a rank isn't separated from its prize.
  return (
    <Layout accessible horizontal justify="between">
      <Layout horizontal>
        <View style={styles.ranking}>
          <Text type="label2">
            {formatRank(rank) ??
              t('rewardsHub.tradingCompetitionDetails.rewardsDetails.remainingRank')}
          </Text>
        </View>
        <Text type="body2">{pool}</Text>
      </Layout>
      <Text tone={individualReward ? 'positive' : 'neutral'} type="body2">
        {individualReward
          ? reward
          : t('rewardsHub.tradingCompetitionDetails.rewardsDetails.remainingReward')}
      </Text>
    </Layout>
  );
}

interface CompetitionRewardsDetailsProps {
  incentiveDetails: IncentivePlan;
  incentiveStatus: TradingCompetitionStatus;
}

/** What each rank wins. The first of two joined cards; nothing without prizes. */
export function CompetitionRewardsDetails({
  incentiveDetails,
  incentiveStatus,
}: CompetitionRewardsDetailsProps) {
  const { t } = useTranslation();
  // Worked out again only when the plan object changes. It has to stand before the early return
  // below, since hooks must run in the same order each time.
  const prizeTiers = useMemo(
    () => getTradingCompetitionPrizeTiers(incentiveDetails),
    [incentiveDetails],
  );
  if (prizeTiers.length === 0) return null;
  const { expandedForNotEnrolled } = readIncentiveDetails(incentiveDetails.cmsData).description;
  // Open at first only if the plan asks for it and the customer hasn't joined yet; for anyone else
  // it starts closed.
  const isExpanded = expandedForNotEnrolled && incentiveStatus === 'notEnrolled';
  // The rows are keyed by their rank, such as "1" or "2–4", and the open-ended tier by
  // "remaining". The keys therefore stay the same when the plan is read again.
  return (
    <Card groupPosition="first">
      <Accordion expandedDefault={isExpanded ? [ITEM_ID] : []} noDivider>
        <Accordion.Item
          id={ITEM_ID}
          title={t('rewardsHub.tradingCompetitionDetails.rewardsDetails.title')}
        >
          <Layout gap={5}>
            <Description
              prizeTiers={prizeTiers}
              remainingTier={prizeTiers.find(({ rank }) => rank.type === 'remaining')}
            />
            <Layout gap={4}>
              <TableHeader />
              {prizeTiers.map((tier) => (
                <TableRow key={formatRank(tier.rank) ?? tier.rank.type} tier={tier} />
              ))}
            </Layout>
          </Layout>
        </Accordion.Item>
      </Accordion>
    </Card>
  );
}

/**
 * The header and the rows both use this width, which lines up the prize pools below their title.
 */
const styles = StyleSheet.create({ ranking: { width: 76 } });
