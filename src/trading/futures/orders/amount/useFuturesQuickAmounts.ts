/*
 * Works out the quick amounts for both keyboards from the chosen way to pay, the bounds of the
 * order and the currency's display decimals.
 */
import { useTap } from '@frontend/app-core';
import { isFiat, useAssetFormatter } from '@frontend/formatting-core';
import { useSelector } from 'react-redux';
import { assetsMapSelector } from '../../../../base/appLoading';
import { FUTURES_PAYMENT_CURRENCY } from '../../../../markets/futures';

import { futuresOrders, orderBounds$ } from '../futuresOrders';
import { getMinAvailableAmount } from '../limits/orderSizes';
import { useTranslation } from '../texts';
import { buildQuickAmounts } from './quickAmounts';

/**
 * The three round sums are enough by themselves, so they show even before a way to pay adds the
 * maximum.
 */
const FEWEST = 3;
const CENTS = 2;

/** For both keyboards. */
export function useFuturesQuickAmounts() {
  const { t } = useTranslation();
  const method = useTap(futuresOrders.futuresSelectedPaymentMethod);
  const drafted = useTap(futuresOrders.store.activeForm.paymentMethod);
  // Bounds carry the method they were worked out for. Those of another method than the drafted one
  // are left out, so an old maximum doesn't cap the new balance.
  const bounds = useTap(orderBounds$);
  // Of a large balance, an order takes only a part.
  const most = bounds?.method === drafted ? bounds?.max : undefined;
  const currency = method?.asset.asset ?? FUTURES_PAYMENT_CURRENCY;
  const displayDecimals = useSelector(assetsMapSelector)[currency]?.display_decimals;
  const format = useAssetFormatter(currency, { decimals: 'exact' });
  // Without known display decimals, a fiat currency gets 2 and another one 0.
  const options = buildQuickAmounts({
    currency,
    method: method && { available: getMinAvailableAmount(method.available, most) },
    displayDecimals: displayDecimals ?? (isFiat(currency) ? CENTS : 0),
    maxLabel: t('FUTURES.AMOUNT_INPUT.MAX'),
    format,
  });
  return options && options.length >= FEWEST ? options : undefined;
}
