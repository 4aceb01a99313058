import { isEqualAsset } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import { useDispatch, useSelector } from 'react-redux';
import { useTriggerHapticFeedback } from '../../markets';
import {
  addFavourite,
  favoritesSelector,
  removeFavourite,
  type StateWithPreferences,
} from '../../preferences/preferencesSlice';

/** Whether an asset is on the watchlist, and the way to change that. */
export function useFavourite({ asset, asset_class }: AssetReference) {
  const dispatch = useDispatch();
  const playHaptic = useTriggerHapticFeedback();
  // An entry of a list brings its market data along, which must not be stored.
  const reference = { asset, asset_class };
  const isFavourite = useSelector((state: StateWithPreferences) =>
    favoritesSelector(state).some((favourite) => isEqualAsset(favourite, reference)),
  );

  function toggleFavourite() {
    playHaptic('selection');
    dispatch(isFavourite ? removeFavourite(reference) : addFavourite(reference));
  }
  return { isFavourite, toggleFavourite };
}
