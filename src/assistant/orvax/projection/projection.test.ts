/** @jest-environment node */
import type { OrvaxApprovalRequest, OrvaxMessagePart, OrvaxToolCallPart } from '../runtime/types';
import { readApprovalRequest } from '../runtime/upserts';
import type { JsonObject } from '../tools/types';
import { buildV2ExecuteApprovalCopy } from './approval';
import { createItemsProjector, findAnswerablePart } from './projectChatItems';
import { resolveActiveQuestion } from './questions';
import { resolveTradeReviewBaseAsset } from './tradeDisplay';
import {
  deriveFeeAndTotal,
  deriveLegSpendAmount,
  findMatchingV2Quote,
  readV2QuoteTrades,
} from './v2Quote';

const isFiatAsset = (asset: string) => ['USD', 'EUR'].includes(asset);
const usd = (amount: string) => ({ amount, asset: 'USD' });
const btc = (amount: string) => ({ amount, asset: 'BTC' });

/**
 * Shared by the two builders below and raised with each part they build, so it serves as id and as
 * time at once. A part that is built later in a test therefore also counts as later in the
 * conversation, which the lookup of a quote depends on.
 */
let place = 0;
/**
 * Without `fields` this is a render call that still waits for its answer. `parseState` follows
 * from whether there are arguments. The overrides are spread last, so an explicit `toolClass:
 * undefined` really removes the `'render'` set here instead of leaving it.
 */
const call = (
  toolName: string,
  args: JsonObject | undefined,
  fields: Partial<OrvaxToolCallPart> = {},
): OrvaxToolCallPart => {
  place += 1;
  return {
    id: `call-${place}`,
    kind: 'tool_call',
    createdAt: place,
    toolCallId: `call-${place}`,
    toolName,
    toolClass: 'render',
    parseState: args ? 'ready' : 'streaming',
    args,
    argsText: '',
    parentMessageId: 'message',
    status: 'awaiting_response',
    ...fields,
  };
};

/**
 * The interruption goes through the real `readApprovalRequest`, so these tests cover the reading
 * of the payload as well as its projection. The tool is `v2_execute` unless the interruption names
 * another. The id and the status are then set here, whatever was read, and `fields` can still
 * replace them.
 */
const approval = (
  interruption: JsonObject,
  fields: Partial<OrvaxApprovalRequest> = {},
): OrvaxApprovalRequest => {
  place += 1;
  const id = `approval-${place}`;
  const request = readApprovalRequest({ call_id: id, tool: 'v2_execute', ...interruption }, place);
  if (!request) throw new Error('No request');
  return {
    ...request,
    id,
    toolCallId: id,
    kind: 'approval_request',
    status: 'awaiting_response',
    ...fields,
  };
};

/**
 * Each call makes a projector of its own, so no items carry over from one expectation to the next.
 * The tests about reuse have to create one projector and keep it.
 */
const project = (...parts: OrvaxMessagePart[]) =>
  createItemsProjector({ isFiatAsset })(parts, [], 'thread');

