/*
 * Plays a chain of common customer actions, from Home through a purchase and the history to an
 * asset's page. Each step returns only when what it leads to is there, so its duration covers the
 * wait as well as the press. The keys run in the order written, and no step can be left out or
 * moved without breaking those after it.
 */
import type { Page } from '@playwright/test';

/**
 * The last match is taken because a sheet over the screen comes later in the document than what it
 * covers. `exact` applies to strings only; a pattern is used as it is.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

/** Until it can be pressed. */
const waitFor = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).last().click({ trial: true });

/** What customers do most. Each step starts where the one before it has ended: the first, on Home. */
export const EVERYDAY: Record<string, (page: Page) => Promise<unknown>> = {
  async 'Portfolio opens'(page) {
    await page.getByRole('tab', { name: 'Portfolio' }).click();
    await page.getByTestId('Holding-BTC').waitFor();
  },
  async 'Buy opens its list'(page) {
    await press(page, 'Buy');
    await waitFor(page, /^Bitcoin BTC/);
  },
  async 'Bitcoin is chosen'(page) {
    await press(page, /^Bitcoin BTC/);
    await waitFor(page, '$100');
  },
  async 'the order is reviewed'(page) {
    await press(page, '$100');
    await press(page, 'Review order');
    // Only checks that the button could be pressed. The order itself is placed in the next step.
    await page.getByTestId('SubmitOrder').click({ trial: true });
  },
  async 'the order is placed'(page) {
    await page.getByTestId('SubmitOrder').click();
    await page.getByRole('heading', { name: /^You bought .*Bitcoin$/ }).waitFor();
  },
  async 'back to Portfolio'(page) {
    await press(page, 'Done');
    await page.getByTestId('Holding-BTC').waitFor();
  },
  async 'the history opens'(page) {
    await press(page, 'Transactions');
    await page.getByTestId('TransactionItem').first().waitFor();
  },
  async 'its next page'(page) {
    // A handle, so that the scrolling and the wait below look at the same element.
    const list = await page.getByTestId('TransactionsList').elementHandle();
    const height = await list?.evaluate((element) => {
      element.scrollTop = element.scrollHeight;
      return element.scrollHeight;
    });
    // The list has grown past its height from before the scroll, so more rows have arrived.
    await page.waitForFunction(([element, before = 0]) => (element?.scrollHeight ?? 0) > before, [
      list,
      height,
    ] as const);
  },
  async 'back to Home'(page) {
    await page.goBack();
    await page.getByRole('tab', { name: 'Home' }).click();
    await page.getByTestId('HomeScreen').waitFor();
  },
  async 'Search opens'(page) {
    await press(page, 'Search');
    await page.getByRole('searchbox').waitFor();
  },
  async 'Ethereum is searched for'(page) {
    // Key by key, so the search has to cope with each unfinished word on the way.
    await page.getByRole('searchbox').pressSequentially('ethereum');
    await page
      .getByTestId('SearchList')
      .getByRole('button', { name: /^Ethereum ETH/ })
      .waitFor();
  },
  async 'its page opens'(page) {
    await press(page, /^Ethereum ETH/);
    await page.getByTestId('AssetScreen').waitFor();
  },
};
