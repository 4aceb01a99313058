/*
 * Shows a short row of buttons for assets traded lately, under a heading, and hands a tapped asset
 * to the caller. It renders nothing when there are none.
 */
import { Button, Layout, type LayoutProps, Text } from '@frontend/design-system-ui-kit-mobile';
import { type AssetEntry, getKey } from '@frontend/trade-foundation';
import { getTradeAssetIcon } from '../../../markets/markets';
import { useTranslation } from './texts';

/**
 * Further assets are left out: of five, the first three become chips, so the caller's order
 * decides.
 */
const MAX_CHIPS = 3;

/**
 * Layout props given by the caller are spread last and so override the spacing and test ID set
 * here.
 */
interface RecentlyTradedProps extends LayoutProps {
  assets: readonly AssetEntry[];
  onPress: (asset: AssetEntry) => void;
}

export function RecentlyTraded({ assets, onPress, ...layout }: RecentlyTradedProps) {
  const { t } = useTranslation();
  if (assets.length === 0) return null;
  return (
    <Layout gap={3} spacingBottom={3} spacingTop={4} testID="RecentlyTraded" {...layout}>
      <Text accessibilityRole="header" tone="neutral" type="label3">
        {t('SEARCH.RECENT').toUpperCase()}
      </Text>
      <Layout gap={3} horizontal wrap>
        {assets.slice(0, MAX_CHIPS).map((asset) => (
          <Button
            key={getKey(asset)}
            emphasis="medium"
            iconStart={getTradeAssetIcon(asset.asset, asset.asset_class)}
            onPress={() => onPress(asset)}
            size="sm"
            text={asset.asset}
            tone="neutral"
          />
        ))}
      </Layout>
    </Layout>
  );
}