describe('an approval', () => {
  const request = { side: 'buy', amounts: [usd('100')], quotes: [{ asset: 'btc', weight: 0.5 }] };
  // The numbers agree with each other: 100 USD less the fee of 1 leaves 99, and 0.001 BTC at 99000
  // is 99 as well. The tests below rely on this when they work out parts of the sum.
  const quote = {
    quote_id: 'q1',
    spends: [{ asset: 'USD', total: '100', fee: '1' }],
    receives: [{ asset: 'BTC', total: '0.001' }],
    unit_prices: [{ denomination_asset: 'BTC', asset: 'USD', unit_price: '99000' }],
  };
  // Spread after the other fields of a call, so that `toolClass` ends up undefined in place of the
  // builder's `'render'`.
  const done = { status: 'completed', toolClass: undefined } as const;

  // The arguments ask to buy while the review says sell. Expecting `sell` shows that the review
  // wins over the arguments, and no quote call is needed among the parts.
  test('shows the quote of its review', () => {
    const review = {
      kind: 'trade_quote_preview',
      side: 'sell',
      quote: { spend: btc('0.001'), receive: usd('99'), unit_price: usd('99000'), fee: usd('1') },
    };
    expect(project(approval({ arguments: request, review }))).toMatchObject([
      {
        kind: 'trade_approval',
        displaySide: 'sell',
        paymentMethodLabel: 'USD Balance',
        spendEquivalent: usd('99'),
        details: [{ label: 'PRICE' }, { label: 'FEE' }],
        isPendingResolution: true,
      },
    ]);
  });

  test('without one, shows the quote that the agent got for the same request', () => {
    // Differs from `request` only in ways that must not matter: a trailing space and other letter
    // case in the asset, and a weight given as text instead of a number.
    const reordered = { ...request, quotes: [{ asset: 'BTC ', weight: '0.5' }] };
    const parts = [
      call('v2_quote', reordered, { resultJson: quote, ...done }),
      approval({ arguments: request }, { status: 'declined', resultJson: { outcome: 'declined' } }),
    ];
    // The quote call has a row of its own at index 0, so the approval is at 1. A declined request
    // counts as done, with `rejected` as its decision, and still shows its figures.
    expect(project(...parts)[1]).toMatchObject({
      kind: 'trade_approval',
      status: 'done',
      decision: 'rejected',
      quote: { spend: usd('100'), receive: btc('0.001'), fee: usd('1'), unitPrice: usd('99000') },
    });
  });

  test('that names only what is bought tells from the quote what pays', () => {
    // With no amounts in the request, the USD in the expected label can come only from the
    // `spends` of the quote.
    const asked = { ...request, amounts: [], funding_type: 'balance', quote_id: 'q1' };
    const parts = [
      call('v2_quote', asked, { resultJson: quote, ...done }),
      approval({ arguments: asked }),
    ];
    expect(project(...parts)[1]).toMatchObject({ paymentMethodLabel: 'USD Balance' });
  });

  // The approval is placed at time 0, and parts from `call` start at 1, so a quote is later than
  // it unless its time is set back. A later one may be matched by `quote_id` alone, since equal
  // arguments don't prove that the approval was about it.
  test('finds a later quote only by its id, and none for another amount', () => {
    const { args } = call('v2_quote', request);
    const find = (asked: JsonObject, ...parts: OrvaxMessagePart[]) =>
      findMatchingV2Quote(approval({ arguments: asked }, { createdAt: 0 }), {
        messageParts: parts,
      });
    const later = call('v2_quote', args, { resultJson: quote });
    expect(find(request, later)).toBeUndefined();
    expect(find({ ...request, quote_id: 'q1' }, later)).toBe(later);
    // The same time as that of the approval still counts as not later, so here equal arguments are
    // enough.
    const earlier = { ...later, createdAt: 0 };
    expect(find(request, earlier)).toBe(earlier);
    // Amounts have to agree as they are written: 100.0 is not taken for 100, although the numbers
    // are equal.
    expect(find({ ...request, amounts: [usd('100.0')] }, earlier)).toBeUndefined();
  });

  // The quote names its lists `amounts` and `quotes`, the approval `spends` and `receives`, and
  // they must still match. The result speaks of BTC and not of the asset that was asked for, so
  // the match rests on the arguments of the call.
  test('finds the quote of a tokenized stock whatever the lists are called', () => {
    const [amounts, quotes] = [[usd('100')], [{ asset: 'QTRAx' }]];
    const quoted = call('v2_quote', { side: 'buy', amounts, quotes }, { resultJson: quote });
    const asked = approval({ arguments: { side: 'buy', spends: amounts, receives: quotes } });
    expect(findMatchingV2Quote(asked, { messageParts: [quoted] })).toBe(quoted);
  });

  // Each change adds something that can't be read. If it were silently dropped, the rest would
  // equal one of the two quotes below, and the customer would approve more than the card shows.
  // The first two would shrink to the plain request, and the third to the request without amounts.
  test.each([
    ['another asset', { quotes: [...request.quotes, { symbol: 'ETH' }] }],
    ['another amount', { amounts: [usd('100'), { sum: '900' }] }],
    ['an amount under another name', { amounts: undefined, spends: [usd('900')] }],
  ])('with %s that can’t be read is not taken for a smaller request', (_, changes) => {
    const messageParts = [
      call('v2_quote', request, { resultJson: quote }),
      call('v2_quote', { ...request, amounts: undefined }, { resultJson: quote }),
    ];
    // The unchanged request goes along as a control: it finds the first quote, so the missing
    // match of the other is due to the change and not to the setup.
    const [whole, partial] = [request, { ...request, ...changes }].map((args) =>
      findMatchingV2Quote(approval({ arguments: args }), { messageParts }),
    );
    expect(whole).toBe(messageParts[0]);
    expect(partial).toBeUndefined();
  });

  // The quote has a single sum of 100 USD for two assets, so the share of each comes from what is
  // received times its unit price: 0.001 BTC at 99000 is 99, and 0.5 ETH at 2 is 1. Together they
  // give the 100 again.
  test('of a basket that was paid in one sum has a part of it for each asset', () => {
    const basket = {
      ...quote,
      receives: [quote.receives[0], { asset: 'ETH', total: '0.5' }],
      unit_prices: [
        ...quote.unit_prices,
        { denomination_asset: 'ETH', asset: 'USD', unit_price: '2' },
      ],
    };
    const parts = [
      call('v2_quote', request, { resultJson: basket, ...done }),
      approval({ arguments: request }),
    ];
    expect(project(...parts)[1]).toMatchObject({
      kind: 'multi_trade_approval',
      legs: [
        { asset: 'BTC', quote: { spend: usd('99') } },
        { asset: 'ETH', quote: { spend: usd('1') } },
      ],
      totalSpend: usd('100'),
      totalFee: usd('1'),
      total: usd('100'),
    });
  });

  // What is spent is 0.10 BTC, while the worth of each received asset is given in USD only.
  // Without a price in BTC there is nothing to split by, and the result is empty rather than 5000
  // labelled as BTC.
  test('never names an amount in another currency as one of the spent asset', () => {
    const worth = { total: '5000', asset: 'USD' };
    const receives = ['ETH', 'SOL'].map((asset) => ({ asset, total: '2', in_display: worth }));
    const inBtc = { spends: [{ asset: 'BTC', total: '0.10' }], receives };
    const price = { asset: 'BTC', unit_price: '0.025', in_display: { unit_price: '2500' } };
    const unit_prices = ['ETH', 'SOL'].map((asset) => ({ ...price, denomination_asset: asset }));
    expect(readV2QuoteTrades(inBtc, 'buy', isFiatAsset)).toEqual([]);
    // Now each price is also known in BTC: 2 times 0.025 is 0.05, and both shares add up to the
    // 0.10 that was spent. The 2500 under `in_display` must stay out of it.
    expect(readV2QuoteTrades({ ...inBtc, unit_prices }, 'buy', isFiatAsset)).toMatchObject([
      { spend: btc('0.05') },
      { spend: btc('0.05') },
    ]);
  });

  // In a sale the fee stands on the receiving side, so it is read from there, and the total is the
  // 99 USD that come in.
  test('of a sale has the fee that is taken from what comes in, and none of several into one', () => {
    const spends = [{ asset: 'BTC', total: '0.001' }];
    const sale = { spends, receives: [{ asset: 'USD', total: '99', fee: '1' }] };
    expect(readV2QuoteTrades(sale, 'sell', isFiatAsset)).toMatchObject([
      { fee: usd('1'), total: usd('99') },
    ]);
    // Two assets are sold for one sum, and nothing in the quote tells how much of the 99 USD
    // belongs to each, so no trade is made up.
    const several = { ...sale, spends: [...spends, { asset: 'ETH', total: '1' }] };
    expect(readV2QuoteTrades(several, 'sell', isFiatAsset)).toEqual([]);
  });

  // The rows cover the edges of the wording: an asset that occurs twice is named once, a missing
  // side reads as buying, and several amounts are joined. If an entry can't be read, as with
  // `symbol` in place of `asset`, the whole sentence gives way to the general one instead of
  // leaving that entry out.
  test.each([
    [{ side: 'sell', amounts: [usd('100')], quotes: [{ asset: 'BTC' }] }, 'Sell 100 USD for BTC.'],
    [{ ...request, funding_type: 'balance' }, 'Buy BTC with 100 USD from your balance.'],
    [{ side: 'buy', quotes: ['A', 'B', 'A'].map((asset) => ({ asset })) }, 'Buy A and B.'],
    [{ amounts: [usd('100')], quotes: [{ asset: 'BTC' }] }, 'Buy BTC with 100 USD.'],
    [
      { side: 'sell', amounts: [btc('1'), usd('2')], quotes: [{ asset: 'EUR' }] },
      'Sell 1 BTC and 2 USD for EUR.',
    ],
    [{}, 'Orvax needs your approval to continue with v2_execute.'],
    [
      { side: 'buy', quotes: [{ asset: 'BTC' }, { symbol: 'ETH' }] },
      'Orvax needs your approval to continue with v2_execute.',
    ],
  ])('with nothing else to go by is put in words: %j', (args, description) => {
    expect(buildV2ExecuteApprovalCopy(approval({ arguments: args }))).toMatchObject({
      description,
    });
  });
});

