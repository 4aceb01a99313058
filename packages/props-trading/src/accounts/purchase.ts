import { useMoneyAction } from '@frontend/money-action';
import {
  getAscendoPurchase,
  type PropPurchase,
  type PropPurchaseBody,
  purchaseAscendoChallenge,
} from '@frontend/zweb-internal-handlers';
import { toPaymentVerdict } from './paymentVerdict';
import { propsBalancesKeys } from './propsBalances';

/** Pays for a challenge, and so opens its account. */
export const usePurchaseChallenge = (onPurchased: (purchase: PropPurchase) => void) =>
  useMoneyAction<PropPurchaseBody, PropPurchase>({
    referenceOf: ({ purchase_id }) => purchase_id,
    submit: async (payload) =>
      toPaymentVerdict((await purchaseAscendoChallenge({ payload })).data.result),
    readStatus: async (purchaseId) =>
      toPaymentVerdict((await getAscendoPurchase({ path: { purchaseId } })).data.result),
    refreshes: propsBalancesKeys(),
    onOutcome: (outcome) => {
      if (outcome.status === 'succeeded') onPurchased(outcome.result);
    },
  });
