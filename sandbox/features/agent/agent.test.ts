/*
 * Runs the app's own chat runtime against a served sandbox and checks both what the chat shows and
 * what the backend has recorded. Each test opens one chat, which signs a client in and gives the
 * runtime the same session. The tests write messages, answer cards and decide on approvals through
 * the helpers, then read the runtime's snapshot. Orders are counted by a separate call to the
 * backend, so a receipt in the chat isn't taken as proof of a trade. Faults, situations and
 * control calls bring about what rarely happens by itself.
 */
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { createOrvaxChatRuntime } from '../../../src/assistant/orvax/runtime/OrvaxChatRuntimeImpl';
import { buildCapabilityManifest } from '../../../src/assistant/orvax/tools/capabilities';
import { readToolArgs, type toolArgs } from '../../../src/assistant/orvax/tools/schemas';
import { OrvaxAgentTransport } from '../../../src/assistant/orvax/transport';
import { httpCommandClient } from '../../../src/assistant/orvax/transport/httpCommandClient';
import { OrvaxAgent } from '../../../src/assistant/orvax/transport/OrvaxAgent';
import { serveSandbox } from '../../testing/serveSandbox';

const backend = serveSandbox();
/**
 * Faults are set by route pattern, so the placeholder stays as it is and isn't filled with a
 * thread's id.
 */
const STREAM = 'GET /api/chat/sessions/{threadId}/stream';
const RESULTS = 'POST /api/chat/sessions/{threadId}/tool-results';
/**
 * Situations are set by email. This must be the customer that openChat signs in when it gets no
 * name, or they would have no effect on the chat.
 */
const EMAIL = 'demo@vorlan.test';

const runtimes: { destroy: () => void }[] = [];
afterEach(() => {
  // splice(0) empties the list while handing over its entries, so no runtime is destroyed again
  // after a later test.
  for (const runtime of runtimes.splice(0)) runtime.destroy();
});

/** The app's own runtime, signed in, without a screen. */
async function openChat(customer?: string) {
  const client = await backend.connectAs(customer);
  const { cookie = '', 'x-csrf-token': token = '' } = client.headers;
  // The runtime makes its own requests, so it needs the client's origin, cookie and token to act
  // as the same customer.
  setZwebRequestConfig({
    domain: client.origin,
    requestDefaults: { headers: { cookie } },
    getCsrfAuthToken: () => token,
  });
  const runtime = createOrvaxChatRuntime({
    transport: new OrvaxAgentTransport(new OrvaxAgent({ baseUrl: client.origin })),
    commandClient: httpCommandClient,
    getCapabilityManifest: () =>
      buildCapabilityManifest({ supportedActionTools: [], platform: 'web' }),
  });
  runtimes.push(runtime);
  const getParts = () => runtime.getSnapshot().messageParts;
  // The customer's own messages are among these texts. After two rounds of one question and one
  // answer, index 3 is the second answer.
  const getTexts = () =>
    getParts().flatMap((part) => (part.kind === 'text_message' ? [part.text] : []));
  const getCalls = () => getParts().flatMap((part) => (part.kind === 'tool_call' ? [part] : []));

  async function until(isReached: () => boolean) {
    // Looks every 10 ms and gives up after about 15 seconds, with the snapshot as the error's text
    // to show where the chat got stuck.
    for (let waited = 0; !isReached(); waited += 1) {
      if (waited > 1500) throw new Error(JSON.stringify(runtime.getSnapshot(), null, 1));
      await new Promise((resolve) => setTimeout(resolve, 10));
    }
  }
  const isIdle = () => runtime.getSnapshot().requestState === 'idle';

  return {
    client,
    runtime,
    getTexts,
    getCalls,
    until,
    getLastCall: () => getCalls().at(-1),
    getApproval: () => getParts().findLast((part) => part.kind === 'approval_request'),
    /** Until the agent has said all, or waits for the customer. */
    async say(text: string) {
      // This relies on the runtime having left the idle state once send resolves; otherwise the
      // wait below would end before the answer.
      await runtime.send(text);
      await until(isIdle);
    },
    async answer(part: { toolCallId: string; toolName: string } | undefined, result: object) {
      if (!part) throw new Error('Nothing was asked');
      const { toolCallId, toolName } = part;
      // The chat is already idle while a card waits, so idleness alone proves nothing. The count
      // from before the answer shows whether something new has come.
      const { length } = getParts();
      await runtime.submitToolResult({ toolCallId, toolName, result: { ...result } });
      await until(() => isIdle() && getParts().length > length);
    },
    // Doesn't wait for the agent, so that a test can send two decisions at once. Callers have to
    // wait with until for what they expect next.
    async decide(decision: 'APPROVED' | 'REJECTED') {
      const part = getParts().findLast((one) => one.kind === 'approval_request');
      if (!part) throw new Error('Nothing is to be approved');
      const { toolCallId, toolName } = part;
      return runtime.submitToolResult({
        toolCallId,
        toolName,
        result: { outcome: decision === 'APPROVED' ? 'approved' : 'declined' },
        transportContent: `__TOOL_APPROVAL__:${decision}`,
      });
    },
    // Other kinds of transactions are left out by the filter. Tests compare the count with one
    // taken earlier, as the customer may have orders from the start.
    async countOrders(): Promise<number> {
      const { result } = await client.call('GET /portfolio/transactions', {
        query: { types: ['simple_order'] },
      });
      return result.transactions.length;
    },
  };
}