// `in_display` has a total but no fee, so the fee stays 0.0001 BTC in every case. The second
// argument decides only whether the total is the leg's own 0.01 BTC or the displayed 900 USD.
test('a fee keeps its own asset where the quote has it in no other', () => {
  const leg = { asset: 'BTC', total: '0.01', fee: '0.0001' };
  const inUsd = { total: '900', asset: 'USD' };
  const own = { fee: btc('0.0001'), total: btc('0.01') };
  expect(deriveFeeAndTotal(leg, false)).toEqual(own);
  expect(deriveFeeAndTotal({ ...leg, in_display: inUsd }, true)).toEqual(own);
  expect(deriveFeeAndTotal({ ...leg, in_display: inUsd }, false)).toEqual({
    fee: btc('0.0001'),
    total: usd('900'),
  });
  // A price of zero gives no amount at all, since otherwise the leg would seem to cost nothing. At
  // 90000 the 0.01 BTC cost 900, written with two decimals like the `1.00` that is passed along.
  // The lower case `btc` still matches the leg.
  const price = { denomination_asset: 'btc', asset: 'USD', unit_price: '0' };
  expect(deriveLegSpendAmount(leg, [price], '1.00')).toBeUndefined();
  expect(deriveLegSpendAmount(leg, [{ ...price, unit_price: '90000' }], '1.00')).toBe('900.00');
});

