/** @jest-environment node */
import { removeMessagesBeforeSnapshot } from './removeMessagesBeforeSnapshot';
import { SymbolBatchAdapter } from './SymbolBatchAdapter';

// Date.now and setTimeout share the fake clock, so the expected times are exact.
jest.useFakeTimers();

/** "+AB" subscribes A and B, "-A" gives A back, and a number lets milliseconds pass. */
test.each([
  ['gathers calls that come close together', '+AB 20 +C', ['70 +ABC 1']],
  ['counts the subscribers of a key', '+A +A 50 -A', ['50 +A 1']],
  ['sends nothing for a key that is given back in time', '+A -A -Z', []],
  ['ends a batch only as a whole', '+AB 50 -A 1300 -B', ['50 +AB 1', '2350 -AB 1']],
  ['revives a batch of one key', '+A 50 -A 500 +A 2000 -A', ['50 +A 1', '3550 -A 1']],
  [
    'ends a released batch before reuse',
    '+AB 50 -AB 100 +A',
    ['50 +AB 1', '150 -AB 1', '200 +A 2'],
  ],
  [
    'keeps a key that returned while its old batch lived',
    '+AB 50 -A +A 50 -B',
    ['50 +AB 1', '100 +A 2', '1100 -AB 1'],
  ],
  ['sends nothing once disposed of', '+A 50 -A +B dispose', ['50 +A 1']],
])('the batch adapter %s', (_name, steps, expected) => {
  const start = Date.now();
  const requests: string[] = [];
  // Writes the time, the sign with the keys, and the batch id: "50 +AB 1".
  const record = (sign: string) => (keys: string[], batch: { batchId: number }) =>
    requests.push(`${Date.now() - start} ${sign}${keys.join('')} ${batch.batchId}`);
  const adapter = new SymbolBatchAdapter({ onSubscribe: record('+'), onUnsubscribe: record('-') });

  // For '+A 50 -A 500 +A 2000 -A': A is sent at 50, released at 50 and revived at 550, so the
  // timer at 1050 finds nothing. The release at 2550 is sent 1000 later, at 3550.
  for (const step of steps.split(' ')) {
    // Destructuring a string takes it apart by character: "+AB" gives '+' and ['A', 'B'].
    const [sign, ...keys] = step;
    if (sign === '+') adapter.subscribe(keys);
    else if (sign === '-') adapter.unsubscribe(keys);
    else if (step === 'dispose') adapter.dispose();
    else jest.advanceTimersByTime(Number(step));
  }
  // Lets flushes still waiting after the last step happen, which also shows that dispose left none
  // behind.
  jest.runAllTimers();
  expect(requests).toEqual(expected);
});

const update = { type: 'update' };
const snapshot = { type: 'snapshot' };
const futuresSnapshot = { feed: 'trade_snapshot' };

// The third row begins with its snapshot: nothing is cut, yet the flag is true. The last has no
// snapshot and stays whole.
test.each([
  [[update, snapshot, update], [snapshot, update], true],
  [[snapshot, update, futuresSnapshot], [futuresSnapshot], true],
  [[snapshot, update], [snapshot, update], true],
  [[update, update], [update, update], false],
])('of %j the last snapshot leaves %j', (batch, messages, isContainingSnapshot) => {
  expect(removeMessagesBeforeSnapshot(batch)).toEqual({ messages, isContainingSnapshot });
});
