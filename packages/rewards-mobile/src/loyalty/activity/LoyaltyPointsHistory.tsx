/*
 * Renders the weekly points as rows of date, running total and gain, along with the skeleton and
 * the empty text that LoyaltyActivityScreen shows in their place.
 */
import { Calendar } from '@frontend/design-system-icons';
import { Card, CircleIcon, Container, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter, useFormattedInteger } from '@frontend/formatting-core';
import type { LoyaltyActivityEntry } from '@frontend/rewards-core';
import { View } from 'react-native';
import { useTranslation } from '../texts';

/**
 * A component of its own because the formatters are hooks: called in the list's map, their number
 * would change with the length of the history.
 */
export function LoyaltyHistoryRow({ entry }: { entry: LoyaltyActivityEntry }) {
  const { t } = useTranslation();
  const { startsOn, totalPoints, weeklyPoints } = entry;
  // Weeks begin at midnight UTC, which is still Sunday for half of the world.
  const formatDate = useDateTimeFormatter('medium', 'date', { year: false, utc: true });
  const total = useFormattedInteger(totalPoints);
  // A gain carries a plus sign, while zero has none: 50 reads +50 and 0 reads 0. Only a gain above
  // zero gets the positive tone.
  const gained = useFormattedInteger(weeklyPoints, { sign: 'exceptZero' });
  return (
    <Layout align="center" horizontal justify="between" spacingVertical={2}>
      <Layout align="center" horizontal shrink>
        <CircleIcon emphasis="low" icon={Calendar} size="sm" tone="primary" />
        <Layout shrink spacingStart={4}>
          <Text tone="primary" type="label2">
            {t('loyalty.activity.weeklyPoints.weekOf', { date: formatDate(startsOn) })}
          </Text>
          <Text tone="neutral" type="body3">
            {t('loyalty.activity.weeklyPoints.total', { points: total })}
          </Text>
        </Layout>
      </Layout>
      <Text spacingStart={5} tone={weeklyPoints > 0 ? 'positive' : 'neutral'} type="label1">
        {gained}
      </Text>
    </Layout>
  );
}

/**
 * Rows appear in the order of the history, which isn't sorted here. The end of the week is the
 * key, so no two entries may end at the same moment.
 */
export function LoyaltyPointsHistory({ history }: { history: readonly LoyaltyActivityEntry[] }) {
  const { t } = useTranslation();
  return (
    <Container paddingSize="md">
      <Layout gap={5}>
        <Text accessibilityRole="header" tone="neutral" type="body2">
          {t('loyalty.activity.weeklyPoints.title')}
        </Text>
        {history.map((entry) => (
          <LoyaltyHistoryRow entry={entry} key={entry.endsOn.getTime()} />
        ))}
      </Layout>
    </Container>
  );
}

/**
 * The fixed height stands in for the rows, since there are no entries yet to give the card its
 * size.
 */
export const LoyaltyPointsHistorySkeleton = () => (
  <Card skeleton>
    <View style={{ height: 226 }} />
  </Card>
);

/**
 * LoyaltyActivityScreen shows this only when there is neither a history nor any current points.
 */
export function LoyaltyPointsEmpty() {
  const { t } = useTranslation();
  return (
    <Container paddingSize="lg">
      <Layout align="center" spacing={7}>
        <Text textAlign="center" tone="neutral" type="body3">
          {t('loyalty.activity.empty.description')}
        </Text>
      </Layout>
    </Container>
  );
}
