import { useLatestDefinedValue } from '@frontend/hooks';
import { toBackendTime } from '@frontend/zweb-request';
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { AmountFormatPreset, MONEYGRAM_QUOTE_EXPIRY_TIME_MS } from '../../../core/constants';
import {
  buildMoneyGramQuotePayload,
  getDefaultMoneyGramConfig,
  getPickupCountryCode,
} from '../../../core/utils';
import { useReadProfile } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import {
  useFundingSDKFormatAmountFn,
  useFundingSDKState,
  useFundingSelectedSDKMethod,
  useOneFundingRouteParams,
} from '../../context';
import { createFetchMoneyGramQuoteOptions } from '../../data/fxRate/moneyGramOptions';
import { useFxBaseCurrency } from '../../data/fxRate/useFxBaseCurrency';
import { useOneFundingSend } from '../shared';

/** The quote for the current amount, renewed as it expires for as long as a screen shows it. */
export function useMoneyGramQuote() {
  const sdkMethod = useLatestDefinedValue(useFundingSelectedSDKMethod());
  const [amount = ''] = useFundingSDKState('inputAmount');
  const profile = useReadProfile({ params: { options: requestOptions } });
  const formatAmountFn = useFundingSDKFormatAmountFn();
  const { asset = '', name = '', calculatedFees } = sdkMethod ?? {};
  const config = getDefaultMoneyGramConfig({
    countryCode: (sdkMethod && getPickupCountryCode(sdkMethod)) ?? '',
    receiveCurrency: asset,
    state: profile.data?.province?.name,
  });
  const options = createFetchMoneyGramQuoteOptions(
    buildMoneyGramQuotePayload(asset, name, amount, config),
  );
  const { data, dataUpdatedAt, isFetching, isError, refetch } = useQuery({
    ...options,
    enabled: Boolean(asset && name && amount) && !profile.isPending,
    refetchInterval: ({ state }) =>
      state.status === 'success' &&
      Math.max(1000, state.dataUpdatedAt + MONEYGRAM_QUOTE_EXPIRY_TIME_MS - Date.now()),
    // A quote is good for one withdrawal: the next flow needs its own.
    gcTime: 0,
  });

  const expiresAt = toBackendTime(dataUpdatedAt) + MONEYGRAM_QUOTE_EXPIRY_TIME_MS;
  const format = (figure: string | undefined, currency: string) =>
    figure &&
    formatAmountFn(figure, currency, AmountFormatPreset['$1,500.00 | 0.20020 ETH'], 'full')
      .formattedAmountWithAsset;
  // Money leaves in the currency that it is held in, where the quote names none.
  const heldIn = useFxBaseCurrency(asset) ?? asset;
  const sentCurrency = data?.send.currencyCode ?? heldIn;
  // What the quote leaves out is as the amount screen told it.
  const { receive } = data ?? {};
  const arriving = receive?.amount ?? calculatedFees?.data?.netAmount;
  const fee = receive?.fee ?? calculatedFees?.data?.feeAmount;
  return {
    sdkMethod,
    quote: isFetching || isError ? undefined : data,
    isError: isError && !isFetching,
    refetch,
    expiresAt,
    sentCurrency,
    total: data && format(data.send.total, sentCurrency),
    arriving,
    collected: data && format(arriving, data.receive.currencyCode),
    fee: data && format(fee, data.receive.currencyCode),
  };
}

/** For the steps after the review: the quote that was accepted there, until it is renewed or lost. */
export function useAcceptedMoneyGramQuote() {
  const { acceptedQuoteId } = useOneFundingRouteParams();
  const { quote, isError, ...rest } = useMoneyGramQuote();
  const hasLapsed = isError || (quote !== undefined && quote.transactionId !== acceptedQuoteId);
  return { ...rest, acceptedQuoteId, hasLapsed, quote: hasLapsed ? undefined : quote };
}

export function useReviewAnew(isDue: boolean): void {
  const send = useOneFundingSend();
  useEffect(() => {
    if (isDue) send({ type: 'EXPIRED' });
  }, [isDue, send]);
}
