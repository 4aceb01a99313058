/** @jest-environment node */
import { z } from 'zod';
import { buildCapabilityManifest, buildFrontendToolDefinitions } from './capabilities';
import { defineOrvaxTool } from './defineOrvaxTool';
import { createToolRegistry, orvaxToolRegistry } from './registry';
import { readToolArgs, toolArgs } from './schemas';
import type { ToolDeclaration } from './types';

const schema = z.object({});
/**
 * `declaration` is spread last, so each test names only the fields that it is about.
 */
const tool = (name: string, declaration: Partial<ToolDeclaration> = {}) =>
  defineOrvaxTool({
    name,
    description: `Does ${name}`,
    toolClass: 'render',
    argsSchema: schema,
    resultSchema: schema,
    ...declaration,
  });

test('the manifest tells what this app can run, and only that goes with a stream', () => {
  // `missing` is an action that isn't among the supported ones. `old` and `new` share a key but
  // disagree on being advertised.
  const toolRegistry = createToolRegistry([
    tool('show'),
    tool('hidden', { advertiseInCapabilityManifestByDefault: false, version: 3 }),
    tool('open', { toolClass: 'action' }),
    tool('missing', { toolClass: 'action' }),
    tool('old', { capabilityKey: 'shared' }),
    tool('new', { capabilityKey: 'shared', advertiseInCapabilityManifestByDefault: false }),
  ]);
  const manifest = buildCapabilityManifest({
    supportedActionTools: ['open'],
    toolRegistry,
    platform: 'ios',
  });
  // `shared` is false because `Object.fromEntries` keeps the last value for a key, and `new` comes
  // after `old`. Versions go by tool name, so both appear there.
  expect(manifest).toEqual({
    version: 1,
    toolContractVersion: 1,
    screen: 'orvax_agentic_chat',
    platform: 'ios',
    tools: { show: true, hidden: false, open: true, missing: false, shared: false },
    toolVersions: { show: 1, hidden: 3, open: 1, missing: 1, old: 1, new: 1 },
  });
  const parameters = { type: 'object', properties: {} };
  // `hidden`, `missing` and the two tools behind `shared` drop out, as their keys aren't true.
  expect(buildFrontendToolDefinitions(manifest, toolRegistry)).toEqual([
    { name: 'show', description: 'Does show', parameters },
    { name: 'open', description: 'Does open', parameters },
  ]);
});

test('every tool is offered under the name of its arguments, as plain JSON', () => {
  const tools = orvaxToolRegistry.list();
  // Sorted on both sides: the order is free, but a tool without an entry in `toolArgs`, or an
  // entry without a tool, fails.
  expect(tools.map(({ name }) => name).sort()).toEqual(Object.keys(toolArgs).sort());
  for (const { parameters } of tools) {
    expect(parameters).toMatchObject({ type: 'object' });
    expect(JSON.stringify(parameters)).not.toMatch(/\$ref|\$schema/);
  }
});

// The space in front goes and "btc" is raised, yet the small x of "QTRAx" stays, so upper-casing
// the whole pair would break the second row.
test.each([
  [' btc/usd', 'BTC/USD'],
  ['QTRAx/usd', 'QTRAx/USD'],
])('the pair "%s" is read as the app writes it', (pair, expected) => {
  const order = { pair, side: 'buy', amount: '100' };
  expect(readToolArgs('open_confirm_trade_sheet', order)).toEqual({ ...order, pair: expected });
});

test('a review of one asset and one of several are answered by different cards', () => {
  const { renderAndWait } = orvaxToolRegistry.get('request_trade_review') ?? {};
  // `mapKey` is called only if it is a function; otherwise this gives false, which matches none of
  // the keys below.
  const keyOf = (legs: unknown) =>
    renderAndWait?.mapKey instanceof Function && renderAndWait.mapKey({ legs });
  // One leg gives the key for a single trade and two the key for several; missing legs count as a
  // single trade.
  expect([[{}], [{}, {}], undefined].map(keyOf)).toEqual([
    'trade_approval',
    'multi_trade_approval',
    'trade_approval',
  ]);
  expect(renderAndWait?.getDomainId?.({ reviewId: 'tr-1' })).toBe('request_trade_review:tr-1');
});

test('arguments in another form are refused, and a colour that is none is left out', () => {
  const args = (color: string, percentage: unknown = 100) => ({
    totalAmount: 100,
    allocations: [{ id: 'a', asset: 'BTC', name: 'Bitcoin', percentage, color }],
  });
  const read = (value: unknown) =>
    readToolArgs('render_portfolio_builder', value)?.allocations.map(({ color }) => color);
  expect(read(args('#0a0b0c'))).toEqual(['#0a0b0c']);
  // The allocation itself stays in the list; only its colour is dropped.
  expect(read(args('url(https://example.com)'))).toEqual([undefined]);
  // "all" can't be turned into a number, and an allocation can't do without its percentage, so
  // nothing of the call is read.
  expect(read(args('#0a0b0c', 'all'))).toBeUndefined();
});
