import { useAmount } from '@frontend/amount-input';
import { toQuoteAsset, useProspectiveQuote } from '@frontend/cts-core';
import { useDebouncedValue, useIsVisible, useLatestCallback, useNow } from '@frontend/hooks';
import { Decimal } from 'decimal.js';
import {
  createContext,
  memo,
  type ReactNode,
  use,
  useDeferredValue,
  useEffect,
  useMemo,
} from 'react';
import { useDisplayCurrency } from '../../../../markets/markets';
import { atTargetPrice, toChosenTrigger } from '../../review/orderPlan';
import { type AmountEntry, fundingTypeOf, otherSide } from '../form/trade';
import type { DefineForm } from '../form/useDefineForm';
import { chooseNote, type Note } from './chooseNote';
import { useDelayedMinimumAmountFeedback } from './useDelayedMinimumAmountFeedback';

const QUOTE_DELAY_MS = 300;

interface Feedback {
  entry: AmountEntry;
  /** The amount on the side that is not typed. */
  equivalent?: string;
  note?: Note;
}

const FeedbackContext = createContext<Feedback>({ entry: { amount: '', amountAsset: 'spend' } });

export const useAmountFeedback = () => use(FeedbackContext);

/** More than there is has a price all the same, and whoever has nothing yet wants to know it. */
const hasPrice = (errors: ReturnType<DefineForm['validate']>) =>
  Object.values(errors ?? {})
    .flat()
    .every((error) => error?.name === 'MaximumValidationError');

/** Asked once the typing rests, and only for an amount that the market could trade. */
function useQuoteOf({ trade, validate, hasMarket }: DefineForm, entry: AmountEntry) {
  const { spendAsset, receiveAsset, scheduledOrderType } = trade;
  const display = useDisplayCurrency();
  const isVisible = useIsVisible();
  const hasRested = useDebouncedValue(entry.amount, QUOTE_DELAY_MS) === entry.amount;
  const isAsked = hasRested && isVisible && hasMarket && hasPrice(validate(entry));
  return useProspectiveQuote({
    scheduledOrderType,
    params:
      isAsked && spendAsset && receiveAsset
        ? {
            amount: entry.amount,
            amount_asset: entry.amountAsset,
            spend_asset: toQuoteAsset(spendAsset),
            receive_asset: toQuoteAsset(receiveAsset),
            display_asset: { asset: display, class: 'currency' },
            funding_type: fundingTypeOf(trade),
            metadata: { feature: trade.tradeType },
          }
        : undefined,
  });
}

function estimate({ amount, amountAsset }: AmountEntry, rate: Decimal | undefined) {
  if (!amount) return '0';
  if (!rate?.gt(0)) return undefined;
  return (amountAsset === 'spend' ? rate.mul(amount) : Decimal.div(amount, rate)).toFixed();
}

const targetOf = ({ trade, schedule }: DefineForm) =>
  trade.scheduledOrderType === 'custom' ? schedule.customSchedule : undefined;

/** An order that waits for a price is worth what that price makes it, not today's. */
function targetRateOf(form: DefineForm) {
  const target = targetOf(form)?.targetPrice;
  if (!target) return undefined;
  const isPerUnitSpent = target.quoteName === form.trade.receiveAsset?.asset;
  return isPerUnitSpent ? new Decimal(target.amount) : Decimal.div(1, target.amount);
}

interface Props {
  form: DefineForm;
  children: ReactNode;
}

const Checked = memo(function Checked({ form, entry, children }: Props & { entry: AmountEntry }) {
  const { trade, limits, amount } = form;
  const quote = useQuoteOf(form, entry);
  const delayed = useDelayedMinimumAmountFeedback({
    sanitizedAmount: entry.amount,
    errors: form.validate(entry),
    instantOrdersLimitsError: limits.error,
    prospectiveQuoteError: quote.data ? null : quote.error,
  });
  const note = chooseNote({
    trade,
    limits,
    entry,
    amountErrors: delayed.errorsForFeedback?.amount,
    limitsError: delayed.instantOrdersLimitsErrorForFeedback,
    quoteError: delayed.prospectiveQuoteErrorForFeedback,
  });

  // As the review will tell it, with the fee.
  const trigger = toChosenTrigger({ customSchedule: targetOf(form) }, useNow());
  const priced =
    quote.data && atTargetPrice(quote.data, { amount_asset: entry.amountAsset }, trigger);
  const quoted = priced?.[otherSide(entry.amountAsset)].amount;
  const worth = quoted ?? estimate(entry, targetRateOf(form) ?? limits.rate);
  const isCarried = entry.amountAsset !== amount.side;

  // The amount stays, and what is shown of it in the other asset goes with the price.
  const missedPrice = isCarried && worth ? amount.missedPrice : undefined;
  const followPrice = useLatestCallback(() => worth && amount.followPrice(worth));
  useEffect(() => {
    if (missedPrice) followPrice();
  }, [missedPrice, followPrice]);

  const equivalent = isCarried ? entry.amount : worth;
  return <FeedbackContext value={{ entry, equivalent, note }}>{children}</FeedbackContext>;
});

/** Checks and prices the amount after its figure is drawn, and renders only those who ask. */
export function AmountFeedback({ form, children }: Props) {
  const { amount, amountAsset } = form.amount.toEntry(useAmount(form.amount.input));
  const entry = useDeferredValue(useMemo(() => ({ amount, amountAsset }), [amount, amountAsset]));
  return (
    <Checked entry={entry} form={form}>
      {children}
    </Checked>
  );
}
