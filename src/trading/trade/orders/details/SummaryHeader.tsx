/*
 * Centres an asset's icon, a title, a large amount and a subtitle with an optional badge, for the
 * details of both scheduled and queued orders.
 */
import { Layout, type LayoutProps, Text } from '@frontend/design-system-ui-kit-mobile';
import type { AssetReference } from '@frontend/trading-utils';
import type { ReactNode } from 'react';
import { TradeAssetIcon } from '../../../../markets/markets';

interface SummaryHeaderProps extends LayoutProps {
  title: string;
  asset: AssetReference;
  amount: string;
  subtitle: string;
  badge?: ReactNode;
  overlayIcon?: ReactNode;
}

/**
 * `overlayIcon` is taken out so that it doesn't reach the layout with the other props. Those are
 * spread last, so a caller can override the alignment and gap. A long amount shrinks to stay on
 * one line.
 */
export const SummaryHeader = ({
  title,
  asset,
  amount,
  subtitle,
  badge,
  overlayIcon: _notShown,
  ...layout
}: SummaryHeaderProps) => (
  <Layout align="center" gap={2} {...layout}>
    <TradeAssetIcon
      asset={asset.asset}
      assetClass={asset.asset_class}
      size="xl"
      spacingBottom={3}
    />
    <Text accessibilityRole="header" textAlign="center" type="heading6">
      {title}
    </Text>
    <Text adjustsFontSizeToFit numberOfLines={1} textAlign="center" type="editorial3">
      {amount}
    </Text>
    <Layout align="center" gap={3} horizontal justify="center" wrap>
      <Text textAlign="center" tone="neutral" type="label2">
        {subtitle}
      </Text>
      {badge}
    </Layout>
  </Layout>
);
