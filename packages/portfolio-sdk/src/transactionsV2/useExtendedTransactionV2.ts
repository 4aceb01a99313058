import { queryRequestParam } from '@frontend/app-core';
import type { ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import { REQUEST_X_HEADER_SDK_INITIATOR } from '../initiator';
import { useGetPortfolioTransactionIdV2 } from '../operations';
import { useExtendedTransactionDataParser } from '../transactions/dataParsers';
import { useSdkAssetInfo } from './useSdkAssetInfo';

/** What an id names: the transaction itself, or the quote of the instant order that made it. */
export type TransactionRefIdType = 'ref_id' | 'simple_order_quote_v2';

interface ExtendedTransactionArgs {
  params: {
    id: string;
    refIdType?: TransactionRefIdType;
    /** The name of the currency in which the record is valued. */
    quote: string;
    /** Stands in until the whole record has arrived. */
    initialTransaction?: ConsolidatedTransaction;
  };
  options?: { enabled?: boolean; staleTime?: number; refetchInterval?: number | false };
}

export function useExtendedTransactionV2({ params, options }: ExtendedTransactionArgs) {
  const { id, refIdType = 'ref_id', quote } = params;
  return useGetPortfolioTransactionIdV2({
    params: {
      path: { id },
      query: {
        ...queryRequestParam,
        ref_id_type: refIdType,
        quote: { asset: quote, class: 'currency' },
      },
      options: { headers: REQUEST_X_HEADER_SDK_INITIATOR },
    },
    options,
  });
}

/** One transaction, as its receipt shows it. */
export function useExtendedTransactionV2Data({ params, options = {} }: ExtendedTransactionArgs) {
  const assetInfo = useSdkAssetInfo(options.enabled);
  const { data, isLoading, error, ...state } = useExtendedTransactionV2({ params, options });
  const raw = { data: data?.transaction ?? params.initialTransaction, isLoading, error };
  return { ...useExtendedTransactionDataParser(params.quote, raw, assetInfo), ...state };
}
