/*
 * Ends active prop accounts that have reached a loss limit or their profit target. For each trader
 * the accounts are checked against their plan at current prices; one that is due has its positions
 * sold, its end recorded and its customer notified. Nothing here repeats itself, so an account
 * ends only when a caller runs the check.
 */
import type { PropAccount } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import { findCustomer } from '../../seeds/customers';
import { addNotification } from '../notifications/store';
import { bookOf, propTraderIds } from './accounts';
import { markPrice } from './markets';
import { type Account, dayStartEquityOf, equityAt, resultOf, type Trader } from './valuation';

type EndReason = NonNullable<PropAccount['end_reason']>;

/** The first rule that the account has come up against. */
function findEndReason(world: World, account: Account): EndReason | undefined {
  const { plan, phase } = account;
  const equity = equityAt(world, account);
  const gain = equity.minus(plan.balance);
  // Measured from the plan's balance: with 10,000 dollars and a limit of 600, an equity of 9,400
  // is already the end. It stands before the daily rule, so it wins when both are met.
  if (gain.lte(Decimal.sub(0, plan.max_loss))) return 'max_loss';
  // Measured from the day's start, so a fall from 10,300 to 10,000 ends the account although its
  // starting balance is intact.
  if (dayStartEquityOf(world, account).minus(equity).gte(plan.max_daily_loss)) return 'daily_loss';
  // A funded account has no target and runs on, whatever it gains.
  return phase === 'evaluation' && gain.gte(plan.profit_target) ? 'profit_target' : undefined;
}

const MESSAGES: Record<EndReason, { title: string; body: string }> = {
  profit_target: {
    title: 'Challenge passed',
    body: 'You reached the profit target. Activate your funded account.',
  },
  max_loss: { title: 'Challenge failed', body: 'Your account reached its maximum loss.' },
  daily_loss: { title: 'Challenge failed', body: 'Your account reached its daily loss limit.' },
};

/** Sells everything at the market's price; from then on nothing moves the account. */
function endAccount({ world, customer }: Trader, account: Account, reason: EndReason): void {
  // One moment serves for the prices, the fills and `endedAt`. `equityAt` counts fills up to and
  // including the end, so these sales still belong to the account.
  const time = world.now();
  for (const { market, volume, price: paid } of account.positions) {
    const price = markPrice(world, market, time);
    const pnl = resultOf(volume, paid, price);
    account.fills.push({ time, market, volume: volume.neg(), price, fee: new Decimal(0), pnl });
  }
  // The positions are emptied only after the loop has sold them.
  Object.assign(account, {
    positions: [],
    status: reason === 'profit_target' ? 'passed' : 'failed',
    end_reason: reason,
    endedAt: time,
  });
  addNotification(world, customer.email, {
    scope: 'order-filled',
    ...MESSAGES[reason],
    data: { deeplink: 'vorlan://props' },
  });
}

/** Ends what has reached its target or a loss limit. */
export function superviseTrader(trader: Trader): void {
  for (const account of bookOf(trader).accounts) {
    // Ended accounts are passed over, so they keep their first reason and send no second
    // notification.
    const reason = account.status === 'active' ? findEndReason(trader.world, account) : undefined;
    if (reason) endAccount(trader, account, reason);
  }
}

export function supervisePropAccounts(world: World): void {
  for (const accountId of propTraderIds(world)) {
    const customer = findCustomer(world, accountId);
    // An id for which no customer is found is skipped, and the others are still checked.
    if (customer) superviseTrader({ world, customer });
  }
}
