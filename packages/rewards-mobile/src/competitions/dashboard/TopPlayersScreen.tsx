/*
 * Shows a short leaderboard for each competition that has not ended, under the competition’s
 * title. It reads the same list as the tab of open competitions and filters it by the current
 * time, so a competition drops out once it is over. When none is left, a message takes the place
 * of the sections.
 */
import { Layout, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useNow } from '@frontend/hooks';
import { hasCompetitionEnded, useCompetitionsListData } from '@frontend/rewards-core';
import { Section } from '../../components';
import {
  CompetitionLeaderboard,
  CompetitionLeaderboardLoading,
} from '../../incentiveDetails/tradingCompetition/leaderboard';
import { getCompetitionTitle } from '../card/CompetitionCard';
import { useTranslation } from '../texts';
import { CompetitionsDashboardError, DashboardPage } from './DashboardPage';

/**
 * The limit for each competition, not for the page.
 */
const PLAYERS_SHOWN = 5;

/** Who leads in each competition that is running. */
export function TopPlayersScreen() {
  const { t } = useTranslation();
  const { data, isLoading, isError, ...list } = useCompetitionsListData();
  const now = useNow();
  if (isLoading) {
    return (
      <DashboardPage>
        <CompetitionLeaderboardLoading />
      </DashboardPage>
    );
  }
  // Only the end is checked here, not whether the customer has joined.
  const running = data.filter((competition) => !hasCompetitionEnded(competition, now));
  const content =
    running.length > 0 ? (
      <Layout gap={7}>
        {running.map((competition) => (
          <Section key={competition.name} title={getCompetitionTitle(competition)}>
            <CompetitionLeaderboard limit={PLAYERS_SHOWN} plan={competition} />
          </Section>
        ))}
      </Layout>
    ) : (
      <StateMessage body={t('competitions.dashboard.topPlayers.empty')} flex />
    );
  // An error wins over the content, even if there is earlier data to show.
  return (
    <DashboardPage list={list}>
      {isError ? <CompetitionsDashboardError selectedTab="topPlayers" /> : content}
    </DashboardPage>
  );
}
