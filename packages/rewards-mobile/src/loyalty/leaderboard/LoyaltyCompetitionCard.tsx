/*
 * Presents the customer's standing: rank, share of the field, weekly movement and the end of the
 * season. It expects values already converted by `toDisplayStatus`, with percentages from 0 to 100
 * where a lower percentile is better. Two flags say whether the percentile and the change are
 * really known, because both are 0 when they aren't.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import {
  useDateTimeFormatter,
  useFormattedInteger,
  useFormattedPercent,
} from '@frontend/formatting-core';
import { HeroBackdrop, RewardsHubCardBig } from '../../rewardsHub/cardBig';
import { CompetitionProgressArc } from '../components/CompetitionProgressArc';
import { useTranslation } from '../texts';
import type { toDisplayStatus } from './useLoyaltyLeaderboard';

interface LoyaltyCompetitionCardProps {
  userStatus: ReturnType<typeof toDisplayStatus>;
  /**
   * When false, the arc and the "top" line are left out and the rank alone becomes the heading.
   */
  hasPercentile: boolean;
  hasChange: boolean;
  seasonEndDate?: Date;
}

/** The customer's place among all: the arc fills with everybody that they are ahead of. */
export function LoyaltyCompetitionCard({
  userStatus,
  hasPercentile,
  hasChange,
  seasonEndDate,
}: LoyaltyCompetitionCardProps) {
  const { t } = useTranslation();
  // A percentile of 10 fills the arc to 90 and reads as top 10%. At 0 the arc is full at 100,
  // while the text says 1%.
  const { rank, percentile, weeklyPercentileChange: change } = userStatus;
  const position = useFormattedInteger(rank);
  // Nobody is among the top 0%.
  const percent = useFormattedPercent(Math.max(1, percentile) / 100, { decimals: 'flex' });
  // The sign is dropped here because the direction carries it: a change of -2.5 is formatted from
  // 0.025 and uses the `down` text.
  const moved = useFormattedPercent(Math.abs(change) / 100, { decimals: 'flex' });
  const place = t('loyalty.leaderboard.position', { rank: position });
  const formatDate = useDateTimeFormatter('medium', 'date', { year: false });
  // Becomes the last part of a translation key, so these three words have to match the
  // `loyalty.leaderboard.weekly` texts.
  const direction = change === 0 ? 'same' : change > 0 ? 'up' : 'down';
  return (
    <RewardsHubCardBig>
      <RewardsHubCardBig.Background>
        <HeroBackdrop />
      </RewardsHubCardBig.Background>
      <Layout align="center" gap={3} spacing={6}>
        {hasPercentile ? (
          <Layout align="center">
            <CompetitionProgressArc value={100 - percentile} />
            <Layout align="center" style={{ position: 'absolute', bottom: 4 }}>
              <Text tone="neutral" type="body3">
                {place}
              </Text>
              <Text type="heading3">{t('loyalty.leaderboard.top', { percent })}</Text>
            </Layout>
          </Layout>
        ) : (
          <Text type="heading3">{place}</Text>
        )}
        {hasChange && (
          <Text tone={change > 0 ? 'positive' : 'neutral'} type="label2">
            {t(`loyalty.leaderboard.weekly.${direction}`, { percent: moved })}
          </Text>
        )}
        {seasonEndDate && (
          <Text tone="neutral" type="body3">
            {t('loyalty.leaderboard.seasonEnds', { date: formatDate(seasonEndDate) })}
          </Text>
        )}
      </Layout>
    </RewardsHubCardBig>
  );
}
