/*
 * Renders one asset of a price list: its name and badge on the left, its figures on the right, a
 * tap that opens the asset and, where enabled, a long press that opens its menu. Figures receives
 * the same props as the row and decides between a bundle's performance and a price with an
 * optional line.
 */
import type { SpacingStep } from '@frontend/design-system-core';
import { type AssetEntry, isUnifiedAssetClass } from '@frontend/trade-foundation';
import { memo } from 'react';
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

interface HomePriceListAssetRowProps {
  asset: AssetEntry;
  sparkline?: boolean;
  /**
   * Left out, this counts as true; only an explicit false hides the change.
   */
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
  // Bundles return here, so the sparkline, showPerformanceIndicator and enableIncrementalRender
  // settings have no effect on them.
  if (asset.kind === 'bundle') return <BundlePerformanceRightLabel bundle={asset} />;
  // Without sparkline this is falsy, and the check below then skips the delaying wrapper too.
  const line = sparkline && <AssetSparkline asset={asset} />;
  return (
    <AssetRowPrice
      asset={asset}
      hidesChange={!showPerformanceIndicator}
      line={
        line && enableIncrementalRender ? (
          <DelayRenderUntilFocused>{line}</DelayRenderUntilFocused>
        ) : (
          line
        )
      }
    />
  );
}

/**
 * memo compares props shallowly, so a row is spared a render only if its asset stays the same
 * object between renders of the list.
 */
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
  // The ticker text appears only for unified asset classes, although its hook runs for every
  // asset. Without the long press, the handler is undefined, so no menu can open.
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
