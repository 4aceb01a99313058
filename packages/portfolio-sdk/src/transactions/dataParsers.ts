/*
 * Joins two queries, the raw transactions and the asset details, into one query-like result with
 * parsed data. Both exported hooks hand their parser to the same generic hook, which memoizes the
 * outcome and merges the two loading and error states.
 */
import type { AssetInfo, ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { createExtendedConsolidatedTransaction } from './createExtendedConsolidatedTransaction';
import { createTransactionsList } from './createTransactionsList';

interface QueryState<Data> {
  data: Data | undefined;
  error: Error | null;
  isLoading: boolean;
}

type AssetInfoState = QueryState<readonly AssetInfo[]>;

/** The records are there before the assets' details, and are built again with them. */
function useDataParser<Raw, Parsed>(
  parse: (quote: string, raw: Raw | undefined, assetInfo?: readonly AssetInfo[]) => Parsed,
  quote: string,
  raw: QueryState<Raw>,
  assetInfo: AssetInfoState,
) {
  // The parser is a dependency too, so it has to keep its identity, as a module-level function
  // does. An inline arrow would parse again on each render.
  const data = useMemo(
    () => parse(quote, raw.data, assetInfo.data),
    [parse, quote, raw.data, assetInfo.data],
  );
  // Data can be present while isLoading is true or error is set, when only the asset details are
  // pending or have failed.
  return {
    data,
    isLoading: raw.isLoading || assetInfo.isLoading,
    error: raw.error ?? assetInfo.error,
  };
}

export const useTransactionsListDataParser = (
  quote: string,
  transactions: QueryState<readonly ConsolidatedTransaction[]>,
  assetInfo: AssetInfoState,
) => useDataParser(createTransactionsList, quote, transactions, assetInfo);

export const useExtendedTransactionDataParser = (
  quote: string,
  transaction: QueryState<ConsolidatedTransaction>,
  assetInfo: AssetInfoState,
) => useDataParser(createExtendedConsolidatedTransaction, quote, transaction, assetInfo);
