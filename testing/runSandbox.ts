import { createSandbox, type Sandbox } from '../sandbox/server';
import { steer } from '../sandbox/testing/steer';
import { servePageFrom } from './browserFetch';

/** Serves the test file's page from a development backend of its own. */
export function runSandbox() {
  let sandbox: Sandbox;

  beforeAll(async () => {
    sandbox = await createSandbox();
    servePageFrom(await sandbox.listen());
  });
  afterEach(() => sandbox.requireAllAnswered());
  afterAll(() => sandbox.close());

  return steer(() => window.location.origin);
}
