/*
 * Turns a token's query into fields for display, with fallbacks for those that must not be blank
 * while it loads or after it fails.
 */
import { useDexQuotedTokenById } from '@frontend/dex-trading';
import { usePriceFormatter } from '@frontend/formatting-core';
import { MISSING_VALUE_LABEL } from '../formats';

export interface DexAssetQuery {
  tokenId: string;
  quoteAsset: string;
  enabled: boolean;
}

export function useDexAssetPrice({ tokenId, quoteAsset, enabled }: DexAssetQuery) {
  const query = useDexQuotedTokenById(tokenId, { quoteAsset, enabled });
  const format = usePriceFormatter(quoteAsset);
  const token = query.data?.token;
  // `||` also replaces an empty symbol: 'token-moss' gives 'TOKEN-MOSS'. The name in turn falls
  // back to this symbol.
  const symbol = token?.symbol || tokenId.toUpperCase();
  // Tested by type below, not by truth, so that a price of 0 is formatted and not shown as
  // missing.
  const currentPrice = token?.currentPrice;
  return {
    symbol,
    tokenName: token?.name || symbol,
    blockchain: token?.blockchain || 'solana',
    contractAddress: token?.contractAddress,
    iconUrl: token?.iconUrl,
    currentPrice,
    change24hPct: token?.change24hPct,
    currentPriceLabel:
      typeof currentPrice === 'number' ? format(currentPrice) : MISSING_VALUE_LABEL,
    isLoadingTokenData: query.isLoading,
    isTokenError: query.isError,
  };
}
