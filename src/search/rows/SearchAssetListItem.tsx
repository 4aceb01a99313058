import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import type { AssetEntry } from '@frontend/trade-foundation';
import { AssetRow, TradeListAssetIcon, useAssetDelistings } from '../../markets';
import {
  type AssetRowStatus,
  getAssetRowStatus,
  isAssetRowDisabled,
} from '../engine/isAssetRowDisabled';
import type { StatusMaps } from '../engine/order';
import { useTranslation } from '../texts';
import { BundleListItemContent } from './bundleRows';

const STATUS_TEXTS = {
  comingSoon: 'COMMON.COMING_SOON',
  unavailable: 'COMMON.UNAVAILABLE',
  sellOnly: 'SEARCH.SELL_ONLY',
} as const;

/** Gives a row its `disabled`, and the `status` that says why. */
export function useRowAvailability(maps: StatusMaps, rules: { comingSoon: boolean }) {
  const delistings = useAssetDelistings();
  return (asset: AssetEntry) => ({
    disabled: isAssetRowDisabled(asset, maps, delistings, rules),
    status: getAssetRowStatus(asset, maps, delistings),
  });
}

interface SearchAssetListItemProps {
  asset: AssetEntry;
  onPress: (asset: AssetEntry) => void;
  disabled?: boolean;
  status?: AssetRowStatus;
  accessibilityHint?: string;
}

function StatusBadge({ status }: { status: AssetRowStatus }) {
  const { t } = useTranslation();
  return (
    <ListItem.Right>
      <ListItem.RightBadge text={t(STATUS_TEXTS[status])} tone="neutral" />
    </ListItem.Right>
  );
}

export function SearchAssetListItem({
  asset,
  onPress,
  status,
  ...props
}: SearchAssetListItemProps) {
  const row = { ...props, onPress: () => onPress(asset) };
  if (asset.asset_class !== 'bundle') {
    return <AssetRow {...row} asset={asset} right={status && <StatusBadge status={status} />} />;
  }
  return (
    <ListItem
      {...row}
      icon={<TradeListAssetIcon asset={asset.asset} assetClass="bundle" />}
      verticalPaddingSize="md"
    >
      <BundleListItemContent asset={asset} />
    </ListItem>
  );
}
