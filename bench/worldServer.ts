import { createSandbox } from '../sandbox/server';

/** A development backend in a process of its own, whose size its settings tell. */
async function serve(): Promise<void> {
  const sandbox = await createSandbox({ webRoot: process.argv[2] });
  process.send?.(await sandbox.listen());
}

process.on('disconnect', () => process.exit());
void serve();