const PURCHASE = 'Buy $50 of bitcoin';

test('each card gets what its tool takes, from the customer’s own account', async () => {
  const chat = await openChat();
  // Neighbouring entries call different tools, so a card left from the previous message can't pass
  // for the new one.
  const cards: [string, keyof typeof toolArgs][] = [
    ['How is my portfolio doing?', 'render_portfolio_display'],
    ['Show my holdings', 'render_portfolio_holdings'],
    ['How risky is it?', 'render_risk_summary'],
    ['What would $100 of ether cost?', 'render_trade_preview'],
    ['Where can I earn?', 'render_earn_opportunity'],
    ['Auto Earn', 'render_auto_earn_status'],
    ['Link my bank', 'link_plaid_ach'],
    ['Help me make a trade', 'ask_question'],
  ];
  for (const [text, toolName] of cards) {
    await chat.say(text);
    expect(chat.getLastCall()).toMatchObject({ toolName });
    // The sandbox describes its calls in its own contract, apart from the app. Reading them with
    // the app's schemas is what shows that the two agree.
    expect(readToolArgs(toolName, chat.getLastCall()?.args)).toBeDefined();
  }
  const { result } = await chat.client.call('GET /portfolio/detail');
  const holdings = chat.getCalls().find(({ toolName }) => toolName === 'render_portfolio_holdings');
  expect(holdings?.args?.holdings).toHaveLength(result.assets.length);
});

test('the portfolio has one total, which counts what lies at the futures venue', async () => {
  // With a day between price steps, the summary and the agent's answer are worked out from the
  // same prices. Otherwise the totals could differ by a tick.
  await backend.control('slowPrices', { stepMs: 86_400_000 });
  const chat = await openChat();
  const { result } = await chat.client.call('GET /portfolio/summary', { query: { quote: 'USD' } });
  await chat.say('How is my portfolio doing?');
  // Written as the card writes it: 12345.6 becomes $12,345.60.
  const total = `$${Number(result.portfolio_value).toLocaleString('en-US', {
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  })}`;
  expect(chat.getLastCall()?.args).toMatchObject({ totalBalanceLabel: total });
  expect(chat.getTexts().join()).toContain(`**${total}** in`);
});

test('an approved trade is one order, under two answers, a lost one and a replay', async () => {
  const chat = await openChat();
  const before = await chat.countOrders();
  await chat.say(PURCHASE);
  expect(chat.getApproval()).toMatchObject({
    toolName: 'v2_execute',
    status: 'awaiting_response',
    review: { kind: 'trade_quote_preview', quote: { spend: { amount: '50', asset: 'USD' } } },
  });
  // The decision reaches the backend but its answer is lost, so the runtime can't know whether it
  // counted and has to send it again.
  await backend.fault({ route: RESULTS, loseAnswer: true, times: 1 });
  await Promise.all([chat.decide('APPROVED'), chat.decide('APPROVED')]);
  // The stream that brings the outcome loses an answer as well, so the receipt has to come through
  // a renewed request.
  await backend.fault({ route: STREAM, loseAnswer: true, times: 1 });
  await chat.runtime.retryPendingToolResults();
  await chat.until(() => chat.getLastCall()?.toolName === 'render_trade_receipt');
  await chat.until(() => chat.runtime.getSnapshot().requestState === 'idle');
  // Two decisions, a lost answer and a retry must still add up to one order.
  expect(await chat.countOrders()).toBe(before + 1);
  const kinds = chat.runtime.getSnapshot().messageParts.map(({ kind }) => kind);
  // One receipt and one closing message follow the approval; a replay that was shown twice would
  // change these last three.
  expect(kinds.slice(-3)).toEqual(['approval_request', 'tool_call', 'text_message']);

  const { toolCallId = '' } = chat.getApproval() ?? {};
  const { threadId } = chat.runtime.getSnapshot();
  const rejected = { toolCallId, result: {}, transportContent: '__TOOL_APPROVAL__:REJECTED' };
  // A new clientRequestId makes this a new decision and not a repeat of the earlier one. The call
  // has been answered already, so it is refused with a conflict.
  const late = httpCommandClient.sendToolResult({ threadId, clientRequestId: 'late', ...rejected });
  await expect(late).rejects.toMatchObject({ response: { status: 409 } });
});

