import { useQuery } from '@tanstack/react-query';
import { type DexQuoteRequest, shouldEnable } from '../contract';
import { dexTradingQueryKeys } from '../queryKeys';
import { fetchDexProspectiveQuote, fetchDexQuote } from '../sampleProvider';

const QUOTE_STALE_TIME_MS = 45_000;

interface QuoteArgs extends DexQuoteRequest {
  /** In milliseconds; it is not asked for again by itself without it. */
  refreshEvery?: number;
  enabled?: boolean;
}

const toRequest = (args: QuoteArgs): DexQuoteRequest => ({
  type: args.type,
  tokenId: args.tokenId,
  fundingSource: args.fundingSource,
  amount: args.amount,
  displayCurrency: args.displayCurrency,
});

const toRefetchInterval = (refreshEvery: number | undefined): number | false =>
  refreshEvery !== undefined && refreshEvery > 0 ? refreshEvery : false;

const toOptions = ({ tokenId, amount, refreshEvery, enabled }: QuoteArgs) => ({
  staleTime: QUOTE_STALE_TIME_MS,
  refetchInterval: toRefetchInterval(refreshEvery),
  enabled: tokenId !== '' && amount !== '' && shouldEnable(enabled),
});

/** What a trade would bring, for showing while the customer types. */
export const useDexProspectiveQuote = (args: QuoteArgs) =>
  useQuery({
    ...toOptions(args),
    queryKey: dexTradingQueryKeys.prospectiveQuote(toRequest(args)),
    queryFn: () => fetchDexProspectiveQuote(toRequest(args)),
  });

/** A quote that an order can be placed with: the customer confirms the figures that they have read. */
export const useDexQuoteQuery = (args: QuoteArgs) =>
  useQuery({
    ...toOptions(args),
    refetchOnReconnect: false,
    queryKey: dexTradingQueryKeys.quote(toRequest(args)),
    queryFn: () => fetchDexQuote(toRequest(args)),
  });
