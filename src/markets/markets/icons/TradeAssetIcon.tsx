/*
 * Draws the icon of an asset of any class. Named sizes become points first; then the class decides
 * between the plain icon and the one for stocks, which asks the visibility settings whether to
 * show the Holdex mark. Both end in `PlainIcon`, which translates the backend's class and picks
 * the outline.
 */
import {
  createComponentWithFoundation,
  getFoundationalComponent,
  ICON_SIZE,
  type IconComponent,
  type SizeName,
  useSpacingStyle,
} from '@frontend/design-system-core';
import { AssetIcon, type FoundationAssetIconProps } from '@frontend/design-system-ui-kit-mobile';
import { useGetUnderlyingEquitySymbol } from '@frontend/equities-core';
import { isTokenizedAssetClass, isUnifiedAssetClass } from '@frontend/trade-foundation';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { View } from 'react-native';
import {
  UnifiedEquitiesHoldexVisibility,
  useUnifiedEquitiesHoldexVisibility,
} from '../equities/holdex';
import { getAssetClass, getIconVariant } from './getAssetClass';
import { HoldexBadge } from './Holdex';

export interface TradeFoundationAssetIconProps
  extends Omit<FoundationAssetIconProps, 'assetClass'> {
  /** As the backend gives it. */
  assetClass?: string;
  /** Among the balances, a share must not look like its twin. */
  visibilityContext?: 'balance';
}

export interface TradeAssetIconProps extends Omit<TradeFoundationAssetIconProps, 'size'> {
  size?: SizeName;
}

const FoundationAssetIcon = getFoundationalComponent(AssetIcon);
const HOLDEX_MARK_SIZE = 9;

/**
 * The context is taken out here so that it does not reach the kit's icon. A variant from the
 * caller wins over the one that follows from the class.
 */
const PlainIcon = ({
  assetClass,
  variant = getIconVariant(assetClass),
  visibilityContext: _context,
  ...props
}: TradeFoundationAssetIconProps) => (
  <FoundationAssetIcon {...props} assetClass={getAssetClass(assetClass)} variant={variant} />
);

/** Apart, so that the icons of coins follow no settings and no queries. */
function StockIcon(props: TradeFoundationAssetIconProps) {
  const { asset, assetClass, visibilityContext } = props;
  const { Both, Holdex } = UnifiedEquitiesHoldexVisibility;
  const visibility = useUnifiedEquitiesHoldexVisibility({ assetName: asset, assetClass });
  const getUnderlying = useGetUnderlyingEquitySymbol();
  const { spacingStyle, restProps } = useSpacingStyle(props);
  // The hooks all stand above this return, since their order must be the same on every render. The
  // props go on whole, spacing included, because there is no wrapper here to carry it.
  if (visibility !== Both && visibility !== Holdex) return <PlainIcon {...props} />;

  // A tokenized asset borrows the picture of the share it tracks. If no underlying symbol is
  // found, its own code is used.
  const share = (isTokenizedAssetClass(assetClass) && getUnderlying(asset)) || asset;
  // Among balances, the class `equity` goes without the mark while its tokenized twin keeps it.
  // Outside that context both are marked.
  const hasMark = visibilityContext !== 'balance' || assetClass !== 'equity';
  // Spacing belongs to the wrapper: the mark is placed against the wrapper's corner, and a margin
  // on the inner icon would pull the two apart.
  return (
    <View style={[{ width: props.size }, spacingStyle]}>
      <PlainIcon {...restProps} asset={share} assetClass="equity" />
      {hasMark && <HoldexBadge size={HOLDEX_MARK_SIZE} variant="onAssetIcon" />}
    </View>
  );
}

/** The icon of an asset of any class, at a size in points. */
export const TradeFoundationAssetIcon = (props: TradeFoundationAssetIconProps) =>
  isUnifiedAssetClass(props.assetClass) && !props.skeleton ? (
    <StockIcon {...props} />
  ) : (
    <PlainIcon {...props} />
  );

/**
 * For callers that think in size names; those with a size in points use `TradeFoundationAssetIcon`
 * directly.
 */
export const TradeAssetIcon = ({ size = 'md', ...props }: TradeAssetIconProps) => (
  <TradeFoundationAssetIcon {...props} size={ICON_SIZE[size]} />
);

/** For components that take an icon of the icon set. The same asset gives the same component. */
export const getTradeAssetIcon = weakMapMemoize(
  (asset: string, assetClass?: string): IconComponent =>
    createComponentWithFoundation(
      ({ tone, disabled, ...props }) => (
        <TradeAssetIcon {...props} asset={asset} assetClass={assetClass} />
      ),
      ({ color, ...props }) => (
        <TradeFoundationAssetIcon {...props} asset={asset} assetClass={assetClass} />
      ),
    ),
);
