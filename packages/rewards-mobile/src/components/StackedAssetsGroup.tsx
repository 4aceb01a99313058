import { AssetIcon, Layout } from '@frontend/design-system-ui-kit-mobile';
import { View } from 'react-native';

interface StackedAssetsGroupProps {
  assetNames: readonly string[];
  maxIconsAmount: number;
  /** Between two icons, in layout points; below 0 the next one covers a part. */
  overlap: number;
}

export const StackedAssetsGroup = ({
  assetNames,
  maxIconsAmount,
  overlap,
}: StackedAssetsGroupProps) => (
  <Layout horizontal>
    {assetNames.slice(0, maxIconsAmount).map((asset, index) => (
      <View key={asset} style={index > 0 && { marginStart: overlap }}>
        <AssetIcon asset={asset} size="md" />
      </View>
    ))}
  </Layout>
);
