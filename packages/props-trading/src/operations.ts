/*
 * Binds two shared query declarations as 'stable' and exports the call, cache keys, query options
 * and hook of each for this package.
 */
import * as shared from '@frontend/zweb-internal-handlers';

export const {
  listAscendoAccounts,
  listAscendoAccountsCacheKeys,
  createListAscendoAccountsQueryOptions,
  useListAscendoAccounts,
} = shared.bindQuery(shared.listAscendoAccounts.declaration, 'stable');

export const {
  getAllExternalMarkets,
  getAllExternalMarketsCacheKeys,
  createGetAllExternalMarketsQueryOptions,
  useGetAllExternalMarkets,
} = shared.bindQuery(shared.getAllExternalMarkets.declaration, 'stable');
