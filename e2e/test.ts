import { test as base } from '@playwright/test';
import type { Fault } from '../sandbox/core/faults';
import { createSandbox, type Sandbox } from '../sandbox/server';
import { webRoot } from './webRoot';

interface Backend {
  fault(fault: Fault): Promise<unknown>;
}

interface WorkerFixtures {
  sandbox: { server: Sandbox; origin: string };
}

/** Gives each worker a development backend that also serves the app, reset for every test. */
export const test = base.extend<{ backend: Backend }, WorkerFixtures>({
  sandbox: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixture's needs from it
    async ({}, use) => {
      const server = await createSandbox({ webRoot });
      await use({ server, origin: await server.listen() });
      await server.close();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ sandbox }, use) => use(sandbox.origin),
  backend: [
    async ({ sandbox, request }, use) => {
      await request.post(`${sandbox.origin}/sandbox/reset`, { data: {} });
      await use({
        fault: (fault) => request.post(`${sandbox.origin}/sandbox/faults`, { data: fault }),
      });
    },
    { auto: true },
  ],
});

export { expect } from '@playwright/test';
