/*
 * Shows how the value of the latest trades splits between buying and selling, as two percentages
 * over a bar in two parts. `getSentiment` does the weighing and picks the mood. While it has
 * nothing to weigh, the card gives way to its placeholder.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { Card, Layout, Skeleton, Text } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { StyleSheet, View } from 'react-native';
import { getSentiment, type RatedTrade } from './sentiment';
import { useTranslation } from './texts';

/**
 * The least height of both the card and its placeholder, so that the rows below keep their place
 * when one replaces the other.
 */
export const SENTIMENT_CARD_HEIGHT = 188;

export const SentimentCardSkeleton = () => (
  <Skeleton spacingVertical={3} style={[styles.card, styles.skeleton]} />
);

export function SentimentCard({ trades }: { trades: readonly RatedTrade[] }) {
  const { t } = useTranslation();
  const theme = useTheme();
  const formatPercent = usePercentFormatter({ decimals: 'none' });
  // Nothing comes back for an empty list, or when no trade has a rate yet.
  const sentiment = getSentiment(trades);
  if (!sentiment) return <SentimentCardSkeleton />;

  // Rounded first, so that the two add up.
  const buying = Math.round(sentiment.buying * 100) / 100;
  // With a share of 0.625, buying becomes 0.63 and selling 0.37. Rounded each on its own, 62.5%
  // and 37.5% would show as 63% and 38%. The mood still follows the unrounded share.
  const sides = [
    { name: 'BUYING', share: buying, tone: 'positive', align: 'start' },
    { name: 'SELLING', share: 1 - buying, tone: 'negative', align: 'end' },
  ] as const;
  // The percentages and the bar are drawn from the same `sides`, so they agree in order, tone and
  // size: shares of 0.63 and 0.37 grow the two parts by 63 and 37.
  return (
    <Layout spacingVertical={3}>
      <Layout style={styles.card}>
        <Card fullHeight testID="Sentiment">
          <Layout grow justify="between">
            <Layout gap={1}>
              <Text type="label1">{t(`TRADES_FEED.SENTIMENT.${sentiment.mood}`)}</Text>
              <Text tone="neutral" type="body3">
                {t('TRADES_FEED.SENTIMENT.BASIS', { count: sentiment.count })}
              </Text>
            </Layout>
            <Layout gap={3}>
              <Layout horizontal justify="between">
                {sides.map(({ name, share, tone, align }) => (
                  <Layout key={name} align={align}>
                    <Text tone={tone} type="heading3">
                      {formatPercent(share)}
                    </Text>
                    <Text tone="neutral" type="body3">
                      {t(`TRADES_FEED.SENTIMENT.${name}`)}
                    </Text>
                  </Layout>
                ))}
              </Layout>
              <Layout gap={1} horizontal>
                {sides.map(({ name, share, tone }) => (
                  <View
                    key={name}
                    style={[
                      styles.share,
                      {
                        flexGrow: share * 100,
                        backgroundColor: readColor('TYPE&ICONS', theme, tone),
                      },
                    ]}
                  />
                ))}
              </Layout>
            </Layout>
          </Layout>
        </Card>
      </Layout>
    </Layout>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: SENTIMENT_CARD_HEIGHT, zIndex: 1 },
  skeleton: { borderRadius: 16 },
  share: { height: 8, borderRadius: 4 },
});
