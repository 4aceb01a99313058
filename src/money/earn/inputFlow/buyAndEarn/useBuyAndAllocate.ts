import { flows, type PaymentData, parseExecuteQuoteError } from '@frontend/cts-core';
import { useAssetFormatter } from '@frontend/formatting-core';
import { inTwoSteps } from '@frontend/money-action';
import { watchCustomer } from '@frontend/storage';
import { useState } from 'react';
import { useDisplayCurrency } from '../../../../markets/markets';
import {
  currencyOf,
  useCashCurrency,
  usePaymentData,
  useRefusalCheck,
  useSelectPaymentMethod,
  useTradeCode,
} from '../../../../trading/trade';

import { useEarnFlow } from '../EarnFlowContext';
import { useHybridMove } from '../hybrid/useHybridMove';

const { useInstantOrderExecution } = flows.instant.instantOrderExecution;
const FROM_BALANCE: PaymentData = { funding_type: 'balance' };

const toCurrency = (asset: string) => ({ asset, class: 'currency' });

interface Args {
  asset: string;
  spendAmount: string;
  /** The phone's wallet was closed without paying. */
  onCancel: () => void;
}

/** Buys the asset, and puts what was bought to earn. Called again, it repeats only what failed. */
export function useBuyAndAllocate({ asset, spendAmount, onCancel }: Args) {
  const { setDraft } = useEarnFlow();
  const displayCurrency = useDisplayCurrency();
  // A purchase that spends all of a balance takes it off the list while it is still under way.
  const [method] = useState(useSelectPaymentMethod().selectedPaymentMethod);
  const cash = useCashCurrency({ asset, asset_class: 'currency' });
  const spendCurrency = method ? currencyOf(method) : cash;
  const formattedSpend = useAssetFormatter(spendCurrency)(spendAmount);
  const { quote, execute } = useInstantOrderExecution(
    {
      funding_type: method?.type ?? 'balance',
      display_asset: toCurrency(displayCurrency),
      amount_asset: 'spend',
      amount: spendAmount,
      spend_asset: toCurrency(spendCurrency),
      receive_asset: toCurrency(asset),
    },
    {
      onOutcome({ status }) {
        // Whoever goes back to the review must not buy a second time.
        if (status === 'succeeded') setDraft({ nativeAmount: boughtAmount });
      },
    },
  );
  const getPaymentData = usePaymentData(
    method,
    spendAmount,
    { asset: spendCurrency },
    { isInstant: true },
  );
  const boughtAmount = quote.data?.receive.amount ?? '0';
  const allocation = useHybridMove({ nativeAmount: boughtAmount, spendAmount: formattedSpend });

  const secondFactor = useTradeCode();
  const { checkRefusal, lock } = useRefusalCheck();
  const purchase = {
    getState: execute.getState,
    async submit() {
      const hasCustomerLeft = watchCustomer();
      const payment = await getPaymentData().then(
        (data) => data ?? FROM_BALANCE,
        () => undefined,
      );
      // A phone's wallet may stay open for longer than the session.
      if (hasCustomerLeft()) return undefined;
      if (!payment) {
        onCancel();
        return undefined;
      }
      const outcome = await execute.submit({ ...payment, ...secondFactor.confirmation });
      if (outcome?.status === 'failed') {
        secondFactor.isAskedBy(outcome.error);
        if (parseExecuteQuoteError(outcome.error)?.name === 'UserLockedError') checkRefusal();
      }
      return outcome;
    },
  };
  return {
    quote,
    purchase: execute,
    lock,
    secondFactor,
    allocation,
    formattedSpend,
    run: () => inTwoSteps(purchase, allocation, () => undefined)(undefined),
  };
}
