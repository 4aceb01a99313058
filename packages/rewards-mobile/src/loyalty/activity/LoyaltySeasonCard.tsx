/*
 * Draws a season as a row of bars, one per week, from the oldest on the left to the weeks still to
 * come on the right. Each height is a share of the best week. The bars are hidden from screen
 * readers, which get the title and the end date.
 */
import { Foundation } from '@frontend/design-system-core';
import {
  Container,
  Layout,
  Text,
  useProgressBarColors,
} from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import type { LoyaltyActivityEntry } from '@frontend/rewards-core';
import Animated from 'react-native-reanimated';
import { useTranslation } from '../texts';

const CHART_HEIGHT = 72;
/**
 * 7 days × 24 hours × 3,600 seconds × 1,000.
 */
const WEEK_MS = 604_800_000;

/**
 * Animates changes of a bar's height over 300 ms.
 */
const growing = { transitionProperty: 'height', transitionDuration: 300 } as const;

interface LoyaltySeasonCardProps {
  /** The latest week first. */
  history: readonly LoyaltyActivityEntry[];
  seasonEndDate: Date;
}

/** The season's weeks, with those that are still to come. The history below has the figures. */
export function LoyaltySeasonCard({ history, seasonEndDate }: LoyaltySeasonCardProps) {
  const { t } = useTranslation();
  const { backgroundColor, barColor } = useProgressBarColors();
  const formatDate = useDateTimeFormatter('medium', 'date', { year: false });
  // The 1 keeps the division below from being by zero when no week has points.
  const most = Math.max(1, ...history.map(({ weeklyPoints }) => weeklyPoints));
  const latest = history[0]?.endsOn.getTime() ?? 0;
  // Rounding absorbs partial weeks: 20 days are 2.86 weeks and count as 3. A season that is over
  // gives 0, and 52 caps the number of bars, also when an empty history makes latest 0.
  const weeksToCome = Math.min(
    52,
    Math.max(0, Math.round((seasonEndDate.getTime() - latest) / WEEK_MS)),
  );
  // Reversed to run from oldest to latest. Points of 20, 80 and 40, latest first, become 0.5, 1
  // and 0.25, then a 0 for each week to come. Negative weeks count as 0, and such bars are still 6
  // high.
  const heights = [
    ...history.map(({ weeklyPoints }) => Math.max(0, weeklyPoints / most)).toReversed(),
    ...Array.from({ length: weeksToCome }, () => 0),
  ];
  return (
    <Container paddingSize="md">
      <Layout gap={5}>
        <Layout align="center" horizontal justify="between">
          <Text accessibilityRole="header" type="label1">
            {t('loyalty.activity.season.title')}
          </Text>
          <Text tone="neutral" type="body3">
            {t('loyalty.activity.season.ends', { date: formatDate(seasonEndDate) })}
          </Text>
        </Layout>
        <Layout align="end" aria-hidden gap={2} horizontal style={{ height: CHART_HEIGHT }}>
          {heights.map((share, week) => (
            <Animated.View
              // biome-ignore lint/suspicious/noArrayIndexKey: a week's place is its identity
              key={week}
              style={[
                growing,
                {
                  flex: 1,
                  height: Math.max(6, CHART_HEIGHT * share),
                  borderRadius: Foundation.borderRadius[2],
                  backgroundColor: share > 0 ? barColor : backgroundColor,
                },
              ]}
            />
          ))}
        </Layout>
      </Layout>
    </Container>
  );
}
