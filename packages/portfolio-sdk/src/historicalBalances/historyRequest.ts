import { queryRequestParam } from '@frontend/app-core';
import { REQUEST_X_HEADER_SDK_INITIATOR } from '../initiator';
import type { getHistoricalAccountBalances } from '../operations';
import { type AssetCategory, getPnlTypesFromAssetCategories } from '../utils/assetCategories';

export type HistoricalBalancesAnswer = Awaited<ReturnType<typeof getHistoricalAccountBalances>>;

/** Number of points of a history, where the caller asks for no other. */
export const HISTORICAL_BALANCES_DATA_RESOLUTION = 100;

interface HistoryRequest {
  /** In seconds since the epoch; null asks for the whole history. */
  startDate: string | null;
  quote: string;
  assetCategories: readonly AssetCategory[];
  accountId: string | undefined;
  resolution?: number;
  interval?: number;
}

export const createHistoryRequest = ({
  startDate,
  quote,
  assetCategories,
  accountId,
  resolution = HISTORICAL_BALANCES_DATA_RESOLUTION,
  interval,
}: HistoryRequest) => ({
  query: {
    ...queryRequestParam,
    include_total: false,
    start_date: startDate,
    quote,
    selected_asset_categories: assetCategories,
    selected_account_pnl_types: getPnlTypesFromAssetCategories(assetCategories),
    resolution,
    // Present even when empty: the account in use is then added to the request, not to its key.
    account_id: accountId,
    ...(interval !== undefined && { interval }),
  },
  options: { headers: REQUEST_X_HEADER_SDK_INITIATOR },
});
