import { watchCustomer } from '@frontend/storage';
import { isZwebInternalHandlerError, orderQard } from '@frontend/zweb-internal-handlers';
import { randomUUID } from 'expo-crypto';
import { createVorlanCardOnboardingError } from './errors';

const ACCEPTED = 202;
const POLL_INTERVAL_MS = 1000;
const PATIENCE_MS = 60_000;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Repeats one order until the backend has done it. The same nonce continues an earlier order. */
export async function orderVirtualCardWithPolling({
  designVariant,
  nonce = randomUUID(),
}: {
  designVariant: string;
  nonce?: string;
}) {
  const payload = { design_variant: designVariant, nonce, order_type: 'virtual_card' } as const;
  const startedAt = Date.now();
  const hasCustomerLeft = watchCustomer();
  do {
    try {
      const answer = await orderQard({ payload });
      if (answer.response.status !== ACCEPTED) return answer;
    } catch (error) {
      const isAccepted = isZwebInternalHandlerError(error) && error.response?.status === ACCEPTED;
      if (!isAccepted) throw error;
    }
    await wait(POLL_INTERVAL_MS);
    // A repeat under the next customer's session would order a card for them.
  } while (Date.now() - startedAt < PATIENCE_MS && !hasCustomerLeft());
  throw createVorlanCardOnboardingError('orderTimeout');
}
