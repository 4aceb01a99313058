import { spawn } from 'node:child_process';
import { text } from 'node:stream/consumers';

/** Runs Jest's tests of the whole app while the browser's run, and tells of them afterwards. */
export default function runBeside(): () => Promise<void> {
  // With the browser's, that is two more than there are cores, since both kinds often wait.
  const jest = spawn(
    process.execPath,
    [require.resolve('jest/bin/jest'), '--config', 'testing/jest.whole.js', '--maxWorkers=3'],
    { stdio: ['ignore', 'ignore', 'pipe'] },
  );
  const output = text(jest.stderr);
  const ended = new Promise((resolve) => jest.on('close', resolve));
  return async () => {
    const status = await ended;
    process.stdout.write(await output);
    if (status !== 0) throw new Error('Tests of the whole app have failed: see above.');
  };
}
