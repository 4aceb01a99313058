/*
 * Turns portfolio entries into flat rows of strings, which toTable then lays out under chosen
 * columns. Only successful entries give rows: toLedgerRows makes one for each movement of a
 * balance, toTradeRows one for each simple trade. Both share the id, time and type from describe,
 * and within filters either kind by that time. Ledger balances accumulate from row to row, so
 * callers have to pass the whole history, oldest first, and cut it to a period afterwards.
 */
import type { EXPORT_TRANSACTION_TYPES } from '@frontend/portfolio-sdk';
import { Decimal } from 'decimal.js';
import { findIn } from '../../core/input';
import { isHeldElsewhere } from '../../seeds/assets';
import {
  type Entry,
  filingOf,
  type Leg,
  movesWithinBalance,
  receivedLegsOf,
  spendsBalance,
  spentLegsOf,
} from '../portfolio/entries';
import { tradedSide } from '../trade/pricing';
import type { Table } from './files';

/** By an entry's category. */
const EXPORT_TYPES: Record<string, (typeof EXPORT_TRANSACTION_TYPES)[number]> = {
  deposit: 'deposit',
  withdrawal: 'withdrawal',
  simple_trading: 'instant',
  conversion: 'conversion',
  equity_trade: 'equity-trade',
  equity_dividend: 'equity-dividend',
  equity_acats: 'transfer',
  margin_settle: 'margin-settle',
  nft: 'nft',
  earn: 'earn',
  earn_rewards: 'staking-rewards',
  reward: 'reward-bonus',
};

const describe = (entry: Entry) => ({
  txid: entry.id,
  time: new Date(entry.time).toISOString(),
  type: findIn(EXPORT_TYPES, filingOf(entry).category) ?? 'other',
});

const isDone = ({ status }: Entry) => status === 'successful';

/**
 * Gives the signed legs of an entry with the wallet that each one touches. What is spent comes
 * before what is received, and the balances are computed in that order.
 */
function movementsOf(entry: Entry) {
  const moved = (sign: number, wallet: string) => (leg: Leg) => ({ leg, sign, wallet });
  if (movesWithinBalance(entry)) {
    // A move between wallets is recorded as one leg but has to give two rows: a spend of 5 becomes
    // -5 in spot and +5 in earn, which leaves the total as it was.
    const [from, to] = entry.spend ? ['spot', 'earn'] : ['earn', 'spot'];
    const leg = entry.spend ?? entry.receive;
    return leg ? [moved(-1, from)(leg), moved(1, to)(leg)] : [];
  }
  return [
    ...(spendsBalance(entry) ? spentLegsOf(entry) : []).map(moved(-1, 'spot')),
    ...receivedLegsOf(entry).map(moved(1, 'spot')),
  ].filter(({ leg }) => !isHeldElsewhere(leg.asset));
}

/** A row for each change of a balance: the one before it, plus the amount, less the fee. */
export function toLedgerRows(entries: readonly Entry[]) {
  // Running balances by asset and wallet. The callbacks below update them as they go, so the order
  // of the entries decides each result.
  const balances = new Map<string, Decimal>();
  return entries.filter(isDone).flatMap((entry) =>
    movementsOf(entry).map(({ leg: { asset, amount, fee = new Decimal(0) }, sign, wallet }) => {
      const key = `${asset.asset} ${wallet}`;
      // A leg's amount already accounts for the fee, so it changes the balance as it is. The fee
      // is added back only for the amount column: 100 spent with a fee of 1 shows -99 and 1, and
      // the balance falls by 100.
      const balance = amount.mul(sign).plus(balances.get(key) ?? 0);
      balances.set(key, balance);
      return {
        ...describe(entry),
        subtype: entry.type,
        aclass: asset.assetClass,
        asset: asset.asset,
        amount: amount.mul(sign).plus(fee).toFixed(),
        fee: fee.toFixed(),
        balance: balance.toFixed(),
        wallet,
      };
    }),
  );
}

export type LedgerRow = ReturnType<typeof toLedgerRows>[number];

/** A row for each order that was filled. Its cost is without the fee. */
export const toTradeRows = (entries: readonly Entry[]) =>
  entries.filter(isDone).flatMap((entry) => {
    const { id, spend, receive, core, quoteId = id } = entry;
    // Deposits, rewards and the like lack a side or are filed under another area, so they give no
    // row.
    if (!spend || !receive || filingOf(entry).area !== 'simple_trading') return [];
    const tradeType = core?.trade_type ?? undefined;
    const pair = { spend: spend.asset, receive: receive.asset, tradeType };
    // The pair decides which side is the traded asset and which the money. If the traded one was
    // spent, the order is a sale.
    const isSale = tradedSide(pair).traded === spend.asset;
    const [traded, money] = isSale ? [spend, receive] : [receive, spend];
    const fee = money.fee ?? new Decimal(0);
    // Takes the fee out of the money side. A sale that brought 99 after a fee of 1 cost 100, and
    // so did a purchase that took 101 with a fee of 1. The price is this cost divided by the
    // volume.
    const cost = isSale ? money.amount.plus(fee) : money.amount.minus(fee);
    return {
      ...describe(entry),
      pair: `${traded.asset.asset}/${money.asset.asset}`,
      side: isSale ? 'sell' : 'buy',
      ordertxid: quoteId,
      ordertype: entry.type.startsWith('custom') ? 'limit' : 'market',
      price: cost.div(traded.amount).toSignificantDigits(8).toFixed(),
      cost: cost.toFixed(),
      fee: fee.toFixed(),
      vol: traded.amount.toFixed(),
      margin: '0',
      misc: entry.type,
      ledgers: id,
    };
  });

/** In milliseconds, from the start up to but without the end. */
export const within =
  (start: number, end: number) =>
  ({ time }: { time: string }) =>
    Date.parse(time) >= start && Date.parse(time) < end;

/**
 * The header row comes first. A column that a row doesn't have becomes an empty cell, so all rows
 * stay equally long.
 */
export const toTable = (rows: Record<string, string>[], columns: readonly string[]): Table => [
  [...columns],
  ...rows.map((row) => columns.map((column) => row[column] ?? '')),
];
