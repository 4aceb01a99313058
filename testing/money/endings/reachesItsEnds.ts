import { persistentStorage } from '@frontend/storage';
import {
  getPortfolioDetail,
  listUserNotifications,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { act, cleanup, screen, waitFor } from '@testing-library/react';
import type { Backend, Situations } from '../../../sandbox/testing/steer';
import { openRoute } from '../../../src/base/navigation/openRoute';
import { askAsTest } from '../../browserFetch';
import { runSandbox } from '../../runSandbox';
import { readEntries } from '../books';
import { type Steps, shownText, shows, take } from '../steps';

/** What the customer finds afterwards: on the receipt, in the history, and in the notifications. */
const OUTCOMES = {
  arrived: { status: 'Completed', told: /^Your (deposit has arrived|withdrawal is on its way)$/ },
  failed: { status: 'Failed', told: /^Your (deposit|withdrawal) didn’t go through$/ },
  cancelled: { status: 'Cancelled', told: undefined },
  'under way': { status: 'In progress', told: undefined },
} as const;

const UNFINISHED = /Failed|Cancelled|In progress/;

interface Ending {
  /** From the way's last step on: what the customer does, and what happens elsewhere. */
  by: Steps;
  situations?: Situations[string];
  /** The screen that the customer is looking at. */
  says: RegExp;
  /** What it must no longer say. */
  saysNoMore?: RegExp;
  /** Nothing where the backend has it on no record. */
  leaves?: keyof typeof OUTCOMES;
  /** On the receipt: why it has failed, or where the money came from or went to. */
  receipt?: RegExp;
}

export interface Way {
  customer?: string;
  open: (customer: string, backend: Backend) => Promise<unknown>;
  steps?: Steps;
  situations?: Ending['situations'];
  endings: Record<string, Ending>;
}

export const MINUTE_MS = 60_000;
export const DEMO = 'demo@vorlan.test';

/** The app looks after what is under way every few seconds. */
const hurried = (ms: number) => (ms >= 1000 && ms <= 5000 ? ms / 20 : ms);

const { setTimeout, clearTimeout, setInterval } = globalThis;
const { now } = Date;
/** What is put off by minutes, such as the end of a code. */
const appointments = new Map<unknown, { time: number; run: () => void }>();
// Not by a spy, which would pass for Jest's own timers.
const hurryingTimers = {
  setTimeout(run: () => void, ms = 0, ...rest: []) {
    const timer = setTimeout(run, hurried(ms), ...rest);
    if (ms >= MINUTE_MS) appointments.set(timer, { time: Date.now() + ms, run });
    return timer;
  },
  clearTimeout(timer: number) {
    appointments.delete(timer);
    clearTimeout(timer);
  },
  setInterval: (run: () => void, ms = 0) => setInterval(run, hurried(ms)),
};

export const later = (ms: number) => (backend: Backend) => backend.advanceClock(ms);

/** For the app as well, whose codes and details then expire. The backend here has the same clock. */
export const muchLater = (ms: number) => async (backend: Backend) => {
  Date.now = () => now() + ms;
  await later(0)(backend);
  act(() => {
    for (const [timer, { time, run }] of appointments) {
      if (time > Date.now() || !appointments.delete(timer)) continue;
      clearTimeout(timer as number);
      run();
    }
  });
};

/** Every number in a text, however it is written there. */
const figuresIn = (text: string | null | undefined) =>
  (text?.match(/\d[\d,]*(\.\d+)?/g) ?? []).map((figure) => Number(figure.replaceAll(',', '')));

/** The last word of the flow's own screen. */
const SENT_OR_RECEIVED = /\d[\d.,]*\D* is in your portfolio|We’ve sent \D*\d[\d,]*(\.\d+)?/;

/** What the balance gained or lost. */
const movedBy = ({ type, spend, receive }: Entry) =>
  Math.abs(Number((type.startsWith('withdraw') ? spend : receive)?.total?.amount));

const readBalances = async () =>
  selectResult(await askAsTest(() => getPortfolioDetail({ query: {} as never }))).assets.map(
    ({ asset, avail_trade }) => [asset, avail_trade],
  );

type Entry = Awaited<ReturnType<typeof readEntries>>[number];

/** Walks each way to each of its ends, and looks wherever the customer could. */
export function reachesItsEnds(ways: Record<string, Way>): void {
  const backend = runSandbox();

  beforeEach(async () => {
    persistentStorage.clearAll();
    await backend.reset();
    await backend.beUnkind();
    Object.assign(globalThis, hurryingTimers);
  });
  afterEach(() => {
    Object.assign(globalThis, { setTimeout, clearTimeout, setInterval });
    Date.now = now;
    appointments.clear();
    cleanup();
  });

  const cells = Object.entries(ways).flatMap(([way, { endings, ...road }]) =>
    Object.entries(endings).map(([end, ending]) => ({
      way,
      end,
      ...road,
      ...ending,
      situations: [...(road.situations ?? []), ...(ending.situations ?? [])],
    })),
  );

  test.each(cells)('$way $end', async (cell) => {
    const { customer = DEMO, open, steps, by, situations, leaves, says, saysNoMore } = cell;
    await backend.situations({ [customer]: situations });
    await open(customer, backend);
    const earlier = (await readEntries()).map(({ ref_id }) => ref_id);
    const before = await readBalances();
    await take(steps, backend);
    await take(by, backend);
    await shows(says);
    if (saysNoMore) await waitFor(() => expect(shownText()).not.toMatch(saysNoMore));

    const [entry, ...others] = (await readEntries()).filter(
      ({ ref_id }) => !earlier.includes(ref_id),
    );
    expect(others).toEqual([]);
    // What is withdrawn leaves the balance at once, and comes back if it fails.
    const isMoved =
      leaves === 'arrived' || (leaves === 'under way' && /^withdraw/.test(entry?.type ?? ''));
    if (isMoved) expect(await readBalances()).not.toEqual(before);
    else expect(await readBalances()).toEqual(before);
    expect(entry !== undefined).toBe(leaves !== undefined);
    if (!leaves || !entry) return;

    const { status, told } = OUTCOMES[leaves];
    const id = entry.ref_id;
    const moved = movedBy(entry);
    const onScreen = figuresIn(SENT_OR_RECEIVED.exec(shownText())?.[0]).slice(-1);
    act(() => void openRoute('TransactionReceipt', { id }));
    let receiptText = '';
    await waitFor(() => {
      const receipt = screen.getAllByTestId('TransactionReceiptScreen').at(-1)?.textContent ?? '';
      receiptText = receipt;
      expect(receipt).toContain(`Status${status}`);
      expect(receipt).toMatch(cell.receipt ?? '');
      if (isMoved) expect(figuresIn(receipt)).toEqual(expect.arrayContaining([moved, ...onScreen]));
    });

    act(() => void openRoute('TransactionsHistory'));
    await waitFor(() => {
      const [row] = screen.getAllByTestId('TransactionItem');
      if (isMoved) expect(figuresIn(row?.textContent)).toContain(moved);
      expect(receiptText).toContain(/\d+:\d\d [AP]M/.exec(row?.textContent ?? '')?.[0]);
      // What went well has no badge.
      if (status === 'Completed') expect(row?.textContent).not.toMatch(UNFINISHED);
      else expect(row?.textContent).toContain(status);
    });

    const { items = [] } = selectResult(
      await askAsTest(() => listUserNotifications({ query: {} })),
    );
    const about = items.filter(
      ({ latest }) => latest.data?.deeplink === `vorlan://transaction/${id}`,
    );
    expect(about.map(({ latest }) => latest.title)).toEqual(
      told ? [expect.stringMatching(told)] : [],
    );
    if (leaves === 'arrived') expect(figuresIn(about[0]?.latest.body)).toContain(moved);
  });
}
