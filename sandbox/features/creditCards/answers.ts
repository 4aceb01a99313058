/*
 * Covers a card from vault access through adding and confirming to deletion. addCreditCard gets a
 * vault token instead of a number and exchanges it for the card's facts. If the issuer challenges,
 * the card carries an open check until confirmCreditCard receives the proof that the issuer's page
 * handed out. The answers share the set in cardsState and change its cards in place.
 */
import { randomUUID } from 'node:crypto';
import {
  addCreditCard,
  confirmCreditCard,
  deleteCreditCard,
  getCardVaultAccess,
} from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { type Card, cardsState, MAX_CARDS, usableCardsOf } from './cards';
import { askIssuer } from './issuerPage';
import { findVaultedCard, openVault } from './vault/vault';

/**
 * Only the customer's own cards are searched, so another customer's card is refused just like one
 * that doesn't exist.
 */
const findCard = ({ world, customer }: CustomerCall, isMeant: (card: Card) => boolean) =>
  [...cardsState(world)].find((card) => card.accountId === customer.accountId && isMeant(card));

function requireCard(call: CustomerCall, isMeant: (card: Card) => boolean) {
  const card = findCard(call, isMeant);
  if (!card) throw new Refusal('Unknown card');
  return card;
}

/** Anew at each request for the card, since the customer may have left the page before. */
function beginCheck(call: CustomerCall, card: Card): void {
  const settle = (state: 'approved' | 'refused', title: string) => () => {
    if (card.check) card.check.state = state;
    return title;
  };
  const id = randomUUID();
  const page = askIssuer(call, {
    question: `<h1>Confirm your card</h1><p>Add the card ending in ${card.lastDigits} to Vorlan? Nothing is paid yet.</p>`,
    // Compares ids because a later request replaces card.check. The page of the earlier check then
    // counts as ended, even though the new check is open.
    isOpen: () => card.check?.id === id && card.check.state === 'open',
    approve: settle('approved', 'Card confirmed'),
    refuse: settle('refused', 'Card refused'),
  });
  card.check = { id, state: 'open', ...page };
}

export const creditCardAnswers = [
  answer(getCardVaultAccess, ({ world, customer }) => ({ auth: openVault(world, customer) })),
  answer(addCreditCard, (call) => {
    const { world, customer, body } = call;
    const vaultToken = body.vault_token_id;
    const facts = findVaultedCard(world, customer, vaultToken);
    if (!facts) throw new Refusal('Invalid arguments', { field: 'vault_token_id' });
    // The vault token identifies a repeated request, which gets the card already made instead of a
    // second one.
    let card = findCard(call, (each) => each.vaultToken === vaultToken);
    if (!card) {
      if (usableCardsOf(world, customer).length >= MAX_CARDS) throw new Refusal('Too many cards');
      const { city, postal_code } = body.billing_address ?? {};
      const billingAddress = { city, postal_code };
      const owner = { accountId: customer.accountId, vaultToken, billingAddress };
      card = { ...facts, ...owner, id: randomUUID() };
      cardsState(world).add(card);
      if (card.issuer === 'challenges') beginCheck(call, card);
    } else if (card.check && card.check.state !== 'confirmed') beginCheck(call, card);
    const { id, check } = card;
    // A card that needs no check, or has passed it, is answered with its id alone.
    return check?.state === 'open'
      ? { id, challenge: { authentication_id: check.id, url: check.url } }
      : { id };
  }),
  answer(confirmCreditCard, (call) => {
    const { authentication_id, authorization } = call.body;
    const card = requireCard(call, ({ check }) => check?.id === authentication_id);
    // The issuer's page hands out the proof after a refusal too, so it counts only together with
    // the approved state.
    const isProven = card.check?.paRes === authorization;
    // An answer may have been lost: the same proof is taken again.
    if (isProven && card.check?.state === 'approved') card.check.state = 'confirmed';
    // A check that is still open, was refused or came with a wrong proof costs the card its place,
    // and it has to be added again. A confirmed card stays, though a wrong proof is still refused
    // below.
    if (card.check?.state !== 'confirmed') cardsState(call.world).delete(card);
    if (card.check?.state !== 'confirmed' || !isProven)
      throw new Refusal('Card authentication failed');
    return {};
  }),
  answer(deleteCreditCard, (call) => {
    cardsState(call.world).delete(requireCard(call, ({ id }) => id === call.path.cardId));
    return {};
  }),
];
