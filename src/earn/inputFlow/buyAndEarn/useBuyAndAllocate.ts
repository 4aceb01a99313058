/*
 * Joins an instant purchase and a move into a vault into one run. The quote for the spent amount
 * gives both the price and, as boughtAmount, what the second step allocates. Both actions are
 * handed out along with run, so that a screen can follow, resume or retry each of them. It has to
 * be used inside an EarnFlowProvider, from which useHybridMove takes the mode and the strategy.
 */
import { flows, type PaymentData } from '@frontend/cts-core';
import { inTwoSteps } from '@frontend/money-action';
import { useState } from 'react';
import { useDisplayCurrency } from '../../../markets';
import { currencyOf } from '../../../trade/payment/methods';
import { usePaymentData } from '../../../trade/payment/paymentData';
import { useSelectPaymentMethod } from '../../../trade/payment/useSelectPaymentMethod';
import { useHybridMove } from '../hybrid/useHybridMove';

const { useInstantOrderExecution } = flows.instant.instantOrderExecution;
const FROM_BALANCE: PaymentData = { funding_type: 'balance' };

const toCurrency = (asset: string) => ({ asset, class: 'currency' });

/** Buys the asset, and puts what was bought to earn. Called again, it repeats only what failed. */
export function useBuyAndAllocate({ asset, spendAmount }: { asset: string; spendAmount: string }) {
  const displayCurrency = useDisplayCurrency();
  // A purchase that spends all of a balance takes it off the list while it is still under way.
  const [method] = useState(useSelectPaymentMethod().selectedPaymentMethod);
  // With no payment method the display currency is spent, and the quote is asked for with the
  // balance as its funding.
  const spendCurrency = method ? currencyOf(method) : displayCurrency;
  const { quote, execute } = useInstantOrderExecution({
    funding_type: method?.type ?? 'balance',
    display_asset: toCurrency(displayCurrency),
    amount_asset: 'spend',
    amount: spendAmount,
    spend_asset: toCurrency(spendCurrency),
    receive_asset: toCurrency(asset),
  });
  const getPaymentData = usePaymentData(
    method,
    spendAmount,
    { asset: spendCurrency },
    {
      isInstant: true,
    },
  );
  // No quoteId goes in, as the purchase has already paid for the asset. A failure is therefore not
  // looked up as a conversion, and needsNewQuote stays false.
  const allocation = useHybridMove({});
  const boughtAmount = quote.data?.receive.amount;

  // The same execution as `execute`, but with a submit that collects the payment data itself, at
  // the moment of buying.
  const purchase = {
    getState: execute.getState,
    async submit() {
      // Where the method yields no payment data, the balance pays.
      const payment = (await getPaymentData()) ?? FROM_BALANCE;
      return execute.submit(payment);
    },
  };
  return {
    quote,
    purchase: execute,
    allocation,
    boughtAmount,
    spendCurrency,
    run: () => inTwoSteps(purchase, allocation, () => boughtAmount ?? '0')(undefined),
  };
}
