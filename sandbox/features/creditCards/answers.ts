import { randomUUID } from 'node:crypto';
import {
  addCreditCard,
  confirmCreditCard,
  deleteCreditCard,
} from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';

interface AddedCard {
  id: string;
  accountId: string;
  /** Until the issuer's check is confirmed. */
  challengeId?: string;
}

const cardsState = worldState(() => new Set<AddedCard>());

function requireCard({ world, customer }: CustomerCall, isMeant: (card: AddedCard) => boolean) {
  const card = [...cardsState(world)].find(
    (entry) => entry.accountId === customer.accountId && isMeant(entry),
  );
  if (!card) throw new Refusal('Unknown card');
  return card;
}

export const creditCardAnswers = [
  // The issuer asks for its check when the vault token ends in "3ds".
  answer(addCreditCard, ({ world, customer, body }) => {
    const token = body?.vault_token_id;
    if (typeof token !== 'string') {
      throw new Refusal('Invalid arguments', { field: 'vault_token_id' });
    }
    const id = randomUUID();
    const challengeId = token.endsWith('3ds') ? randomUUID() : undefined;
    cardsState(world).add({ id, accountId: customer.accountId, challengeId });
    return { id, challenge: challengeId ? { authentication_id: challengeId } : undefined };
  }),
  answer(confirmCreditCard, (call) => {
    const { authentication_id: id, authorization } = call.body ?? {};
    if (!id || !authorization) throw new Refusal('Invalid arguments');
    requireCard(call, ({ challengeId }) => challengeId === id).challengeId = undefined;
    return {};
  }),
  answer(deleteCreditCard, (call) => {
    cardsState(call.world).delete(requireCard(call, ({ id }) => id === call.path.cardId));
    return {};
  }),
];
