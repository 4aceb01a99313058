/** @jest-environment node */
import { z } from 'zod';
import { OrvaxActionExecutor } from './actionExecutor';
import { OrvaxActionLedger } from './actionLedger';
import { defineOrvaxTool } from './defineOrvaxTool';

describe('the ledger of actions', () => {
  const marks = {
    queued: (ledger: OrvaxActionLedger) => ledger.markQueued('a', 'tool', 2),
    running: (ledger: OrvaxActionLedger) => ledger.markRunning('a', 'tool', 2),
    completed: (ledger: OrvaxActionLedger) => ledger.markSettled('a', 'tool', 'completed', 2),
  };

  // Each row has the starting status, then the status after each of the three marks. Only `queued`
  // changes a failed call; the other two leave it as it is.
  test.each([
    [undefined, 'queued', 'running', 'completed'],
    ['queued', 'queued', 'running', 'completed'],
    ['running', 'queued', 'running', 'completed'],
    ['failed', 'queued', 'failed', 'failed'],
  ] as const)('from %s a call can be %s, %s and %s', (from, queued, running, completed) => {
    const mark = (kind: keyof typeof marks) => {
      // A fresh ledger for each mark, so the results don't build on one another.
      const ledger = new OrvaxActionLedger();
      // `hydrate` puts the starting status in directly, without the rules of the marks.
      if (from) ledger.hydrate([{ toolCallId: 'a', toolName: 'tool', status: from, updatedAt: 1 }]);
      marks[kind](ledger);
      return ledger.get('a')?.status;
    };
    expect([mark('queued'), mark('running'), mark('completed')]).toEqual([
      queued,
      running,
      completed,
    ]);
  });

  test('lists the oldest update first, and the same list until something changes', () => {
    const ledger = new OrvaxActionLedger();
    ledger.markQueued('a', 'tool', 5);
    ledger.markQueued('b', 'tool', 5);
    ledger.markQueued('c', 'tool', 1);
    ledger.markSettled('a', 'tool', 'declined', 5);
    const settled = ledger.snapshot();
    // `c` has the earliest time, 1. `a` and `b` tie at 5, and settling `a` replaced its entry
    // without moving it behind `b`.
    expect(settled.map(({ toolCallId }) => toolCallId)).toEqual(['c', 'a', 'b']);
    // `a` is settled, so neither mark writes anything and the cached list remains the same object.
    ledger.markSettled('a', 'tool', 'completed', 9);
    ledger.markRunning('a', 'tool', 9);
    expect(ledger.snapshot()).toBe(settled);
    // `b` is still queued, so this one writes and drops the cached list.
    ledger.markRunning('b', 'tool', 9);
    expect(ledger.snapshot()).not.toBe(settled);
  });
});

test('an action that the app does not know is unavailable, whatever its name', async () => {
  const executor = new OrvaxActionExecutor({ known: async () => ({ outcome: 'completed' }) });
  const run = (name: string) => executor.execute(name, {}, { toolCallId: 'a', threadId: 't' });
  await expect(run('known')).resolves.toEqual({ outcome: 'completed' });
  // Plain objects inherit a `toString`, so a lookup on the object itself would have found a
  // function to run.
  await expect(run('toString')).resolves.toEqual({
    outcome: 'unavailable',
    detail: 'toString_not_supported',
  });
});

test('a tool tells the agent its arguments, and gets its defaults by its class', () => {
  const argsSchema = z.object({
    asset: z.string().describe('Ticker'),
    note: z.string().optional(),
  });
  // Leaves out the optional fields, so that the defaults show in both definitions below.
  const declaration = { name: 'show', description: '', argsSchema, resultSchema: z.object({}) };
  const render = defineOrvaxTool({ ...declaration, toolClass: 'render', version: 2 });
  expect(render).toMatchObject({
    capabilityKey: 'show',
    advertiseInCapabilityManifestByDefault: true,
    replaySafe: true,
    supportedVersions: [2],
    deprecated: false,
  });
  // The optional `note` is described but not required, and `additionalProperties` is taken out.
  expect(render.parameters).toEqual({
    type: 'object',
    properties: { asset: { type: 'string', description: 'Ticker' }, note: { type: 'string' } },
    required: ['asset'],
  });
  expect([{ asset: 'BTC' }, {}].map((args) => render.validateArgs(args).ok)).toEqual([true, false]);
  // An action gets the opposite defaults from a render tool, and version 1 where none is declared.
  expect(defineOrvaxTool({ ...declaration, toolClass: 'action' })).toMatchObject({
    advertiseInCapabilityManifestByDefault: false,
    replaySafe: false,
    version: 1,
    supportedVersions: [1],
  });
});
