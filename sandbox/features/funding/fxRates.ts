/*
 * Quotes exchange rates for methods whose money is held in another currency, and turns an agreed
 * quote into ledger legs. A quote is kept in the world's state under a random id; the customer
 * sees it when a session starts and names that id when the money moves. `requireFxRate` then
 * checks it, and `convertedLegs` applies the side that fits the method's direction.
 */
import { randomUUID } from 'node:crypto';
import { directFundingStartSession } from '@frontend/zweb-internal-handlers';
import type { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';
import type { Asset } from '../../seeds/assets';
import { rateOf } from '../market/prices';
import type { Entry, Leg } from '../portfolio/entries';
import { roundDown, roundUp } from '../trade/pricing';
import { requireMethod } from './catalogue';
import type { FundingMethod } from './catalogue/method';
import type { Caller } from './situations';

/**
 * Counted on the world's clock, so moving that clock forward can expire a quote.
 */
const RATE_LASTS_MS = 2 * 60_000;
/** What an exchange costs, as a share of the market's price. */
const SPREAD = 0.005;
const DIGITS = 6;

export interface FxRate {
  id: string;
  accountId: string;
  method: FundingMethod;
  base: Asset;
  /** The price of one `base` in the method's currency, for a deposit and for a withdrawal. */
  bid: Decimal;
  /**
   * The spread works against the customer both ways. At a market price of 1.1, a deposit pays
   * 1.1055 for one `base`, and a withdrawal gets 1.0945.
   */
  ask: Decimal;
  expiresAt: number;
}

const ratesState = worldState(() => new Map<string, FxRate>());

/** For money that is held in `currency`, or else in what the method usually converts to. */
export function quoteFxRate({ world, customer }: Caller, method: FundingMethod, currency: unknown) {
  // Without a currency, the comparison is of `asset` with itself, so the first one held is chosen.
  // A method that holds none is refused.
  const base = method.heldIn?.find(({ asset }) => asset === (currency ?? asset));
  if (!base) throw new Refusal('Invalid arguments', { field: 'fx_currency' });
  const price = rateOf(world, base, method.asset);
  const rate: FxRate = {
    id: randomUUID(),
    accountId: customer.accountId,
    method,
    base,
    bid: price.mul(1 + SPREAD).toSignificantDigits(DIGITS),
    ask: price.mul(1 - SPREAD).toSignificantDigits(DIGITS),
    expiresAt: world.now() + RATE_LASTS_MS,
  };
  const rates = ratesState(world);
  // Expired quotes are cleared whenever a new one is made, which keeps the map from growing.
  // Deleting from a map while iterating over it is allowed.
  for (const { id, expiresAt } of rates.values()) if (expiresAt < world.now()) rates.delete(id);
  rates.set(rate.id, rate);
  return rate;
}

/** The rate that the customer saw. Money never moves at another. */
export function requireFxRate({ world, customer }: Caller, method: FundingMethod, id: unknown) {
  const rate = ratesState(world).get(String(id));
  // A quote is still good at the exact moment it expires. It is not removed when used, so it can
  // serve again until then.
  if (!rate || rate.expiresAt < world.now()) throw new Refusal('Rate expired');
  // A quote is bound to the account and to the very method object that it was made for.
  if (rate.accountId !== customer.accountId || rate.method !== method)
    throw new Refusal('Invalid arguments', { field: 'fx_quote_id' });
  return rate;
}

/** How the ledger holds what was converted. The amounts given are in the method's currency. */
export function convertedLegs(
  { method, base, bid, ask }: FxRate,
  total: Decimal,
  fee: Decimal,
): Pick<Entry, 'type'> & Record<'spend' | 'receive', Leg> {
  const local = { asset: method.asset, ...(fee.gt(0) && { fee }) };
  const net = total.minus(fee);
  // Rounding follows the spread: less is credited and more is debited. With a total of 100, a fee
  // of 2 and two decimals, a deposit at 1.1055 turns 98 into 88.64, while a withdrawal at 1.0945
  // costs 91.37 and pays out 98.
  return method.direction === 'deposit'
    ? {
        type: 'deposit_action',
        spend: { ...local, amount: total },
        receive: { asset: base, amount: roundDown(net.div(bid), base) },
      }
    : {
        type: 'withdrawal_action',
        spend: { asset: base, amount: roundUp(total.div(ask), base) },
        receive: { ...local, amount: net },
      };
}

export const fxRateAnswers = [
  answer(directFundingStartSession, (call) => {
    const { direction, payload } = call.body;
    const method = requireMethod(
      call,
      direction === 'Withdraw' ? 'withdraw' : 'deposit',
      call.body,
    );
    const { id, base, bid, ask, expiresAt } = quoteFxRate(
      call,
      method,
      asRecord(payload).fx_currency,
    );
    return {
      payload: {
        fx_rate: {
          fx_quote_id: id,
          fx_base: base.asset,
          fx_quote: method.asset.asset,
          fx_bid: bid.toFixed(),
          fx_ask: ask.toFixed(),
          fx_rate_expires_at: new Date(expiresAt).toISOString(),
        },
      },
    };
  }),
];
