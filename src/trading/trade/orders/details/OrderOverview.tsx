/*
 * Lays out an order's figures as cards, in two rows of two, or as one card for a bundle. The texts
 * arrive already formatted, and a single fetching flag turns all cards into placeholders together.
 */
import { useIsNarrow } from '@frontend/design-system-core';
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { toBreakable } from '@frontend/formatting-core';

export interface OverviewValue {
  title: string;
  subtitle: string;
}

const OverviewCard = ({ value, isFetching }: { value: OverviewValue; isFetching: boolean }) => (
  <Card fullWidth gap={1} paddingSize="md" skeleton={isFetching}>
    <Text tone="neutral" type="body3">
      {value.subtitle}
    </Text>
    <Text type="label2">{toBreakable(value.title)}</Text>
  </Card>
);

/**
 * The fixed keys make a missing figure a type error.
 */
type Figures = Record<'amount' | 'amountFiat' | 'averagePrice' | 'currentPrice', OverviewValue>;

/**
 * The units stand beside their value and the average price beside the current one. On a narrow
 * screen both pairs stack, which gives four cards in the same order.
 */
export function OrderOverview({ isFetching, ...figures }: Figures & { isFetching: boolean }) {
  // Half a narrow screen is too little for the longest words, too.
  const horizontal = !useIsNarrow();
  return (
    <Layout gap={3}>
      <Layout gap={3} horizontal={horizontal}>
        <OverviewCard isFetching={isFetching} value={figures.amount} />
        <OverviewCard isFetching={isFetching} value={figures.amountFiat} />
      </Layout>
      <Layout gap={3} horizontal={horizontal}>
        <OverviewCard isFetching={isFetching} value={figures.averagePrice} />
        <OverviewCard isFetching={isFetching} value={figures.currentPrice} />
      </Layout>
    </Layout>
  );
}

/** A bundle has no price of its own. */
export const BundleOrderOverview = (props: { isFetching: boolean; amount: OverviewValue }) => (
  <OverviewCard isFetching={props.isFetching} value={props.amount} />
);
