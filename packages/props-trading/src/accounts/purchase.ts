import { defineUnsettled, useMoneyAction } from '@frontend/money-action';
import { useStoredValue } from '@frontend/storage';
import {
  getAscendoPurchase,
  type PropPurchase,
  type PropPurchaseBody,
  purchaseAscendoChallenge,
} from '@frontend/zweb-internal-handlers';
import { useEffect } from 'react';
import { toPaymentVerdict } from './paymentVerdict';
import { propsBalancesKeys } from './propsBalances';

const unsettledPurchase = defineUnsettled('props.unsettledPurchase');

/** Pays for a challenge, and so opens its account. An earlier purchase is followed to its end first. */
export function usePurchaseChallenge(onPurchased: (purchase: PropPurchase) => void) {
  const [openId] = useStoredValue(unsettledPurchase);
  const action = useMoneyAction<PropPurchaseBody, PropPurchase>({
    referenceOf: ({ purchase_id }) => purchase_id,
    submit: async (payload) =>
      toPaymentVerdict((await purchaseAscendoChallenge({ payload })).data.result),
    readStatus: async (purchaseId) =>
      toPaymentVerdict((await getAscendoPurchase({ path: { purchaseId } })).data.result),
    refreshes: propsBalancesKeys(),
    unsettled: unsettledPurchase,
    onOutcome: (outcome) => {
      if (outcome.status === 'succeeded') onPurchased(outcome.result);
    },
  });
  const { resume, reset } = action;
  // After a reload it isn't known at once who the customer is, and so what they have left open.
  useEffect(() => {
    if (openId) void resume();
  }, [openId, resume]);
  // Leaving forgets an unknown outcome that was shown. One that is still being read is kept.
  useEffect(() => reset, [reset]);
  return action;
}