// Where one of the two is money, the other is the base, even if the side would point to the money,
// as in the second row. The side decides only between two assets that are not money: what is spent
// in a sale, what is received in a purchase.
test.each([
  ['USD', 'BTC', 'buy', 'BTC'],
  ['BTC', 'USD', 'buy', 'BTC'],
  ['ETH', 'BTC', 'sell', 'ETH'],
  ['ETH', 'BTC', 'buy', 'BTC'],
] as const)('%s for %s: a %s of %s', (spend, receive, side, base) => {
  const legs = [{ asset: spend }, { asset: receive }] as const;
  expect(resolveTradeReviewBaseAsset(...legs, side, isFiatAsset)).toBe(base);
});

// The leg has the money under `spend` and the bitcoin under `receive`, as a purchase would. Only
// the title says that it is a sale, and the card then swaps the two, so that the customer gives
// 0.001 BTC and gets 90 USD.
test('a trade that the app itself is asked to confirm', () => {
  const review = {
    reviewId: 'r1',
    title: 'Sell bitcoin',
    subtitle: '',
    basket: { amounts: [], quotes: [] },
    legs: [{ asset: 'BTC', spend: usd('90'), receive: btc('0.001'), unit_price: '90000', fee: 1 }],
  };
  const part = call('request_trade_review', review);
  expect(project(part)[0]).toMatchObject({
    id: 'request_trade_review:r1',
    side: 'sell',
    quote: {
      spend: btc('0.001'),
      receive: usd('90'),
      // A figure alone is in the trade's money.
      unitPrice: usd('90000'),
      fee: usd('1'),
    },
    paymentMethodLabel: 'Balance',
    swipeOutcome: 'confirm',
  });
  // The basket now says that 90 USD are paid. That outweighs the title, which still speaks of
  // selling, and the amounts stay as the leg has them.
  const basket = { amounts: [usd('90')], quotes: [] };
  expect(project(call('request_trade_review', { ...review, basket }))[0]).toMatchObject({
    side: 'buy',
    quote: { spend: usd('90'), receive: btc('0.001') },
  });
  // The id to answer under is made of the tool's name and the review's id, not of the call's id.
  // Once the call is completed, the same key and id find nothing, so a second answer has no call
  // to go to.
  expect(findAnswerablePart([part], 'trade_approval', 'request_trade_review:r1')).toBe(part);
  const answered = { ...part, status: 'completed' } as const;
  expect(
    findAnswerablePart([answered], 'trade_approval', 'request_trade_review:r1'),
  ).toBeUndefined();
  // With no legs and a title that names no side, there is still a card, as a purchase of an
  // `UNKNOWN` asset.
  expect(
    project(call('request_trade_review', { ...review, title: 'Trade', legs: [] })),
  ).toMatchObject([
    { kind: 'trade_approval', side: 'buy', quote: { receive: { asset: 'UNKNOWN' } } },
  ]);
});

