import { setTimeout as wait } from 'node:timers/promises';
import { expect, type Locator, type Page } from '@playwright/test';

declare global {
  var testClock: {
    advanceTimers(ms: number): void;
    advanceDate(ms: number): void;
    /** Whether the backend is likely to answer a request any moment. */
    expectsAnswer(): boolean;
  };
}

/**
 * Runs in every page before the app. Timers stay the browser's own and can only be brought forward.
 * Playwright's clock would also take over frames and `performance.now`, which animations and
 * gestures live by, and would let a request run out of time while its answer is on the way. The date is off
 * by so much from the start.
 */
export function installClock(offMs = 0): void {
  // Libraries that find a function replaced fetch the browser's own from a frame.
  if (window !== window.top) return;
  const ANSWER_EXPECTED_MS = 3000;
  const { setTimeout, clearTimeout, fetch, Date: RealDate } = window;
  const timers = new Map<number, { dueAt: number; handle: number; fire(): void }>();
  const requests = new Set<{ sentAt: number }>();
  let dateOffset = offMs;

  function arm(id: number | undefined, ms: number, fire: () => void): number {
    const handle = setTimeout(fire, ms);
    timers.set(id ?? handle, { dueAt: performance.now() + ms, handle, fire });
    return id ?? handle;
  }

  const createSetter =
    (repeats: boolean) =>
    (work: (...given: unknown[]) => void, ms = 0, ...given: unknown[]) => {
      const id: number = arm(undefined, ms, function fire() {
        if (repeats) arm(id, ms, fire);
        else timers.delete(id);
        work(...given);
      });
      return id;
    };

  function clear(id: number): void {
    clearTimeout(timers.get(id)?.handle);
    timers.delete(id);
  }

  const now = () => RealDate.now() + dateOffset;

  Object.assign(window, {
    setTimeout: createSetter(false),
    setInterval: createSetter(true),
    clearTimeout: clear,
    clearInterval: clear,
    Date: new Proxy(RealDate, {
      construct: (_, given, kind) =>
        Reflect.construct(RealDate, given.length > 0 ? given : [now()], kind),
      get: (_, name) => (name === 'now' ? now : Reflect.get(RealDate, name)),
    }),
    fetch(...given: Parameters<typeof fetch>) {
      const request = { sentAt: performance.now() };
      requests.add(request);
      return fetch(...given).finally(() => requests.delete(request));
    },
  });

  globalThis.testClock = {
    advanceTimers(ms) {
      const inOrder = [...timers].sort(([, one], [, other]) => one.dueAt - other.dueAt);
      for (const [id, { dueAt, handle, fire }] of inOrder) {
        clearTimeout(handle);
        // Far below zero, it would count as weeks ahead.
        arm(id, Math.max(0, dueAt - ms - performance.now()), fire);
      }
    },
    advanceDate(ms) {
      dateOffset += ms;
    },
    expectsAnswer: () =>
      [...requests].some(({ sentAt }) => performance.now() - sentAt < ANSWER_EXPECTED_MS),
  };
}

/**
 * Jumps ahead with the backend, as if the phone had slept: the date moves, and each timer that has come due
 * fires once. A reload takes the device's date back.
 */
export async function passTime(page: Page, ms: number): Promise<void> {
  await page.waitForFunction((ms) => {
    if (testClock.expectsAnswer()) return false;
    // The page stands still meanwhile: between the two, an answer would tell the app of a wrong clock.
    const request = new XMLHttpRequest();
    request.open('POST', '/sandbox/clock', false);
    request.setRequestHeader('content-type', 'application/json');
    request.send(JSON.stringify({ advanceMs: ms }));
    testClock.advanceDate(ms);
    testClock.advanceTimers(ms);
    return true;
  }, ms);
}

/**
 * Lets the app's back-offs, polls and flushes pass some ten times as fast until the outcome is
 * there: `await hurry(page, () => expect(notice).toBeVisible())`. The date is left alone.
 */
export async function hurry<Outcome>(
  page: Page,
  waitForIt: () => Promise<Outcome>,
): Promise<Outcome> {
  const outcome = waitForIt();
  const isOver = Promise.allSettled([outcome]).then(() => true);
  while (!(await Promise.race([isOver, wait(50, false)]))) {
    await page
      .evaluate(() => testClock.expectsAnswer() || testClock.advanceTimers(500))
      // A page that is just loading has no timers yet.
      .catch(() => {});
  }
  return outcome;
}

/** Waits for the next price to change a figure. */
export async function expectToMove(figure: Locator): Promise<void> {
  const before = await figure.textContent();
  await hurry(figure.page(), () => expect(figure).not.toHaveText(before ?? ''));
}
