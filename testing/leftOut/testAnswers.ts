import { cleanup } from '@testing-library/react';
import type { Situations } from '../../sandbox/testing/steer';
import { type Steps, shows, take } from '../money/steps';
import { runSandbox } from '../runSandbox';

interface SparseAnswer {
  /** As a fault names it: "GET /portfolio/detail". */
  route: string;
  /** Takes out of the answer what a backend may leave out, or gives it back in another form. */
  // biome-ignore lint/suspicious/noExplicitAny: an answer as it comes, before anybody has read it
  edit: (answer: any) => unknown;
  customer?: string;
  situations?: Situations;
  open: (customer: string) => unknown;
  steps?: Steps;
  shows: RegExp;
}

/** What the app shows where an answer says less than the development backend's. */
export function testAnswers(answers: Record<string, SparseAnswer>): void {
  const backend = runSandbox();
  beforeEach(() => backend.reset());
  afterEach(() => {
    jest.restoreAllMocks();
    cleanup();
  });

  test.each(Object.entries(answers))('%s', async (_name, row) => {
    const { route, edit, customer = 'demo@vorlan.test', open, steps, situations } = row;
    const ask = globalThis.fetch;
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
      const response = await ask(input, init);
      const { pathname } = new URL(String(input), window.location.origin);
      if (`${init?.method ?? 'GET'} ${pathname.replace('/api/internal', '')}` !== route) {
        return response;
      }
      const answer = await response.json();
      edit(answer);
      return Response.json(answer, response);
    });
    if (situations) await backend.situations(situations);
    await open(customer);
    await take(steps, backend);
    await shows(row.shows);
  });
}
