/*
 * Draws the row of an asset: a bundle gets content of its own, anything else goes through the
 * shared asset row with an optional badge and ticker line. The availability hook returns a
 * function whose result carries the names of the item's props, so it can be spread into the item.
 */
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import {
  type AssetEntry,
  isUnifiedAssetClass,
  useIsUnifiedEquitiesHoldexEnabled,
} from '@frontend/trade-foundation';
import {
  AssetRow,
  TradeListAssetIcon,
  useAssetDelistings,
  useUnifiedSearchTickerInfo,
} from '../../markets';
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
  // Read once here, which leaves the returned function free of hooks, so it can be called in a
  // loop or once per rendered row.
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

/** Where a share and its twin are one asset, it goes by both their codes. */
function UnifiedTicker({ asset: { asset, asset_class } }: { asset: AssetEntry }) {
  // This hook sits in a component of its own, so it runs just for the rows that show both codes.
  const { tickerText } = useUnifiedSearchTickerInfo({ assetName: asset, assetClass: asset_class });
  return <ListItem.SecondaryLabel>{tickerText}</ListItem.SecondaryLabel>;
}

export function SearchAssetListItem({
  asset,
  onPress,
  status,
  ...props
}: SearchAssetListItemProps) {
  const row = { ...props, onPress: () => onPress(asset) };
  // The hook has to stand first: after `&&` it would be skipped for some classes, and hooks must
  // run in the same order on every render.
  const isUnified = useIsUnifiedEquitiesHoldexEnabled() && isUnifiedAssetClass(asset.asset_class);
  if (asset.asset_class !== 'bundle') {
    return (
      <AssetRow
        {...row}
        asset={asset}
        right={status && <StatusBadge status={status} />}
        subtitle={isUnified ? <UnifiedTicker asset={asset} /> : undefined}
      />
    );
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
