import { useExperiment } from '@frontend/statsig';
import { useEffect } from 'react';
import { futuresOrdersStore$ } from '../futuresOrdersStore';
import type { FuturesPaymentMethod } from '../types';

const VARIANTS: readonly unknown[] = ['A', 'B'];

/** A wallet buys this stablecoin, and the margin is paid from that. */
export const INTERMIDIATE_INSTANT_PAYMENT_METHOD: FuturesPaymentMethod = {
  asset: { asset: 'USDG', asset_class: 'currency', subclass: 'stable_coin' },
  inputAsset: 'USDG',
};

/** What pays for an instant purchase. */
export const getInstantMethodType = (method: FuturesPaymentMethod | null | undefined): string =>
  (method?.instant && method.type) || 'balance';

/** Whether a wallet may pay; the order's store is told as well. */
export function useIsInstantPaymentMethodsEnabled() {
  const { variant } = useExperiment('futures_instant_payments');
  const instantPayEnabled = VARIANTS.includes(variant);
  useEffect(() => {
    futuresOrdersStore$.instantMethodExperiment.set({
      enabled: instantPayEnabled,
      variant: variant ?? null,
    });
  }, [instantPayEnabled, variant]);
  return { instantPayEnabled, variant };
}

/** As a method of the list enters the draft. */
export function toDraftedMethod(method: FuturesPaymentMethod): FuturesPaymentMethod {
  const { asset, inputAsset, type, available, data, google_pay_mid } = method;
  if (!method.instant) return { asset, inputAsset: inputAsset || 'USD', instant: false };
  return {
    ...INTERMIDIATE_INSTANT_PAYMENT_METHOD,
    inputAsset,
    type,
    available,
    data,
    google_pay_mid,
    instant: true,
  };
}
