/*
 * Joins the chosen payment method with the record of its input asset and that asset's trade
 * decimals, both found by one asset code.
 */
import { useTap } from '@frontend/app-core';
import { useSelector } from 'react-redux';
import { assetsMapSelector } from '../../../../base/appLoading';
import { futuresOrders } from '../futuresOrders';
import { useTradeDecimals } from '../payment/useConversionQuote';

/** What pays, and how its amounts are written. */
export function usePaymentMethodSetup() {
  const paymentMethod = useTap(futuresOrders.futuresSelectedPaymentMethod);
  // While no method is chosen, the fallback keeps a string going into both lookups.
  const inputAsset = paymentMethod?.inputAsset ?? '';
  return {
    paymentMethod,
    paymentMethodAsset: useSelector(assetsMapSelector)[inputAsset],
    maxDecimals: useTradeDecimals(inputAsset),
  };
}
