import type { Fault } from '../sandbox/core/faults';
import type { Situations } from '../sandbox/core/situations';
import type { SystemStatus } from '../sandbox/core/systemStatus';
import { createSandbox, type Sandbox } from '../sandbox/server';
import { servePageFrom } from './browserFetch';

/** Serves the test file's page from a development backend of its own. */
export function runSandbox() {
  let sandbox: Sandbox;

  beforeAll(async () => {
    sandbox = await createSandbox();
    servePageFrom(await sandbox.listen());
  });
  afterAll(() => sandbox.close());

  const send = (path: string, body: object, method = 'POST') =>
    fetch(`${window.location.origin}/sandbox/${path}`, {
      method,
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });

  return {
    reset: () => send('reset', {}),
    fault: (fault: Fault) => send('faults', fault),
    situations: (situations: Situations) => send('situations', situations, 'PUT'),
    status: (status: Partial<SystemStatus>) => send('status', status, 'PUT'),
  };
}
