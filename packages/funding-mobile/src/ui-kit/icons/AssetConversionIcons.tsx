/*
 * Draws a conversion as two asset icons with an arrow between them, the primary asset first. Both
 * assets go through SDKIcon at the size the caller gives, while the arrow stays medium at whatever
 * size they have.
 */
import { ArrowForward } from '@frontend/design-system-icons';
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import type { AssetConversionIconsProps } from '@frontend/funding-sdk';
import { SDKIcon } from './SDKIcon';

/** From the one asset to the other. */
export function AssetConversionIcons(props: AssetConversionIconsProps) {
  const { primary, primaryAssetClass, secondary, secondaryAssetClass, size } = props;
  return (
    <Layout align="center" gap={2} horizontal>
      <SDKIcon
        icon={{ type: 'Asset', asset: primary, assetClass: primaryAssetClass }}
        size={size}
      />
      <ArrowForward size="md" tone="neutral" />
      <SDKIcon
        icon={{ type: 'Asset', asset: secondary, assetClass: secondaryAssetClass }}
        size={size}
      />
    </Layout>
  );
}
