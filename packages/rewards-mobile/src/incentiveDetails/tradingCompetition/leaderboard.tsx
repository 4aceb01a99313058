/*
 * Lists the players of a competition by rank, with their traded volume and the customer's own row
 * highlighted. CompetitionLeaderboard reads the entries, sorts and cuts them, and hands them
 * through QueryState to the rows. It also makes the volume formatters and gives each row the one
 * that fits. The headers and the rows share the width of the ranking column, which keeps them in
 * line.
 */
import { Foundation, useCoreColors } from '@frontend/design-system-core';
import {
  CircleIconText,
  Container,
  Layout,
  QueryState,
  Skeleton,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useRereadWhileShown } from '@frontend/hooks';
import { type IncentivePlan, useLeaderboardContext } from '@frontend/rewards-core';
import type { LeaderboardContext } from '@frontend/zweb-internal-handlers';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { getTradingCompetitionPrimaryAsset } from './plan';
import { useTranslation } from './texts';

/**
 * Taken from the response type, so a change to the entries there shows up here as a type error.
 */
type Entry = LeaderboardContext['leaderboard_context']['entries'][number];

/** The first three have a colour of their own. */
const PODIUM = 3;
/** Enough to tell the players apart. */
const VOLUME_DECIMALS = 4;
/**
 * The words serve only as keys; their number sets how many loading rows are drawn.
 */
const LOADING_ROWS = ['one', 'two', 'three', 'four', 'five'];

export function CompetitionLeaderboardColumnHeaders() {
  const { t } = useTranslation();
  const label = { tone: 'neutral', type: 'body3' } as const;
  return (
    <Layout horizontal spacingHorizontal={5} spacingTop={4}>
      <View style={styles.ranking}>
        <Text {...label}>
          {t('rewardsHub.tradingCompetitionDetails.leaderboard.columnRanking')}
        </Text>
      </View>
      <Text {...label} flex={1}>
        {t('rewardsHub.tradingCompetitionDetails.leaderboard.columnName')}
      </Text>
      <Text {...label}>{t('rewardsHub.tradingCompetitionDetails.leaderboard.columnVolume')}</Text>
    </Layout>
  );
}

export const CompetitionLeaderboardLoading = () => (
  <Layout gap={5} spacing={5}>
    {LOADING_ROWS.map((row) => (
      <Layout align="center" horizontal justify="between" key={row}>
        <Layout align="center" gap={5} horizontal>
          <Skeleton style={styles.circle} />
          <Text skeleton skeletonWidth={90} type="body2" />
        </Layout>
        <Text skeleton skeletonWidth={90} type="body2" />
      </Layout>
    ))}
  </Layout>
);

interface CompetitionLeaderboardRowProps {
  entry: Entry;
  /**
   * Comes from the parent, so that the formatter hooks run once for the list and not in each row.
   */
  formatVolume: (volume: string | undefined) => string;
}

export function CompetitionLeaderboardRow({ entry, formatVolume }: CompetitionLeaderboardRowProps) {
  const { t } = useTranslation();
  const { purple } = useCoreColors();
  const { rank, is_current_user: isOwn, nickname, volume } = entry;
  const anonymous = t('rewardsHub.tradingCompetitionDetails.leaderboard.anonymous');
  // Goes by rank and not by position, so two players who share rank 3 are both coloured.
  const isOnPodium = rank <= PODIUM;
  // Being accessible as a whole, the row is read out as one item: rank, name and volume together.
  // The customer's own row shows the word for "you" in place of the nickname, and an empty
  // nickname becomes the anonymous one.
  return (
    <Layout
      accessible
      align="center"
      backgroundColor={isOwn ? purple['opacity-12'] : undefined}
      horizontal
      style={styles.row}
    >
      <View style={styles.ranking}>
        <CircleIconText
          emphasis="low"
          size="sm"
          text={String(rank)}
          tone={isOnPodium ? 'warning' : 'neutral'}
        />
      </View>
      <Text
        ellipsizeMode="tail"
        flex={1}
        numberOfLines={1}
        spacingEnd={4}
        type={isOwn ? 'label2' : 'body2'}
      >
        {isOwn ? t('rewardsHub.tradingCompetitionDetails.leaderboard.you') : nickname || anonymous}
      </Text>
      <Text type={isOwn ? 'label2' : 'body2'}>{formatVolume(volume)}</Text>
    </Layout>
  );
}

/** Stands for all between the best and the customer's own place. */
const Gap = () => (
  <Text textAlign="center" tone="neutral" type="body3">
    •••
  </Text>
);

interface CompetitionLeaderboardProps {
  plan: IncentivePlan;
  /** The best few only; otherwise also those around the customer. */
  limit?: number;
}

/** Follows the others' trades while it is shown. */
export function CompetitionLeaderboard({ plan, limit }: CompetitionLeaderboardProps) {
  const { t } = useTranslation();
  const leaderboard = useLeaderboardContext({ planName: plan.name, enabled: true });
  useRereadWhileShown(leaderboard.refetch);
  const primary = getTradingCompetitionPrimaryAsset(plan);
  // Without a tracked asset this is undefined, and the formatters are still called, because hooks
  // must run on every render. An asset that has no class is taken for a currency.
  const traded = primary && { asset: primary.name, asset_class: primary.class ?? 'currency' };
  const format = useAssetFormatter(traded, { decimals: VOLUME_DECIMALS });
  // For the customer's own row alone; the other rows use the formatter above.
  const formatOwn = useAssetFormatter(traded, { decimals: VOLUME_DECIMALS, isOwn: true });
  // toSorted makes a copy, so the array held by the query stays as it was. The cut has to come
  // after the sorting, or it could drop the best. Without a limit, slice keeps all entries, and
  // while there is no data the whole chain gives undefined.
  const entries = leaderboard.data?.leaderboard_context.entries
    .toSorted((one, other) => one.rank - other.rank)
    .slice(0, limit);
  // A gap is drawn where a rank is more than one above the rank before it. With ranks 1, 2, 3, 17
  // and 18, row 17 gets one because 17 > 3 + 1, while row 18 gets none because 18 is not above 17
  // + 1. The first row is compared with 0, so a list that starts at rank 1 has no gap on top.
  return (
    <Container paddingSize="none">
      <QueryState
        empty={{ body: t('rewardsHub.tradingCompetitionDetails.leaderboard.empty') }}
        name="Competition leaderboard"
        query={{ ...leaderboard, data: entries }}
        skeleton={<CompetitionLeaderboardLoading />}
      >
        {(rows) => (
          <>
            <CompetitionLeaderboardColumnHeaders />
            <Layout spacingVertical={3}>
              {rows.map((entry, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a rank can be shared, and names can repeat
                <Fragment key={index}>
                  {entry.rank > (rows[index - 1]?.rank ?? 0) + 1 && <Gap />}
                  <CompetitionLeaderboardRow
                    entry={entry}
                    formatVolume={entry.is_current_user ? formatOwn : format}
                  />
                </Fragment>
              ))}
            </Layout>
          </>
        )}
      </QueryState>
    </Container>
  );
}

/**
 * A circle's radius is half its side, which makes it round.
 */
const styles = StyleSheet.create({
  circle: { width: 32, height: 32, borderRadius: 16 },
  row: { paddingHorizontal: Foundation.spacing[5], paddingVertical: Foundation.spacing[3] },
  ranking: { width: 52, alignItems: 'flex-start' },
});