test('who may not trade is told so, and gets no price to approve', async () => {
  await backend.situations({ [EMAIL]: ['tradingLocked'] });
  const chat = await openChat();
  await chat.say(PURCHASE);
  expect(chat.getTexts().at(-1)).toContain('Your account can’t trade at the moment');
  expect(chat.getApproval()).toBeUndefined();
});

test('declining, writing on and an expired price order nothing', async () => {
  const chat = await openChat();
  const before = await chat.countOrders();
  await chat.say(PURCHASE);
  await chat.decide('REJECTED');
  // The end of the agent's message is awaited, since decide returns before the agent has replied.
  await chat.until(() => chat.getTexts().at(-1)?.endsWith('ordered anything.') === true);

  await chat.say(PURCHASE);
  const passedOver = chat.getApproval()?.toolCallId;
  await chat.say('How is my portfolio doing?');
  // Writing on settles the open approval as declined. The id shows that it is the same card and
  // that the portfolio question opened no other.
  expect(chat.getApproval()).toMatchObject({ toolCallId: passedOver, status: 'declined' });

  await chat.say(PURCHASE);
  await backend.control('expireQuotes');
  const expired = chat.getApproval()?.toolCallId;
  await chat.decide('APPROVED');
  // An approval of an expired price leads to a new card with another id, which needs its own
  // decision. The text before the last one tells of the expiry.
  await chat.until(() => chat.getApproval()?.toolCallId !== expired);
  expect(chat.getTexts().at(-2)).toMatch('expired');
  expect(await chat.countOrders()).toBe(before);
});

test('several assets are bought together, or none where the balance is too small', async () => {
  const chat = await openChat();
  const before = await chat.countOrders();
  await chat.say('Buy some BTC, ETH & XRP, 10 USD of each please');
  // Three assets at 10 USD each make 30 in total, under a single approval.
  expect(chat.getApproval()?.review).toMatchObject({
    kind: 'multi_trade_quote_preview',
    totalSpend: { amount: '30', asset: 'USD' },
  });
  await chat.decide('APPROVED');
  await chat.until(() => chat.getLastCall()?.toolName === 'render_multi_trade_receipt');
  // Each asset is an order of its own, though the customer approved them together.
  expect(await chat.countOrders()).toBe(before + 3);

  // The two legs come to 18000 USD together, and it is this sum that has to fit the balance.
  await chat.say('Buy BTC and ETH, 9000 USD of each');
  expect(chat.getTexts().at(-1)).toMatch('Your balance doesn’t');
  await chat.say('Buy BTC and ETH for $20');
  // The money goes after the price was shown and before it is approved, so the balance has to be
  // checked again when the trade is carried out. Neither leg may be ordered then.
  await backend.situations({ [EMAIL]: ['fundsGone'] });
  await chat.decide('APPROVED');
  await chat.until(() => chat.getTexts().at(-1)?.startsWith('Your balance doesn’t') === true);
  expect(await chat.countOrders()).toBe(before + 3);
});

test('what secures a loan is not offered for a trade', async () => {
  const chat = await openChat();
  await chat.client.call('POST /borvik/v1/loans', {
    query: { request_id: 'first' },
    body: { asset: 'USDG', amount: '46000', term_in_days: 30 },
  });
  await chat.say('Buy DOGE for $9000');
  // The reason given must be the loan, not just a balance that is too small.
  expect(chat.getTexts().at(-1)).toMatch('secures your loan');
  expect(chat.getApproval()).toBeUndefined();
});

test('questions lead to a proposal, and what the customer makes of it to a trade', async () => {
  const chat = await openChat();
  await chat.say('Help me build my Portfolio');
  await chat.answer(chat.getLastCall(), { risk: 'bold', amount: '200' });
  expect(chat.getLastCall()?.args).toMatchObject({ totalAmount: 200 });
  // The customer changes the proposal to 75 and 25 percent. Of the 200 that makes 150 and 50,
  // which the legs below must spend.
  const allocations = ['BTC', 'ETH'].map((asset, index) => ({
    id: asset,
    asset,
    name: asset,
    percentage: [75, 25][index],
  }));
  await chat.answer(chat.getLastCall(), { outcome: 'approved', allocations });
  expect(chat.getApproval()?.review).toMatchObject({
    legs: [{ quote: { spend: { amount: '150' } } }, { quote: { spend: { amount: '50' } } }],
  });
});

