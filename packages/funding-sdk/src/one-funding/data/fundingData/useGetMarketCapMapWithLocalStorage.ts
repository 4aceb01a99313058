/*
 * Supplies market cap data from local storage and asks the backend only while nothing is stored. A
 * fetched answer is written to storage, and callers get the stored copy, not the answer itself.
 */
import { useQueryResultOptimized } from '@frontend/hooks';
import { useEffect } from 'react';
import { preferred_asset_name } from '../../../core/constants';
import { useGetMarketCap } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useFundingSDKLocalStorage } from '../../context';
import type { DataOptions } from '../queryGate/useIsFundingQueriesEnabled';

/**
 * 7 days × 86,400 s × 1,000 ms.
 */
const KEPT_FOR_MS = 604_800_000;

/** The ranks only order a list, so those of last week will do. */
export function useGetMarketCapMapWithLocalStorage({ enabled = true }: DataOptions = {}) {
  const [stored, store] = useFundingSDKLocalStorage('getMarketCapMap');
  const result = useGetMarketCap({
    params: { query: { preferred_asset_name }, options: requestOptions },
    options: { enabled: enabled && stored === null },
  });
  const fetched = result.data?.data;
  useEffect(() => {
    // The effect runs again when `stored` changes; the check keeps it from writing the same answer
    // twice.
    if (fetched && !stored) store(fetched, KEPT_FOR_MS);
  }, [fetched, stored, store]);
  return useQueryResultOptimized(result, stored);
}
