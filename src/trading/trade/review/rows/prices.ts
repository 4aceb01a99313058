/*
 * Derives a stock's middle price from its ticker, and writes conversion rates as text. Both hooks
 * rest on the formatters and tickers of the markets module and keep no state themselves.
 */
import { useAutoConvertFormatter, useEquityTicker } from '../../../../markets/markets';

type Offers = Partial<Record<'ask' | 'bid', number | string>> & { last: number | string };

/** A closed market may have no offers. The last price then stands alone. */
export function medianPrice({ ask, bid, last }: Offers) {
  // An offer that is missing or 0 is replaced by the last price. An ask of 0, a bid of 99.1 and a
  // last price of 101.3 become 99.1, 101.3 and 101.3, so the middle one is 101.3.
  const [, middle = 0] = [ask, bid, last]
    .map((price) => Number(price) || Number(last))
    .sort((one, other) => one - other);
  return Number(middle.toFixed(2));
}

/** `symbol` is a ticker's, such as "ABC/USD". */
export function useMedianEquityPrice({ symbol, enabled }: { symbol: string; enabled?: boolean }) {
  const { data } = useEquityTicker({ ticker: symbol, enabled });
  return { price: data && medianPrice(data), isLoading: !data };
}

interface Pair {
  spendAsset: string;
  receiveAsset: string;
  priceAsset: string;
  handleAutoConvert?: boolean;
}

/** "1 ETH = 0.034 BTC". */
export function useConvertRateFormatter(pair: Pair) {
  const { spendAsset, receiveAsset, priceAsset, handleAutoConvert } = pair;
  const format = useAutoConvertFormatter(priceAsset, {
    decimals: 'price',
    disableUSDG: handleAutoConvert === false,
  });
  // The base is the asset of the pair in which the price is not written.
  const base = priceAsset === spendAsset ? receiveAsset : spendAsset;
  return (price: string | number) => `1 ${base} = ${format(price)}`;
}
