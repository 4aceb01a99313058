import type { Qard, QardProfile } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { defineSituations } from '../../core/situations';
import { type World, worldState } from '../../core/world';
import { requireCustomer } from '../../seeds/customers';
import { requireAsset } from '../market/prices';
import { entriesOf } from '../portfolio/ledger';
import { spend } from '../portfolio/wayOut';
import { isIn as isInTrade } from '../trade/situations';
import { isVerified, mayTrade } from '../verification/standing';

export const { situations, isIn } = defineSituations({
  cardHolder: 'Has the payment card.',
  cardUnavailable: 'Lives where no payment cards are issued.',
  cardNotOffered: 'Isn’t on the list of those who may order the payment card.',
  cardOrdersHang: 'An order of the payment card is accepted, and never done.',
});

type Holder = Pick<CustomerCall, 'world' | 'customer'>;

const DAY_MS = 86_400_000;
const DAILY_LIMIT = 2500;
/** How often an order is told to wait. One that nobody asks about is done after a minute. */
const WAITS = 2;
const LONGEST_WAIT_MS = 60_000;

interface Order {
  nonce: string;
  attempts: number;
  placedAt: number;
}

const ordersState = worldState(() => new Map<string, Order>());

function isDone(holder: Holder, { attempts, placedAt }: Order): boolean {
  if (isIn(holder, 'cardOrdersHang')) return false;
  return attempts > WAITS || holder.world.now() - placedAt > LONGEST_WAIT_MS;
}

export function cardsOf(holder: Holder): Qard[] {
  const { world, customer } = holder;
  const order = ordersState(world).get(customer.accountId);
  if (!(order && isDone(holder, order)) && !isIn(holder, 'cardHolder')) return [];
  const year = new Date(world.startedAt).getUTCFullYear() + 4;
  return [
    {
      id: `card-${customer.username}`,
      last_four_digits: '4417',
      expiration: { month: 12, year },
    },
  ];
}

export function eligibilityOf(holder: Holder): QardProfile['eligibility'] {
  if (isIn(holder, 'cardUnavailable')) return 'unsupported_region';
  // A lock on trading leaves nothing to verify.
  const isOnlyLocked = isInTrade(holder, 'tradingLocked') && isVerified(holder);
  return mayTrade(holder) || isOnlyLocked ? 'eligible' : 'needs_verification';
}

export const accessKeysOf = (holder: Holder): string[] =>
  isIn(holder, 'cardNotOffered') ? [] : ['vorlan_card'];

/** Gives whether the card is made. Repeats with the same nonce are one order, and nobody gets two. */
export function orderCard(holder: Holder, nonce: unknown): boolean {
  const { world, customer } = holder;
  if (typeof nonce !== 'string' || !/^[\da-f-]{36}$/.test(nonce)) {
    throw new Refusal('Invalid arguments', { field: 'nonce' });
  }
  const mayOrder = eligibilityOf(holder) === 'eligible' && accessKeysOf(holder).length > 0;
  if (!mayOrder) throw new Refusal('Permission denied', { status: 403 });
  const orders = ordersState(world);
  const order = orders.get(customer.accountId) ?? { nonce, attempts: 0, placedAt: world.now() };
  const isOther = order.nonce !== nonce || (order.attempts === 0 && cardsOf(holder).length > 0);
  if (isOther) throw new Refusal('Card limit reached');
  order.attempts += 1;
  orders.set(customer.accountId, order);
  return isDone(holder, order);
}

const spentToday = ({ world, customer }: Holder) =>
  entriesOf(world, customer)
    .filter(({ type, status, time }) => {
      return type === 'bixo_card' && status !== 'failed' && time > world.now() - DAY_MS;
    })
    .reduce((sum, { spend }) => sum.plus(spend?.amount ?? 0), new Decimal(0));

export const limitsOf = (holder: Holder) => ({
  currency: holder.customer.currency,
  ...(cardsOf(holder).length > 0 && {
    daily_spending_limit: String(DAILY_LIMIT),
    daily_spending_spent: spentToday(holder).toFixed(2),
  }),
});

/** A shop charges the card, in the currency of the account. */
export function payWithCard(
  world: World,
  {
    email,
    amount,
    merchant = 'Corner Bakery',
  }: { email: string; amount: string; merchant?: string },
) {
  const customer = requireCustomer(world, email);
  const [card] = cardsOf({ world, customer });
  const asset = requireAsset(customer.currency);
  const sum = new Decimal(amount);
  const isWithinLimit = spentToday({ world, customer }).plus(sum).lte(DAILY_LIMIT);
  if (!card || !isWithinLimit) throw new Refusal('Declined');
  const money = { amount: sum.toFixed(), asset: asset.asset, class: 'currency' };
  spend(
    { world, customer },
    {
      type: 'bixo_card',
      status: 'successful',
      spend: { asset, amount: sum },
      core: {
        metadata: {
          last_4_digits: card.last_four_digits,
          merchant,
          balances_used: [money],
          liquidated_assets: [],
          acquirer_spend: money,
        },
      },
    },
  );
}
