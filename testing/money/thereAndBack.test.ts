/*
 * Buys each kind of asset, compares what the ledger, the receipt and the history say about it,
 * then sells it all and expects a balance of zero. `buy` returns the one ledger entry the purchase
 * made, and its amount and time are the measure for the pages that follow. Kinds differ in how
 * they are opened, which steps place them and whether something must happen before the order is
 * carried out. The backend is shared by the tests and reset before each, so no kind sees another's
 * purchases.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import type { Backend } from '../../sandbox/testing/steer';
import { openRoute } from '../../src/base/navigation/openRoute';
import type { TradeRouteParams } from '../../src/trading/trade/router/params';
import { renderRoute } from '../renderApp';
import { runSandbox } from '../runSandbox';
import { readBalances, readEntries, textBeside } from './books';
import { openOffering, toPreOrder } from './roads';
import { findButton, type Steps, shownText, shows, take } from './steps';
import { hurryPolls, wait } from './takesEffectOnce';

/** What can be bought, each in its own way. The customer has none of it before. */
interface Kind {
  /**
   * Also the balance to check at the end when the ledger entry names no received asset.
   */
  asset: string;
  assetClass?: string;
  /** Of an order that isn't placed at once. */
  order?: Partial<TradeRouteParams>;
  /** In place of the amount screen. */
  open?: (customer: string) => Promise<unknown>;
  /**
   * Replaces the usual review and submit when buying; selling uses those for every kind.
   */
  steps?: Steps;
  /** Brings about what was ordered. */
  passTime?: (backend: Backend) => Promise<unknown>;
}

const customer = 'demo@vorlan.test';
/**
 * Used both to move the backend's clock and as the largest gap allowed between the receipt's date
 * and the ledger's time.
 */
const MINUTE_MS = 60_000;

const KINDS: Record<string, Kind> = {
  'a coin': { asset: 'LTC' },
  'a stablecoin': { asset: 'USDT' },
  'a share': { asset: 'HTWF', assetClass: 'equity' },
  'a fund': { asset: 'GRNB', assetClass: 'equity' },
  'a tokenized share': { asset: 'EMLNx', assetClass: 'tokenized_asset' },
  'a bundle': { asset: 'TOP10', assetClass: 'bundle' },
  'a coming share': {
    asset: 'LUMR',
    assetClass: 'equity',
    open: openOffering(false),
    steps: [...toPreOrder, 'Place pre-order'],
    passTime: (backend) => backend.control('listCompany', { id: 'lumara' }),
  },
  'a recurring order': {
    asset: 'AVAX',
    order: { preselectRecurringOrderInterval: 'week' },
    passTime: (backend) => backend.advanceClock(MINUTE_MS),
  },
  'an order with a target price': {
    asset: 'UNI',
    order: {
      preselectCustomOrder: true,
      preselectCustomSchedule: {
        targetPrice: { amount: 5, quoteName: 'USD', priceCondition: 'lte' },
      },
    },
    // 4.9 lies below the target of 5, which meets the 'lte' condition.
    passTime: (backend) => backend.control('movePrice', { asset: 'UNI', to: '4.9' }),
  },
};

const backend = runSandbox();

beforeEach(async () => {
  await backend.reset();
  await backend.beUnkind();
});
afterEach(() => {
  // Undoes hurryPolls, which replaces the global timer; without this the shortened delays would
  // last into the next test.
  globalThis.setTimeout = wait;
  cleanup();
});

const REVIEW: Steps = ['Review order', 'SubmitOrder'];

/** It does nothing until the limits are there. */
const pressMax = () =>
  waitFor(() => {
    // Presses again on each retry until the amount holds a digit other than zero: '0.00' tries
    // again, '0.05' passes.
    fireEvent.click(screen.getByText('Max'));
    if (!/[1-9]/.test(screen.getByTestId('TradeAmount').textContent ?? '')) throw new Error('None');
  });

const SIXTY_DOLLARS = { amount: '60', asset: 'USD', asset_class: 'currency' };

