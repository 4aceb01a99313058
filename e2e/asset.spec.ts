import type { Page } from '@playwright/test';
import {
  expect,
  expectToMove,
  hurry,
  openAs,
  passTime,
  searchFor,
  takesPresses,
  test,
} from './test';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const press = (page: Page, name: string | RegExp) => button(page, name).click();
const sees = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).last()).toBeVisible();

async function explain(page: Page, label: string, words: string | RegExp) {
  await press(page, label);
  await expect(page.getByRole('dialog').getByText(words)).toBeVisible();
  await takesPresses(page);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

/** The channels that the page has asked its sockets for and not given back, as "trade BTC/USD". */
function followChannels(page: Page) {
  const channels: string[] = [];
  page.on('websocket', (socket) =>
    socket.on('framesent', ({ payload }) => {
      const { method, params } = JSON.parse(String(payload));
      for (const symbol of params?.symbol ?? []) {
        const name = `${params.channel} ${symbol}`;
        if (method === 'subscribe') channels.push(name);
        else channels.splice(channels.indexOf(name), 1);
      }
    }),
  );
  return channels;
}

test('a holding opens its page: price, chart, what I own, orders, activity, and Buy', async ({
  page,
}) => {
  await openAs(page, 'demo', '/portfolio');
  await button(page, /^Bitcoin/).click();
  // A pointer that rests on the chart scrubs it.
  await page.mouse.move(0, 0);
  const price = page.getByTestId('AssetPrice');
  const change = page.getByTestId('AssetChange');
  await expect(change).toContainText(/%\)\s?past day/);
  await expect(page.getByTestId('AssetBalance')).toContainText('Unrealized return');
  await expectToMove(price);

  await page.getByTestId('AssetScreen').getByText('1Y', { exact: true }).click();
  await expect(change).toContainText(/%\)\s?past year/);
  const box = await page.getByLabel('Price of BTC').boundingBox();
  if (!box) throw new Error('The chart has no place');
  // The digits that roll are drawn over the text, which alone is read out.
  const dollars = async () =>
    Number((await price.locator(':scope > :not([aria-hidden])').innerText()).replace(/[$,]/g, ''));
  const live = await dollars();
  await page.mouse.move(box.x + 20, box.y + box.height / 2);
  await page.mouse.down();
  await page.mouse.move(box.x + 60, box.y + box.height / 2, { steps: 5 });
  await expect.poll(async () => Math.abs((await dollars()) / live - 1)).toBeGreaterThan(0.02);
  await page.mouse.up();
  await page.mouse.move(0, 0);
  await expect.poll(async () => Math.abs((await dollars()) / live - 1)).toBeLessThan(0.02);

  await page.mouse.move(box.x + 100, box.y + 60);
  await page.mouse.down();
  await button(page, /^Set an alert at \$/).waitFor();
  await page.mouse.up();
  await button(page, /^Set an alert at \$/).click();
  await expect(page.getByTestId('PriceAlertCreationView')).toBeVisible();
  await press(page, 'Back');

  await page.getByRole('tab', { name: 'Orders' }).click();
  await sees(page, 'Trade at your price');
  await takesPresses(page);
  await page.keyboard.press('Escape');
  await expect(button(page, 'Set up a recurring buy')).toBeVisible();
  await page.getByRole('tab', { name: 'Activity' }).click();
  await sees(page, 'See all');

  await page.getByRole('tab', { name: 'Overview' }).click();
  await explain(page, 'Cost basis', /What you paid for all/);
  await explain(page, '52-week range', '52-week high');
  await explain(page, 'Market cap', /units in circulation/);
  await expect(button(page, 'Sell')).toBeVisible();
  await press(page, 'Buy');
  await expect(page.getByTestId('TradeAmount')).toBeVisible();
});

test('a price that was picked on the chart fades, though another time span is still loading', async ({
  page,
}) => {
  // Of the whole history.
  await page.route(/ticker\/history.*interval=21600/, () => undefined);
  await openAs(page, 'demo', '/#/asset/btc');
  const chart = page.getByLabel('Price of BTC');
  await takesPresses(page);
  await chart.hover({ position: { x: 100, y: 60 } });
  await page.mouse.down();
  const offer = button(page, /^Set an alert at \$/);
  await offer.waitFor();
  await page.mouse.up();
  await page.getByTestId('AssetScreen').getByText('ALL', { exact: true }).click();
  await passTime(page, 6000);
  await expect(offer).toBeHidden();
});

