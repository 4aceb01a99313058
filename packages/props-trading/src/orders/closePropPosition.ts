import { createMoneyAction } from '@frontend/money-action';
import { closeAscendoPosition, type PropOrder } from '@frontend/zweb-internal-handlers';
import { randomUUID } from 'expo-crypto';
import { readOrderStatus, toOrderVerdict } from './orderStatus';

export interface ClosePositionRequest {
  path: { tradeId: string };
  query: { account_id: string; amount?: string };
}

/** The position may be closed or not: nobody should simply try again. */
export class UnknownCloseOutcomeError extends Error {
  override readonly name = 'UnknownCloseOutcomeError';
}

/** A sale reloads the prop balances once, and moves no money of the customer's own. */
const NOTHING_TO_REFRESH = { invalidateQueries: async () => undefined };

/** Closes a position, or a part of it. After a lost answer it finds out how the order has ended. */
export async function closePropPosition(request: ClosePositionRequest): Promise<PropOrder> {
  const client_order_id = randomUUID();
  const action = createMoneyAction<ClosePositionRequest, PropOrder>(NOTHING_TO_REFRESH, () => ({
    referenceOf: () => client_order_id,
    submit: async ({ path, query }) =>
      toOrderVerdict(
        (await closeAscendoPosition({ path, query, payload: { client_order_id } })).data.result,
      ),
    readStatus: readOrderStatus,
  }));
  const outcome = await action.submit(request);
  if (outcome?.status === 'succeeded') return outcome.result;
  throw outcome?.status === 'failed' ? outcome.error : new UnknownCloseOutcomeError();
}
