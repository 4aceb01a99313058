/*
 * Declares the two MoneyGram calls, one for exchange rates and one for quotes, with the types of
 * what they send and what comes back. Both requests share one envelope and differ in its payload,
 * and the exported result types are derived from the shapes that read the answer. A quote is also
 * tested against the request and for agreement among its own figures.
 */
import { operation } from '../operation';
import { payload } from '../row';
import { resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import { areWorthTheSame, isAmountAsked } from '../truth';

export interface MoneyGramReceiver {
  /** In MoneyGram's code. */
  country: string;
  currency: string;
  stateName?: string;
}

interface MoneyGramRequest<Payload> {
  /** The currency that is handed out. */
  asset: string;
  method: string;
  /**
   * A single literal, so a request in another direction doesn't type-check.
   */
  direction: 'Withdraw';
  payload: Payload;
}

export type MoneyGramFxRateRequest = MoneyGramRequest<{
  fundingMethod: string;
  receive: MoneyGramReceiver;
}>;

export type MoneyGramQuoteRequest = MoneyGramRequest<{
  /** All that leaves, with its fee, in the asset. */
  amount: string;
  /**
   * Plain text, apart from the literal in the envelope: the compiler doesn't tie the two together.
   */
  direction: string;
  /** Of figures only: nothing can be sent with it. */
  dryRun: boolean;
  fundingMethod: string;
  receive: MoneyGramReceiver;
}>;

const rate = shape.record({
  serviceOptionCode: shape.text,
  sendCurrencyCode: shape.text,
  receiveCurrencyCode: shape.text,
  /** The price of one unit that is sent, in the currency that is received. */
  fxRate: shape.numeric,
});
export type MoneyGramFxRateEntry = TypeOf<typeof rate>;

const quote = shape.record({
  serviceOptionCode: shape.text,
  transactionId: shape.text,
  /** With the fee. */
  send: shape.record({ currencyCode: shape.optional(shape.text), total: shape.amount }),
  receive: shape.record({
    currencyCode: shape.text,
    amount: shape.optional(shape.amount),
    fee: shape.optional(shape.amount),
  }),
  fxRate: shape.optional(shape.numeric),
});
export type MoneyGramQuote = TypeOf<typeof quote>;

/**
 * `as const` keeps "POST" a literal type when this is spread into a call, where it would otherwise
 * widen to string.
 */
const COMMON = { module: 'moneygram', method: 'POST' } as const;

export const { moneygramGetFxRates, moneygramGetFxRatesCacheKeys } = operation(
  'moneygramGetFxRates',
  {
    ...COMMON,
    route: '/moneygram/fx-rates',
    body: payload<MoneyGramFxRateRequest>(),
    select: resultOf(
      shape.record({
        rates: shape.optional(shape.list(rate), 'none'),
        expiresAt: shape.optional(shape.text),
      }),
    ),
  },
);

export const { moneygramGetQuote, moneygramGetQuoteCacheKeys } = operation('moneygramGetQuote', {
  ...COMMON,
  route: '/moneygram/quotes',
  body: payload<MoneyGramQuoteRequest>(),
  select: resultOf(shape.record({ quotes: shape.optional(shape.list(quote), 'none') })),
  // True when each quote passes both halves, so an answer without quotes passes too. The amount is
  // compared only if the quote is sent in the asset asked for; a missing currency code skips that
  // half. The worth needs a rate and a received amount, as Number(undefined) is NaN. With a total
  // of 100, a rate of 0.9, 88 received and a fee of 2, `areWorthTheSame` gets 90, 88 and 2;
  // without a fee the last is 0.
  isTrue: (
    { quotes = [] }: { quotes?: MoneyGramQuote[] },
    { payload: asked }: { payload: MoneyGramQuoteRequest },
  ) =>
    quotes.every(
      ({ send, receive, fxRate }) =>
        (send.currencyCode !== asked.asset || isAmountAsked(send.total, asked.payload.amount)) &&
        (fxRate === undefined ||
          receive.amount === undefined ||
          areWorthTheSame(
            Number(send.total) * Number(fxRate),
            Number(receive.amount),
            Number(receive.fee ?? 0),
          )),
    ),
});
