/*
 * Prices a MoneyGram withdrawal and later holds the customer to that price. A request for a quote
 * splits the total into net and fee, converts the legs where the method is paid from another
 * currency, and keeps the result in the world's state under a random transaction id. The
 * withdrawal then names that id, and requireMoneyGramQuote hands back the kept quote if account,
 * method, age and amount fit. So a quote has to be fetched first, and the ledger tells whether it
 * was used.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { MoneyGramServiceOptionCode } from '@frontend/funding-sdk/constants';
import * as api from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';
import type { Entry, Leg } from '../portfolio/entries';
import { entriesOf } from '../portfolio/ledger';
import { requireMethod } from './catalogue';
import type { FundingMethod } from './catalogue/method';
import { feeOf, requireAmount } from './fees';
import { convertedLegs, quoteFxRate } from './fxRates';
import type { Caller } from './situations';

const QUOTE_LASTS_MS = 30 * 60_000;

interface Quote {
  accountId: string;
  method: FundingMethod;
  legs: Pick<Entry, 'type'> & { spend: Leg; core: NonNullable<Entry['core']> };
  /** In the method's currency. */
  leg: Required<Leg>;
  expiresAt: number;
}

const quotesState = worldState(() => new Map<unknown, Quote>());

/** Where what is sent is what is handed out, the rate is one. */
const rateFor = (caller: Caller, method: FundingMethod) =>
  method.heldIn && quoteFxRate(caller, method, undefined);

const serviceOptionCode = MoneyGramServiceOptionCode.WILL_CALL;

/** What a withdrawal moves that names the quote which the customer saw. */
export function requireMoneyGramQuote(
  { world, customer }: Caller,
  method: FundingMethod,
  { amount, meta }: api.WithdrawalRequest,
) {
  // A missing or unknown id finds nothing, which the account check below then refuses.
  const quote = quotesState(world).get(meta?.moneygram_transaction_id);
  // Methods are compared by identity, so the catalogue has to give the same object in both calls.
  if (quote?.accountId !== customer.accountId || quote.method !== method)
    throw new Refusal('Invalid arguments', { field: 'moneygram_transaction_id' });
  // The quote is not marked when it is used. A ledger entry with its reference spends it, even if
  // that withdrawal failed.
  const isSpent = entriesOf(world, customer).some(
    ({ core }) => core?.funding_reference === quote.legs.core.funding_reference,
  );
  if (isSpent || quote.expiresAt <= world.now()) throw new Refusal('Quote expired');
  // Compared in the currency that is spent, and as numbers, so 100 and 100.00 are equal.
  if (!quote.legs.spend.amount.eq(requireAmount(amount)))
    throw new Refusal('Invalid arguments', { field: 'amount' });
  return quote;
}

export const moneyGramAnswers = [
  answer(api.moneygramGetFxRates, (call) => {
    const method = requireMethod(call, 'withdraw', call.body);
    const rate = rateFor(call, method);
    const currency = method.asset.asset;
    // Without a rate, both sides are the method's currency at a rate of 1.
    const common = {
      sendCurrencyCode: rate?.base.asset ?? currency,
      receiveCurrencyCode: currency,
      fxRate: rate?.ask.toFixed() ?? '1',
    };
    return {
      rates: [
        { ...common, serviceOptionCode: 'DIRECT_TO_ACCT' },
        { ...common, serviceOptionCode },
      ],
    };
  }),

  answer(api.moneygramGetQuote, (call) => {
    const { world, customer, body } = call;
    const method = requireMethod(call, 'withdraw', body);
    const total = requireAmount(body.payload.amount);
    const { net, fee } = feeOf(world, method, total, 'total');
    // A total that leaves a net of exactly 0 is refused too.
    if (total.lt(method.minimum) || new Decimal(net).lte(0))
      throw new Refusal('Invalid arguments', { field: 'amount' });

    const leg = { asset: method.asset, amount: total, fee: new Decimal(fee) };
    const rate = rateFor(call, method);
    const legs = {
      ...(rate ? convertedLegs(rate, total, leg.fee) : { type: 'withdrawal' as const, spend: leg }),
      // What the agent asks for.
      core: {
        funding_reference: String(randomInt(10_000_000, 100_000_000)),
        is_cancellable: true,
      },
    };
    const transactionId = randomUUID();
    // A dry run also answers with an id, but nothing is kept under it, so no withdrawal can name
    // it.
    if (!body.payload.dryRun) {
      const expiresAt = world.now() + QUOTE_LASTS_MS;
      const quote = { accountId: customer.accountId, method, legs, leg, expiresAt };
      quotesState(world).set(transactionId, quote);
    }
    return {
      quotes: [
        {
          serviceOptionCode,
          transactionId,
          send: { currencyCode: legs.spend.asset.asset, total: legs.spend.amount.toFixed() },
          receive: { currencyCode: method.asset.asset, amount: net, fee },
          fxRate: rate?.ask.toFixed() ?? '1',
        },
      ],
    };
  }),
];
