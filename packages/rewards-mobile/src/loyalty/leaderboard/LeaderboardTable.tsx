/*
 * Renders the ranking as rows with place, name and points, and draws a dashed line between rows
 * whose ranks aren't adjacent. The table finds the customer's own row by rank and tells that row
 * to highlight itself. It relies on entries sorted by ascending rank, which the leaderboard screen
 * takes care of.
 */
import { Container, Divider, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedInteger } from '@frontend/formatting-core';
import type { LoyaltyLeaderboard } from '@frontend/zweb-internal-handlers';
import { Fragment } from 'react';
import { useTranslation } from '../texts';
import { LeaderboardRankMedal } from './LeaderboardRankMedal';

type Entry = NonNullable<LoyaltyLeaderboard['entries']>[number];

export function LeaderboardRow({ entry, isOwn }: { entry: Entry; isOwn: boolean }) {
  const { t } = useTranslation();
  // Ranks up to 3 go to the medal, which leaves the place blank for 0 or less; from 4 on the
  // number is printed.
  const { rank, name } = entry;
  const place = useFormattedInteger(rank);
  const points = useFormattedInteger(entry.points);
  return (
    <Layout align="center" gap={4} horizontal spacingVertical={3}>
      <Layout align="center" style={{ width: 40 }}>
        {rank <= 3 ? (
          <LeaderboardRankMedal rank={rank} />
        ) : (
          <Text tone={isOwn ? 'brand' : 'neutral'} type="label2">
            {place}
          </Text>
        )}
      </Layout>
      <Text flex={1} numberOfLines={1} tone={isOwn ? 'brand' : 'primary'} type="label2">
        {isOwn ? t('loyalty.leaderboard.you') : name}
      </Text>
      <Text tone="neutral" type="body3">
        {t('loyalty.leaderboard.points', { points })}
      </Text>
    </Layout>
  );
}

interface LeaderboardTableProps {
  entries: readonly Entry[];
  ownRank: number;
}

/** A line stands where ranks are left out. */
export function LeaderboardTable({ entries, ownRank }: LeaderboardTableProps) {
  // Of several who share the customer's rank, one is enough to be called "You".
  const ownPlace = entries.findIndex(({ rank }) => rank === ownRank);
  // Ranks 3 and 50 differ by 47 and get a line; 3 and 4, or a shared 3 and 3, don't. If no entry
  // has the customer's rank, the index is -1 and no row is marked as theirs.
  return (
    <Container paddingSize="md">
      {entries.map((entry, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a rank can be shared, and names can repeat
        <Fragment key={index}>
          {index > 0 && entry.rank - (entries[index - 1]?.rank ?? 0) > 1 && (
            <Divider dashed spacingVertical={2} />
          )}
          <LeaderboardRow entry={entry} isOwn={index === ownPlace} />
        </Fragment>
      ))}
    </Container>
  );
}
