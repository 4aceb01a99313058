import { keepFailure } from '@frontend/hooks';
import { type AssetInfo, useGetAssetInfo } from '@frontend/zweb-internal-handlers';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { asTradeRequest } from '../request';
import { type InstantMethods, useGetInstantMethods } from './getInstantMethods';
import { type AccountBalances, useGetPortfolioDetail } from './getPortfolioDetail';
import { type PtlAssets, useGetPtlAssets } from './getPtlAssets';
import { toPaymentMethods } from './paymentMethods';

const CATALOG = asTradeRequest({ query: { include_tokenized_assets: true } });

/** The same for all who ask: screens tell the selected method by its identity. */
const methodsFrom = weakMapMemoize(
  (
    ptlAssets: PtlAssets,
    catalog: readonly AssetInfo[] | undefined,
    methods: InstantMethods | undefined,
    balances: AccountBalances | undefined,
    displayAsset: string,
    chosenBalance: string | undefined,
  ) =>
    toPaymentMethods({
      displayAsset,
      chosenBalance,
      balances: balances?.values().filter((held) => held.class !== 'bundle'),
      ptlAssets,
      catalog: catalog ?? [],
      methods: methods ?? {},
    }),
);

/**
 * All that the customer can pay with. Whatever fails takes only its own methods with it: cards and
 * banks, the stablecoins, or how much there is in the balance.
 */
export function usePaymentMethods({
  displayAsset,
  chosenBalance,
  enabled = true,
}: {
  displayAsset: string;
  /** The code of a balance that is listed even when there is nothing in it. */
  chosenBalance?: string;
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

  const isSettled = [balances, catalog, methods].every(
    (query) => query.data || keepFailure(query).isError,
  );
  const data =
    isSettled && ptlAssets.data
      ? methodsFrom(
          ptlAssets.data,
          catalog.data,
          methods.data,
          balances.data,
          displayAsset,
          chosenBalance,
        )
      : undefined;
  const isError = queries.some((query) => keepFailure(query).isError);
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
