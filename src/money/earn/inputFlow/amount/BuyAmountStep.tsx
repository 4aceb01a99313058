/*
 * Lets the user type a sum of money that buys the strategy's asset before it is allocated. The
 * typed text is debounced, then priced by a quote; the quote gives both the amount that would be
 * bought and a corrected minimum. Limits, money tied up by loans and the room under the strategy's
 * cap are checked against those figures on each render, and one note tells the first thing that
 * stands in the way. A passing amount goes into the flow's draft, and only then does the stack
 * move on to the review.
 */
import { AmountKeypad, sanitizeAmount, useAmount, useShake } from '@frontend/amount-input';
import { useFreeOfLoans } from '@frontend/consumer-loans';
import {
  Actions,
  Card,
  Layout,
  ListItem,
  QueryState,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { getRoomUnderCap, useGetSingleAssetInfo } from '@frontend/earn-sdk';
import { useAssetFormatter, useLimitFormatters } from '@frontend/formatting-core';
import { useDebouncedValue } from '@frontend/hooks';
import { Decimal } from 'decimal.js';
import { useStackNavigation } from '../../../../base/navigation';
import { getMaxAssetDecimals } from '../../../../markets/markets';
import {
  asCurrency,
  defineViewTexts,
  FigureSkeleton,
  PaymentMethodIcon,
  useDefaultPaymentMethod,
  useOrderAmount,
  useOrderInput,
  usePaymentMethodName,
  useSelectPaymentMethod,
} from '../../../../trading/trade';

import { getBuyAndEarnMinInSpend, raiseToQuotedPrice } from '../buyAndEarn/getBuyAndEarnMinInSpend';
import { useBuyAndEarnPtlBounds } from '../buyAndEarn/useBuyAndEarnPtlBounds';
import { useBuyAndEarnQuote } from '../buyAndEarn/useBuyAndEarnQuote';
import { useSpendCurrency } from '../buyAndEarn/useSpendCurrency';
import { useEarnFlow } from '../EarnFlowContext';
import { useTranslation } from '../texts';
import { useAmountTexts } from '../useAmountTexts';
import { AmountField } from './AmountField';
import { EarnConfirmAmountButton } from './EarnConfirmAmountButton';

/**
 * Each change of the text restarts this wait, so a quote is asked for once the typing rests and
 * not for every key.
 */
const TYPING_PAUSE_MS = 400;

/** What may be paid, so that enough is bought for the strategy to take it. */
function useSpendLimits(spendCurrency: string) {
  const { asset, strategy } = useEarnFlow();
  // Bounds of the purchase itself, in both units: `min` and `max` in what is spent,
  // `min_in_receive` in what is bought.
  const limits = useBuyAndEarnPtlBounds({ asset, enabled: true });
  const bounds = limits.data;
  const { data: info } = useGetSingleAssetInfo({ asset: spendCurrency });
  const decimals = getMaxAssetDecimals(info, 'funding');
  // The stricter of two minimums, both in the bought asset: with a `user_min` of 10 and a
  // `min_in_receive` of 12 it is 12. Without bounds it stays undefined, and no minimum in money
  // can be worked out from it.
  const least = bounds && Decimal.max(strategy.user_min ?? 0, bounds.min_in_receive).toNumber();
  const minimum = getBuyAndEarnMinInSpend({
    effectiveMinInReceive: least ?? null,
    ptlMinSpend: bounds?.min ?? '',
    ptlMinReceive: bounds?.min_in_receive ?? '',
    spendFundingDecimals: decimals,
  });
  // A refetch that fails while older bounds are still there offers no retry, since those bounds go
  // on being used.
  return {
    minimum: minimum ?? undefined,
    maximum: bounds?.max,
    decimals,
    retry: limits.isError && !bounds ? limits.refetch : undefined,
  };
}

/** An amount of money that buys the strategy's asset first. */
export function BuyAmountStep() {
  const { t } = useTranslation();
  const define = defineViewTexts.useTranslation();
  const navigation = useStackNavigation<'EarnAmountInputFlow'>();
  const { asset, strategy, allocation, draft, setDraft } = useEarnFlow();
  const shake = useShake();
  // Called for its effect alone: the method it settles on comes back through the quote hook below
  // as `selectedPaymentMethod`.
  useDefaultPaymentMethod({ buying: asset });
  const { selectablePaymentMethods } = useSelectPaymentMethod();

  const spendCurrency = useSpendCurrency(asset);
  const money = asCurrency(spendCurrency);
  // Starts from the spend saved in the draft, so coming back from the review finds the sum that
  // was typed.
  const input = useOrderInput(money, useOrderAmount({ amount: draft.spend }));
  const amount = sanitizeAmount(useAmount(input));
  // Lags behind `amount` by the pause. Comparing the two tells whether the quote belongs to what
  // is on the screen.
  const settled = useDebouncedValue(amount, TYPING_PAUSE_MS);
  const { maximum, decimals, ...limits } = useSpendLimits(spendCurrency);
  // Before anything is typed, the least is priced, to tell how much it comes to with its fee.
  const spendAmount = settled || limits.minimum || '';
  // Stays off until there is something to price: with an empty field that means until the limits
  // have brought a minimum.
  const purchase = useBuyAndEarnQuote({ asset, spendAmount, enabled: spendAmount !== '' });
  const { quote, selectedPaymentMethod: method } = purchase;
  // The limits give a first minimum, and the quoted pair of spend and receive lets it be raised to
  // what the real price asks for. A missing minimum passes through as undefined, which keeps the
  // review closed.
  const minimum =
    limits.minimum &&
    raiseToQuotedPrice({
      minimum: limits.minimum,
      userMin: strategy.user_min,
      spend: quote.data?.spend.amount,
      receive: quote.data?.receive.amount,
      decimals,
    });
  // Asked only when a balance pays, as loans hold back balances and not cards or other methods.
  // Otherwise `free` is expected to be undefined and the check below is skipped.
  const free = useFreeOfLoans({
    spendAsset: money,
    receiveAsset: asCurrency(asset),
    enabled: method?.type === 'balance',
  });
  const { formatMinimum, formatMaximum } = useLimitFormatters(spendCurrency);
  const formatFree = useAssetFormatter(spendCurrency, { rounding: 'down', isOwn: true });
  const { formatNative } = useAmountTexts(asset);
  const methodName = usePaymentMethodName(method);
  // With 50 priced and 500 just typed, `settled` is still 50, so this is undefined until the pause
  // is over; the amount for 50 is never shown for 500. It is undefined for an empty field too,
  // though the minimum is being priced then.
  const bought = amount !== '' && settled === amount ? quote.data?.receive.amount : undefined;

  // An empty field counts as 0, which is neither too little nor an error, so the note then only
  // tells the minimum.
  const spend = new Decimal(amount || 0);
  const isTooLittle = !spend.isZero() && minimum !== undefined && spend.lt(minimum);
  const isTooMuch = maximum !== undefined && spend.gt(maximum);
  const isHeldByLoans = free !== undefined && spend.gt(free);
  // It would be bought, and then not taken.
  const isOverCap = Boolean(bought && getRoomUnderCap(strategy, allocation)?.lt(bought));
  const isRefused = isTooLittle || isTooMuch || isHeldByLoans || isOverCap;
  // A failed price is offered again only for a sum that passes the other checks. For a refused sum
  // the note already names the reason, and another price would not remove it.
  const retryPrice =
    amount !== '' && quote.isError && !bought && !isRefused ? quote.refetch : undefined;
  // The limits go first: without them there is no minimum, and a new price alone would not open
  // the review.
  const retry = limits.retry ?? retryPrice;
  // Needs a method, a price for exactly this sum and known limits. While any of them is still
  // loading the button is off, though no error is shown.
  const canReview = method && bought && minimum !== undefined && !isRefused;

  // The order of the checks decides which reason is told when several apply. A maximum of 0 comes
  // first, as naming "0" as the most that can be paid would help nobody.
  function tell() {
    if (isTooMuch && Number(maximum) === 0) return t('EARN_INPUT_FLOW.INPUT.NOTHING_LEFT');
    if (isTooMuch)
      return t('EARN_INPUT_FLOW.INPUT.BUY_TOO_MUCH', { amount: formatMaximum(maximum) });
    if (isHeldByLoans)
      return define.t('PTL.INPUT.ERRORS.SECURES_LOANS', {
        amount: formatFree(free),
        context: free === 0 ? 'none' : undefined,
      });
    if (isOverCap) return t('EARN_INPUT_FLOW.ERROR.USER_CAP_OVERFLOW');
    if (retry) return t(`EARN_INPUT_FLOW.INPUT.${limits.retry ? 'NO_LIMITS' : 'NO_PRICE'}`);
    // A space instead of nothing, so that the note stays a line of text while the limits load.
    if (minimum === undefined) return ' ';
    // Serves twice: as a neutral hint while the sum is fine or empty, and as the error when
    // `isTooLittle` holds. Only the tone, set by `isNoteError`, differs.
    return t('EARN_INPUT_FLOW.INPUT.TOO_LITTLE', { amount: formatMinimum(minimum) });
  }
  function review() {
    // Besides guarding the call, this narrows `bought` to a real amount for the draft.
    if (!canReview) return;
    // Keeps both sides: what the quote says will be bought, and the money exactly as it was typed.
    setDraft({ nativeAmount: bought, spend: { ...money, amount } });
    navigation.navigate('EarnReview');
  }
  // Before it is known what pays, ¥5,000 could be typed that go on as $5,000.
  return (
    <QueryState
      name="earn-buy"
      query={selectablePaymentMethods}
      size="screen"
      skeleton={<FigureSkeleton />}
    >
      {() => (
        <>
          <AmountField
            asset={spendCurrency}
            equivalent={bought ? `≈ ${formatNative(bought)}` : asset}
            input={input}
            isNoteError={isRefused || retry !== undefined}
            note={tell()}
            shake={shake}
          >
            {retry && <TextLink onPress={() => void retry()} text={t('COMMON.RETRY')} />}
          </AmountField>
          <Layout spacingHorizontal={5}>
            <Card paddingSize="none">
              <ListItem
                icon={method && <PaymentMethodIcon method={method} />}
                onPress={() => navigation.navigate('EarnPaymentMethodPanel', { buying: asset })}
                showNavigationHint
                spacingHorizontal={5}
              >
                <ListItem.Left>
                  <ListItem.SecondaryLabel>
                    {t('EARN_INPUT_FLOW.INPUT.PAY_WITH')}
                  </ListItem.SecondaryLabel>
                  <ListItem.LeftPrimaryLabel>
                    {methodName ?? t('EARN_INPUT_FLOW.INPUT.CHOOSE_METHOD')}
                  </ListItem.LeftPrimaryLabel>
                </ListItem.Left>
              </ListItem>
            </Card>
          </Layout>
          <AmountKeypad
            input={input}
            maxDecimals={decimals}
            onRefused={shake.runFailAnimation}
            variant="fullScreen"
          />
          <Actions>
            <EarnConfirmAmountButton disabled={!canReview} onConfirm={review} />
          </Actions>
        </>
      )}
    </QueryState>
  );
}
