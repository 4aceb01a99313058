/*
 * Sends a purchase and reads its state later through one mapping, `toPaymentVerdict`, so both
 * routes end in the same kind of verdict. The caller puts the `purchase_id` into the body, and
 * that id is the reference for the later reading.
 */
import { defineUnsettled, useFollowedMoneyAction } from '@frontend/money-action';
import {
  getAscendoPurchase,
  type PropPurchase,
  type PropPurchaseBody,
  purchaseAscendoChallenge,
} from '@frontend/zweb-internal-handlers';
import { toMissing } from '../toMissing';
import { toPaymentVerdict } from './paymentVerdict';
import { propsBalancesKeys } from './propsBalances';

const unsettledPurchase = defineUnsettled('props.unsettledPurchase');

/** Pays for a challenge, and so opens its account. An earlier purchase is followed to its end first. */
export function usePurchaseChallenge(onPurchased: (purchase: PropPurchase) => void) {
  return useFollowedMoneyAction<PropPurchaseBody, PropPurchase>({
    referenceOf: ({ purchase_id }) => purchase_id,
    submit: async (payload) =>
      toPaymentVerdict((await purchaseAscendoChallenge({ payload })).data.result),
    // `toMissing` is the second argument of `then`, so it handles a failed request but not an
    // error from `toPaymentVerdict`.
    readStatus: (purchaseId) =>
      getAscendoPurchase({ path: { purchaseId } }).then(
        ({ data }) => toPaymentVerdict(data.result),
        toMissing,
      ),
    refreshes: propsBalancesKeys(),
    unsettled: unsettledPurchase,
    onOutcome: (outcome) => {
      if (outcome.status === 'succeeded') onPurchased(outcome.result);
    },
  });
}
