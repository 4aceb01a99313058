/** @jest-environment node */
import { spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { join } from 'node:path';

test.each([
  ['start', 'API_PORT'],
  ['dev', 'API_PORT'],
  ['dev', 'APP_PORT'],
])('"npm run %s" says at once which setting names a port that is taken', async (mode, setting) => {
  // Bound to the address that start.ts itself tries, as a port is taken per address. Port 0 lets
  // the system choose a free one.
  const holder = createServer().listen(0, '127.0.0.1');
  await once(holder, 'listening');
  const { port } = holder.address() as { port: number };
  // Blocks this process until the script exits, while the holder keeps its port. The other setting
  // is 0, so just the one under test can clash.
  const { status, stderr } = spawnSync(
    process.execPath,
    ['--import', 'tsx', join(__dirname, 'start.ts'), ...(mode === 'start' ? [] : [mode])],
    {
      env: { ...process.env, API_PORT: '0', APP_PORT: '0', [setting]: `${port}` },
      encoding: 'utf8',
    },
  );
  holder.close();
  expect(stderr).toContain(`Port ${port} is taken`);
  expect(stderr).toContain(`another port in ${setting}`);
  expect(status).toBe(1);
});
