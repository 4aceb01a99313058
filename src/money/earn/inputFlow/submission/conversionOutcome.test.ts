/*
 * Checks what is made of a failed or untraced allocation once its quote has been asked, and when a
 * refusal can be believed. The backend handlers are mocked, so each test sets the status of the
 * quote and, where needed, what cancelling it gives.
 */
import * as handlers from '@frontend/zweb-internal-handlers';
import { isRefusal, ZwebRequestError } from '@frontend/zweb-request';
import { findOutWhetherConverted, OnlyConvertedError, toMoveError } from './conversionOutcome';

// Jest lifts these mocks above the imports, so the module under test gets them too.
jest.mock('@frontend/earn-sdk', () => ({ requestOptions: {} }));
jest.mock('@frontend/zweb-internal-handlers', () => ({
  selectResult: (answer: { data: { result: unknown } }) => answer.data.result,
  statusPtlQuoteV2: jest.fn(),
  cancelPtlQuote: jest.fn(),
}));

const refused = { status: 'failed', error: new Error('refused') } as const;
const converted = { status: 'failed', error: new OnlyConvertedError() };
const pending = { status: 'pending' };

const answer = (status?: string) => ({ data: { result: { status } } }) as never;

test.each([
  ['OrderComplete', undefined, converted],
  ['OrderPending', undefined, pending],
  ['QuoteCancelled', undefined, refused],
  ['QuoteOpen', 'QuoteCancelled', refused],
  ['QuoteOpen', 'OrderPending', pending],
])(
  'a failed allocation whose quote is %s, and %s once cancelled',
  async (status, after, verdict) => {
    jest.mocked(handlers.statusPtlQuoteV2).mockResolvedValue(answer(status));
    jest.mocked(handlers.cancelPtlQuote).mockResolvedValue(answer(after));
    const reading = { isDecisive: false };
    expect(await findOutWhetherConverted(refused, 'quote', reading)).toEqual(verdict);
  },
);

test('an allocation that may still arrive keeps its quote until it is given up', async () => {
  const notMade = { status: 'notMade', error: new Error('nothing there') } as const;
  // Forgets the calls of the tests before, since this one counts cancellations.
  const cancel = jest.mocked(handlers.cancelPtlQuote).mockReset();
  cancel.mockResolvedValue(answer('QuoteCancelled'));
  jest.mocked(handlers.statusPtlQuoteV2).mockResolvedValue(answer('QuoteOpen'));
  // The order matters, as calls add up: none after the first reading, one after the decisive one.
  // The same verdict object comes back both times.
  for (const isDecisive of [false, true]) {
    expect(await findOutWhetherConverted(notMade, 'quote', { isDecisive })).toBe(notMade);
    expect(cancel).toHaveBeenCalledTimes(Number(isDecisive));
  }
});

test('a refusal proves nothing once its quote was used', async () => {
  const refusal = new ZwebRequestError({
    reason: 'answer',
    response: { status: 400 },
    zwebErrors: [{ type: 'Total cap overflow' }],
  } as never);
  const read = jest.mocked(handlers.statusPtlQuoteV2);
  read.mockResolvedValue(answer('QuoteOpen'));
  expect(await toMoveError(refusal, 'quote')).toBe(refusal);
  // A completed order means that the money was converted before the rest was refused, so the error
  // must no longer pass for a refusal.
  read.mockResolvedValue(answer('OrderComplete'));
  expect(isRefusal(await toMoveError(refusal, 'quote'))).toBe(false);
  // If the quote can't be read, nobody knows whether it was used, and the refusal isn't believed
  // either.
  read.mockRejectedValue(refusal);
  expect(isRefusal(await toMoveError(refusal, 'quote'))).toBe(false);
});
