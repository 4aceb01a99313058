/*
 * Covers what surrounds the single screens: appearance, language, connection, maintenance, tab
 * bars, browser history and the dot on the avatar. The tests change the page's surroundings, such
 * as the colour scheme, the network or the backend's status, and expect the open app to follow, in
 * several cases without a reload. Checks that something is absent mostly come after one that
 * something else is visible, because an empty page would pass them too.
 */
import type { Page } from '@playwright/test';
import {
  expect,
  expectToMove,
  hurry,
  openAs,
  openTab,
  pressUntil,
  signIn,
  signOut,
  test,
} from './test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** From 0, black, to 255. */
const brightnessOf = (page: Page, testID: string) =>
  page
    .getByTestId(testID)
    .evaluate((screen) => Number(getComputedStyle(screen).backgroundColor.match(/\d+/)?.[0]));

test('the start screen follows the system from light to dark', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Welcome to Vorlan' })).toBeVisible();
  // Only the first number of the colour is read, its red part: "rgb(250, 250, 250)" gives 250.
  // That is enough to tell a light grey from a dark one.
  expect(await brightnessOf(page, 'WelcomeScreen')).toBeGreaterThan(200);
  await page.emulateMedia({ colorScheme: 'dark' });
  await expect.poll(() => brightnessOf(page, 'WelcomeScreen')).toBeLessThan(50);
});

test('the start screen says that the backend is away, and notices its return', async ({ page }) => {
  // Blocked before the first visit, so the app starts without ever having had an answer.
  await page.route('**/api/**', (route) => route.abort());
  await page.goto('/');
  await expect(page.getByRole('alert')).toContainText('Vorlan can’t be reached');
  await page.unrouteAll();
  // Nothing is pressed or reloaded in between, so the page has to find out by itself that the
  // backend is back.
  await hurry(page, () => expect(page.getByRole('alert')).toBeHidden());
  await signIn(page);
});

test('a customer is told when the connection goes and comes back', async ({ page, context }) => {
  await openAs(page);
  const indicator = page.getByTestId('HomeScreen').getByTestId('ConnectivityStatusIndicator');
  // A price shows that data has arrived, so the connection is cut while the app is in use and not
  // while it is starting.
  await expect(page.getByTestId('Price-BTC')).toBeVisible();
  await context.setOffline(true);
  await expect(indicator).toBeVisible();
  await context.setOffline(false);
  await hurry(page, () => expect(indicator).toBeHidden());
});

test('maintenance takes the place of the screens until it is over', async ({ page, backend }) => {
  await backend.status({ app: 'under_maintenance' });
  await openAs(page);
  await expect(page.getByTestId('MaintenanceScreen')).toBeVisible();
  // Counting is stricter than checking for hidden: the home screen must not be in the document at
  // all, not merely covered.
  await expect(page.getByTestId('HomeScreen')).toHaveCount(0);

  await backend.status({ app: 'operational' });
  await pressUntil(button(page, 'Check again'), page.getByTestId('HomeScreen'));
});

for (const [bar, agenticUIRedesignEnabled] of [
  ['LegacyTabBar', false],
  ['RevampedTabBar', true],
] as const) {
  test(`${bar} leads between the tabs`, async ({ page, backend }) => {
    await backend.flags({ agenticUIRedesignEnabled });
    await openAs(page);
    // The tabs are looked up inside the expected bar, so the test fails if the flag brings up the
    // other one. With a list, toContainText asks for this order but lets further tabs stand
    // between.
    const tabs = page.getByTestId(bar).getByRole('tab');
    await expect(tabs).toContainText(['Home', 'Portfolio', 'Explore']);
    await openTab(page, 'Portfolio');
    await expect(page.getByTestId('PortfolioScreen')).toBeVisible();
    // Fails as well if two tabs are marked as selected, because the locator must then match just
    // one element.
    await expect(page.getByRole('tab', { selected: true })).toHaveText('Portfolio');
    await signOut(page);
  });
}

test('the home tab shows the total and prices that move', async ({ page }) => {
  await openAs(page);
  await expect(page.getByTestId('TotalValue')).toHaveText(/^\$[\d,]+\.\d\d$/);
  const price = page.getByTestId('Price-BTC');
  await expect(price).toHaveText(/^\$[\d,]+\.\d\d$/);
  await expectToMove(price);
});

test('language and appearance change at once, and last', async ({ page }) => {
  await openAs(page);
  await button(page, 'Account').click();
  await expect(page.getByText('demo@vorlan.test')).toBeVisible();
  await button(page, 'Preferences').click();
  await page.getByText('Dark').click();
  await page.getByText('Language', { exact: true }).click();
  await page.getByText('Deutsch').click();
  // The button already has its German name although nothing was reloaded. The first press leaves
  // the languages, the second the preferences.
  await button(page, 'Zurück').click();
  await button(page, 'Zurück').click();
  await expect(button(page, 'Abmelden')).toBeVisible();

  // A reload drops all that was only held in memory, so language and appearance must have been
  // stored.
  await page.reload();
  await expect(button(page, 'Abmelden')).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'de-DE');
  expect(await brightnessOf(page, 'AccountScreen')).toBeLessThan(50);
});

test('the browser’s history follows the screens', async ({ page }) => {
  // A signed-out visitor who asks for the account lands on the start page, and the address isn't
  // kept for after the sign-in either.
  await page.goto('/account');
  await expect(page).toHaveURL('/');
  await signIn(page);
  await expect(page).toHaveURL('/');
  // The sign-in form is still ahead in the history.
  await page.goForward();
  await expect(page).toHaveURL('/');
  await expect(page.getByTestId('sign-in')).toHaveCount(0);

  await openTab(page, 'Portfolio');
  await button(page, 'Account').click();
  await expect(page).toHaveURL('/account');
  await page.goBack();
  await expect(page.getByTestId('PortfolioScreen')).toBeVisible();
  // The reload comes in the middle of the history on purpose: the screen must be restored, and
  // going back from it must still lead home.
  await page.reload();
  await expect(page.getByTestId('PortfolioScreen')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('HomeScreen')).toBeVisible();

  await signOut(page);
  // The account screen was visited before the sign-out. Going forward must not bring it back for
  // whoever uses the browser next.
  await page.goForward();
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
  await expect(page.getByTestId('AccountScreen')).toHaveCount(0);
});

test('the avatar has a dot while a message from support is unread', async ({ page, backend }) => {
  // First steps that were not seen yet would bring the same dot, and the bell has one of its own.
  await backend.flags({}, { launchpad: 'control' });
  // The button's name changes when a message comes in, so the pattern fits both states. The ^
  // belongs to "Account" only.
  const avatar = page.getByRole('button', { name: /^Account|unread messages from support/ });
  // The dot is searched for from two elements above the button, which is near enough to leave out
  // the dot on the bell.
  const dot = avatar.locator('../..').getByTestId('DotBadge');
  await openAs(page);
  await expect(avatar).toBeVisible();
  await expect(dot).toHaveCount(0);
  // The call is repeated until it returns something truthy, so it may come before the page is
  // ready to take a message.
  await page.waitForFunction(() => vorlanServices.receiveLocalSupportMessage());
  await expect(page.getByRole('button', { name: 'unread messages from support' })).toBeVisible();
  await expect(dot).toBeVisible();

  // Unread messages belong to one customer: the next one to sign in on the same page must not
  // inherit the dot.
  await signOut(page);
  await signIn(page, 'empty@vorlan.test');
  await expect(avatar).toBeVisible();
  await expect(dot).toHaveCount(0);
});
