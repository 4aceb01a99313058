/*
 * Fetches the customer's wallets and replaces the query's data with the sorted list, or undefined
 * while nothing has loaded.
 */
import { queryRequestParam } from '@frontend/app-core';
import { useListHybridWallets } from '../../../base/operations';
import { sortHybridWallets } from './walletMenu';

export function useHybridWallets() {
  const query = useListHybridWallets({ params: { query: queryRequestParam } });
  return { ...query, data: query.data && sortHybridWallets(query.data.items) };
}
