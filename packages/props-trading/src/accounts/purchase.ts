import { useMoneyAction, type Verdict } from '@frontend/money-action';
import {
  getAscendoPurchase,
  type PropPurchase,
  type PropPurchaseBody,
  purchaseAscendoChallenge,
} from '@frontend/zweb-internal-handlers';
import { listAscendoAccountsCacheKeys } from '../operations';

function toVerdict(purchase: PropPurchase): Verdict<PropPurchase> {
  switch (purchase.status) {
    case 'completed':
      return { status: 'succeeded', result: purchase };
    case 'failed':
      return { status: 'failed', error: new Error('The purchase has failed') };
    default:
      return { status: 'pending' };
  }
}

/** Pays for a challenge, and so opens its account. */
export const usePurchaseChallenge = ({
  onPurchased,
}: {
  onPurchased?: (purchase: PropPurchase) => void;
} = {}) =>
  useMoneyAction<PropPurchaseBody, PropPurchase>({
    referenceOf: ({ purchase_id }) => purchase_id,
    submit: async (payload) => toVerdict((await purchaseAscendoChallenge({ payload })).data.result),
    readStatus: async (purchaseId) =>
      toVerdict((await getAscendoPurchase({ path: { purchaseId } })).data.result),
    refreshes: [listAscendoAccountsCacheKeys()],
    onOutcome: (outcome) => {
      if (outcome.status === 'succeeded') onPurchased?.(outcome.result);
    },
  });