test('a stated sum is taken as it was meant', async () => {
  const chat = await openChat();
  await chat.say('Build a careful portfolio with 0.5 ETH');
  // Half an ether is turned into dollars for the card. A total above 500 shows that 0.5 wasn't
  // taken as a dollar amount.
  expect(chat.getLastCall()?.args?.totalAmount).toBeGreaterThan(500);
  // The words at the end must not turn the stated 0.1 into a sale of everything.
  await chat.say('Sell 0.1 ETH, that is all');
  expect(chat.getApproval()?.arguments).toMatchObject({
    amounts: [{ amount: '0.1', asset: 'ETH' }],
  });
  // A comma or point may part decimals or thousands: one digit after the comma makes it a decimal,
  // three make it thousands, and where both occur the last one is the decimal sign.
  for (const [written, amount] of [
    ['50,5', '50.5'],
    ['1,250', '1250'],
    ['1.250,75', '1250.75'],
  ]) {
    await chat.say(`Buy ${written} dollars of BTC`);
    expect(chat.getApproval()?.arguments).toMatchObject({ amounts: [{ amount, asset: 'USD' }] });
  }
});

test('the portfolio’s chart gets dollars, and the order the customer’s own money', async () => {
  const chat = await openChat('yen');
  await chat.say('Invest 20000 in a balanced portfolio');
  const card = chat.getLastCall();
  // The customer means 20000 yen, which is less than 500 dollars. An unconverted sum would fail
  // here, while the order below keeps the yen.
  expect(card?.args?.totalAmount).toBeLessThan(500);
  await chat.answer(card, { outcome: 'approved' });
  expect(chat.getApproval()?.review).toMatchObject({
    totalSpend: { amount: '20000', asset: 'JPY' },
  });
  await chat.say('Sell half of my ether');
  expect(chat.getTexts().at(-1)).toMatch('You don’t hold any Ethereum');
});

test('what is bought together has one free volume, and waits for no market', async () => {
  const chat = await openChat();
  await backend.situations({ [EMAIL]: ['member'] });
  await chat.say('Buy BTC and ETH for $8000');
  // The fee is worked out on the 8000 as a whole. Granting the free volume to each leg by itself
  // would give another total.
  expect(chat.getApproval()?.review).toMatchObject({ totalFee: { amount: '5', asset: 'USD' } });
  await backend.control('stockMarket', { state: 'closed', opensInMs: 60_000 });
  // One asset whose market is closed holds up the whole purchase, even though the other could be
  // bought now.
  await chat.say('Buy BTC and ALDV for $100');
  expect(chat.getTexts().at(-1)).toMatch('market for that asset is closed');
});

test('what the agent asks for can also be written', async () => {
  const chat = await openChat();
  await chat.say('Help me make a trade');
  await chat.answer(chat.getLastCall(), { optionId: 'ETH' });
  // The message names no asset. The agent has to join it to the ether chosen on the card before.
  await chat.say('$75');
  expect(chat.getApproval()?.arguments).toMatchObject({
    amounts: [{ amount: '75', asset: 'USD' }],
    quotes: [{ asset: 'ETH' }],
  });
});

test('a stream that is cut, late or refused goes on without a gap or a repeat', async () => {
  const chat = await openChat();
  await chat.say('Hello');
  // An undisturbed answer serves as the measure for the one that is cut below.
  const whole = chat.getTexts().at(-1);
  // The agent now halts in the middle of its message until the situation is lifted, so the cut
  // surely falls within the text. For the same reason send is used below, as say would wait for an
  // idle state that can't come.
  await backend.situations({ [EMAIL]: ['agentHesitates'] });
  await chat.runtime.send('Hello');
  await chat.until(() => (chat.getTexts()[3]?.length ?? 0) > 50);
  // Both faults are set before the cut, so that they meet the attempts to connect again.
  await backend.fault({ route: STREAM, status: 500, times: 1 });
  await backend.fault({ route: STREAM, delayMs: 50, times: 1 });
  await backend.control('cutAgentStreams');
  await backend.situations({ [EMAIL]: [] });
  await chat.until(() => chat.runtime.getSnapshot().requestState === 'idle');
  // Equal texts prove that no piece was lost and none came twice when the stream went on.
  expect(chat.getTexts()).toEqual(['Hello', whole, 'Hello', whole]);

  await backend.situations({ [EMAIL]: ['agentFails'] });
  await chat.runtime.send('Hello');
  await chat.until(() => chat.runtime.getSnapshot().requestState === 'failed');
});

test('a conversation is open to its own customer only', async () => {
  const chat = await openChat();
  await chat.say('Hello');
  const { threadId } = chat.runtime.getSnapshot();
  const other = await backend.connectAs('totp');
  const address = `${other.origin}/api/chat/sessions/${threadId}/stream`;
  // Another signed-in customer gets the answer for a thread that doesn't exist, while a request
  // without a session is turned away as not signed in.
  expect((await fetch(address, { headers: other.headers })).status).toBe(404);
  expect((await fetch(address)).status).toBe(401);
});
