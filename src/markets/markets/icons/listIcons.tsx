/*
 * Gives list rows their icons at fixed sizes: a small one with a skeleton state, one at the usual
 * list size, and one for a pair of assets.
 */
import { ColorThemeProvider } from '@frontend/design-system-core';
import { type AssetPairIconProps, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { type AssetLike, getKey } from '@frontend/trade-foundation';
import { getAssetClass, getIconVariant } from './getAssetClass';
import {
  TradeAssetIcon,
  type TradeAssetIconProps,
  TradeFoundationAssetIcon,
} from './TradeAssetIcon';

/**
 * In points. The skeleton has the same size, so a row does not shift when its asset arrives; the
 * differing keys make React mount a new icon instead of updating the old one.
 */
const LIST_ICON_SIZE = 28;

/** The small icon of a row in a long list. */
export const ListAssetIcon = ({ asset, skeleton }: { asset?: AssetLike; skeleton?: boolean }) =>
  skeleton || !asset ? (
    <TradeFoundationAssetIcon
      key="skeleton"
      asset="BTC"
      assetClass={asset?.asset_class ?? 'spot'}
      size={LIST_ICON_SIZE}
      skeleton
    />
  ) : (
    <TradeFoundationAssetIcon
      key={getKey(asset)}
      asset={asset.asset}
      assetClass={asset.asset_class}
      size={LIST_ICON_SIZE}
    />
  );

/** At the size of the other icons of `ListItem`. */
export const TradeListAssetIcon = (props: Omit<TradeAssetIconProps, 'size'>) => (
  <TradeAssetIcon {...props} size="lg" />
);

/**
 * The caller's props are spread last, so a `primaryVariant` among them replaces the one derived
 * from the class. The pair is drawn in the dark trade theme, whatever theme surrounds it.
 */
export const TradeListAssetPairIcon = ({
  assetClass,
  ...props
}: Omit<AssetPairIconProps, 'size' | 'primaryAssetClass'> & { assetClass?: string }) => (
  <ColorThemeProvider theme="trade-dark">
    <ListItem.AssetPairIcon
      primaryAssetClass={getAssetClass(assetClass)}
      primaryVariant={getIconVariant(assetClass)}
      {...props}
    />
  </ColorThemeProvider>
);
