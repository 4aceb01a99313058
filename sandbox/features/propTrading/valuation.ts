import { roundCharge, roundCredit, roundResult } from '@frontend/trading-utils/moneyRounding';
import type {
  PropAccount,
  PropAccountDetail,
  PropPlan,
  PropPosition,
  PropTrade,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import type { Customer } from '../../seeds/customers';
import type { Market } from '../market/pairs';
import { markPrice } from './markets';
import { PROFIT_SHARE } from './plans';

const DAY_MS = 86_400_000;
const HISTORY_POINTS = 48;

export interface Trader {
  world: World;
  customer: Customer;
}

/** A trade of an account; a sale has a negative volume. */
export interface Fill {
  time: number;
  market: Market;
  volume: Decimal;
  price: Decimal;
  fee: Decimal;
  /** Of a sale. */
  pnl?: Decimal;
}

export interface OpenPosition {
  tradeId: string;
  market: Market;
  volume: Decimal;
  price: Decimal;
  leverage: number;
  openedAt: number;
}

export interface Account extends Pick<PropAccount, 'phase' | 'status' | 'end_reason'> {
  id: string;
  plan: PropPlan;
  startedAt: number;
  endedAt?: number;
  fundedId?: string;
  /** Oldest first. What the account is worth at any time follows from them and the prices. */
  fills: Fill[];
  positions: OpenPosition[];
  /** Profit that has left the account, the customer's part and ours. */
  payouts: { time: number; profit: Decimal }[];
}

export const createAccount = (
  { world, customer }: Trader,
  place: number,
  plan: PropPlan,
  details: Partial<Account> = {},
): Account => ({
  id: `${customer.accountId} PROP ${place}`,
  plan,
  phase: 'evaluation',
  status: 'active',
  startedAt: world.now(),
  fills: [],
  positions: [],
  payouts: [],
  ...details,
});

const sum = (values: readonly Decimal[]) => Decimal.sum(0, ...values);

/** What a volume has gained or lost on the way from one price to the other. */
export const resultOf = (volume: Decimal, from: Decimal, to: Decimal) =>
  roundResult(to.minus(from).mul(volume), 2);

/** What the account would be worth if everything were sold at the market's price. */
export function equityAt(world: World, account: Account, time = world.now()): Decimal {
  const { plan, fills, payouts, endedAt = Number.POSITIVE_INFINITY } = account;
  const until = Math.min(time, endedAt);
  const value = sum([
    new Decimal(plan.balance),
    ...fills
      .filter((fill) => fill.time <= until)
      .map(({ market, volume, price, fee }) =>
        volume.mul(markPrice(world, market, until).minus(price)).minus(fee),
      ),
    ...payouts.filter((payout) => payout.time <= until).map(({ profit }) => profit.neg()),
  ]);
  return roundResult(value, 2);
}

const unrealizedOf = (world: World, { positions }: Account) =>
  sum(
    positions.map(({ market, volume, price }) => resultOf(volume, price, markPrice(world, market))),
  );

/** What is left of all trades that are over; the market can't change it any more. */
const balanceOf = ({ plan, fills, payouts }: Account) =>
  sum([
    new Decimal(plan.balance),
    ...fills.map(({ pnl = 0, fee }) => Decimal.sub(pnl, fee)),
    ...payouts.map(({ profit }) => profit.neg()),
  ]);

const marginOf = ({ positions }: Account) =>
  roundCharge(
    sum(positions.map(({ volume, price, leverage }) => volume.mul(price).div(leverage))),
    2,
  );

export const availableMarginOf = (world: World, account: Account) =>
  Decimal.max(0, equityAt(world, account).minus(marginOf(account)));

/** The equity with which the day began, or the account if that was later. */
export function dayStartEquityOf(world: World, account: Account): Decimal {
  const midnight = Math.floor(world.now() / DAY_MS) * DAY_MS;
  const start = Math.max(midnight, account.startedAt);
  // What has been paid out since then is no loss.
  const paidOut = account.payouts.filter(({ time }) => time > start).map(({ profit }) => profit);
  return equityAt(world, account, start).minus(sum(paidOut));
}

/** What can be paid out, and the customer's part of it. */
export function payoutOf(world: World, account: Account) {
  if (account.phase !== 'funded' || account.status !== 'active') return undefined;
  const realized = balanceOf(account).minus(account.plan.balance);
  const profit = Decimal.min(realized, availableMarginOf(world, account));
  if (!profit.gt(0)) return undefined;
  return { profit, amount: roundCredit(profit.mul(PROFIT_SHARE), 2) };
}

const toTime = (time: number) => new Date(time).toISOString();

export function toPropAccount(world: World, account: Account): PropAccount {
  const { id, plan, phase, status, end_reason, startedAt, endedAt, fundedId } = account;
  const balance = balanceOf(account);
  const equity = balance.plus(unrealizedOf(world, account));
  const payout = payoutOf(world, account);
  return {
    account_id: id,
    plan_name: plan.name,
    phase,
    status,
    ...(end_reason && { end_reason }),
    starting_balance: plan.balance,
    balance: balance.toFixed(2),
    equity: equity.toFixed(2),
    available_margin: availableMarginOf(world, account).toFixed(2),
    ...(phase === 'evaluation' && { profit_target: plan.profit_target }),
    max_loss: plan.max_loss,
    max_daily_loss: plan.max_daily_loss,
    day_start_equity: dayStartEquityOf(world, account).toFixed(2),
    max_leverage: plan.max_leverage,
    created_at: toTime(startedAt),
    ...(endedAt && { ended_at: toTime(endedAt) }),
    ...(fundedId && { funded_account_id: fundedId }),
    ...(payout && {
      payout: { profit: payout.profit.toFixed(2), amount: payout.amount.toFixed(2) },
    }),
  };
}

/** Evenly spaced from the account's first moment to now, or to its end. */
export function toDetail(world: World, account: Account): PropAccountDetail {
  const end = account.endedAt ?? world.now();
  const step = (end - account.startedAt) / (HISTORY_POINTS - 1);
  return {
    account: toPropAccount(world, account),
    equity_history: Array.from({ length: HISTORY_POINTS }, (_unused, index) => {
      const time = account.startedAt + index * step;
      return {
        time: Math.floor(time / 1000),
        value: equityAt(world, account, time).toFixed(2),
      };
    }),
  };
}

export const toPosition = ({
  tradeId,
  market,
  volume,
  price,
  leverage,
  openedAt,
}: OpenPosition): PropPosition => ({
  trade_id: tradeId,
  pair: market.name,
  volume_open: volume.toFixed(),
  open_price: price.toFixed(),
  leverage,
  opened_at: toTime(openedAt),
});

export const toTrade = ({ time, market, volume, price, fee, pnl }: Fill): PropTrade => ({
  time: toTime(time),
  side: volume.isNeg() ? 'sell' : 'buy',
  pair: market.name,
  volume: volume.abs().toFixed(),
  price: price.toFixed(),
  fee: fee.toFixed(2),
  ...(pnl && { realized_pnl: pnl.toFixed(2) }),
});
