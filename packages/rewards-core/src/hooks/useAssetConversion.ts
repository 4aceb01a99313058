import { quoteSelector } from '@frontend/app-core';
import { parseDecimal } from '@frontend/formatting-core';
import { useAssetRate } from '@frontend/funding-sdk';
import { useSelector } from 'react-redux';

type Amount = number | string | undefined;

interface Conversion {
  amount: Amount;
  base: string;
  quote: string;
}

export function useAssetConversion({ amount, base, quote }: Conversion) {
  const isSame = base === quote;
  const { data, isLoading } = useAssetRate({ base, quote }, { enabled: !isSame });
  const rate = isSame ? 1 : data;
  /** Nothing while no rate is known. */
  const convertAmount = (value: Amount): number | undefined =>
    rate === undefined ? undefined : parseDecimal(value)?.mul(rate).toNumber();
  return { convertedAmount: convertAmount(amount), convertAmount, isLoading };
}

interface QuoteConversion {
  baseAsset: string;
  /** Where the customer has chosen no currency. */
  fallbackQuoteAsset?: string;
}

/** An amount comes back in the asset that it is really in, which is the one to show with it. */
export function useConvertToUserQuoteCurrency({
  baseAsset,
  fallbackQuoteAsset = 'USD',
}: QuoteConversion) {
  const quoteAsset = useSelector(quoteSelector) || fallbackQuoteAsset;
  const { convertedAmount, convertAmount } = useAssetConversion({
    amount: 1,
    base: baseAsset,
    quote: quoteAsset,
  });
  return {
    baseAsset,
    quoteAsset,
    isRateReady: convertedAmount !== undefined,
    convert(amount: number): { amount: number; asset: string } {
      const converted = convertAmount(amount);
      return converted === undefined
        ? { amount, asset: baseAsset }
        : { amount: converted, asset: quoteAsset };
    },
  };
}