// The reason tells missing arguments that may still arrive from those that never will. Arguments
// that were parsed but don't fit the tool count as invalid too, and only a tool without a
// projector is unsupported.
test.each([
  [undefined, 'render_trade_preview', 'streaming', 'incomplete_payload'],
  [undefined, 'render_trade_preview', 'invalid', 'invalid_payload'],
  [{ any: 1 }, 'render_trade_preview', 'ready', 'invalid_payload'],
  [{ any: 1 }, 'render_hologram', 'ready', 'unsupported_tool'],
] as const)('%j for %s, %s, is an %s', (args, toolName, parseState, reason) => {
  expect(project(call(toolName, args, { parseState }))).toMatchObject([
    { kind: 'unsupported', serverBlockType: toolName, reason, args },
  ]);
});

// What the customer changed counts only with an approval. An approved result whose allocations
// can't be read falls back to the proposed BTC, and a declined one does so even though its ETH
// could be read.
test('a builder shows what was approved, and what was proposed where it wasn’t', () => {
  const share = (asset: string) => ({ id: asset, asset, name: asset, percentage: 100 });
  const args = { totalAmount: 10, allocations: [share('BTC')] };
  const shown = (resultJson: JsonObject) =>
    project(call('render_portfolio_builder', args, { status: 'completed', resultJson }))[0];
  const artifact = { decision: 'approved', allocations: [share('ETH')] };
  expect(shown({ outcome: 'approved', allocations: [share('ETH')] })).toMatchObject({ artifact });
  expect(shown({ outcome: 'approved', allocations: 'all' })).toMatchObject({
    artifact: { allocations: args.allocations },
  });
  expect(shown({ outcome: 'declined', allocations: [share('ETH')] })).toMatchObject({
    artifact: { decision: 'rejected', allocations: args.allocations },
  });
});

