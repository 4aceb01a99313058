import type { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import { findCustomer } from '../../seeds/customers';
import { addNotification } from '../notifications/store';
import {
  accountIdsWithFutures,
  accountOf,
  idleCashOf,
  openPositionsOf,
  type Position,
  returnCash,
} from './account';
import { markPrice, requireInstrument } from './markets';
import { closePosition, isLiquidated } from './positions';
import type { Trader } from './venue';

/** The app asks for its customer's money at once after a sale; what is left then follows. */
const IDLE_FOR_MS = 60_000;

function returnIdleCash(trader: Trader): void {
  const amount = idleCashOf(accountOf(trader));
  if (amount.gt(0)) returnCash(trader, amount);
}

const CENTS = { minimumFractionDigits: 2, maximumFractionDigits: 2 };

const REASONS = {
  stop: 'reached its stop-loss',
  take_profit: 'reached its take-profit',
  liquidation: 'was liquidated, since too little was left of its stake',
};

function tellOfClosing(
  { world, customer }: Trader,
  { symbol }: Position,
  reason: keyof typeof REASONS,
  change: Decimal,
): void {
  const { base } = requireInstrument(symbol);
  const result = `${change.abs().toNumber().toLocaleString('en-US', CENTS)} USD`;
  addNotification(world, customer.email, {
    scope: 'order-filled',
    title: `Your ${base} position was closed`,
    body: `Your ${base} position ${REASONS[reason]}. ${change.lt(0) ? `You lost ${result}.` : `You gained ${result}.`}`,
    data: { deeplink: `vorlan://asset/${base}` },
  });
}

function findEnd(trader: Trader, position: Position, price: Decimal) {
  // A price that jumps past the stop-loss may leave too little for the customer's own order.
  if (isLiquidated(position, price)) return 'liquidation';
  return accountOf(trader).triggers.find(
    ({ symbol, triggerSide, stopPrice }) =>
      symbol === position.symbol &&
      (triggerSide === 'above' ? price.gte(stopPrice) : price.lte(stopPrice)),
  )?.orderType;
}

function supervisePosition(trader: Trader, position: Position): void {
  const price = markPrice(trader.world, requireInstrument(position.symbol));
  const reason = findEnd(trader, position, price);
  if (!reason) return;
  const info = reason === 'liquidation' ? 'futures liquidation' : 'futures trade';
  const { change } = closePosition(trader, position, { price, info });
  // Nobody may be there to ask for the money.
  returnIdleCash(trader);
  tellOfClosing(trader, position, reason, change);
}

/** Closes what has reached a limit or has lost its margin, and returns money that lies idle. */
export function superviseFutures(world: World): void {
  for (const accountId of accountIdsWithFutures(world)) {
    const customer = findCustomer(world, accountId);
    if (!customer) continue;
    const trader = { world, customer };
    const account = accountOf(trader);
    for (const position of openPositionsOf(account)) supervisePosition(trader, position);
    const changedAt = account.log.at(-1)?.time ?? 0;
    if (world.now() - changedAt >= IDLE_FOR_MS) returnIdleCash(trader);
  }
}
