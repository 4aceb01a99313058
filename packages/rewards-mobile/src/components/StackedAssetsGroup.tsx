import { AssetIcon, type AssetIconProps, Layout } from '@frontend/design-system-ui-kit-mobile';
import { View } from 'react-native';

export interface StackedAsset {
  name: string;
  /** As the backend gives it. */
  class?: string;
}

interface StackedAssetsGroupProps {
  assets: readonly StackedAsset[];
  maxIconsAmount: number;
  /** Between two icons, in layout points; below 0 the next one covers a part. */
  overlap: number;
}

export const StackedAssetsGroup = ({
  assets,
  maxIconsAmount,
  overlap,
}: StackedAssetsGroupProps) => (
  <Layout horizontal>
    {assets.slice(0, maxIconsAmount).map((asset, index) => (
      <View key={`${asset.class}:${asset.name}`} style={index > 0 && { marginStart: overlap }}>
        <AssetIcon
          asset={asset.name}
          assetClass={asset.class as AssetIconProps['assetClass']}
          size="md"
        />
      </View>
    ))}
  </Layout>
);
