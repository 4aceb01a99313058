/*
 * Wraps the requests for the top tokens and for a token's price history, so that both take the
 * quote currency and the enabled switch in the same way.
 */
import {
  useGetV1ConsumerDexTokensTokenIdPriceHistory,
  useGetV1ConsumerDexTopTokens,
} from '@frontend/zweb-internal-handlers';

/**
 * For one minute an answer counts as fresh, and a screen mounted again reuses it.
 */
const STALE_TIME_MS = 60_000;

interface TokenQueryOptions {
  quoteAsset: string;
  enabled: boolean;
}

export const useDexTopTokens = ({ quoteAsset, enabled }: TokenQueryOptions) =>
  useGetV1ConsumerDexTopTokens({
    params: { query: { quoteCurrency: quoteAsset } },
    options: { enabled, staleTime: STALE_TIME_MS },
  });

export const useDexTokenPriceHistory = (
  tokenId: string,
  interval: string,
  { quoteAsset, enabled }: TokenQueryOptions,
) =>
  useGetV1ConsumerDexTokensTokenIdPriceHistory({
    params: { path: { tokenId }, query: { interval, quoteCurrency: quoteAsset } },
    options: { enabled, staleTime: STALE_TIME_MS },
  });
