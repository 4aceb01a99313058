/*
 * Draws an asset as a checkbox row whose announced state and star icon both come from one
 * favourite flag, so they can't disagree.
 */
import { Star, StarFilled } from '@frontend/design-system-icons';
import type { AssetEntry } from '@frontend/trade-foundation';
import { AssetRow, ListItemAssetTicker } from '../../markets';
import { useFavourite } from './useFavourite';

/** A press anywhere on the row sets or clears its star. */
export function WatchlistRow({ asset, onToggle }: { asset: AssetEntry; onToggle?: () => void }) {
  const { isFavourite, toggleFavourite } = useFavourite(asset);
  function toggle() {
    // The watchlist is changed first, so onToggle runs after the change, and without being told
    // the new state.
    toggleFavourite();
    onToggle?.();
  }
  return (
    <AssetRow
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isFavourite }}
      asset={asset}
      onPress={toggle}
      right={isFavourite ? <StarFilled tone="brand" /> : <Star tone="neutral" />}
      subtitle={<ListItemAssetTicker asset={asset} disableEarnInfo />}
    />
  );
}
