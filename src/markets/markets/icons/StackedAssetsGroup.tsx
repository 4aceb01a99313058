/*
 * Lays the icons of several assets in a row, each partly over the one before it.
 */
import { ICON_SIZE, type SizeName } from '@frontend/design-system-core';
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { View } from 'react-native';
import { TradeAssetIcon } from './TradeAssetIcon';

interface StackedAssetsGroupProps {
  /**
   * Class and name together form the React key, so a pair must not occur twice.
   */
  assetNames: readonly { assetName: string; assetClass?: string }[];
  /**
   * Names past this count are left out, with nothing to show for it.
   */
  maxSlots?: number;
  size?: SizeName;
}

/** The share of an icon that the next one covers. */
const OVERLAP = 0.25;

/**
 * Every icon but the first moves back by a quarter of its size: at 24 points, by 6.
 */
export const StackedAssetsGroup = ({
  assetNames,
  maxSlots = 3,
  size = 'md',
}: StackedAssetsGroupProps) => (
  <Layout horizontal>
    {assetNames.slice(0, maxSlots).map(({ assetName, assetClass }, index) => (
      <View
        key={`${assetClass}:${assetName}`}
        style={index > 0 && { marginStart: -ICON_SIZE[size] * OVERLAP }}
      >
        <TradeAssetIcon asset={assetName} assetClass={assetClass} size={size} />
      </View>
    ))}
  </Layout>
);
