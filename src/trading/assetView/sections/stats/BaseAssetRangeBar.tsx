/*
 * Draws a price range as a bar with its lowest and highest price written below. The bar works on
 * numbers, the labels on text that the caller has formatted.
 */
import { Layout, RangeBar, Text } from '@frontend/design-system-ui-kit-mobile';

interface BaseAssetRangeBarProps {
  low?: number;
  high?: number;
  open?: number;
  close?: number;
  formattedLow: string;
  formattedHigh: string;
  isLoading: boolean;
}

/**
 * Stands in while loading or when a bound is missing, so the bar keeps its place.
 */
const EMPTY = { min: 0, max: 0, start: 0, end: 0 };

export function BaseAssetRangeBar(props: BaseAssetRangeBarProps) {
  const { low: min, high: max, open: start, close: end, formattedLow, formattedHigh } = props;
  // Compared with undefined, since 0 is a valid figure and must not count as missing.
  const isKnown =
    min !== undefined && max !== undefined && start !== undefined && end !== undefined;
  const label = { skeleton: props.isLoading, skeletonWidth: 40, type: 'value3' } as const;
  return (
    <Layout>
      <RangeBar {...(isKnown && !props.isLoading ? { min, max, start, end } : EMPTY)} />
      <Layout horizontal justify="between" spacingTop={2}>
        <Text {...label}>{formattedLow}</Text>
        <Text {...label}>{formattedHigh}</Text>
      </Layout>
    </Layout>
  );
}
