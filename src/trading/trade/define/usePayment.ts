import type { SanitizedScheduledAction } from '@frontend/cts-core';
import type { AssetReference } from '@frontend/trading-utils';
import { useEffect, useState } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { useUSDGAutoConvert } from '../../../markets/markets';

import { getFundingTypeFromScheduledAction } from '../orders/fundingType';
import { currencyOf } from '../payment/methods';
import type { PaymentRules } from '../payment/paymentRules';
import { useCashCurrency } from '../payment/useCashCurrency';
import {
  useClearPaymentMethodOnUnmount,
  useDefaultPaymentMethod,
  useSelectPaymentMethod,
} from '../payment/useSelectPaymentMethod';
import type { StoredPaymentMethod } from '../ptlSlice';
import type { DefineRouteParams } from '../router/params';
import { namedAsset } from './chooseDefineView';
import { useMoneyOfOrder, useOrderAmount } from './form/orderAmount';
import { asCurrency } from './form/trade';
import { useOpenOnMountPanel } from './form/useOpenOnMountPanel';

export interface PaymentChoice {
  /** The code of the asset that is bought. */
  buying?: string;
  /** Of what is in a bundle that is bought. */
  parts?: readonly string[];
  /** All, where none are named. */
  allowedMethods?: readonly string[];
  allowedAssets?: readonly AssetReference[];
  /** A stock is paid from the cash balance only. */
  isEquity?: boolean;
}

export function usePaymentPanel({
  buying,
  parts,
  allowedMethods,
  allowedAssets,
  isEquity,
}: PaymentChoice) {
  const navigation = useRootNavigation();
  const { isAutoConvertInTradeEnabled } = useUSDGAutoConvert();
  const rules: PaymentRules = {
    buying,
    parts,
    allowedTypes: isEquity ? ['balance'] : allowedMethods,
    allowedAssets: allowedAssets?.map(({ asset }) => asset),
    disableStableCoins: isEquity,
    isAutoConvertInTradeEnabled,
  };
  return { rules, openPanel: () => navigation.navigate('PaymentMethodPanel', rules) };
}

function getMethodOf({ paymentData, spendAsset }: SanitizedScheduledAction): StoredPaymentMethod {
  const { funding_type, card_id, account_id } = paymentData;
  const type = getFundingTypeFromScheduledAction(funding_type) ?? 'balance';
  return { type, id: card_id ?? account_id, currency: spendAsset.asset };
}

/** Keeps a method selected for a buy: an edited order's own or the route's at first, else the likeliest. */
export function usePayment(
  params: DefineRouteParams,
  choice: PaymentChoice,
  { enabled = true } = {},
) {
  const { selectablePaymentMethods, selectedPaymentMethod, setPaymentMethod } =
    useSelectPaymentMethod();
  const { rules, openPanel } = usePaymentPanel(choice);
  const typed = useOrderAmount(params);
  const bought = namedAsset(params, 'receive');
  const cash = useMoneyOfOrder(typed, bought, useCashCurrency(bought));
  const action = params.editingScheduledOrderSession?.action;
  const first = action ? getMethodOf(action) : params.paymentMethod;
  const [isRestored, setIsRestored] = useState(!first);

  useEffect(() => {
    if (isRestored || !first) return;
    setPaymentMethod(first);
    setIsRestored(true);
  }, [first, isRestored, setPaymentMethod]);
  useDefaultPaymentMethod(rules, { enabled: enabled && isRestored, isSettled: !!action });
  useClearPaymentMethodOnUnmount();
  useOpenOnMountPanel(params, 'paymentMethodPanel', openPanel);

  return {
    typed,
    query: selectablePaymentMethods,
    paymentMethod: selectedPaymentMethod,
    // An edited order's amount and target price are in its own currency from the first render on.
    spendAsset:
      action?.spendAsset ??
      asCurrency(selectedPaymentMethod ? currencyOf(selectedPaymentMethod) : cash),
  };
}
