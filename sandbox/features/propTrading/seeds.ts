/*
 * Builds the prop accounts that a customer has when the world begins. Each seed names a plan and a
 * few trades by their age in days, and prices come from the market at those moments. The trades
 * become the same fills and positions that `valuation.ts` reckons with, so balance and equity
 * follow from them and are not written down here.
 */
import { roundCharge } from '@frontend/trading-utils/moneyRounding';
import { Decimal } from 'decimal.js';
import { lotOf, markPrice, requireExternalMarket } from './markets';
import { PLANS, TAKER_FEE } from './plans';
import { type Account, createAccount, resultOf, type Trader } from './valuation';

/**
 * Turns the seeds' ages in days into milliseconds.
 */
const DAY_MS = 86_400_000;

interface SeedTrade {
  pair: string;
  /** In US dollars, before leverage. */
  amount: number;
  /**
   * Multiplies `amount`, so 800 dollars at leverage 2 buy for 1,600.
   */
  leverage: number;
  /** In days before the world began. */
  bought: number;
  /**
   * Left out while the position is still open.
   */
  sold?: number;
}

/**
 * Status and end reason are taken over as written, so the trades have to be chosen to match them.
 */
interface SeedAccount extends Pick<Account, 'phase' | 'status' | 'end_reason'> {
  planId: string;
  /**
   * Like `ended`, in days before the world began, so the larger number is the earlier one.
   */
  started: number;
  ended?: number;
  trades: SeedTrade[];
}

/** By the customer, oldest first. */
const SEEDS: Record<string, SeedAccount[]> = {
  demo: [
    {
      planId: 'standard',
      phase: 'evaluation',
      status: 'active',
      started: 6.3,
      trades: [
        { pair: 'SOL/USD', amount: 900, leverage: 3, bought: 6.1, sold: 4.2 },
        { pair: 'BTC/USD', amount: 1200, leverage: 2, bought: 3.4 },
        { pair: 'ETH/USD', amount: 800, leverage: 2, bought: 1.7 },
      ],
    },
  ],
  trader: [
    {
      planId: 'starter',
      phase: 'evaluation',
      status: 'failed',
      end_reason: 'max_loss',
      started: 60,
      ended: 55.57,
      trades: [{ pair: 'DOGE/USD', amount: 1400, leverage: 3, bought: 59, sold: 55.57 }],
    },
    {
      planId: 'standard',
      phase: 'evaluation',
      status: 'passed',
      end_reason: 'profit_target',
      started: 50,
      ended: 46.9,
      trades: [{ pair: 'ETH/USD', amount: 2000, leverage: 3, bought: 49, sold: 46.9 }],
    },
    {
      planId: 'standard',
      phase: 'funded',
      status: 'active',
      started: 14,
      trades: [
        { pair: 'BTC/USD', amount: 1500, leverage: 2, bought: 12 },
        { pair: 'SOL/USD', amount: 900, leverage: 3, bought: 6.1, sold: 4.2 },
      ],
    },
  ],
};

function addTrade({ world }: Trader, account: Account, trade: SeedTrade, index: number): void {
  const market = requireExternalMarket(trade.pair);
  const timeOf = (daysAgo: number) => world.startedAt - Math.round(daysAgo * DAY_MS);
  const price = markPrice(world, market, timeOf(trade.bought));
  const lot = lotOf(market);
  // Rounded down to whole lots. With a price of 3,000 and a lot of 0.001, 1,600 dollars give
  // 0.5333…, so the volume is 0.533.
  const volume = Decimal.mul(trade.amount, trade.leverage).div(price).div(lot).floor().mul(lot);
  // `TAKER_FEE` is in per cent, hence the division by 100: 0.533 at 3,000 is 1,599 dollars, and
  // the fee is 0.64.
  const feeAt = (at: Decimal) => roundCharge(volume.mul(at).mul(TAKER_FEE).div(100), 2);
  account.fills.push({ time: timeOf(trade.bought), market, volume, price, fee: feeAt(price) });
  // An open trade has only its purchase among the fills. The account's id and the index keep the
  // trade's id unique.
  if (trade.sold === undefined) {
    account.positions.push({
      tradeId: `seed-${account.id}-${index}`,
      market,
      volume,
      price,
      leverage: trade.leverage,
      openedAt: timeOf(trade.bought),
    });
    return;
  }
  const time = timeOf(trade.sold);
  const soldAt = markPrice(world, market, time);
  // The negative volume cancels the purchase, so later prices no longer move the equity. Only the
  // sale carries a `pnl`, which is what the balance counts.
  account.fills.push({
    time,
    market,
    volume: volume.neg(),
    price: soldAt,
    fee: feeAt(soldAt),
    pnl: resultOf(volume, price, soldAt),
  });
}

export const seedAccounts = (trader: Trader): Account[] =>
  (SEEDS[trader.customer.username] ?? []).map((seed, place) => {
    // `facts` keeps the phase, status and end reason, which replace the defaults in
    // `createAccount`.
    const { planId, started, ended, trades, ...facts } = seed;
    const plan = PLANS.find(({ plan_id }) => plan_id === planId);
    if (!plan) throw new Error(`Unknown plan ${planId}`);
    const timeOf = (daysAgo: number) => trader.world.startedAt - daysAgo * DAY_MS;
    const account = createAccount(trader, place + 1, plan, {
      ...facts,
      startedAt: timeOf(started),
      ...(ended && { endedAt: timeOf(ended) }),
    });
    for (const [index, trade] of trades.entries()) addTrade(trader, account, trade, index);
    // A purchase and its sale are added together, so trades that overlap would stand out of order,
    // and `fills` must run oldest first.
    account.fills.sort((one, other) => one.time - other.time);
    return account;
  });
