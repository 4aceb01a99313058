/*
 * Draws one competition as a card that can be pressed: its assets and a badge for the time left,
 * its title, and a row of facts. The plan comes from the caller, and the leaderboard is fetched
 * here for a plan that has an instance. Plan, leaderboard and the current time together decide
 * which facts the row gets and in which order.
 */
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useNow, useRereadWhileShown } from '@frontend/hooks';
import {
  getCompetitionMetaItems,
  getCompetitionMetaOrder,
  getIncentiveExpiryDate,
  hasCompetitionEnded,
  type IncentivePlan,
  readText,
  toCompetitionMetaInput,
  useLeaderboardContext,
} from '@frontend/rewards-core';
import { memo, useMemo } from 'react';
import { type StackedAsset, StackedAssetsGroup } from '../../components/StackedAssetsGroup';
import { useRewardsNavigation } from '../../navigation';
import { CompetitionLifecycleBadge } from './CompetitionLifecycleBadge';
import { CompetitionMetaRow } from './CompetitionMetaRow';

/**
 * Exported so that the card’s skeleton can take up the same height for its title.
 */
export const COMPETITION_TITLE_TYPE = 'heading6';

interface CompetitionAssetsRowProps {
  assets: readonly StackedAsset[];
  expiresAt: string | undefined;
  startsAt?: string;
}

/**
 * Without an expiry there is no badge, whatever the start. The assets then stand alone.
 */
export const CompetitionAssetsRow = ({
  assets,
  expiresAt,
  startsAt,
}: CompetitionAssetsRowProps) => (
  <Layout align="start" horizontal justify="between">
    <StackedAssetsGroup assets={assets} maxIconsAmount={4} overlap={-8} />
    {expiresAt && <CompetitionLifecycleBadge expiresAt={expiresAt} startsAt={startsAt} />}
  </Layout>
);

export const CompetitionTitle = ({ title }: { title: string }) => (
  <Text tone="primary" type={COMPETITION_TITLE_TYPE}>
    {title}
  </Text>
);

/**
 * The plan’s name stands in when the content has no title to read.
 */
export const getCompetitionTitle = ({ cmsData, name }: IncentivePlan): string =>
  readText(cmsData?.card.title) ?? name;

/**
 * A plan without challenge details gives an empty list, so callers need no check of their own.
 */
export const getTrackedAssets = ({ trading_challenge_plan_info }: IncentivePlan) =>
  trading_challenge_plan_info?.tracked_assets ?? [];

/** One competition in a few lines, which leads to its details. */
export const CompetitionCard = memo(function CompetitionCard({
  competition,
}: {
  competition: IncentivePlan;
}) {
  const { incentives } = useRewardsNavigation();
  const { name, instance } = competition;
  // Without an instance the leaderboard is not enabled, and the facts are worked out from the plan
  // alone.
  const { data: leaderboard, refetch } = useLeaderboardContext({
    planName: name,
    enabled: instance !== undefined,
  });
  const now = useNow();
  // An ended competition is not read again while the card is on screen, and neither is one without
  // an instance.
  const isRunning = instance !== undefined && !hasCompetitionEnded(competition, now);
  useRereadWhileShown(() => isRunning && refetch());
  // The time is among the dependencies because the facts change with it, even when plan and
  // leaderboard stay the same.
  const items = useMemo(
    () => getCompetitionMetaItems(toCompetitionMetaInput(competition, leaderboard, now)),
    [competition, leaderboard, now],
  );
  return (
    <Card
      onPress={() => incentives.navigateToTradingCompetitionDetails({ incentiveId: name })}
      paddingSize="md"
      variant="on-container"
    >
      <Layout gap={4}>
        <CompetitionAssetsRow
          assets={getTrackedAssets(competition)}
          expiresAt={getIncentiveExpiryDate(competition, now)}
        />
        <CompetitionTitle title={getCompetitionTitle(competition)} />
        <CompetitionMetaRow items={items} order={getCompetitionMetaOrder(competition, now)} />
      </Layout>
    </Card>
  );
});
