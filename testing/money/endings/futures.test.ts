/*
 * Takes a futures position from its opening to its close, once for each entry of KINDS, and
 * compares what the screens say with what the API returns. The stake and fee are read off the
 * screen as text and found again on later screens, so the steps depend on their order. A kind may
 * prepare the backend before the position is drafted, or change the contract while the position is
 * open. At the end, the dollars said to be returned must equal what the USD balance gained.
 */
import { getFuturesOpenPositions } from '@frontend/futures-handlers';
import { persistentStorage } from '@frontend/storage';
import { getPortfolioDetail, selectResult } from '@frontend/zweb-internal-handlers';
import { act, cleanup, screen, waitFor } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import type { Backend } from '../../../sandbox/testing/steer';
import { openRoute } from '../../../src/base/navigation/openRoute';
import { loadFuturesInstruments } from '../../../src/trading/futures/instruments/loadFuturesInstruments';
import { askAsTest } from '../../browserFetch';
import { runSandbox } from '../../runSandbox';
import { draftPosition } from '../roads';
import { type Steps, shownText, shows, take } from '../steps';

const DEMO = 'demo@vorlan.test';

/**
 * What is left out falls back in the test to a long position in PF_XBTUSD, paid in US Dollar.
 * Change ticker and base together: the API is checked for the ticker, but the history for the
 * base.
 */
interface Kind {
  ticker?: string;
  base?: string;
  side?: 'Long' | 'Short';
  /** As the list of payers names it. */
  payer?: string;
  /**
   * Runs before the draft, so that what it gives can already be chosen as payer.
   */
  given?: (backend: Backend) => Promise<unknown>;
  /** What happens to the contract while there is a position in it. */
  meanwhile?: (backend: Backend) => Promise<unknown>;
  says?: RegExp;
  /** The page's controls beside the one that closes. */
  offers?: RegExp;
}

const LINKWAY = { asset: 'LINK', class: 'equity', amount: '20' };

/**
 * The labels of neighbouring buttons run together in the shown text, so AddClose position means
 * that Add stands right before Close position. The lookbehind in the last kind demands the
 * reverse, that no Add comes before it.
 */
const KINDS: Record<string, Kind> = {
  'long, paid in dollars': { offers: /AddClose position$/ },
  short: { side: 'Short' },
  'paid in bitcoin': { payer: 'Bitcoin' },
  'paid in shares with the code of a coin': {
    payer: 'Linkway',
    given: (backend) => backend.control('giveHoldings', { email: DEMO, holdings: [LINKWAY] }),
  },
  'in a contract that tells no margin levels': { ticker: 'PF_NEARUSD', base: 'NEAR' },
  'in a contract that is paused': {
    meanwhile: (backend) => backend.control('pauseFuturesContract', { symbol: 'PF_XBTUSD' }),
    offers: /AddClose position$/,
  },
  'in a contract that is no longer offered': {
    meanwhile: (backend) => backend.situations({ [DEMO]: ['futuresContractsLeft'] }),
    says: /This contract is no longer offered to you/,
    offers: /(?<!Add)Close position$/,
  },
};

const backend = runSandbox();

// The kinds share one customer, so holdings or situations from one test must not reach the next.
beforeEach(async () => {
  persistentStorage.clearAll();
  await backend.reset();
  await backend.beUnkind();
});
afterEach(cleanup);

const readDollars = async () => {
  const { assets } = selectResult(
    await askAsTest(() => getPortfolioDetail({ query: {} as never })),
  );
  return new Decimal(assets.find(({ asset }) => asset === 'USD')?.avail_trade ?? 0);
};

/** The figure after a label, on the newest of the screens of that name. */
const readFigure = async (testID: string, label: string) => {
  let figure = '';
  await waitFor(() => {
    const text = screen.getAllByTestId(testID).at(-1)?.textContent ?? '';
    // A text such as Fee≈$1,234.56 yields $1,234.56: the ≈ is dropped, but a sign before the
    // dollar is kept.
    const [, found] = new RegExp(`${label}≈?([-+]?\\$[\\d,]+\\.\\d\\d)`).exec(text) ?? [];
    // Throwing makes waitFor try again until the figure has been drawn.
    if (!found) throw new Error(`No ${label} in: ${text}`);
    figure = found;
  });
  return figure;
};

const toAmount = (figure: string) => new Decimal(figure.replace(/[$,+]/g, ''));

test.each(Object.entries(KINDS))('a position %s', async (_name, kind) => {
  const { ticker = 'PF_XBTUSD', base = 'BTC', side = 'Long', payer = 'US Dollar' } = kind;
  await kind.given?.(backend);
  await draftPosition(DEMO, ticker);
  // The string is spread into the steps 1, 0 and 0.
  const steps: Steps = [side, 'SelectedPaymentMethod', payer, ...'100', 'Submit button'];
  await take(steps, backend);
  const fee = await readFigure('FuturesReview', 'Fee');
  await take([`Open ${side.toLowerCase()} position`], backend);
  await shows(/You opened a \$/);
  const [position] = (await askAsTest(getFuturesOpenPositions)).data.openPositions ?? [];
  expect(position).toMatchObject({ instrument: ticker, type: side === 'Long' ? 'buy' : 'sell' });

  await kind.meanwhile?.(backend);
  // Loads the contracts again, so that the sheet opened next goes by what meanwhile has changed.
  await act(() => loadFuturesInstruments());
  act(() => void openRoute('FuturesPositionSheet', { ticker }));
  const stake = await readFigure('FuturesPositionFacts', 'Stake');
  expect(toAmount(stake).toNumber()).toBe(position?.margin);
  await shows(kind.says ?? /Close position/);
  expect(shownText()).toMatch(kind.offers ?? /Close position/);

  act(() => void openRoute('FuturesHistory', { ticker }));
  await waitFor(() => {
    const [entry] = screen.getAllByTestId('FuturesEntry');
    expect(entry?.textContent).toContain(`Opened ${side.toLowerCase()} ${base}`);
    expect(entry?.textContent).toContain(`-${fee}`);
  });

  // Read after the opening has been paid for, so the difference holds just what closing brings
  // back.
  const before = await readDollars();
  act(() => void openRoute('FuturesClosePositionSheet', { ticker }));
  expect(await readFigure('FuturesClosePositionSheet', 'Your stake')).toBe(stake);
  await take(['ConfirmClosePosition'], backend);
  await shows(/\$[\d.]+ is back in your USD balance/);
  const [, returned = ''] = /(\$[\d.]+) is back in your USD balance/.exec(shownText()) ?? [];
  expect((await readDollars()).minus(before).toFixed(2)).toBe(toAmount(returned).toFixed(2));
  expect((await askAsTest(getFuturesOpenPositions)).data.openPositions).toEqual([]);
});
