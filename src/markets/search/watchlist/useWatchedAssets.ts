import { useSelector } from 'react-redux';
import { normalizeUnifiedFavourites } from '../../../base/observables';
import { favoritesSelector } from '../../../base/preferences';
import { NO_ASSETS } from '../../markets';

import { useOfferedAssets } from '../engine/recents';

/** The watchlist's entries. An equity and its tokenized twin are one, whichever was starred first. */
export function useWatchedAssets({ enabled = true } = {}) {
  const favourites = useSelector(favoritesSelector);
  const offered = useOfferedAssets(enabled ? favourites : NO_ASSETS);
  return { ...offered, assets: normalizeUnifiedFavourites(offered.assets) };
}
