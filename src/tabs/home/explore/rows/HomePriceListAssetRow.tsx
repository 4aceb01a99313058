import type { SpacingStep } from '@frontend/design-system-core';
import { type AssetEntry, isUnifiedAssetClass } from '@frontend/trade-foundation';
import { memo } from 'react';
import { View } from 'react-native';
import { useRootNavigation } from '../../../../base/navigation';
import { DelayRenderUntilFocused } from '../../../../components/DelayRenderUntilFocused';
import {
  AssetRowPrice,
  AssetSparkline,
  PriceListItem,
  useUnifiedAssetDetailsNavigation,
  useUnifiedSearchTickerInfo,
} from '../../../../markets/markets';
import { BundlePerformanceRightLabel } from '../../../../markets/search';
import { useLongPressEnabled } from '../../../../trading/trade';

/** Wide enough for most prices, so that the lines beside them stand in one column. */
const PRICE_COLUMN = { minWidth: 84, alignItems: 'flex-end' } as const;

interface HomePriceListAssetRowProps {
  asset: AssetEntry;
  sparkline?: boolean;
  showPerformanceIndicator?: boolean;
  accessibilityHint?: string;
  /** The line waits until the screen is in front. */
  enableIncrementalRender?: boolean;
  inset?: SpacingStep;
}

function Figures({
  asset,
  sparkline,
  showPerformanceIndicator = true,
  enableIncrementalRender,
}: HomePriceListAssetRowProps) {
  if (asset.kind === 'bundle') return <BundlePerformanceRightLabel bundle={asset} />;
  const line = sparkline && <AssetSparkline asset={asset} />;
  return (
    <>
      {enableIncrementalRender ? <DelayRenderUntilFocused>{line}</DelayRenderUntilFocused> : line}
      <View style={sparkline && PRICE_COLUMN}>
        <AssetRowPrice asset={asset} hidesChange={!showPerformanceIndicator} />
      </View>
    </>
  );
}

export const HomePriceListAssetRow = memo(function HomePriceListAssetRow(
  props: HomePriceListAssetRowProps,
) {
  const { asset, accessibilityHint, inset = 3 } = props;
  const navigation = useRootNavigation();
  const { navigateToAsset } = useUnifiedAssetDetailsNavigation();
  const { tickerText } = useUnifiedSearchTickerInfo({
    assetName: asset.asset,
    assetClass: asset.asset_class,
  });
  const openMenu = () =>
    navigation.navigate('LongPressAssetPanel', { asset, filterCategory: 'TRADING', from: 'Home' });
  return (
    <PriceListItem
      accessibilityHint={accessibilityHint}
      aprBadge={asset.asset_class === 'currency'}
      asset={asset}
      leftSecondaryLabelText={isUnifiedAssetClass(asset.asset_class) ? tickerText : undefined}
      onLongPress={useLongPressEnabled() ? openMenu : undefined}
      onPress={() => navigateToAsset(asset)}
      right={<Figures {...props} />}
      spacingHorizontal={inset}
      verticalPaddingSize="md"
    />
  );
});
