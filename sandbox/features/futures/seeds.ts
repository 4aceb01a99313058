/*
 * Builds a futures history out of the transfers in the customer's own ledger, so that both show
 * the same amounts. The first three transfers are read as money paid in, returned and paid in
 * again: the first two frame an earlier position that has ended, and the third stakes one that is
 * still open. Both positions are opened by the same inner function, and the log is sorted by time
 * at the end.
 */
import { roundCharge } from '@frontend/trading-utils/moneyRounding';
import { Decimal } from 'decimal.js';
import { entriesOf } from '../portfolio/ledger';
import type { FuturesAccount } from './account';
import { markPrice, requireInstrument } from './markets';
import type { Trader } from './venue';

const DAY_MS = 86_400_000;
const TRANSFER = 'cross-exchange transfer';

/** By the customer: a position that is open, and an earlier one, each with the day that it began. */
const TRADERS: Record<
  string,
  { symbol: string; opened: number; earlier: { symbol: string; opened: number; ended: number } }
> = {
  trader: {
    symbol: 'PF_XBTUSD',
    opened: 2.6,
    earlier: { symbol: 'PF_ETHUSD', opened: 9.2, ended: 6.4 },
  },
};

const TRADE = 'futures trade';
const LEVERAGE = 5;
const FEE = 0.0005;
const STOP = 0.915;
const TARGET = 1.15;

/** An account whose transfers are those of the customer's own ledger. */
export function seedAccount(trader: Trader): Partial<FuturesAccount> {
  const { world, customer } = trader;
  // Money that left the ledger counts as positive here and money that came back as negative: a
  // spend of 100 gives 100, a receipt of 120 gives -120.
  const transfers = entriesOf(world, customer).flatMap(({ type, time, spend, receive }) => {
    const amount = spend?.amount ?? receive?.amount.neg();
    return type === 'futures_transfer' && amount ? [{ info: TRANSFER, time, change: amount }] : [];
  });
  const seed = TRADERS[customer.username];
  const [firstPaid, returned, paid] = transfers.map(({ change }) => change);
  // A Decimal is an object, so these tests catch a missing transfer and not one of zero.
  if (!seed || !firstPaid || !returned || !paid) return {};
  const { symbol, earlier } = seed;
  const timeOf = (daysAgo: number) => world.startedAt - Math.round(daysAgo * DAY_MS);

  function open(contract: string, daysAgo: number, margin: Decimal) {
    const time = timeOf(daysAgo);
    const tradePrice = markPrice(world, requireInstrument(contract), time);
    // The fee is taken on the leveraged value: a margin of 100 trades 500 and costs 0.25.
    const value = margin.mul(LEVERAGE);
    const fee = roundCharge(value.mul(FEE), 2);
    // Rounded down, so that the size is not worth more than the leveraged margin.
    const size = value.div(tradePrice).toDecimalPlaces(8, Decimal.ROUND_DOWN);
    const entry = {
      info: TRADE,
      contract,
      time: time + 1,
      change: fee.neg(),
      old_balance: 0,
      new_balance: size.toNumber(),
      fee: fee.toNumber(),
      tradePrice: tradePrice.toNumber(),
    };
    return { time, tradePrice, fee, size, entry };
  }
  const first = open(earlier.symbol, earlier.opened, firstPaid);
  // One millisecond early, so that a transfer stamped at the full moment sorts after the closing.
  // With 100 paid, a fee of 0.25 and 120 returned, the closing earns 20.25, and 100 - 0.25 + 20.25
  // - 120 leaves nothing over.
  const endedAt = timeOf(earlier.ended) - 1;
  // What came back in the end, whatever the market did.
  const earned = returned.neg().minus(firstPaid).plus(first.fee);
  const {
    time: openedAt,
    tradePrice: entryPrice,
    fee,
    size,
    entry,
  } = open(symbol, seed.opened, paid);
  // An entry at 60000 puts the stop at 54900 and the target at 69000.
  const at = (share: number) => entryPrice.mul(share).toDecimalPlaces(1).toNumber();
  return {
    isOpen: true,
    log: [
      ...transfers,
      first.entry,
      {
        info: TRADE,
        contract: earlier.symbol,
        time: endedAt,
        change: earned,
        old_balance: first.size.toNumber(),
        new_balance: 0,
        realizedPnl: earned.toNumber(),
        tradePrice: markPrice(world, requireInstrument(earlier.symbol), endedAt).toNumber(),
      },
      entry,
    ].toSorted((one, other) => one.time - other.time),
    positions: [
      {
        symbol,
        side: 'buy',
        size,
        entryPrice,
        leverage: LEVERAGE,
        margin: paid.minus(fee),
        openedAt,
        fundedAt: openedAt,
      },
    ],
    triggers: [
      { uid: 'seed-stop', symbol, triggerSide: 'below', stopPrice: at(STOP), orderType: 'stop' },
      {
        uid: 'seed-target',
        symbol,
        triggerSide: 'above',
        stopPrice: at(TARGET),
        orderType: 'take_profit',
      },
    ],
  };
}
