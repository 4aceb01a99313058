import { useAutoConvertFormatter, useEquityTicker } from '../../../../markets/markets';

export function medianPrice({ ask, bid, last }: Record<'ask' | 'bid' | 'last', number | string>) {
  const [, middle = 0] = [ask, bid, last].map(Number).sort((one, other) => one - other);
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
  const base = priceAsset === spendAsset ? receiveAsset : spendAsset;
  return (price: string | number) => `1 ${base} = ${format(price)}`;
}
