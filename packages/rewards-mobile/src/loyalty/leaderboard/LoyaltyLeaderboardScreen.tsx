/*
 * Puts the leaderboard tab together from its query and the release plan. The hook merges ranking
 * and programme data, `QueryState` handles loading and errors, and `Ranks` arranges the cards.
 * Before the leaderboard stage is released, a placeholder takes the place of the standing and the
 * table, while the info card is offered in both phases.
 */
import { Trophy } from '@frontend/design-system-icons';
import { Card, Layout, QueryState, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useLoyaltyReleaseStage } from '@frontend/rewards-core';
import { View } from 'react-native';
import { LoyaltyTabScreen } from '../components/LoyaltyTabScreen';
import { useTranslation } from '../texts';
import { LeaderboardInfoCard } from './LeaderboardInfoCard';
import { LeaderboardTable } from './LeaderboardTable';
import { LoyaltyCompetitionCard } from './LoyaltyCompetitionCard';
import { LoyaltyLeaderboardPlaceholder } from './LoyaltyLeaderboardPlaceholder';
import { useLoyaltyLeaderboard } from './useLoyaltyLeaderboard';

/**
 * Derived from the hook, so a field added to its merged data is available here without a second
 * declaration.
 */
type Ranking = NonNullable<ReturnType<typeof useLoyaltyLeaderboard>['data']>;

/**
 * The two heights roughly hold the space for the standing card and the table; they also serve as
 * keys, so they must differ.
 */
const skeleton = (
  <Layout gap={4}>
    {[200, 420].map((height) => (
      <Card key={height} skeleton>
        <View style={{ height }} />
      </Card>
    ))}
  </Layout>
);

function Ranks({ ranking }: { ranking: Ranking }) {
  const { t } = useTranslation();
  // The backend may send no entries; the empty default then hides the table without a null check.
  const {
    entries = [],
    hasPercentile,
    hasChange,
    infoCards,
    releasePlan,
    seasonEndDate,
    userStatus,
  } = ranking;
  const { isReleased, expectedStage } = useLoyaltyReleaseStage({
    stageType: 'leaderboard',
    releasePlan,
  });
  // Used by both the info card and the placeholder, so the two name the same day.
  const startDate = expectedStage?.startDate;
  // Rank 0 is what `toDisplayStatus` gives a customer without a status, so only a rank above 0
  // earns a standing card; otherwise a message says so, and the table can still follow. Sorting
  // uses `toSorted`, which returns a copy: sorting in place would alter the memoised query data.
  return (
    <Layout gap={4}>
      {isReleased &&
        (userStatus.rank > 0 ? (
          <LoyaltyCompetitionCard
            hasPercentile={hasPercentile}
            hasChange={hasChange}
            seasonEndDate={seasonEndDate}
            userStatus={userStatus}
          />
        ) : (
          <StateMessage
            body={t('loyalty.leaderboard.empty.description')}
            mark={{ icon: Trophy, tone: 'neutral' }}
            title={t('loyalty.leaderboard.empty.title')}
          />
        ))}
      <LeaderboardInfoCard leaderboardInfo={infoCards.leaderboardInfo} startDate={startDate} />
      {isReleased ? (
        entries.length > 0 && (
          <LeaderboardTable
            entries={entries.toSorted((one, other) => one.rank - other.rank)}
            ownRank={userStatus.rank}
          />
        )
      ) : (
        <LoyaltyLeaderboardPlaceholder startDate={startDate} />
      )}
    </Layout>
  );
}

export function LoyaltyLeaderboardScreen() {
  // Passed both to the tab screen for pulling to refresh and to `QueryState`, so the hook's result
  // has to suit the two of them.
  const leaderboard = useLoyaltyLeaderboard();
  return (
    <LoyaltyTabScreen refresh={leaderboard}>
      <QueryState name="Loyalty leaderboard" query={leaderboard} skeleton={skeleton}>
        {(ranking) => <Ranks ranking={ranking} />}
      </QueryState>
    </LoyaltyTabScreen>
  );
}
