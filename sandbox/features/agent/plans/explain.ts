/*
 * Words a refused trade for the customer: the refusal's message is looked up in a table, and one
 * shared ending says that nothing was ordered.
 */
import type { Refusal } from '../../../core/refusal';

/**
 * Keys must equal the refusal's message to the letter, or the general wording is used. Values
 * carry no full stop, because explain goes on after them with a comma.
 */
const REASONS: Record<string, string | undefined> = {
  'Insufficient funds': 'Your balance doesn’t cover this trade',
  'Insufficient margin': 'What you would pay with secures your loan',
  'User Locked': 'Your account can’t trade at the moment, and the trade screen says why',
  'Asset is not tradable': 'That asset can’t be traded at the moment',
  'Invalid asset pair': 'Those two can’t be traded for each other',
  'Quantity is too small for asset': 'That amount is too small to trade',
  'Not enough depth on book': 'The market can’t take that much at once',
  'Order type not allowed after market hours': 'The market for that asset is closed',
  'Permission denied':
    'Your account needs one more step for this trade, which you can take on the trade screen',
};

export const explain = ({ message }: Refusal): string =>
  `${REASONS[message] ?? 'That didn’t work'}, so I haven’t ordered anything.`;
