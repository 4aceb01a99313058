/*
 * Draws a split of rewards in two forms: a bar with coloured parts sized by percentage, and a card
 * with one row per category. Both take their labels and colours from the caller, so passing the
 * same colour to both ties a part to its row. Labels serve as React keys, so they have to differ
 * within a list.
 */
import { Foundation } from '@frontend/design-system-core';
import { Badge, Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from './texts';

/** They tell the categories apart wherever rewards are split. */
export const DEFI_EARN_COLOR = Foundation.color.pink[400];
export const BONDED_EARN_COLOR = Foundation.color.purple[400];
export const AUTO_EARN_COLOR = Foundation.color.green[400];

interface BarChartItem {
  label: string;
  /**
   * On a scale of 100. A fraction such as 0.25 would be raised to the sliver of 1.
   */
  percentage: number;
  color: string;
}

/** What is next to nothing still shows. */
const SLIVER = 1;

/**
 * Flex divides the width in proportion, so the percentages needn't add up to 100. For 99.8 and 0.2
 * the second is raised to 1 and gets 1 / 100.8, about 1% of the space between the gaps.
 */
export const EarnRewardsBarChart = ({ items }: { items: readonly BarChartItem[] }) => (
  <Layout aria-hidden gap={2} horizontal>
    {items.map(({ label, percentage, color }) => (
      <View
        key={label}
        style={[styles.bar, { backgroundColor: color, flex: Math.max(percentage, SLIVER) }]}
      />
    ))}
  </Layout>
);

interface CategoryItem {
  label: string;
  color: string;
  rewards: number;
  /** Marks a category as new. */
  earnBadge: boolean;
}

interface EarnRewardsCategoriesProps {
  items: readonly CategoryItem[];
  quoteFormatter: (amount: number) => string;
}

/**
 * Rows keep the order of the items, and a category with zero rewards still gets its row.
 */
export function EarnRewardsCategories({ items, quoteFormatter }: EarnRewardsCategoriesProps) {
  const { t } = useTranslation();
  return (
    <Card gap={5} spacingBottom={5} variant="on-container">
      {items.map(({ label, color, rewards, earnBadge }) => (
        <Layout key={label} align="center" horizontal justify="between" wrap>
          <Layout align="center" gap={3} horizontal>
            <View style={[styles.stroke, { backgroundColor: color }]} />
            <Text type="label2">{label}</Text>
            {earnBadge && <Badge emphasis="low" size="sm" text={t('COMMON.NEW')} />}
          </Layout>
          <Text tone="positive" type="label2">
            {quoteFormatter(rewards)}
          </Text>
        </Layout>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  bar: { height: 28, borderRadius: 6 },
  stroke: { width: 3, height: 28, borderRadius: Foundation.borderRadius.round },
});
