/*
 * Checks the registered tools against calls in the varied forms that a language model may write. A
 * sample call is walked way by way; at each, one value is emptied or given another type, and
 * validation must refuse exactly the ways listed in `ESSENTIALS`. After that, cards are rendered
 * from calls stripped to little more than those essentials, and a basket of two trades must show
 * its summed fees. A tool that joins the registry needs a call in `CALLS`, or there is nothing to
 * walk.
 */
import { isFiat } from '@frontend/formatting-core';
import { screen } from '@testing-library/react';
import { renderApp } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { SAMPLES } from '../playground/samples';
import { type OrvaxChatUi, OrvaxChatUiProvider } from '../projection/chatUi';
import { frontendToolProjectors, projectFrontendToolCall } from '../projection/toolCalls';
import type { OrvaxToolCallPart } from '../runtime/types';
import { TranscriptItem } from '../transcript/TranscriptItem';
import { orvaxToolRegistry } from './registry';
import type { JsonObject } from './types';

runSandbox();

/** Calls in which the agent gives all that it can. */
const CALLS: Record<string, JsonObject> = {
  ...SAMPLES,
  render_portfolio_builder: {
    totalAmount: 100,
    allocations: [
      {
        id: 'a',
        asset: 'BTC',
        name: 'Bitcoin',
        percentage: 100,
        color: '#f28a1a',
        assetClass: 'x',
      },
    ],
  },
  request_trade_review: {
    ...SAMPLES.request_trade_review,
    legs: [
      {
        asset: 'BTC',
        spend: { amount: '100', asset: 'USD' },
        receive: { amount: '0.001', asset: 'BTC' },
        unit_price: { amount: '99000', asset: 'USD' },
        fee: { amount: '1', asset: 'USD' },
      },
    ],
  },
  open_confirm_trade_sheet: { pair: 'BTC/USD', side: 'buy', amount: '0.01' },
  request_trade_info: {
    side: 'buy',
    asset: 'BTC',
    amount: '5',
    requestedFields: ['paymentMethod'],
  },
};

/** Without these there would be nothing to show, or another trade than the agent means. */
const ESSENTIALS: Record<string, string[]> = {
  render_trade_preview: ['pair'],
  render_risk_summary: ['summary'],
  render_execution_receipt: ['statusLabel'],
  render_trade_receipt: ['asset'],
  render_multi_trade_receipt: ['legs', 'legs.0', 'legs.0.asset', 'legs.1', 'legs.1.asset'],
  render_portfolio_display: ['totalBalanceLabel'],
  render_portfolio_holdings: ['holdings'],
  render_portfolio_builder: [
    'totalAmount',
    'allocations',
    'allocations.0',
    'allocations.0.id',
    'allocations.0.asset',
    'allocations.0.percentage',
  ],
  request_trade_review: [
    'reviewId',
    'legs',
    'legs.0',
    'legs.0.asset',
    'legs.0.spend',
    'legs.0.spend.amount',
    'legs.0.spend.asset',
    'legs.0.receive',
    'legs.0.receive.amount',
    'legs.0.receive.asset',
  ],
  ask_question: ['question', 'options'],
  open_confirm_trade_sheet: ['pair', 'side', 'amount'],
  request_trade_info: ['side', 'asset'],
};

/**
 * `typeof null` is 'object' too, hence the second check. Lists count as parents, with their
 * indexes as names.
 */
const isParent = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** The ways to all that the value holds, such as "legs.0.fee". */
const waysInto = (value: unknown, way = ''): string[] =>
  isParent(value)
    ? Object.entries(value).flatMap(([name, inner]) => [
        way + name,
        ...waysInto(inner, `${way}${name}.`),
      ])
    : [];

function change(value: unknown, way: string, to: (old: unknown) => unknown): JsonObject {
  // A deep copy, because the same entry of `CALLS` is changed anew for each way.
  const copy = structuredClone(value) as JsonObject;
  const names = way.split('.');
  const last = names.pop() as string;
  // For "legs.0.fee", `last` is "fee" and the loop goes through "legs" and "0" to the leg that
  // holds it. If a parent is missing on the way, the copy comes back unchanged.
  let parent: JsonObject | undefined = copy;
  for (const name of names) parent = parent?.[name] as JsonObject | undefined;
  if (parent) parent[last] = to(parent[last]);
  return copy;
}

function toOtherType(value: unknown): unknown {
  if (isParent(value)) return value;
  // "100" becomes 100, and 100 becomes "100". "BTC" stays, and so does "1.50", since the number
  // would come back as "1.5" and the text be lost.
  return typeof value === 'string' && String(Number(value)) === value ? Number(value) : `${value}`;
}

const toSnakeCase = (name: string) =>
  name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

