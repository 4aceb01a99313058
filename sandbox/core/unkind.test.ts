/** @jest-environment node */
import { setTimeout as wait } from 'node:timers/promises';
import { serveSandbox } from '../testing/serveSandbox';

const sandbox = serveSandbox();

test('an unkind backend knows of a change half a second late, and refuses a read now and then', async () => {
  const { call } = await sandbox.connectAs();
  // A refused read gives its status in place of the list, so that the refusals can be counted
  // below.
  const read = async () => {
    const { status, result } = await call('GET /bundles/blacklist');
    return status === 200 ? result.assets : status;
  };
  const save = (assets: string[]) => call('PUT /bundles/blacklist', { body: { assets } });

  await sandbox.beUnkind();
  // This read leaves the copy that the next one is answered from. Without it, the read after the
  // save would show the change at once.
  const before = await read();
  await save(['BTC']);
  expect(await read()).toEqual(before);
  await wait(500);
  expect(await read()).toEqual(['BTC']);

  const later = [];
  // These are all repeats of one question, and each 25th repeat is refused. Among 25 in a row
  // exactly one is a multiple of 25, wherever the count stood before.
  for (let count = 0; count < 25; count += 1) later.push(await read());
  expect(later.filter((answer) => answer === 429)).toHaveLength(1);
});

test('it lags from the moment of a change, though the answer is lost or late', async () => {
  const { call } = await sandbox.connectAs();
  const read = async () => (await call('GET /bundles/blacklist')).result.assets;
  const save = (assets: string[]) => call('PUT /bundles/blacklist', { body: { assets } });
  const route = 'PUT /bundles/blacklist';

  await sandbox.beUnkind();
  const before = await read();
  await sandbox.fault({ route, loseAnswer: true, times: 1 });
  // The caller sees a failure, yet the change is made, as the reads below show: first the old
  // list, then the new one.
  await expect(save(['BTC'])).rejects.toThrow();
  expect(await read()).toEqual(before);
  await wait(500);
  expect(await read()).toEqual(['BTC']);

  await sandbox.fault({ route, answerDelayMs: 300, times: 1 });
  const saved = save(['ETH']);
  // By now the change is made, but its answer is held back for 300 ms. If the lag began only with
  // the answer, the next read would already give "ETH".
  await wait(100);
  expect(await read()).toEqual(['BTC']);
  await saved;
});

test('what is good for one use is never given out twice', async () => {
  const { call } = await sandbox.connectAs();
  const query = { asset: 'BTC', method: 'Bitcoin', amount: '0.01', fee_token: true };
  const ask = async () => (await call('GET /withdrawals/fee', { query })).result.fee_token;
  await sandbox.beUnkind();
  const first = await ask();
  // Any change makes the session's kept answers outdated, and for half a second repeats are
  // answered from them. An answer with a fee_token is never kept, so the second ask has to get a
  // new one.
  await call('PUT /bundles/blacklist', { body: { assets: [] } });
  expect(await ask()).not.toBe(first);
});
