/*
 * Shows the quote for a token trade and lets the customer order it. useReview gathers quote, token
 * and order action; the screen draws them, with Details or NoQuote as its body. The quote is asked
 * for once no earlier order is unsettled, and then has a limited life. A press goes through
 * confirm to submit, which hands the prepared order and its expiry to usePlaceDexOrder. The
 * outcome comes back by two ways: a callback that replaces the flow on success, and order.state,
 * which drives the texts, the button and the view for an unknown outcome.
 */
import { useIsDense } from '@frontend/design-system-core';
import {
  Actions,
  Container,
  Divider,
  ErrorNotice,
  FailureMessage,
  Layout,
  MainAction,
  Screen,
  Text,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import {
  type DexQuote,
  type DexToken,
  useDexConversionRate,
  useDexQuoteQuery,
  useDexTokenById,
} from '@frontend/dex-trading';
import { useAssetFormatter, usePriceFormatter } from '@frontend/formatting-core';
import { useHasPassed, useLeaveGuard } from '@frontend/hooks';
import { failureText } from '@frontend/monorepo-intl-legacy';
import { toBackendTime } from '@frontend/zweb-request';
import { useRef } from 'react';
import { replaceFlow, useRouteParams, useStackNavigation } from '../../../base/navigation';
import { useDisplayCurrency } from '../../../markets/markets';
import { ExpiredQuoteButton, useCustomerCheck, useRefusalCheck } from '../../trade';
import { FieldRow } from '../../transactions';

import { DexTokenIcon } from '../DexTokenIcon';
import { prepareDexTradeExecution } from '../define/prepareDexTradeExecution';
import { useTranslation } from '../texts';
import { useTokenQuantityFormatter } from '../useTokenQuantityFormatter';
import { useEnterWallet } from '../wallet/useEnterWallet';
import { openDexOrders } from './openDexOrders';
import { toFailureKey } from './orderFailures';
import type { DexReviewParams } from './params';
import { useHasSettledEarlierDexOrder } from './useHasSettledEarlierDexOrder';
import { usePlaceDexOrder } from './usePlaceDexOrder';

/**
 * What toFailureKey gives for an error of type 'User Locked', by the table in orderFailures.ts.
 * useReview compares with this string, so the reason there and the key here have to change
 * together.
 */
const BARRED = 'DEX.REVIEW.FAILED.barred';

/** The quote's times are those of the service's clock, so its life is counted from its arrival. */
const getLifetime = ({ createdAt, expiresAt }: DexQuote) =>
  Date.parse(expiresAt) - Date.parse(createdAt);

/**
 * A purchase goes from money to tokens and a sale the other way, so tradeType decides which end of
 * the quote is which. The estimated end bears the ≈: the tokens of a purchase, the money of a
 * sale.
 */
function Details({ quote, token, tradeType }: DetailsProps) {
  const { t } = useTranslation();
  const isDense = useIsDense();
  const isBuy = tradeType === 'buy';
  const { symbol, blockchain } = token;
  const displayCurrency = useDisplayCurrency();
  const formatMoney = useAssetFormatter('USDC', { decimals: 2 });
  // To the last digit: all of a balance must not be told as more than that.
  const formatExact = useAssetFormatter('USDC', { decimals: 'asset' });
  const moneyText = isBuy ? formatExact(quote.fromAmount) : formatMoney(quote.estimatedToAmount);
  const formatPrice = usePriceFormatter(quote.displayCurrency);
  const formatTokens = useTokenQuantityFormatter(symbol);
  const formatDisplay = useAssetFormatter(displayCurrency);
  const rate = useDexConversionRate({ baseAsset: 'USD', quoteAsset: displayCurrency }).data;
  const money = isBuy ? quote.fromAmount : quote.estimatedToAmount;
  const tokens = isBuy ? quote.estimatedToAmount : quote.fromAmount;
  const tokenText = formatTokens(tokens);
  // The conversion treats the money amount as dollars. The row is left out until the rate is
  // there; at a rate of 0.9, a purchase for 50 would show about 45.
  const isForeign = displayCurrency !== 'USD' && rate !== undefined;
  return (
    <>
      <Layout align="center" gap={2} spacingBottom={3} spacingTop={3}>
        <DexTokenIcon size={isDense ? 32 : 56} tokenId={token.tokenId} />
        <Text
          spacingTop={isDense ? 0 : 3}
          testID="DexReviewAmount"
          textAlign="center"
          type="heading3"
        >
          {isBuy ? `≈ ${tokenText}` : tokenText}
        </Text>
        <Text textAlign="center" tone="neutral">
          {t(isBuy ? 'DEX.REVIEW.FOR' : 'DEX.REVIEW.FOR_ABOUT', { amount: moneyText })}
        </Text>
      </Layout>
      <Container horizontalPaddingSize="md" verticalPaddingSize="sm">
        <FieldRow
          label={t('DEX.REVIEW.PRICE', { asset: symbol })}
          value={formatPrice(quote.estimatedPrice)}
        />
        {quote.fees.map(({ type, amount }) => (
          <FieldRow key={type} label={t(`DEX.FEE.${type}`)} value={formatExact(amount)} />
        ))}
        <FieldRow label={t('DEX.REVIEW.NETWORK')} value={t(`DEX.NETWORK.${blockchain}`)} />
        <Divider />
        <FieldRow
          label={t(isBuy ? 'DEX.REVIEW.YOU_PAY' : 'DEX.REVIEW.YOU_GET')}
          value={isBuy ? moneyText : `≈ ${moneyText}`}
        />
        {isForeign && (
          <FieldRow
            label={t('DEX.REVIEW.IN_CURRENCY', { currency: displayCurrency })}
            value={`≈ ${formatDisplay(Number(money) * rate.baseToQuote)}`}
          />
        )}
      </Container>
    </>
  );
}

interface DetailsProps extends Pick<DexReviewParams, 'tradeType'> {
  quote: DexQuote;
  token: DexToken;
}

function useReview({ request, tradeType, inputAsset, amount }: DexReviewParams) {
  const isClear = useHasSettledEarlierDexOrder();
  // Held back until the earlier order is settled, so that no new quote starts to run out while the
  // customer is still waiting for that answer.
  const query = useDexQuoteQuery({ ...request, enabled: isClear });
  const tokenQuery = useDexTokenById(request.tokenId);
  const quote = query.data?.result;
  const token = tokenQuery.data?.token;
  // The arrival is put on the backend's clock because usePlaceDexOrder and toOrderVerdict compare
  // this time with backendNow(). A quote created at 12:00:00 that expires at 12:00:30 gets 30,000
  // ms from its arrival.
  const expiresAt = quote && toBackendTime(query.dataUpdatedAt) + getLifetime(quote);
  const isExpired = useHasPassed(expiresAt);
  // The fees of a small order can be more than it is worth.
  const bringsNothing = Number(quote?.estimatedToAmount) <= 0;
  // While there is no quote, bringsNothing is false, since Number(undefined) is NaN and NaN <= 0
  // doesn't hold; loading is thus not told as a trade eaten up by fees. Without a prepared order
  // the button is disabled and submit does nothing.
  const prepared =
    quote && token && !bringsNothing
      ? prepareDexTradeExecution({ quote, tradeType, token, inputAsset, amount })
      : undefined;
  // By the time an order has been placed, its quote may have given way to the next.
  const sent = useRef(prepared);
  const { checkRefusal } = useRefusalCheck();
  // A failure stays on this screen, where order.state tells of it; that of a barred customer also
  // sets off checkRefusal. A success carries on with the context that submit saved.
  const order = usePlaceDexOrder((outcome) => {
    if (outcome.status === 'failed' && toFailureKey(outcome.error) === BARRED) checkRefusal();
    if (outcome.status !== 'succeeded' || !sent.current) return;
    replaceFlow('DexTrade', 'SuccessSheet', {
      flow: 'Dex',
      ...sent.current.successContext,
      orderId: outcome.result.orderId,
    });
  });
  // The ref is written before the order starts, as the callback above reads it when the outcome
  // arrives. The expiry handed over belongs to the same quote as the parameters, so the check
  // before placing is about the quote that was pressed.
  function submit() {
    if (!prepared || expiresAt === undefined) return;
    sent.current = prepared;
    void order.submit({ executionParams: prepared.executionParams, expiresAt });
  }
  const canSubmit = prepared !== undefined;
  // What NoQuote reports on and retries: the quote as long as there is none, and after that the
  // token.
  const missing = quote ? tokenQuery : query;
  return { query, missing, quote, token, isExpired, bringsNothing, canSubmit, submit, order };
}

/** What will be traded, at which price, and the one button that has the wallet sign it. */
export function DexReviewScreen() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'DexTrade'>();
  const params = useRouteParams<'DexReview', 'DexTrade'>();
  const { query, missing, quote, token, isExpired, bringsNothing, canSubmit, submit, order } =
    useReview(params);
  const mayTrade = useCustomerCheck();
  const { enterWallet, isEntering } = useEnterWallet();
  const { state } = order;
  // A success still counts as busy. Otherwise the button and the way back would return for the
  // moment before replaceFlow takes the screen away.
  const isBusy = order.isBusy || state.status === 'succeeded';
  // Has to stay above the early return below: React needs the same hooks in the same order on
  // every render.
  useLeaveGuard(order);

  // Replaces the whole review, order button included, so no second order can be pressed here while
  // the first may have gone through.
  if (state.status === 'unknown') {
    return (
      <Screen header={<Screen.NavBar onBack={navigation.goBack} />} testID="DexReview">
        <UnknownOutcome
          onCheckAgain={() => void order.resume()}
          onOpenHistory={() => openDexOrders(params.request.tokenId)}
          wasAccepted={state.wasAccepted}
        />
      </Screen>
    );
  }

  const error = state.status === 'failed' ? state.error : undefined;
  const failure = error ? toFailureKey(error) : undefined;
  const told = failure && failureText(error, t(failure));
  // With a quote that brings nothing, its own text goes before the failure of an earlier press, as
  // it is what keeps the button disabled now.
  const problem = bringsNothing ? t('DEX.DEFINE.ONLY_FEES') : told;
  // Who has entered the wallet anew looks at the order again before it is signed.
  const isWalletClosed = failure === 'DEX.REVIEW.FAILED.walletClosed';
  // mayTrade comes first, so whoever it stops gets neither to the wallet nor to the order. With a
  // closed wallet the press opens the way into it and passes order.reset along; the order itself
  // takes another press.
  function confirm() {
    if (!mayTrade()) return;
    if (isWalletClosed) enterWallet(order.reset);
    else submit();
  }
  // An expired quote swaps the order button for one that fetches the next, but not while an order
  // is under way: signing can outlast the quote, and usePlaceDexOrder checks the expiry itself.
  // During a fetch the order button is disabled, as the quote on view is about to be replaced.
  return (
    <Screen
      footer={
        <Actions>
          <ErrorNotice text={isBusy ? undefined : problem} />
          {isBusy && (
            <Text accessibilityRole="alert" textAlign="center" tone="neutral" type="body3">
              {t(state.status === 'confirming' ? 'DEX.REVIEW.CONFIRMING' : 'DEX.REVIEW.PLACING')}
            </Text>
          )}
          {isExpired && !isBusy ? (
            <ExpiredQuoteButton
              isLoading={query.isFetching}
              onRefresh={() => query.refetch({ throwOnError: true })}
            />
          ) : (
            <MainAction
              disabled={!canSubmit || query.isFetching}
              loading={isBusy || isEntering}
              onPress={confirm}
              testID="SubmitDexOrder"
              text={t(`DEX.REVIEW.SUBMIT.${params.tradeType}`)}
              tone="brand"
            />
          )}
        </Actions>
      }
      header={
        <Screen.NavBar
          onBack={isBusy ? undefined : navigation.goBack}
          title={t('DEX.REVIEW.TITLE')}
        />
      }
      scrollable
      spacingHorizontal={5}
      testID="DexReview"
    >
      <Screen.ScrollView>
        <Layout gap={5} spacingBottom={5}>
          {quote && token ? (
            <Details quote={quote} token={token} tradeType={params.tradeType} />
          ) : (
            <NoQuote query={missing} />
          )}
          <Text tone="neutral" type="body3">
            {t('DEX.REVIEW.RISK')}
          </Text>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}

function NoQuote({ query }: { query: ReturnType<typeof useReview>['missing'] }) {
  const { t } = useTranslation();
  // null is an answer that holds nothing and counts as a failure. undefined is still on its way,
  // or not asked for yet, and shows the skeletons.
  const hasFailed = query.isError || query.data === null;
  if (!hasFailed) {
    return (
      <Layout align="center" aria-busy gap={3} spacingVertical={5}>
        <Text skeleton skeletonWidth={200} type="heading3" />
        <Text skeleton skeletonWidth={120} />
      </Layout>
    );
  }
  return (
    <FailureMessage
      body={t('DEX.REVIEW.NO_QUOTE.BODY')}
      isRetrying={query.isFetching}
      onRetry={() => void query.refetch()}
      title={t('DEX.REVIEW.NO_QUOTE.TITLE')}
    />
  );
}
