/*
 * Picks the limit of one payment method in one asset out of the loaded methods, and works out what
 * remains of it.
 */
import { type InstantMethods, remainingOf } from '@frontend/cts-core';
import { WALLET_TYPE } from '../../payment/wallet/deviceWallet';

/**
 * From the type of a panel to the key of its method in the answer. The keys here also end the
 * subheading texts.
 */
const BUYING_LIMIT_METHODS = {
  CARD: 'creditCard',
  GOOGLE: WALLET_TYPE,
  ACH_PLAID: 'achPlaid',
} as const;

export type BuyingLimitType = keyof typeof BUYING_LIMIT_METHODS;

/** All three in `assetName`; nothing where the method has no limit in it. */
export function selectQuota(methods: InstantMethods, type: BuyingLimitType, assetName: string) {
  const offers = methods[BUYING_LIMIT_METHODS[type]]?.assets;
  const quota = offers?.find(({ asset }) => asset === assetName)?.quota;
  return quota && { limit: quota.maximum, used: quota.spent, available: remainingOf(quota) };
}
