/*
 * Draws one market row by its type: a futures contract, an on-chain token or an asset. MarketRow
 * keeps the fade for itself and passes the rest to Row, which picks the component and wraps the
 * asset in the spotlight when the item asks for it.
 */
import type { SpacingStep } from '@frontend/design-system-core';
import Animated, { type CSSStyle, useReducedMotion } from 'react-native-reanimated';
import { type Perpetual, useHasRoomForSparkline } from '../../../../markets/markets';
import { DexTokenRow } from '../../../../trading/dex';
import { PerpsListItem, usePredictNavigationHandler } from '../../../../trading/futures';

import type { RowContent } from '../exploreItems';
import { useTranslation } from '../texts';
import { AssetMenuSpotlight } from './AssetMenuSpotlight';
import { HomePriceListAssetRow } from './HomePriceListAssetRow';

/**
 * Defined once outside the component, so each render passes the same style object. The fade takes
 * 200 ms.
 */
const FADE_IN: CSSStyle = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 200,
};

interface MarketRowProps {
  row: RowContent;
  inset?: SpacingStep;
  animate?: boolean;
}

/**
 * A component of its own, so that the navigation hook runs only for contracts. The ticker comes
 * from the contract, while the asset name and instrument come from the pressed item.
 */
function PerpsRow({ contract, inset }: { contract: Perpetual; inset: SpacingStep }) {
  const predict = usePredictNavigationHandler();
  return (
    <PerpsListItem
      asset={contract.asset}
      onPress={(assetName, instrument) =>
        predict({ assetName, instrument, instrumentSymbol: contract.ticker })
      }
      spacingHorizontal={inset}
    />
  );
}

/**
 * Both hooks run before the branches, as a recycled row may change its type between renders.
 */
function Row({ row, inset = 3 }: MarketRowProps) {
  const { t } = useTranslation();
  const sparkline = useHasRoomForSparkline();
  if (row.type === 'perpsAsset') return <PerpsRow contract={row.asset} inset={inset} />;
  if (row.type === 'dexAsset') {
    return <DexTokenRow inset={inset} sparkline={sparkline} token={row.token} />;
  }
  const assetRow = (
    <HomePriceListAssetRow
      accessibilityHint={t('ACCESSIBILITY.HOME.ASSET_ROW_HINT')}
      asset={row.asset}
      enableIncrementalRender
      inset={inset}
      sparkline={sparkline}
    />
  );
  return row.useSpotlight ? <AssetMenuSpotlight>{assetRow}</AssetMenuSpotlight> : assetRow;
}

/** An asset, a contract or an on-chain token, with its price. */
export function MarketRow({ animate, ...props }: MarketRowProps) {
  // With reduced motion the row appears at once, even if animate is set.
  const isStill = useReducedMotion();
  return (
    <Animated.View style={animate && !isStill ? FADE_IN : undefined}>
      <Row {...props} />
    </Animated.View>
  );
}
