import { Decimal } from 'decimal.js';
import { entriesOf } from '../portfolio/ledger';
import type { FuturesAccount } from './account';
import { markPrice, requireInstrument } from './markets';
import type { Trader } from './venue';

const DAY_MS = 86_400_000;
const TRANSFER = 'cross-exchange transfer';

/** By the customer: a position that is open, and what an earlier one earned. */
const TRADERS: Record<string, { opened: number; symbol: string; earned: string; ended: number }> = {
  trader: { opened: 2.6, symbol: 'PF_XBTUSD', earned: '21.36', ended: 6.4 },
};

const LEVERAGE = 5;
const STOP = 0.915;
const TARGET = 1.15;

/** An account whose transfers are those of the customer's own ledger. */
export function seedAccount(trader: Trader): Partial<FuturesAccount> {
  const { world, customer } = trader;
  const transfers = entriesOf(world, customer).flatMap(({ type, time, spend, receive }) => {
    const amount = spend?.amount ?? receive?.amount.neg();
    return type === 'futures_transfer' && amount ? [{ info: TRANSFER, time, change: amount }] : [];
  });
  const seed = TRADERS[customer.username];
  const paid = transfers.at(-1)?.change;
  if (!seed || !paid) return {};
  const { symbol } = seed;
  const openedAt = world.startedAt - Math.round(seed.opened * DAY_MS);
  const entryPrice = markPrice(world, requireInstrument(symbol), openedAt);
  const value = paid.mul(LEVERAGE);
  const fee = value.mul(0.0005);
  const at = (share: number) => entryPrice.mul(share).toDecimalPlaces(1).toNumber();
  return {
    isOpen: true,
    log: [
      ...transfers,
      {
        info: 'futures trade',
        contract: 'PF_ETHUSD',
        time: world.startedAt - Math.round(seed.ended * DAY_MS) - 1,
        change: new Decimal(seed.earned),
        realizedPnl: Number(seed.earned),
      },
      {
        info: 'futures trade',
        contract: symbol,
        time: openedAt + 1,
        change: fee.neg(),
        fee: fee.toNumber(),
      },
    ].toSorted((one, other) => one.time - other.time),
    positions: [
      {
        symbol,
        side: 'buy',
        size: value.div(entryPrice).toDecimalPlaces(8, Decimal.ROUND_DOWN),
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
