import { useMoneyAction } from '@frontend/money-action';
import {
  getAscendoPayout,
  type PropPayout,
  payOutAscendoProfit,
} from '@frontend/zweb-internal-handlers';
import { toMissing } from '../toMissing';
import { toPaymentVerdict } from './paymentVerdict';
import { propsBalancesKeys } from './propsBalances';

interface PayoutOrder {
  accountId: string;
  /** Chosen by the caller, so that one payout is never made twice. */
  payoutId: string;
}

/** Brings the customer's part of a funded account's profit into their balance. */
export const usePayOutProfit = (onPaid: (payout: PropPayout) => void) =>
  useMoneyAction<PayoutOrder, PropPayout>({
    referenceOf: ({ payoutId }) => payoutId,
    submit: async ({ accountId, payoutId }) =>
      toPaymentVerdict(
        (await payOutAscendoProfit({ path: { accountId }, payload: { payout_id: payoutId } })).data
          .result,
      ),
    readStatus: (payoutId) =>
      getAscendoPayout({ path: { payoutId } }).then(
        ({ data }) => toPaymentVerdict(data.result),
        toMissing,
      ),
    refreshes: propsBalancesKeys(),
    onOutcome: (outcome) => {
      if (outcome.status === 'succeeded') onPaid(outcome.result);
    },
  });
