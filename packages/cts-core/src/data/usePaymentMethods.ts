import { useGetAssetInfo } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { asTradeRequest } from '../request';
import { useGetInstantMethods } from './getInstantMethods';
import { useGetPortfolioDetail } from './getPortfolioDetail';
import { useGetPtlAssets } from './getPtlAssets';
import { toPaymentMethods } from './paymentMethods';

const CATALOG = asTradeRequest({ query: { include_tokenized_assets: true } });

/** All that the customer can pay with. While cards and banks are unknown, the balances remain. */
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

  const areMethodsPending = methods.isPending;
  // Screens tell the selected method by its identity.
  const data = useMemo(
    () =>
      balances.data && ptlAssets.data && catalog.data && !areMethodsPending
        ? toPaymentMethods({
            displayAsset,
            balances: balances.data.values().filter((held) => held.class !== 'bundle'),
            ptlAssets: ptlAssets.data,
            catalog: catalog.data,
            methods: methods.data ?? {},
          })
        : undefined,
    [displayAsset, balances.data, ptlAssets.data, catalog.data, methods.data, areMethodsPending],
  );
  const error = queries.find((query) => query.error)?.error ?? null;
  return {
    data,
    error,
    isError: error !== null,
    isPending: !data && !error,
    isLoading: queries.some((query) => query.isLoading),
    isFetching: queries.some((query) => query.isFetching),
    refetch: () => Promise.all(queries.map((query) => query.refetch())),
  };
}
