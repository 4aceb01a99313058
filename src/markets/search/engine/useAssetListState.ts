import { useMarketListsFailure } from '@frontend/formatting-core';
import { useDispatch, useSelector } from 'react-redux';
import { assetsLoadedSelector, loadAssets } from '../../../base/appLoading';
import type { TabList } from './sections';

/** The state of the list that tells of each coin and currency what it is. */
export function useAssetListState(): Omit<TabList, 'assets'> {
  const isLoaded = useSelector(assetsLoadedSelector);
  const lists = useMarketListsFailure();
  const dispatch = useDispatch();
  function retry() {
    lists.retry();
    dispatch(loadAssets());
  }
  if (isLoaded) return {};
  return lists.isFailing ? { retry } : { isLoading: true };
}
