/*
 * Submits a buy order and maps the answer with the same `toOrderVerdict` that `readOrderStatus`
 * uses for later readings. The caller supplies the `client_order_id`, by which the order can be
 * found again when the answer is lost.
 */
import { useMoneyAction } from '@frontend/money-action';
import {
  createAscendoOrder,
  type PropOrder,
  type PropOrderBody,
} from '@frontend/zweb-internal-handlers';
import { propsBalancesKeys } from '../accounts/propsBalances';
import { readOrderStatus, toOrderVerdict } from './orderStatus';

/** Buys on a prop account. `parsePropsError` tells why the backend has refused. */
export const useBuyOrder = ({ onBought }: { onBought?: (order: PropOrder) => void } = {}) =>
  useMoneyAction<PropOrderBody, PropOrder>({
    referenceOf: ({ client_order_id }) => client_order_id,
    submit: async (payload) => toOrderVerdict((await createAscendoOrder({ payload })).data.result),
    readStatus: readOrderStatus,
    refreshes: propsBalancesKeys(),
    onOutcome: (outcome) => {
      // A rejected order doesn't reach `onBought`.
      if (outcome.status === 'succeeded') onBought?.(outcome.result);
    },
  });
