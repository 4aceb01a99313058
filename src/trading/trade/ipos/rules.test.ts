/*
 * Pins down the estimate of shares, the limits on an entered amount, and how a customer's
 * allocations on a token sale become one pre-order. The first two are pure functions checked
 * through tables of inputs. The mapping is async and takes the customer's state, the sale and an
 * id. Its cases share the fixtures sale, earlier and later, so a change to one of these reaches
 * several cases.
 */
import type { TokenSaleUserState } from '@frontend/zweb-internal-handlers';
import { checkIpoAmount } from './amount';
import { mapUserStateToPreOrder } from './holdexPreOrders';
import { calculateApproximateShares } from './rules';

test.each([
  [1000, 25, 10, 40],
  [20, 25, 10, 1],
  [5, 25, 10, 0],
  [0.3, 0.1, 10, 3],
])(
  '%d dollars at %d, from a minimum of %d, are about %d shares',
  (amountValue, max, min, shares) => {
    const estimate = { amountValue, priceRangeMax: max, preorderMin: min };
    expect(calculateApproximateShares(estimate)).toBe(shares);
  },
);

// Undefined means that the amount is accepted. An empty amount isn't refused, and neither is one
// that equals the whole balance: 50 of 50 passes, 50.01 doesn't.
test.each([
  ['', '5', undefined],
  ['9.99', '50', 'BELOW_MINIMUM'],
  ['50.01', '50', 'ABOVE_BALANCE'],
  ['50', '50', undefined],
])('%j of %j is refused as %s', (amount, held, kind) => {
  expect(checkIpoAmount(amount, held)?.kind).toBe(kind);
});

const sale = { name: 'Lumara Robotics', token: { symbol: 'LUMRx' }, status: 'open' };
const earlier = { allocation_id: 1, created_at: '2026-01-01', status: 'cancelled' };
/**
 * Its status 'confirmed' is expected to come out as 'accepted' while the sale is open, and as
 * 'expired' once the sale is closed.
 */
const later = { allocation_id: 2, created_at: '2026-01-02', status: 'confirmed' };

// In the last case the later allocation stands first in the array, so code that simply took the
// last element would return id 1 and fail. The numeric allocation_id is expected as text.
test.each<[string, TokenSaleUserState, object | null]>([
  ['no allocation', {}, null],
  ['one without an id', { allocations: [{ status: 'confirmed' }] }, null],
  [
    'two',
    { allocations: [later, earlier] },
    { id: '2', status: 'accepted', quoteCurrency: 'USD', asset: 'LUMRx' },
  ],
])('of %s the latest is the pre-order', async (_, state, expected) => {
  // The call is awaited before either check, because the mapping returns a promise even when there
  // is no pre-order.
  const preOrder = await mapUserStateToPreOrder(state, sale, 'lumara');
  if (expected) expect(preOrder).toMatchObject(expected);
  else expect(preOrder).toBeNull();
});

test('a sale that is over leaves no pre-order alive', async () => {
  // Only the sale's status differs from the case above that gives 'accepted', so the change to
  // 'expired' can come from nothing else.
  const closed = { ...sale, status: 'closed' };
  const preOrder = await mapUserStateToPreOrder({ allocations: [later] }, closed, 'lumara');
  expect(preOrder?.status).toBe('expired');
});
