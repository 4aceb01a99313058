/*
 * Draws where a price opened and closed between its low and high, with the two extremes written
 * below. Layout is pinned to left-to-right, and right-to-left languages are served by mirroring
 * the bar and swapping the labels.
 */
import { isRightToLeft } from '@frontend/design-system-core';
import { Layout, LeftToRightView, RangeBar, Text } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';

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
 * Stands in while loading or when a figure is missing.
 */
const EMPTY = { min: 0, max: 0, start: 0, end: 0 };

export function BaseAssetRangeBar(props: BaseAssetRangeBarProps) {
  const { low: min, high: max, open: start, close: end, formattedLow, formattedHigh } = props;
  // Compares with undefined, so a price of 0 still counts as known.
  const isKnown =
    min !== undefined && max !== undefined && start !== undefined && end !== undefined;
  // The flip and the label swap belong together: with only one of them, the labels would sit under
  // the wrong ends.
  const isMirrored = isRightToLeft();
  const label = { skeleton: props.isLoading, skeletonWidth: 40, type: 'value3' } as const;
  return (
    <LeftToRightView>
      <Layout style={isMirrored && styles.mirrored}>
        <RangeBar {...(isKnown && !props.isLoading ? { min, max, start, end } : EMPTY)} />
      </Layout>
      <Layout horizontal justify="between" spacingTop={2}>
        <Text {...label}>{isMirrored ? formattedHigh : formattedLow}</Text>
        <Text {...label}>{isMirrored ? formattedLow : formattedHigh}</Text>
      </Layout>
    </LeftToRightView>
  );
}

const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });
