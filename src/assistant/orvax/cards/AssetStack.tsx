/*
 * Draws asset icons as an overlapping row that is hidden from screen readers.
 */
import { View } from 'react-native';
import { TradeAssetIcon } from '../../../markets/markets';

/**
 * Applies from the second icon on. Three assets get the z-indexes 3, 2 and 1.
 */
const OVERLAP = -10;

/** The icons of a few assets, the first on top. */
export const AssetStack = ({ assets }: { assets: readonly string[] }) => (
  <View aria-hidden style={{ flexDirection: 'row' }}>
    {assets.map((asset, place) => (
      <View
        key={asset}
        style={{ marginStart: place > 0 ? OVERLAP : 0, zIndex: assets.length - place }}
      >
        <TradeAssetIcon asset={asset} assetClass="currency" size="lg" />
      </View>
    ))}
  </View>
);