test('the newest open question is asked, and a card of several asks by itself', () => {
  const options = [{ id: 'a', label: 'A', actionPayload: 'choose a' }];
  const ask = (questionId: string | undefined, fields: Partial<OrvaxToolCallPart> = {}) =>
    call('ask_question', { questionId, question: 'Which?', options }, fields);
  // The customer has answered, but the backend hasn't confirmed it. Such a call is completed and
  // yet projected as running, with its option under `submittedOptionId`.
  const submitted = {
    status: 'completed',
    resultJson: { optionId: 'a' },
    resultSource: 'pending_local',
  } as const;
  const question = (id: string) => ({ id, question: id, options: [{ id: 'x', label: 'X' }] });
  const card = (...ids: string[]) =>
    call('ask_user_questions', { questions: ids.map(question) }, { toolClass: undefined });
  const getActive = (...parts: OrvaxMessagePart[]) => resolveActiveQuestion(project(...parts));

  expect(getActive(ask('old'), ask('new'))).toMatchObject({
    id: 'new',
    options: [{ value: 'choose a' }],
  });
  // The search goes backwards past the card with two questions and past the submitted one before
  // it reaches `old`.
  expect(getActive(ask('old'), ask('new', submitted), card('one', 'two'))?.id).toBe('old');
  expect(getActive(card('one'))).toMatchObject({ questionId: 'one', options: [{ value: 'x' }] });
  // A result from the backend without an option closes the question. This matters most for
  // `failed`, because a failed status alone would leave the question open to another try.
  const ended = (outcome: 'cancelled' | 'timed_out' | 'failed') =>
    ask('ended', { status: outcome, resultJson: { outcome }, resultSource: 'tool_message' });
  const over = [ended('cancelled'), ended('timed_out'), ended('failed')];
  expect(getActive(ask('old'), ...over)?.id).toBe('old');
  const unnamed = ask(undefined);
  expect(getActive(unnamed)?.id).toBe(unnamed.toolCallId);
  expect(project(ask('new', submitted))).toMatchObject([
    { status: 'running', submittedOptionId: 'a', answeredOptionId: undefined },
  ]);
});

// One projector is kept over all calls, because the older review has to change although its own
// part doesn't. A review among the new parts makes the projector start over, and without that the
// first item would be reused and both would stay open.
test('of two open reviews with one id, only the newest takes the answer', () => {
  const projectItems = createItemsProjector({ isFiatAsset });
  const review = (amount: string) =>
    call('request_trade_review', {
      reviewId: 'r1',
      title: 'Buy bitcoin',
      subtitle: '',
      basket: { amounts: [usd(amount)], quotes: [] },
      legs: [{ asset: 'BTC', spend: usd(amount), receive: btc('0.001') }],
    });
  const [old, newest] = [review('50'), review('500')];
  const readOpen = (...parts: OrvaxMessagePart[]) =>
    projectItems(parts, [], '').map(
      (item) => 'isPendingResolution' in item && item.isPendingResolution,
    );
  expect(readOpen(old)).toEqual([true]);
  expect(readOpen(old, newest)).toEqual([false, true]);
  expect(findAnswerablePart([old, newest], 'trade_approval', 'request_trade_review:r1')).toBe(
    newest,
  );
  // As soon as the newest no longer waits, the older one with the same id can be answered again.
  expect(readOpen(old, { ...newest, status: 'completed' })).toEqual([true, false]);
});

// The first part is the same object in both calls, so its item must be identical and not merely
// equal, which is what `toBe` checks. The second part was replaced, so its item is cut off and
// projected anew.
test('what hasn’t changed stays the same item, in a long conversation too', () => {
  const projectItems = createItemsProjector({ isFiatAsset });
  const parts = [call('ask_question', { question: '?', options: [] }), call('render_x', {})];
  const [first] = projectItems(parts, [], '');
  const [again, last] = projectItems([parts[0] as OrvaxMessagePart, call('render_y', {})], [], '');
  expect(again).toBe(first);
  expect(last).toMatchObject({ serverBlockType: 'render_y' });
});
