import { roundCharge, roundResult } from '@frontend/trading-utils/moneyRounding';
import type { PropAccount, PropPosition } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

/** All positions of an account in one market. */
export interface PropHolding {
  pair: string;
  positions: PropPosition[];
  /** In units of the base. */
  volume: string;
  /** In US dollars: what the volume cost, and the part of it that the account itself put in. */
  cost: string;
  margin: string;
  /** Of all its positions together. */
  leverage: number;
}

const sum = (values: readonly Decimal[]) => Decimal.sum(0, ...values);

const volumeOf = ({ volume_open }: PropPosition) => new Decimal(volume_open || 0);
const costOf = (position: PropPosition) => volumeOf(position).mul(position.open_price);

const byOpening = (
  { opened_at: one = '' }: PropPosition,
  { opened_at: other = '' }: PropPosition,
) => one.localeCompare(other);

/** In the order in which the markets were entered. What has nothing open any more is no holding. */
export function toHoldings(listed: readonly PropPosition[]): PropHolding[] {
  const positions = listed.filter((position) => volumeOf(position).gt(0)).sort(byOpening);
  const pairs = new Set(positions.map(({ pair }) => pair));
  return [...pairs].map((pair) => {
    const held = positions.filter((position) => position.pair === pair);
    const cost = sum(held.map(costOf));
    const margin = sum(held.map((position) => costOf(position).div(position.leverage)));
    return {
      pair,
      positions: held,
      volume: sum(held.map(volumeOf)).toFixed(),
      cost: roundCharge(cost, 2).toFixed(2),
      margin: roundCharge(margin, 2).toFixed(2),
      leverage: margin.isZero() ? 1 : cost.div(margin).toNumber(),
    };
  });
}

/** The part of a holding that a sale of the volume closes: its oldest positions. */
export function takeOldest({ positions }: PropHolding, volume: string): PropHolding | undefined {
  let left = new Decimal(volume);
  const taken = positions.map((position) => {
    const part = Decimal.min(left, volumeOf(position));
    left = left.minus(part);
    return { ...position, volume_open: part.toFixed() };
  });
  return toHoldings(taken)[0];
}

/** What a holding has gained or lost at a price, in US dollars. */
export const pnlOf = ({ volume, cost }: PropHolding, price: number): string =>
  roundResult(Decimal.mul(volume, price).minus(cost), 2).toFixed(2);

type Balances = Pick<
  PropAccount,
  | 'balance'
  | 'equity'
  | 'starting_balance'
  | 'day_start_equity'
  | 'max_daily_loss'
  | 'max_loss'
  | 'profit_target'
>;

export interface PropAccountValue {
  equity: string;
  /** Since the account began. */
  pnl: string;
  /** What may still be lost today, and at all, before the account ends. */
  dailyLossLeft: string;
  lossLeft: string;
  /** What is still to be gained; nothing without a target. */
  toTarget: string | undefined;
}

/**
 * The account at live prices. Until its holdings are known and each has one, the backend's own
 * reading stands, since a sum without one of its parts would be wrong.
 */
export function valueAccount(
  account: Balances,
  holdings: readonly PropHolding[] | undefined,
  priceOf: (pair: string) => number | undefined,
): PropAccountValue {
  const gains = holdings?.map((holding) => {
    const price = priceOf(holding.pair);
    return price === undefined ? undefined : new Decimal(pnlOf(holding, price));
  });
  const known = gains?.filter((gain) => gain !== undefined);
  const equity =
    known && known.length === gains?.length
      ? sum(known).plus(account.balance)
      : new Decimal(account.equity);
  const pnl = equity.minus(account.starting_balance);
  const lostToday = Decimal.sub(account.day_start_equity, equity);
  const left = (limit: string, lost: Decimal) =>
    Decimal.max(0, Decimal.min(limit, Decimal.sub(limit, lost))).toFixed(2);
  return {
    equity: equity.toFixed(2),
    pnl: pnl.toFixed(2),
    dailyLossLeft: left(account.max_daily_loss, lostToday),
    lossLeft: Decimal.max(0, pnl.plus(account.max_loss)).toFixed(2),
    toTarget:
      account.profit_target && Decimal.max(0, Decimal.sub(account.profit_target, pnl)).toFixed(2),
  };
}
