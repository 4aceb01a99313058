/*
 * Shows the current quote for review: what is taken, the fee, the rate, what is collected and
 * until when the quote holds. Continuing passes the id of the quote on as a route parameter, and
 * the later steps compare it with the quote that they get. When that quote has been replaced, they
 * send the flow EXPIRED, and this screen can then tell the customer that the amounts are new.
 * While a quote is being fetched or has failed, the button stays disabled.
 */
import { useFormattingSettings } from '@frontend/formatting-core';
import { useState } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKInfoItem } from '../../../core/types';
import { getDateTimeFormatter } from '../../../core/utils';
import { useOneFundingDepComponents } from '../../context';
import {
  Body,
  useFxRateText,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
} from '../shared';
import { useAboveBalanceNotice } from '../Withdrawal/useAboveMaximumNotice';
import { AssetConversionIconsWithAmount } from './AssetConversionIconsWithAmount';
import { useTranslation } from './texts';
import { useMoneyGramQuote } from './useMoneyGramQuote';

const PREFIX = 'OneFunding.MoneyGram.Confirmation';

export function useMoneyGramWithdrawalConfirmationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Layout, Notification, SDKGroupedInfoItems } = useOneFundingDepComponents();
  const { dateFormat } = useFormattingSettings();
  const send = useOneFundingSend();
  // Remembers the quote last accepted here, so that a different one can be recognised if the
  // customer is brought back while this state is still held.
  const [acceptedQuoteId, setAcceptedQuoteId] = useState<string>();
  const { sdkMethod, quote, isError, refetch, expiresAt, sentCurrency, total, collected, fee } =
    useMoneyGramQuote();
  const { asset = '', texts } = sdkMethod ?? {};
  const { send: sent, receive: received, fxRate } = quote ?? {};
  const aboveBalance = useAboveBalanceNotice(sdkMethod, sent?.total);
  // Without a quote the received currency is undefined and this is true, but the rate row stays
  // hidden because it needs fxRate too.
  const isConverted = sentCurrency !== received?.currencyCode;
  const isLoading = !quote;
  const rate = useFxRateText({
    base: sentCurrency,
    quote: received?.currencyCode,
    price: fxRate,
  });

  // A row that is loading is kept without its value, so the layout holds still while the quote is
  // fetched. The rate row has no loading state and appears only once there is a conversion with a
  // known rate.
  const rows: FundingSDKInfoItem[] = [
    { label: t(`${PREFIX}.ReadyIn`), value: texts?.processingTime, separatorAfter: true },
    { label: t(`${PREFIX}.Collect`), value: collected, isLoading },
    { label: t(`${PREFIX}.Fee`), value: fee, isLoading },
    { label: t(`${PREFIX}.Rate`), value: isConverted && fxRate ? rate : undefined },
    { label: t(`${PREFIX}.Total`), value: total, isLoading, separatorAfter: true },
    {
      label: t(`${PREFIX}.ValidUntil`),
      value: getDateTimeFormatter(dateFormat, 'time')(new Date(expiresAt)),
      isLoading,
    },
  ];
  // The quote may leave out all but what is sent.
  const items = rows.filter((row) => row.isLoading || row.value);
  // If A was accepted and the quote is now B, the notice shows; accepting B ends it. A renewal
  // before the first acceptance shows no notice, as nothing had been agreed to.
  const isRenewed = quote && acceptedQuoteId && quote.transactionId !== acceptedQuoteId;
  function accept(id: string) {
    setAcceptedQuoteId(id);
    send({ type: 'NEXT', routeParams: { acceptedQuoteId: id } });
  }
  return {
    ...useOneFundingScreenCommonCallbacks(),
    title: t(`${PREFIX}.Title`),
    bodyMiddleContent: (
      <Layout gap={5}>
        <AssetConversionIconsWithAmount
          amount={sent?.total ?? ''}
          isLoading={isLoading}
          primary={sentCurrency}
          secondary={received?.currencyCode ?? asset}
        />
        <SDKGroupedInfoItems sdkGroupedInfoItems={[{ groupTitle: '', items }]} />
      </Layout>
    ),
    bodyBottomContent: (
      <>
        {aboveBalance}
        {isRenewed && <Notification text={t(`${PREFIX}.Renewed`)} tone="warning" />}
        {isError && (
          <Notification
            buttonPropsList={[{ text: t('COMMON.RETRY'), onPress: () => void refetch() }]}
            text={t(`${PREFIX}.NotLoaded`)}
            tone="negative"
          />
        )}
        <Body.BottomButton
          disabled={isLoading || aboveBalance !== undefined}
          onPress={() => quote && accept(quote.transactionId)}
          text={t(`${PREFIX}.Continue`)}
        />
      </>
    ),
  };
}
