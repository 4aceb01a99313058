import { randomUUID } from 'node:crypto';
import {
  addCreditCard,
  confirmCreditCard,
  deleteCreditCard,
} from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { type Card, cardsState, MAX_CARDS, usableCardsOf } from './cards';

function requireCard({ world, customer }: CustomerCall, isMeant: (card: Card) => boolean) {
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
    if (usableCardsOf(world, customer).length >= MAX_CARDS) throw new Refusal('Too many cards');
    const id = randomUUID();
    const challengeId = token.endsWith('3ds') ? randomUUID() : undefined;
    cardsState(world).add({
      id,
      accountId: customer.accountId,
      brand: 'Visa',
      lastDigits: '1881',
      issuer: challengeId ? 'challenges' : 'pays',
      challengeId,
    });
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
