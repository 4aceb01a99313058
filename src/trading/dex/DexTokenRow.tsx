/*
 * Shows one on-chain token as a list row with its price, its change over a day and, if asked for,
 * a small chart. The row takes the figures from the token it is given; only the chart's points are
 * fetched, by useDexTokenSparkline.
 */
import type { SpacingStep } from '@frontend/design-system-core';
import { type DexToken, useDexTokenPriceHistory } from '@frontend/dex-trading';
import { usePriceFormatter } from '@frontend/formatting-core';
import { useOptionalRoute } from '../../base/navigation';
import { useDexQuoteAsset } from '../../markets/balances';
import { AssetRow, RowFigures, Sparkline, useIsAtRest } from '../../markets/markets';

export function useDexTokenSparkline({ tokenId, enabled }: { tokenId: string; enabled: boolean }) {
  const quoteAsset = useDexQuoteAsset();
  // The history is not requested until the row is at rest, which spares a request for rows that do
  // not come to rest.
  const isAtRest = useIsAtRest(tokenId);
  const { data, isPending } = useDexTokenPriceHistory(tokenId, '24H', {
    quoteAsset,
    enabled: enabled && isAtRest,
  });
  const points = data?.points ?? [];
  // A line needs two points, so a shorter history shows no chart.
  return { points, showSparkline: enabled && !isPending && points.length >= 2 };
}

interface DexTokenRowProps {
  token: DexToken;
  sparkline: boolean;
  inset: SpacingStep;
}

export function DexTokenRow({ token, sparkline, inset }: DexTokenRowProps) {
  const { tokenId, name, symbol, currency } = token;
  const openToken = useOptionalRoute('DexAsset');
  const { points, showSparkline } = useDexTokenSparkline({ tokenId, enabled: sparkline });
  // A null price becomes undefined, so the formatter has a single form of "no price" to deal with.
  const price = token.currentPrice ?? undefined;
  const figure = usePriceFormatter(currency, { like: price })(price);
  // Without an openToken the row gets no press handler. The change is given in per cent and passed
  // on as a fraction, so 5 becomes 0.05.
  return (
    <AssetRow
      asset={{ asset: symbol, asset_class: 'currency' }}
      name={name}
      onPress={openToken && (() => openToken({ tokenId }))}
      right={
        <>
          {showSparkline && <Sparkline points={points} />}
          <RowFigures change={token.change24hPct / 100} figure={figure} />
        </>
      }
      spacingHorizontal={inset}
      subtitle={symbol}
    />
  );
}