function reorder(value: unknown): unknown {
  // Lists keep their order, as it can carry meaning; only the fields of objects are turned round.
  if (Array.isArray(value)) return value.map(reorder);
  if (!isParent(value)) return value;
  // `{ reviewId, legs }` ends up as `{ legs, review_id }`, so reading may depend neither on the
  // order of the fields nor on camel case.
  const entries = Object.entries(value).map(([name, inner]) => [toSnakeCase(name), reorder(inner)]);
  return Object.fromEntries(entries.reverse());
}

const tools = orvaxToolRegistry.list();
const canRead = (name: string, args: unknown) => orvaxToolRegistry.get(name)?.validateArgs(args).ok;

test.each(tools.map(({ name }) => name))('%s is understood however a model writes it', (name) => {
  const call = CALLS[name];
  const ways = waysInto(call);
  // Gives the ways whose change makes the whole call unreadable, in the order of the walk: a
  // parent before its contents. The lists in `ESSENTIALS` must keep that order, as they are
  // compared entry by entry.
  const refused = (to: (value: unknown) => unknown) =>
    ways.filter((way) => !canRead(name, change(call, way, to)));
  // A tool without an entry in `ESSENTIALS` has to survive the loss of any single value.
  expect(refused(() => null)).toEqual(ESSENTIALS[name] ?? []);
  expect(refused(() => undefined)).toEqual(ESSENTIALS[name] ?? []);
  // Unlike a loss, another type is no reason to refuse a call, even at an essential value.
  expect(refused(toOtherType)).toEqual([]);
  expect(canRead(name, reorder(call))).toBe(true);
});

const createPart = (toolName: string, args: JsonObject): OrvaxToolCallPart => ({
  id: toolName,
  kind: 'tool_call',
  createdAt: 0,
  toolCallId: toolName,
  toolName,
  toolClass: 'render',
  parseState: 'ready',
  args,
  argsText: '',
  parentMessageId: 'message',
  status: 'awaiting_response',
});

/** What an entry of a list is about. */
const NAMES = /\.(asset|id|label)$/;

/** The call with nothing but what its card can't do without. */
const strip = (name: string): JsonObject =>
  waysInto(CALLS[name])
    .filter((way) => !ESSENTIALS[name]?.includes(way) && !NAMES.test(way))
    .reduce<JsonObject>(
      (args, way) => change(args, way, (old) => (isParent(old) ? old : null)),
      CALLS[name] ?? {},
    );

/**
 * Holds only `submitToolResult`; the double cast hides the rest from the type check, so a card
 * that reads another field here gets undefined.
 */
const chatUi = { submitToolResult: async () => true } as Partial<OrvaxChatUi> as OrvaxChatUi;

function Card({ name, args }: { name: string; args: JsonObject }) {
  const part = createPart(name, args);
  const context = { messageParts: [part], isFiatAsset: isFiat };
  // Goes through the projectors rather than straight to a card, so the projection is tested along
  // with what is shown.
  const item = projectFrontendToolCall(part, frontendToolProjectors, 'thread', context);
  return (
    <OrvaxChatUiProvider value={chatUi}>
      <TranscriptItem isNew={false} isStreaming={false} item={item} />
    </OrvaxChatUiProvider>
  );
}

/**
 * Only render tools are turned into cards here; the calls of action tools are covered by the
 * validation test above.
 */
const Cards = () =>
  tools
    .filter(({ toolClass }) => toolClass === 'render')
    .map(({ name }) => <Card args={strip(name)} key={name} name={name} />);

test('a card shows what there is, and no gap in place of what the agent left out', async () => {
  await renderApp(Cards, { customer: 'demo' });
  // Waits for the text of three cards first, since the negative check below would pass on an empty
  // page as well.
  for (const text of ['Swipe to buy', 'Your trades', 'What is your risk tolerance?']) {
    await screen.findByText(text);
  }
  // The first three are what a missing value looks like once it is put into a text; the last is
  // from the title for content that can't be displayed.
  expect(document.body.textContent).not.toMatch(/undefined|null|NaN|can’t be shown/);
});

const usd = (amount: string) => ({ amount, asset: 'USD' });
/**
 * Two legs with a fee of 0.75 each make the $1.50 that the test looks for; the fee of a single leg
 * would read $0.75.
 */
const LEGS = ['BTC', 'ETH'].map((asset) => ({
  asset,
  spend: usd('50'),
  receive: { amount: '1', asset },
  fee: usd('0.75'),
}));
const Basket = () => <Card args={{ reviewId: 'r', legs: LEGS }} name="request_trade_review" />;

test('a basket tells the fees of its trades together', async () => {
  await renderApp(Basket, { customer: 'demo' });
  await screen.findByText('$1.50');
});
