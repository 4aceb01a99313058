import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { persistentStorage } from '@frontend/storage';
import { getPortfolioTransactionsV2, selectResult } from '@frontend/zweb-internal-handlers';
import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import type { Backend } from '../../sandbox/testing/steer';
import { askAsTest } from '../browserFetch';
import { relaunch } from '../renderApp';
import { runSandbox } from '../runSandbox';
import { findButton, type Steps, shownText, shows, take } from './steps';

export interface MoneyAction {
  customer?: string;
  open: (customer: string, backend: Backend) => Promise<unknown>;
  /** From there to the last step. */
  steps?: Steps;
  /** The last button. */
  press: string | RegExp;
  /** The request that takes effect. */
  request: string;
  /** What the backend has on record; the transactions unless given. */
  records?: () => Promise<readonly unknown[]>;
  /** How many records it makes, changes or ends; one unless given. */
  effect?: number;
  done: RegExp;
  notDone?: RegExp;
  /** Where the customer finds it after a reload. Without it, a sheet has to tell by itself. */
  reopened?: { open: MoneyAction['open']; shows: RegExp | (() => Promise<unknown>) };
  /** Those that no other test tries; all unless given. */
  faults?: readonly (keyof typeof FAULTS | typeof RELOAD)[];
}

export const RELOAD = 'a reload';

const FAULTS = {
  'a slow answer': { fault: { delayMs: 400 }, outcomes: ['done'] },
  'a 500': { fault: { status: 500 }, outcomes: ['not done', 'unknown'] },
  'a lost answer': { fault: { loseAnswer: true, times: 1 }, outcomes: ['done', 'not done'] },
  'every answer lost': { fault: { loseAnswer: true }, outcomes: ['done', 'not done'] },
};

const FAILURE = /didn’t|couldn’t|isn’t|wasn’t|nothing|went wrong/i;

const PATIENCE_MS = 31_000;

const listTransactions = async () =>
  selectResult(await getPortfolioTransactionsV2({ query: {} })).transactions.map(
    ({ ref_id }) => ref_id,
  );

async function watchRecords(read: () => Promise<readonly unknown[]>) {
  const list = async () => (await askAsTest(read)).map((record) => JSON.stringify(record));
  const before = await list();
  return async () => {
    const now = await list();
    const added = now.filter((record) => !before.includes(record));
    const gone = before.filter((record) => !now.includes(record));
    // A changed one counts as both.
    return Math.max(added.length, gone.length);
  };
}

export const { setTimeout: wait } = globalThis;

/** The app reads a status every two seconds. In between, it still waits for longer than copies lag. */
export function hurryPolls() {
  globalThis.setTimeout = ((run: () => void, ms = 0, ...rest: []) =>
    wait(run, ms >= 1000 && ms <= 3000 ? 600 : ms, ...rest)) as never;
}

/** Lets a request take effect, and keeps its answer: by then the page is gone. */
function keepAnswer(request: string): Promise<void> {
  const [method, route = ''] = request.split(' ');
  const pattern = new RegExp(`${route.replaceAll(/\{\w+\}/g, '[^/]+')}(\\?|$)`);
  const send = globalThis.fetch;
  return new Promise((hasTakenEffect) => {
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
      const answer = await send(url, init);
      if ((init?.method ?? 'GET') !== method || !pattern.test(String(url))) return answer;
      hasTakenEffect();
      return new Promise(() => {});
    });
  });
}

async function findOutcome({ done, notDone = FAILURE }: MoneyAction, outcomes: string[]) {
  const read = (limit?: { timeout: number }) =>
    waitFor(() => {
      const text = shownText();
      const isUnknown =
        screen.queryByTestId('UnknownOutcome') || /can’t tell yet|Not known yet/.test(text);
      if (isUnknown) return 'unknown';
      if (done.test(text)) return 'done';
      if (notDone.test(text)) return 'not done';
      throw new Error(`It has not ended: ${text.slice(-500)}`);
    }, limit);
  // An app whose patience ends would leave what is only slow.
  if (!outcomes.includes('unknown')) return read();
  try {
    return await read({ timeout: 5500 });
  } catch {
    const { now } = Date;
    jest.spyOn(Date, 'now').mockImplementation(() => now() + PATIENCE_MS);
    return read();
  }
}

/** Tries each action under each fault: it takes effect once or not at all, and the screen says which. */
export function takesEffectOnce(actions: Record<string, MoneyAction>): void {
  const backend = runSandbox();

  beforeEach(async () => {
    persistentStorage.clearAll();
    await backend.reset();
    await backend.beUnkind();
  });
  afterEach(async () => {
    globalThis.setTimeout = wait;
    jest.restoreAllMocks();
    ToastService.remove();
    cleanup();
    // It takes a moment to leave, and would tell how the next action has ended.
    await new Promise((resolve) => wait(resolve, 200));
  });

  const everyFault = ['a slow answer', 'a 500', 'a lost answer', RELOAD] as const;
  const cells = Object.entries(actions).flatMap(([name, action]) =>
    (action.faults ?? everyFault).map((fault) => ({ name, fault, action })),
  );

  test.each(cells)('$name, with $fault', async ({ fault, action }) => {
    const { customer = 'demo@vorlan.test', request, effect = 1, reopened } = action;
    await action.open(customer, backend);
    await take(action.steps, backend);
    const button = await findButton(action.press);
    const countEffects = await watchRecords(action.records ?? listTransactions);
    const callsBefore = await backend.calls(request);

    if (fault === RELOAD) {
      const hasTakenEffect = keepAnswer(request);
      fireEvent.click(button);
      await hasTakenEffect;
      cleanup();
      await relaunch(customer);
      await reopened?.open(customer, backend);
      await shows(reopened?.shows ?? /Your last [\w -]+ (went through|is placed)/);
      expect(await countEffects()).toBe(effect);
      expect(await backend.calls(request)).toBe(callsBefore + 1);
      return;
    }

    await backend.fault({ route: request, ...FAULTS[fault].fault });
    hurryPolls();
    fireEvent.click(button);
    fireEvent.click(button);
    const { outcomes } = FAULTS[fault];
    const outcome = await findOutcome(action, outcomes);
    expect(outcomes).toContain(outcome);
    expect(await countEffects()).toBe(outcome === 'done' ? effect : 0);
  });
}
