/*
 * Runs raw failures through both steps, from error to message to reason. The plain objects depend
 * on the quote parser for a name; as mere strings they would end as OTHER.
 */
import { toOrderErrorMessage, toReasonKey } from './orderErrors';

test.each([
  [{ type: 'Card payment failed', field: 'API_FUNDING_ISSUER_DECLINED' }, 'CARD'],
  [{ type: 'Declines exceeded' }, 'CARD'],
  [{ type: 'Quote cancelled' }, 'PRICE_EXPIRED'],
  [{ type: 'Insufficient funds' }, 'FUNDS'],
  [new Error('Order:Insufficient liquidity'), 'THIN_BOOK'],
  [new Error('Session:Session expired'), 'SESSION'],
  [new Error('Order:Something new'), 'OTHER'],
])('%j is told as %s', (error, reason) => {
  expect(toReasonKey(toOrderErrorMessage(error))).toBe(`FUTURES.REVIEW.REASON.${reason}`);
});
