/*
 * Decides whether a card payment may go on: checkIssuer returns quietly if nothing stands against
 * it and throws a Refusal otherwise. Declines are remembered per world, and a customer with three
 * in the last 24 hours is refused before any other reason is looked at.
 */
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import type { Customer } from '../../seeds/customers';
import { isIn } from '../trade/situations';
import type { Card } from './cards';

const DAY_MS = 86_400_000;
const MAX_DECLINES_A_DAY = 3;

const declinesState = worldState<{ accountId: string; time: number }[]>(() => []);

/** Refuses a payment that the issuer declines. A phone's wallet pays with a card that we don't know. */
export function checkIssuer(payer: { world: World; customer: Customer }, card?: Card): void {
  const { world, customer } = payer;
  const declines = declinesState(world).filter(
    ({ accountId, time }) => accountId === customer.accountId && time > world.now() - DAY_MS,
  );
  if (declines.length >= MAX_DECLINES_A_DAY || isIn(payer, 'tooManyDeclines'))
    throw new Refusal('Declines exceeded');
  const reason =
    (isIn(payer, 'issuerInsufficientFunds') && 'Issuer insufficient funds') ||
    (isIn(payer, 'issuerLimitExceeded') && 'Issuer limit exceeded') ||
    (card?.issuer === 'declines' && 'Card declined');
  if (!reason) return;
  // Has to be recorded before the throw. Refusals for too many declines aren't recorded, so they
  // don't prolong the block.
  declinesState(world).push({ accountId: customer.accountId, time: world.now() });
  throw new Refusal('Card payment failed', { field: reason });
}