test('a visitor follows a link, watches the trades, and signs in to buy', async ({ page }) => {
  const channels = followChannels(page);
  await page.goto('/#/asset/eth');
  await expect(page.getByRole('heading', { name: 'Ethereum', exact: true })).toBeVisible();
  await expect(page.getByTestId('AssetPrice')).toContainText('$3,');
  await expect.poll(() => channels).toContain('ticker ETH/USD');

  await press(page, /^Live trades/);
  await expect(page.getByTestId('Sentiment')).toContainText('Buying');
  await expect(page.getByTestId('FeedItem').first()).toContainText(/(Buy|Sell)\$/);
  await expect.poll(() => channels).not.toContain('ticker ETH/USD');
  await explain(page, 'About live trades', /latest trades on our exchange/);
  await press(page, 'Back');
  await expect.poll(() => channels.filter((name) => name.startsWith('trade'))).toEqual([]);

  await expect(button(page, 'Sell')).toHaveCount(0);
  await press(page, 'Buy');
  await expect(page.getByLabel('Password', { exact: true })).toBeVisible();
});

test('a search result opens its page, whose bell leads to a price alert', async ({ page }) => {
  await openAs(page, 'demo');
  await button(page, /^Search/)
    .first()
    .click();
  await searchFor(page, 'polka');
  await button(page, /^Polkadot/)
    .first()
    .click();
  await press(page, 'Add to watchlist');
  await expect(button(page, 'Remove from watchlist')).toBeVisible();
  await press(page, 'Set a price alert');
  await sees(page, /\+5%/);
});

test('a stock tells of its closed market and of what is coming up', async ({ page, backend }) => {
  await backend.situations({ 'demo@vorlan.test': ['corporateActions'] });
  await backend.control('stockMarket', { state: 'closed' });
  await openAs(page, 'demo', '/#/asset/QTRA');
  await sees(page, 'Each share becomes 4');
  await expect(page.getByTestId('AssetChange')).toContainText('%');
  await explain(page, 'Market closed', 'Pre-market');
  await explain(page, '24-hour range', '24-hour low');
  await explain(page, 'P/E ratio', /earnings per share/);
});

test('a tokenized fund carries its disclaimers', async ({ page }) => {
  await openAs(page, 'demo', '/#/asset/WBRDx');
  await sees(page, 'Expense ratio');
  await press(page, 'Before you invest in a fund');
  await sees(page, /Leveraged and inverse funds/);
  await sees(page, /WBRDx follows the price of WBRD/);
});

test('a coin that is being delisted says so, and can only be sold', async ({ page, backend }) => {
  await backend.situations({ 'demo@vorlan.test': ['delistings'] });
  await openAs(page, 'demo', '/#/asset/ALGO');
  await sees(page, /ALGO will be delisted on/);
  await expect(button(page, 'Sell')).toBeVisible();
  await expect(button(page, 'Buy')).toHaveCount(0);
});

test('failing and damaged sections leave the rest working', async ({ page, backend }) => {
  await backend.fault({ route: 'GET /markets/{pair}/ticker/history', status: 400 });
  await backend.fault({
    route: 'GET /markets/market-cap',
    body: { result: { data: 7 }, errors: [] },
  });
  await openAs(page, 'demo', '/#/asset/ETH');
  await hurry(page, () => sees(page, 'Load the chart again'));
  await hurry(page, () => sees(page, 'We couldn’t load these figures'));
  await expect(page.getByTestId('AssetPrice')).toContainText('$3,');
  await expect(page.getByTestId('AssetBalance')).toContainText('Available to trade');
  await press(page, /^Earn/);
  await sees(page, /1.20\sETH allocated/);
});

test('the link of a coin does not wait for the list of stocks', async ({ page }) => {
  await page.route('**/markets/all/equities*', () => {});
  await openAs(page, 'demo', '/#/asset/ETH');
  await expect(page.getByTestId('AssetPrice')).toContainText('$3,');
});
