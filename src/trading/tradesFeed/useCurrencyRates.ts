/*
 * Asks for the rates that lead from the currencies of the markets to the customer's own, and
 * passes on the data, the loading state and a way to retry.
 */
import { keepFailure } from '@frontend/hooks';
import { useGetAssetsRates } from '@frontend/zweb-internal-handlers';

const currency = (name: string) => ({ name, class: 'currency' });

/** What turns the costs of a feed's trades into the customer's currency. */
export function useCurrencyRates({
  quotes,
  symbols,
  selectedAssetBase,
  quoteCurrency,
}: {
  quotes: readonly string[];
  symbols: readonly string[];
  selectedAssetBase: string;
  quoteCurrency: string;
}) {
  // Each pair has the trade's currency as its base, so a cost is multiplied by the rate, not
  // divided. Without symbols there is nothing to convert, and the request stays off.
  const rates = useGetAssetsRates({
    params: {
      query: {
        pairs: quotes
          .filter((quote) => quote !== quoteCurrency)
          .map((quote) => ({ base: currency(quote), quote: currency(quoteCurrency) })),
        base: [currency(selectedAssetBase)],
        quote: [currency(quoteCurrency)],
        preferred_asset_name: 'new',
      },
    },
    options: { enabled: symbols.length > 0 },
  });
  const query = keepFailure(rates);
  return {
    currencyRates: query.data,
    isCurrencyRatesLoading: query.isLoading,
    /** Set while they can't be loaded. */
    retry: query.isError ? query.refetch : undefined,
  };
}
