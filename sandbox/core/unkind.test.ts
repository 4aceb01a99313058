/** @jest-environment node */
import { setTimeout as wait } from 'node:timers/promises';
import { serveSandbox } from '../testing/serveSandbox';

const sandbox = serveSandbox();

test('an unkind backend knows of a change half a second late, and refuses a read now and then', async () => {
  const { call } = await sandbox.connectAs();
  const read = async () => {
    const { status, result } = await call('GET /bundles/blacklist');
    return status === 200 ? result.assets : status;
  };
  const save = (assets: string[]) => call('PUT /bundles/blacklist', { body: { assets } });

  await sandbox.beUnkind();
  const before = await read();
  await save(['BTC']);
  expect(await read()).toEqual(before);
  await wait(500);
  expect(await read()).toEqual(['BTC']);

  const later = [];
  for (let count = 0; count < 25; count += 1) later.push(await read());
  expect(later.filter((answer) => answer === 429)).toHaveLength(1);
});
