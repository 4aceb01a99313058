/** @jest-environment node */
import { normalizeApprovalReview, normalizeV2ExecuteDetails } from './approvals';
import { hasMatchingToolResultMessage, hasToolResultMessage } from './messageContent';
import type { ApprovalRequestRecord } from './types';
import { upsertApprovalRequest, upsertStepTimeline } from './upserts';

/**
 * Both are written as the reading returns them, with an upper-case code and the amount as text, so
 * one object serves as input and as expected output.
 */
const usd = { asset: 'USD', amount: '50' };
const btc = { asset: 'BTC', amount: '0.001' };

describe('the arguments of a trade', () => {
  // In the first row EUR has no amount and drops out, but USD remains, so `spends` isn't used. In
  // the second the blank asset leaves `amounts` empty, and `spends` steps in. A quote may lack its
  // amount, and `1e-7` has to come out without an exponent.
  test.each([
    [{ amounts: [usd, { asset: 'EUR' }], spends: [btc] }, { amounts: [usd] }],
    [{ amounts: [{ asset: ' ', amount: '1' }], spends: [usd] }, { amounts: [usd] }],
    [{ amounts: [{ asset: 'USD', amount: 'NaN' }], spends: 'USD' }, { amounts: [] }],
    [
      { amounts: [{ asset: 'USD', amount: 1e-7 }] },
      { amounts: [{ asset: 'USD', amount: '0.0000001' }] },
    ],
    [{ quotes: [{ asset: 'BTC' }, 5], receives: [usd] }, { quotes: [{ asset: 'BTC' }] }],
    [{ receives: [btc] }, { quotes: [btc] }],
    [{ amounts: [{ asset: 'usd', amount: '50' }] }, { amounts: [usd] }],
    [
      { side: 'sell', quote_id: 5, quoteId: 'q' },
      { side: 'sell', quoteId: 'q' },
    ],
    [
      { side: 'hold', ref_id: 'r', refId: 's' },
      { side: undefined, trackingRef: 'r' },
    ],
  ])('%j are read field by field', (args, expected) => {
    // `toMatchObject` ignores fields that a row doesn't name, so a row lists just what it is
    // about; a field named as `undefined` has to be undefined.
    expect(normalizeV2ExecuteDetails(args)).toMatchObject(expected);
  });
});

describe('the review of a trade', () => {
  // The fee is a word and not a record with asset and amount, so it reads as undefined while the
  // rest of the quote stands.
  const quote = {
    spend: usd,
    receive: btc,
    unit_price: { asset: 'USD', amount: '50000' },
    fee: 'free',
  };
  const single = { kind: 'trade_quote_preview', side: 'buy', quote };
  const multi = {
    kind: 'multi_trade_quote_preview',
    side: 'buy',
    spend_currency: 'usd',
    legs: [{ asset: 'BTC', quote }],
    total: usd,
  };

  test('has its prices and its legs', () => {
    expect(normalizeApprovalReview(single)).toMatchObject({
      quote: { spend: usd, receive: btc, unitPrice: { amount: '50000' }, fee: undefined },
    });
    expect(normalizeApprovalReview(multi)).toMatchObject({
      spendCurrency: 'USD',
      legs: [{ asset: 'BTC' }],
      total: usd,
      totalFee: undefined,
    });
  });

  // The fourth row has one good leg and one without a quote: the good one doesn't save the review.
  test.each([
    { ...single, side: undefined },
    { ...single, quote: { spend: usd } },
    { ...single, kind: 'other' },
    { ...multi, legs: [...multi.legs, { asset: 'ETH' }] },
    { ...multi, legs: [] },
    [single],
    null,
  ])('is none where it says too little: %j', (review) => {
    expect(normalizeApprovalReview(review)).toBeUndefined();
  });
});

describe('an approval request', () => {
  // `changes` is spread last, so a test can replace the call id or the tool, even with undefined.
  const ask = (requests: readonly ApprovalRequestRecord[], count: number, changes: object) =>
    upsertApprovalRequest(requests, count, { call_id: 'a', tool: 'v2_execute', ...changes });

  test('sent twice is one, in its place, with what was sent last', () => {
    const first = ask(ask([], 2, {}), 2, { call_id: 'b', interruption_id: 5 });
    // The count of 9 has no effect on the place: the request for `a` stays first and keeps the
    // `createdAt` it got at 2. The null sent now replaces the undefined from before.
    const again = ask(first, 9, { arguments: { side: 'buy' }, interruption_id: null });
    expect(again).toMatchObject([
      {
        approvalId: 'a',
        createdAt: first[0]?.createdAt,
        interruptionId: null,
        details: { side: 'buy' },
      },
      { approvalId: 'b', interruptionId: undefined, details: undefined },
    ]);
    // Both were asked at a count of 2, so the later one needs a greater `createdAt` to stay
    // behind. `Infinity` makes the test fail if the first is absent.
    expect(first[1]?.createdAt).toBeGreaterThan(first[0]?.createdAt ?? Infinity);
  });

  test.each([{ call_id: undefined }, { tool: 5 }])('with %j is none', (changes) => {
    const requests = ask([], 1, {});
    // `toBe` asks for the very same list, not an equal copy.
    expect(ask(requests, 1, { call_id: 'b', ...changes })).toBe(requests);
  });
});

test('there is one timeline, and a step in it changes its status', () => {
  const started = upsertStepTimeline([], 'one', 'quote', 'active', 5);
  const both = upsertStepTimeline(started, 'two', 'trade', 'active', 6);
  // The step `quote` was begun under `one` and is ended under `two`, yet it changes where it is.
  // The id and the time of the first call, `one` and 5, stay.
  expect(upsertStepTimeline(both, 'two', 'quote', 'done', 7)).toEqual([
    {
      id: 'one',
      createdAt: 5,
      title: 'Agent steps',
      steps: [
        { id: 'quote', label: 'quote', status: 'done' },
        { id: 'trade', label: 'trade', status: 'active' },
      ],
    },
  ]);
});

// The sent result is compared as `{"a":1,"b":2}`. The second row equals it once parsed and written
// again, the third keeps its other order, and the fourth isn't JSON, which counts as no match and
// doesn't throw.
test.each([
  ['{"a":1,"b":2}', true],
  ['{ "a": 1, "b": 2 }', true],
  ['{"b":2,"a":1}', false],
  ['a', false],
])('the thread’s result %s confirms the one that was sent: %s', (content, isSame) => {
  const messages = [{ id: '1', role: 'tool' as const, toolCallId: 'a', content }];
  expect(hasMatchingToolResultMessage(messages, 'a', { a: 1, b: 2 })).toBe(isSame);
  // Any answer to the call is enough here, whatever its content.
  expect(hasToolResultMessage(messages, 'a')).toBe(true);
  expect(hasToolResultMessage(messages, 'b')).toBe(false);
});
