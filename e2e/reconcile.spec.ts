/*
 * Gives a customer random holdings and checks that the app's sums agree: the total with its
 * sections and rows, a row with the asset's own page, and the portfolio with Home. The holdings
 * follow from a seed that each test prints, so a failed run can be repeated by passing it as SEED.
 * Figures from one screen must be equal; those from two screens may differ slightly.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, hurry, openAs, openTab, test } from './test';

/**
 * A missing or unreadable SEED gives NaN, and || then draws a number below 1,000,000. SEED=0
 * counts as missing too.
 */
const seed = Number(process.env.SEED) || Math.floor(Math.random() * 1e6);

/** A repeatable number from 0 to 1 at each call. */
function createRandom(start: number) {
  let state = start;
  return () => {
    // The mask clears the sign bit, so state stays below 2^31 and the result below 1. From 0, the
    // first state is 12,345.
    state = (Math.imul(state, 1_103_515_245) + 12_345) & 0x7fffffff;
    return state / 0x80000000;
  };
}

/** Cheap and dear, of every class, with a coin and a share of one code. */
const CHOICES = [
  ['BTC', 0.00000005, 0.2],
  ['DOGE', 0.01, 90_000],
  ['ETH', 0.0001, 3],
  ['SOL', 0.001, 40],
  ['USDC', 0.01, 5000],
  ['EUR', 0.01, 2000],
  ['USD', 0.01, 8000],
  ['JPY', 1, 90_000],
  ['ALDV', 0.001, 30, 'equity'],
  ['WBRD', 0.001, 30, 'equity'],
  ['ALDVx', 0.001, 30, 'tokenized_asset'],
] as const;

/**
 * Always given, unlike the choices above. Both rows have the test id Holding-LINK, so
 * checkAssetPage needs the name to tell them apart.
 */
const NAMESAKES = [
  ['LINK', 50, 90],
  ['LINK', 1, 5, 'equity'],
] as const;

/** In the currency's least unit. */
const readAmount = (text: string | null) => Number((text ?? '').replace(/\D/g, ''));

/** Read at one moment: the total, its sections and their rows. */
const readSums = (screen: Locator) =>
  screen.evaluate((root) =>
    ['TotalValue', 'SectionTotal', 'HoldingValue'].map((id) =>
      [...root.querySelectorAll(`[data-testid="${id}"]`)].reduce(
        (sum, { textContent }) => sum + Number(textContent.replace(/\D/g, '')),
        0,
      ),
    ),
  );

/** A price may have moved between two screens, but never by a hundredth. */
const expectNear = (value: number, other: number, what: string) =>
  expect(Math.abs(value - other), what).toBeLessThanOrEqual(0.01 * other + 1);

async function checkAssetPage(page: Page, code: string, name: string) {
  const row = page.getByTestId(`Holding-${code}`).filter({ hasText: name });
  const value = readAmount(await row.getByTestId('HoldingValue').textContent());
  await row.click();
  const balance = page.getByTestId('AssetBalance');
  await hurry(page, () => expect(balance).toContainText(/Value[$€¥][\d,.]+/));
  const text = (await balance.textContent()) ?? '';
  // textContent runs neighbouring figures together, so the pattern has to know where the value
  // ends: after two decimals, or for yen after a full group of three. "¥12,3450.5" gives ¥12,345.
  const [, shown = ''] = /Value([$€]\d[\d,]*\.\d\d|¥\d{1,3}(,\d{3})*)/.exec(text) ?? [];
  expectNear(readAmount(shown), value, `${name} on its page and in its row`);
  await page.goBack();
}

const CUSTOMERS = { dollars: 'empty', euros: 'polish', yen: 'yen' };

for (const [currency, customer] of Object.entries(CUSTOMERS)) {
  test(`random holdings add up on every screen, in ${currency}`, async ({ page, backend }) => {
    process.stdout.write(`SEED=${seed}\n`);
    const random = createRandom(seed);
    const holdings = [...CHOICES.filter(() => random() < 0.6), ...NAMESAKES].map(
      ([asset, least, most, assetClass = 'currency']) => ({
        asset,
        class: assetClass,
        amount: (least * (most / least) ** random()).toFixed(
          asset === 'JPY' ? 0 : asset === 'BTC' ? 8 : 2,
        ),
        daysAgo: random() * 300,
      }),
    );
    const email = `${customer}@vorlan.test`;
    // Rounding can leave "0.00", as for 0.001 SOL, and such holdings are dropped.
    await backend.control('giveHoldings', {
      email,
      holdings: holdings.filter(({ amount }) => Number(amount) > 0),
    });

    // readSums adds up only the rows in the document, so a list that draws just what fits needs a
    // high window.
    await page.setViewportSize({ width: 390, height: 2600 });
    await openAs(page, email, '/portfolio');
    const screen = page.getByTestId('PortfolioScreen');
    await hurry(page, () => expect(screen.getByTestId('HoldingValue').last()).toHaveText(/\d/));
    await hurry(page, () => expect(screen.getByTestId('BalanceChange')).toHaveText(/\d/));
    const [total = 0, ...parts] = await readSums(screen);
    expect(parts).toEqual([total, total]);

    await checkAssetPage(page, 'LINK', 'Chainlink');
    await checkAssetPage(page, 'LINK', 'Linkway');
    await openTab(page, 'Home');
    const home = page.getByTestId('HomeScreen').getByTestId('TotalValue');
    await expect(home).toHaveText(/\d/);
    expectNear(readAmount(await home.textContent()), total, 'the total on Home');
  });
}