/**
 * The given params are spread last, so the sale can replace the default 'buy'.
 */
const open = (kind: Kind, params: Partial<TradeRouteParams>) =>
  renderRoute('Trade', {
    customer,
    params: {
      tradeType: 'buy',
      contextualAsset: kind.asset,
      assetClass: kind.assetClass ?? 'currency',
      ...params,
    },
  });

/**
 * Finds the new entry by difference: ids are noted before the order is placed, and entries read
 * again once passTime has brought it about. Expecting exactly one catches a purchase that is
 * missing as well as one booked twice.
 */
async function buy(kind: Kind) {
  // An own opener replaces the amount screen. Otherwise Trade opens with $60 filled in, and the
  // kind's order settings are laid over that.
  await (kind.open?.(customer) ?? open(kind, { amount: SIXTY_DOLLARS, ...kind.order }));
  const earlier = (await readEntries()).map(({ ref_id }) => ref_id);
  await take(kind.steps ?? REVIEW, backend);
  await shows(/You (bought|pre-ordered)|You’ll buy/);
  await kind.passTime?.(backend);
  const made = (await readEntries()).filter(({ ref_id }) => !earlier.includes(ref_id));
  expect(made).toHaveLength(1);
  return made[0] as (typeof made)[number];
}

/** A figure of the page that is this amount, rounded as the page does. */
const tells = (text: string, amount: string) =>
  (text.replaceAll(',', '').match(/\d+\.\d{2,}/g) ?? []).some((figure) =>
    Decimal.sub(figure, amount)
      .abs()
      .lt(new Decimal(10).pow(-new Decimal(figure).dp() || -2)),
  );

test.each(Object.entries(KINDS))('%s is bought, told alike, and sold', async (_name, kind) => {
  hurryPolls();
  const { ref_id, time, receive, spend } = await buy(kind);
  // Takes what was received, or the size of what was spent when nothing is recorded as received.
  // Spending may be negative, hence the absolute value.
  const amount = receive?.total?.amount ?? Decimal.abs(spend?.total?.amount ?? 0).toFixed();

  // What is only ordered yet has no receipt to lead to.
  if (kind.passTime) act(() => void openRoute('TransactionReceipt', { id: ref_id }));
  else fireEvent.click(await screen.findByText('View receipt'));
  await screen.findByTestId('ReceiptAmount');
  const page = screen.getByTestId('TransactionReceiptScreen');
  // The tolerance follows the figure's own decimals: 0.53 stands for 0.5288, as the gap of 0.0012
  // is under 0.01. For 60.00 Decimal counts no places, so the fallback of two applies and the
  // limit is 0.01 again.
  expect(tells(page.textContent ?? '', amount)).toBe(true);
  // A missing date parses to NaN, which fails the comparison below instead of slipping through.
  const date = Date.parse(textBeside(page, 'Date') ?? '');
  expect(Math.abs(date - Date.parse(time))).toBeLessThan(MINUTE_MS);

  // Removes the receipt first, so that its figures can't be mistaken for those of the history.
  cleanup();
  await renderRoute('TransactionsHistory', { customer });
  await screen.findAllByTestId('TransactionItem');
  // Looks at the first item alone, so the purchase also has to be at the top of the history.
  expect(tells(screen.getAllByTestId('TransactionItem')[0]?.textContent ?? '', amount)).toBe(true);

  cleanup();
  await open(kind, { tradeType: 'sell' });
  await take([pressMax, ...REVIEW], backend);
  await shows(/You sold/);
  // The entry's own asset comes first, because what is received may carry another symbol than what
  // was ordered.
  const { asset } = receive?.total ?? kind;
  // An asset absent from the balances counts as zero, and toFixed turns forms such as '0.000' into
  // '0'.
  expect(new Decimal((await readBalances())[asset] ?? 0).toFixed()).toBe('0');
  expect(shownText()).not.toContain('NaN');
  // Works as a check too, since findButton fails if no enabled button of that name appears.
  await findButton('Done');
});
