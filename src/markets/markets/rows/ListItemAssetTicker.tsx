import type { TextType } from '@frontend/design-system-core';
import { Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { getCommonAssetName } from '@frontend/formatting-core';
import { type AssetLike, isTokenizedAssetClass, underlyingAsset } from '@frontend/trade-foundation';
import { AssetRewardsAPRBadge, EarnApyTag } from '../../earnRates';

import { HoldexBadge } from '../icons/Holdex';

interface ListItemAssetTickerProps {
  asset: AssetLike;
  type?: TextType;
  isBonded?: boolean;
  showEarnInfo?: boolean;
  disableEarnInfo?: boolean;
}

/** The second line of an asset's row: its ticker, and what it can earn. */
export function ListItemAssetTicker({
  asset: { asset, asset_class = 'currency' },
  type,
  isBonded = false,
  showEarnInfo = !isBonded,
  disableEarnInfo = false,
}: ListItemAssetTickerProps) {
  // A share that has the code of a coin earns nothing by that.
  const canEarn = !disableEarnInfo && asset_class === 'currency';
  return (
    <Layout align="center" gap={2} horizontal wrap>
      <ListItem.SecondaryLabel type={type}>
        {getCommonAssetName(underlyingAsset({ asset, asset_class }))}
      </ListItem.SecondaryLabel>
      {isTokenizedAssetClass(asset_class) && <HoldexBadge size="sm" variant="withText" />}
      {canEarn && isBonded && <AssetRewardsAPRBadge assetTicker={asset} />}
      {canEarn && !isBonded && showEarnInfo && <EarnApyTag assetName={asset} />}
    </Layout>
  );
}
