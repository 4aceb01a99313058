/*
 * Hands the full list to the icon group, which limits itself to the given slots, and works out the
 * remainder for the badge separately.
 */
import { Badge, Layout } from '@frontend/design-system-ui-kit-mobile';
import { View } from 'react-native';
import { StackedAssetsGroup } from '../../../markets/markets';

const MOST_SHOWN = 3;
const OVERLAP = -6;

/** The first few icons, and how many more there are. */
export function AssetStack({
  assets,
}: {
  assets: readonly { asset: string; assetClass: string }[];
}) {
  // Five assets give a badge of +2. With three or fewer the result is 0 or negative, and no badge
  // is drawn.
  const hiddenCount = assets.length - MOST_SHOWN;
  return (
    <Layout align="center" horizontal>
      <StackedAssetsGroup
        assetNames={assets.map(({ asset, assetClass }) => ({ assetName: asset, assetClass }))}
        maxSlots={MOST_SHOWN}
        size="sm"
      />
      {hiddenCount > 0 && (
        <View style={{ marginStart: OVERLAP }}>
          <Badge size="sm" text={`+${hiddenCount}`} />
        </View>
      )}
    </Layout>
  );
}
