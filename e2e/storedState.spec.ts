/*
 * Tests what the app keeps in `localStorage`, once when it is damaged and once when two tabs share
 * it. For the first, a normal start fills the storage, `damageStorage` spoils it at a chosen depth
 * before the next start, and the customer must still be able to sign in and see a holding. For the
 * second, two pages of one browser context change different settings, and each must take over the
 * other's change and keep its own. Playwright sends `damageStorage` to the page as text, so it may
 * use only its argument and what the browser offers.
 */
import type { Page } from '@playwright/test';
import { expect, hurry, openAs, openTab, signIn, test } from './test';

/** Replaces everything that lies so many levels down in any stored record. */
function damageStorage({ depth, wrong }: { depth: number; wrong: unknown }) {
  // Counts down one level at each step: with `null` and two levels, {a: {b: 1}} becomes {a: {b:
  // null}}. Plain values that end sooner stay as they are.
  const damage = (value: unknown, levels: number): unknown => {
    if (levels === 0) return wrong;
    if (Array.isArray(value)) return value.map((entry) => damage(entry, levels - 1));
    if (typeof value !== 'object' || value === null) return value;
    return Object.fromEntries(
      Object.entries(value).map(([name, field]) => [name, damage(field, levels - 1)]),
    );
  };
  for (const [key, text] of Object.entries(localStorage)) {
    // Leaves alone what is not the text of an object, as `JSON.parse` could throw on it.
    if (!text.startsWith('{')) continue;
    const { _persist, ...fields } = JSON.parse(text);
    // Each field of a slice is a JSON text of its own.
    const sliceFields = () =>
      Object.entries(fields).map(([name, field]) => [
        name,
        JSON.stringify(damage(JSON.parse(String(field)), depth - 1)),
      ]);
    const damaged = _persist
      ? { ...Object.fromEntries(sliceFields()), _persist }
      : damage(fields, depth);
    localStorage.setItem(key, JSON.stringify(damaged));
  }
}

for (const damage of [
  { depth: 1, wrong: null },
  { depth: 2, wrong: null },
  { depth: 3, wrong: null },
]) {
  test(`the app works with ${damage.wrong} at level ${damage.depth} of all it has stored`, async ({
    page,
  }) => {
    await openAs(page, 'demo', '/portfolio');
    const readKeys = () => page.evaluate(() => Object.keys(localStorage).join());
    // Waits for the tickers to be stored, so that they are damaged with the rest.
    await hurry(page, () => expect.poll(readKeys).toMatch(/tickers-store/));
    // Clears the cookies but not the storage, so the customer has to sign in again on top of the
    // damaged records.
    await page.context().clearCookies();
    await page.addInitScript(damageStorage, damage);
    await page.goto('/');
    await signIn(page);
    await openTab(page, 'Portfolio');
    await expect(page.getByTestId('Holding-BTC')).toContainText('$');
  });
}

test('what one tab of the browser changes holds in the other, and neither undoes it', async ({
  page,
  context,
}) => {
  await openAs(page, 'demo', '/portfolio');
  // A page of the same context shares storage and cookies with the first, as two tabs of one
  // browser do.
  const other = await context.newPage();
  await other.goto('/portfolio');
  const total = (tab: Page) => tab.getByTestId('PortfolioScreen').getByTestId('TotalValue');
  const star = (tab: Page) => tab.getByRole('button', { name: /(to|from) watchlist/ });
  const openAsset = (tab: Page) => tab.evaluate(() => location.assign('#/asset/BTC'));
  await expect(total(other)).toContainText('$');

  await page.getByRole('button', { name: 'Hide balances' }).click();
  await expect(total(other)).toHaveText(/^•+$/);

  await openTab(other, 'Home');
  await other.getByRole('button', { name: 'Account' }).click();
  await other.getByRole('button', { name: 'Preferences' }).click();
  await other.getByText('Dark').click();
  await expect(page.locator('html')).toHaveCSS('color-scheme', 'dark');

  await openAsset(page);
  await star(page).click();
  await openAsset(other);
  await expect(star(other)).toHaveAccessibleName('Remove from watchlist');

  // Loads each tab anew after both have written. The first hid the balances and set the star, the
  // second chose the dark scheme, so a tab that had saved an old copy of the whole state would
  // have lost one of these.
  for (const tab of [page, other]) {
    await tab.goto('/portfolio');
    await expect(total(tab)).toHaveText(/^•+$/);
    await expect(tab.locator('html')).toHaveCSS('color-scheme', 'dark');
    await openAsset(tab);
    await expect(star(tab)).toHaveAccessibleName('Remove from watchlist');
  }
});
