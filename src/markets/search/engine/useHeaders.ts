/*
 * Gives getHeaders its test for tokenized assets: the feature must be enabled and the store's map
 * must hold the asset under that class, so an asset absent from the map fails it.
 */
import { useSelector } from 'react-redux';
import { ptlAssetsMapSelector } from '../../../base/observables';
import { useTokenizedAssetsConfig } from '../../markets';

import { getHeaderIndexes, getHeaders, type HeadedList, type HeaderSet } from './headers';

export function useHeaders(list: HeadedList): HeaderSet {
  const ptlAssets = useSelector(ptlAssetsMapSelector);
  const { enabled } = useTokenizedAssetsConfig();
  return getHeaders(
    list,
    ({ asset }) => enabled && ptlAssets[asset]?.asset_class === 'tokenized_asset',
  );
}

export const useGetHeaderIndexes = (list: Parameters<typeof getHeaderIndexes>[0]) =>
  getHeaderIndexes(list);
