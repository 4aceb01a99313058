/*
 * Building blocks for the earn cards: a frame, an asset mark, a hero with one large figure, and
 * rows of label and value. The pieces take optional fields and leave out the parts that have none,
 * so a caller can pass an artifact's fields on without checking them first. The hero draws the
 * asset mark itself unless it is given another identity to show.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StackedAssetsGroup, TradeAssetIcon } from '../../../../markets/markets';
import type { AutoEarnStatusArtifact } from '../../projection/types';

/** Frames every card about earning. */
export const OrvaxEarnCard = ({ children }: { children: ReactNode }) => (
  <Card fullWidth gap={4} paddingSize="sm">
    {children}
  </Card>
);

/**
 * The background comes from the theme at render time and is merged over the static style, so the
 * mark follows a change of theme. Without an asset the two letters stand in for the icon.
 */
export function HeroAssetMark({ asset }: { asset?: string }) {
  const backgroundColor = readColor('container', useTheme(), 'DEFAULT');
  return (
    <View style={[styles.mark, { backgroundColor }]}>
      {asset ? (
        <TradeAssetIcon asset={asset} assetClass="spot" size="lg" />
      ) : (
        <Text type="label2">AE</Text>
      )}
    </View>
  );
}

/** Whose balances earn by themselves. */
export const AutoEarnHeroIdentity = ({
  eligibleAssets = [],
}: Pick<AutoEarnStatusArtifact, 'eligibleAssets'>) =>
  eligibleAssets.length === 0 ? (
    <HeroAssetMark />
  ) : (
    <Layout align="center" justify="center">
      <StackedAssetsGroup
        assetNames={eligibleAssets.map(({ asset }) => ({ assetName: asset, assetClass: 'spot' }))}
        maxSlots={4}
        size="md"
      />
    </Layout>
  );

interface RecommendationHeroProps {
  asset?: string;
  /** In place of the asset's mark. */
  identityAccessory?: ReactNode;
  /**
   * With 'stacked' the title and subtitle move out of the top row to a place below it, and the
   * mark and the right accessory are pushed to opposite ends.
   */
  identityLayout?: 'inline' | 'stacked';
  metricLabel?: string;
  metricValue?: string;
  rightAccessory?: ReactNode;
  subtitle?: string;
  title?: string;
}

/** What a card is about, above the one figure that counts. */
export function RecommendationHero({
  asset,
  identityAccessory,
  identityLayout = 'inline',
  metricLabel,
  metricValue,
  rightAccessory,
  subtitle,
  title,
}: RecommendationHeroProps) {
  const isStacked = identityLayout === 'stacked';
  // Built once and placed in one of two spots below. It may flex only when inline, where it has to
  // take the width left between the mark and the right accessory.
  const texts = (
    <Layout flex={!isStacked}>
      {title && (
        <Text accessibilityRole="header" type="label2">
          {title}
        </Text>
      )}
      {subtitle && (
        <Text tone="neutral" type="body3">
          {subtitle}
        </Text>
      )}
    </Layout>
  );
  return (
    <Layout gap={3}>
      <Layout align="center" gap={4} horizontal justify={isStacked ? 'between' : undefined}>
        {identityAccessory ?? <HeroAssetMark asset={asset} />}
        {!isStacked && texts}
        {rightAccessory}
      </Layout>
      {isStacked && texts}
      {metricLabel && (
        <Text tone="neutral" type="label3">
          {metricLabel}
        </Text>
      )}
      {metricValue && (
        <Text tone="positive" type="editorial5">
          {metricValue}
        </Text>
      )}
    </Layout>
  );
}

/**
 * The value must be passed but may be undefined. Undefined and an empty string both remove the
 * whole row, so no label stands alone, while the text '0' is kept. The row is one accessible
 * element, so label and value are read together, and a long value shrinks instead of pushing the
 * label out.
 */
export function DetailRow({ label, value }: { label: string; value: string | undefined }) {
  if (!value) return null;
  return (
    <Layout accessible gap={4} horizontal justify="between">
      <Text tone="neutral" type="label3">
        {label}
      </Text>
      <Text flexShrink={1} textAlign="right" type="label3">
        {value}
      </Text>
    </Layout>
  );
}

const styles = StyleSheet.create({
  mark: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
});
