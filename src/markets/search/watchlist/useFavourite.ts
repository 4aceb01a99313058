import type { AssetReference } from '@frontend/trading-utils';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { areEquivalentUnifiedFavourites } from '../../../base/observables';
import {
  addFavourite,
  favoritesSelector,
  removeFavourite,
  type StateWithPreferences,
} from '../../../base/preferences';
import { useTriggerHapticFeedback } from '../../markets';

/** Takes an asset off the watchlist, and with it an equity's tokenized twin or the other way round. */
export function useRemoveFavourite() {
  const dispatch = useDispatch();
  const store = useStore<StateWithPreferences>();
  return (removed: AssetReference) => {
    for (const favourite of favoritesSelector(store.getState())) {
      if (areEquivalentUnifiedFavourites(favourite, removed)) dispatch(removeFavourite(favourite));
    }
  };
}

/** Whether an asset is on the watchlist, and the way to change that. */
export function useFavourite({ asset, asset_class }: AssetReference) {
  const dispatch = useDispatch();
  const playHaptic = useTriggerHapticFeedback();
  const remove = useRemoveFavourite();
  // An entry of a list brings its market data along, which must not be stored.
  const reference = { asset, asset_class };
  const isFavourite = useSelector((state: StateWithPreferences) =>
    favoritesSelector(state).some((each) => areEquivalentUnifiedFavourites(each, reference)),
  );

  function toggleFavourite() {
    playHaptic('selection');
    if (isFavourite) remove(reference);
    else dispatch(addFavourite(reference));
  }
  return { isFavourite, toggleFavourite };
}
