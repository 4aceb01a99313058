import { hasFailed } from '@frontend/hooks';
import { useGetAssetInfo } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { asTradeRequest } from '../request';
import { useGetInstantMethods } from './getInstantMethods';
import { useGetPortfolioDetail } from './getPortfolioDetail';
import { useGetPtlAssets } from './getPtlAssets';
import { toPaymentMethods } from './paymentMethods';

const CATALOG = asTradeRequest({ query: { include_tokenized_assets: true } });

/**
 * All that the customer can pay with. Whatever fails takes only its own methods with it: cards and
 * banks, the stablecoins, or how much there is in the balance.
 */
export function usePaymentMethods({
  displayAsset,
  enabled = true,
}: {
  displayAsset: string;
  enabled?: boolean;
}) {
  const options = { enabled };
  const balances = useGetPortfolioDetail({
    params: { query: { quote: { asset: displayAsset, class: 'currency' } } },
    options: { enabled, trimAccountBalances: true },
  });
  const ptlAssets = useGetPtlAssets({ options });
  const catalog = useGetAssetInfo({ params: CATALOG, options });
  const methods = useGetInstantMethods({ options });
  const queries = [balances, ptlAssets, catalog, methods];

  const isSettled = [balances, catalog, methods].every((query) => query.data || hasFailed(query));
  // Screens tell the selected method by its identity.
  const data = useMemo(
    () =>
      isSettled && ptlAssets.data
        ? toPaymentMethods({
            displayAsset,
            balances: balances.data?.values().filter((held) => held.class !== 'bundle'),
            ptlAssets: ptlAssets.data,
            catalog: catalog.data ?? [],
            methods: methods.data ?? {},
          })
        : undefined,
    [isSettled, displayAsset, balances.data, ptlAssets.data, catalog.data, methods.data],
  );
  const isError = queries.some(hasFailed);
  return {
    data,
    /** For whatever can't go on without knowing how much there is. */
    balances,
    error: queries.find((query) => query.error)?.error ?? null,
    isError,
    isPending: !data && !isError,
    isLoading: queries.some((query) => query.isLoading),
    isFetching: queries.some((query) => query.isFetching),
    refetch: () =>
      Promise.all(queries.filter(({ data }) => data === undefined).map((query) => query.refetch())),
  };
}
