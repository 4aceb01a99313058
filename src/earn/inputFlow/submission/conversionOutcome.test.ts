/*
 * Runs a failed allocation through findOutWhetherConverted for several states of its quote and
 * compares the verdicts. The handlers are mocked, so no request goes out.
 */
import * as handlers from '@frontend/zweb-internal-handlers';
import { findOutWhetherConverted, OnlyConvertedError } from './conversionOutcome';

// Stands in for the whole module, of which conversionOutcome needs nothing but requestOptions.
jest.mock('@frontend/earn-sdk', () => ({ requestOptions: {} }));
jest.mock('@frontend/zweb-internal-handlers', () => ({
  selectResult: (answer: { data: { result: unknown } }) => answer.data.result,
  statusPtlQuoteV2: jest.fn(),
  cancelPtlQuote: jest.fn(),
}));

const refused = { status: 'failed', error: new Error('refused') } as const;
/**
 * A separate instance will do, because toEqual compares errors by what they say and not by
 * identity.
 */
const converted = { status: 'failed', error: new OnlyConvertedError() };
const pending = { status: 'pending' };

// A row holds the quote's status, the answer prepared for cancelPtlQuote and the expected verdict.
test.each([
  ['OrderComplete', undefined, converted],
  ['OrderPending', undefined, pending],
  ['QuoteCancelled', undefined, refused],
  ['QuoteOpen', 'QuoteCancelled', refused],
  ['QuoteOpen', 'OrderPending', pending],
])(
  'a failed allocation whose quote is %s, and %s once cancelled',
  async (status, after, verdict) => {
    // The cast lets this bare answer pass for the handlers' full response type.
    const answer = (value?: string) => ({ data: { result: { status: value } } }) as never;
    jest.mocked(handlers.statusPtlQuoteV2).mockResolvedValue(answer(status));
    jest.mocked(handlers.cancelPtlQuote).mockResolvedValue(answer(after));
    expect(await findOutWhetherConverted(refused, 'quote')).toEqual(verdict);
  },
);
