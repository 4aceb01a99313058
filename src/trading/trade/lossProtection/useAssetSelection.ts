/*
 * Holds the state behind the offer's screen and the steps that lead away from it. The carousel's
 * page picks the coin, the offer's currency limits the payment method, and the balance of that
 * method decides whether a deposit is offered. A buy goes to the review with the amount fixed by
 * the terms; when something is still missing, it goes to the choice of payment method.
 */
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { IncentivePlan } from '@frontend/rewards-core';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { useStackNavigation } from '../../../base/navigation';
import { useAnalyticsFlowId } from '../context';
import { asCurrency } from '../define/form/trade';
import { useDepositCurrency } from '../payment/useDepositCurrency';
import {
  useClearPaymentMethodOnUnmount,
  useDefaultPaymentMethod,
  useSelectPaymentMethod,
} from '../payment/useSelectPaymentMethod';
import { useTranslation } from './texts';

export type LossProtectionTerms = NonNullable<IncentivePlan['loss_protection']>;

/** Which of the offer's coins is bought, what pays for it, and the way on to the review. */
export function useAssetSelection(terms: LossProtectionTerms, spendAmountFormatted: string) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const { flowId } = useAnalyticsFlowId();
  // Index into `eligible_assets`, so the carousel must show the coins in the same order.
  const [page, setPage] = useState(0);
  const assets = terms.eligible_assets.map(asCurrency);
  const selectedAsset = assets[page];
  const spendAsset = asCurrency(terms.asset);

  // Used both for the default method and for the panel, so neither brings in a currency that the
  // offer doesn't take.
  const rules = { allowedAssets: [terms.asset] };
  const { selectedPaymentMethod: method } = useSelectPaymentMethod();
  useDefaultPaymentMethod(rules);
  useClearPaymentMethodOnUnmount();
  const balance = method?.type === 'balance' ? method.balance : undefined;
  // Stays false while no balance is known, or when the method isn't a balance. The comparison is
  // strict: for a $100 offer, 99.99 is short and 100 is enough.
  const isShort = balance !== undefined && new Decimal(balance).lt(terms.spend_amount);
  const assetName = useDepositCurrency(terms.asset);
  const chooseMethod = () => navigation.navigate('PaymentMethodPanel', rules);

  function buy() {
    // Without a method or a coin there is nothing to review, so the panel opens instead.
    if (!method || !selectedAsset) return chooseMethod();
    if (isShort) {
      const text = t('PTL.LOSS_PROTECTION.TOO_LITTLE', { amount: spendAmountFormatted });
      ToastService.show({ text, tone: 'warning' });
      return chooseMethod();
    }
    trackingPlan.lossProtectionAssetSelected({ flowId, asset: selectedAsset.asset });
    // `inputAsset` is the currency spent, so an amount of 100 means $100 and not 100 coins.
    navigation.navigate('Review', {
      tradeType: 'buy',
      spendAsset,
      receiveAsset: selectedAsset,
      inputAsset: spendAsset,
      amount: terms.spend_amount,
      isLossProtectionTrade: true,
    });
  }

  const deposit = isShort
    ? () => {
        // The coin is put into this screen's own params first, before the funding modal opens on
        // top of it.
        navigation.setParams({ receiveAsset: selectedAsset?.asset });
        navigation.navigate('FundingModal', { screen: 'DeeplinkFunding', params: { assetName } });
      }
    : undefined;
  return { assets, selectedAsset, spendAsset, setPage, buy, deposit };
}
