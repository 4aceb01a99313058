/** @jest-environment node */
import { getTransactionActionType, isInverseFuturesTransaction } from './transactions';

// The balances may be strings: compared as text, "10" would come before "9" and the second case
// would read as closed. From -1 to 0, only the old balance still tells that the position was
// short.
test.each([
  ['futures trade', 2, 1, 'closed_position', 'long'],
  ['futures trade', '9', '10', 'opened_position', 'long'],
  ['futures trade', -1, -2, 'opened_position', 'short'],
  ['futures trade', 0, -1, 'opened_position', 'short'],
  ['futures trade', -1, 0, 'closed_position', 'short'],
  ['futures liquidation', -1, 0, 'liquidated_position', 'short'],
  ['funding rate change', 1, 2, undefined, undefined],
])('%s from %p to %p', (info, old_balance, new_balance, action, positionType) => {
  const entry = { info, old_balance, new_balance };
  expect(getTransactionActionType(entry)).toEqual({ action, positionType });
});

// The two names differ in their second letter alone, so the whole prefix matters. An entry without
// a contract isn't inverse.
test('inverse contracts are told by their names', () => {
  const read = (contract?: string) => isInverseFuturesTransaction({ contract });
  expect([read('PI_XBTUSD'), read('PF_XBTUSD'), read()]).toEqual([true, false, false]);
});
