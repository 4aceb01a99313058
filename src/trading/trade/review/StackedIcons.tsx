/*
 * Draws the icons of a trade's two assets overlapping, the received one larger and in a ring of
 * the screen's background colour.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import type { AssetReference } from '@frontend/trading-utils';
import { StyleSheet, View } from 'react-native';
import { TradeAssetIcon } from '../../../markets/markets';

/**
 * A missing asset becomes a skeleton of the `currency` class, so the row keeps its place while
 * assets are unknown.
 */
const iconOf = (record: AssetReference | undefined) => ({
  asset: record?.asset ?? '',
  assetClass: record?.asset_class ?? 'currency',
  skeleton: !record?.asset,
});

/** What is received cuts into what is given. */
export function StackedIcons({
  spend,
  receive,
}: Partial<Record<'spend' | 'receive', AssetReference>>) {
  const backgroundColor = readColor('BG', useTheme(), 'main-bg');
  // Stocks and tokenized assets get corners of 12; others, and a missing asset, a full circle.
  const isSquare = receive?.asset_class === 'equity' || receive?.asset_class === 'tokenized_asset';
  return (
    <View style={styles.row}>
      <TradeAssetIcon {...iconOf(spend)} size="md" />
      <View style={[styles.ring, { backgroundColor, borderRadius: isSquare ? 12 : 999 }]}>
        <TradeAssetIcon {...iconOf(receive)} size="xl" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  ring: { padding: 5, marginStart: -18, marginTop: 8 },
});
