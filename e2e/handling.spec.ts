/*
 * Checks that the app withstands clumsy or unlucky handling: double taps, back and forward during
 * sign-in, failing routes at the start, wide windows and focus moved by keys. The tests sign in
 * through the shared helpers, act on buttons and fields found by their exact names, and then look
 * at which screen, dialog or focus results. Layout tests compare measured boxes, and double taps
 * go through one helper that works inside the page.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, hurry, openAs, openTab, submitSignIn, takesPresses, test } from './test';

const button = (page: Page | Locator, name: string) =>
  page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/**
 * Measures at once, without waiting for movement to end, so a caller that expects some has to
 * poll.
 */
async function boxOf(locator: Locator) {
  const box = await locator.boundingBox();
  if (!box) throw new Error('It is not shown');
  return box;
}

/** The second tap is made inside the page, where a busy machine cannot delay it past the hold. */
async function tapTwice(target: Locator) {
  // The trial click presses nothing; it waits until the target is in view, still and uncovered, so
  // that the point measured next is the right one.
  await target.click({ trial: true });
  await target.evaluate(async (element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    // The element is looked up again for each tap. The second one therefore lands on whatever the
    // first has brought to that point, which is what these tests are about.
    const tap = () =>
      document
        .elementFromPoint(x + width / 2, y + height / 2)
        ?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
    tap();
    await new Promise((resolve) => setTimeout(resolve, 200));
    tap();
  });
  await takesPresses(target.page());
}

test.describe('a second tap', () => {
  test('neither closes the screen that the first opened, nor answers a sheet', async ({ page }) => {
    await openAs(page, 'demo');
    await tapTwice(button(page, 'Account'));
    await tapTwice(button(page, 'Sign out'));
    // The first tap cancels, and the second must not reach the account screen beneath the dialog
    // and open it again.
    await tapTwice(button(page.getByRole('dialog', { name: 'Sign out?' }), 'Cancel'));
    await expect(page.getByRole('dialog')).toBeHidden();
    await tapTwice(button(page, 'Back'));
    await expect(page.getByTestId('HomeScreen')).toBeVisible();
  });

  test('does not skip the news that a link was sent, to the address typed before', async ({
    page,
  }) => {
    await page.goto('/sign-in');
    await field(page, 'E-mail or username').fill('demo@vorlan.test');
    await button(page, 'Forgot your password?').click();
    await expect(field(page, 'E-mail')).toHaveValue('demo@vorlan.test');
    // The address is already filled in, so a second tap that got through to a button could act at
    // once. The notice has to stay.
    await tapTwice(button(page, 'Send link'));
    await expect(page.getByTestId('check-email')).toBeVisible();
  });

  test('sends no second e-mail', async ({ page }) => {
    await submitSignIn(page, 'device@vorlan.test');
    await tapTwice(button(page, 'Send the e-mail again'));
    await expect(page.getByText('We’ve sent a new e-mail')).toBeVisible();
    await expect(button(page, 'Send the e-mail again')).toBeDisabled();
    // One message comes from the sign-in and one from the first tap; a second tap that counted
    // would make it three.
    expect(await (await page.request.get('/sandbox/outbox')).json()).toHaveLength(2);
  });
});

for (const [email, step] of [
  ['totp@vorlan.test', 'Use another method'],
  ['device@vorlan.test', 'Send the e-mail again'],
] as const) {
  test(`back and forward in the sign-in of ${email} lead to the form`, async ({ page }) => {
    await submitSignIn(page, email);
    await expect(button(page, step)).toBeVisible();
    await page.goBack();
    await expect(field(page, 'Password')).toBeVisible();
    // Forward must not bring back the finished step. Signing in again without typing also shows
    // that the form has kept its entries.
    await page.goForward();
    await button(page.getByTestId('sign-in'), 'Sign in').click();
    await expect(button(page, step)).toBeVisible();
  });
}

for (const route of ['GET /markets', 'GET /markets/assets']) {
  test(`a start without ${route} is told, and mends itself`, async ({ page, backend }) => {
    // Set before the app is opened, so that its very first requests already fail.
    await backend.fault({ route, status: 503 });
    await openAs(page, 'demo');
    await expect(button(page, 'Try again')).toBeVisible();
    await backend.endFaults();
    // Nobody presses the button: it has to vanish by itself once the route answers again.
    await hurry(page, () => expect(button(page, 'Try again')).toBeHidden());
    await expect(page.getByText('Dogecoin')).toBeVisible();
    await expect(page.getByTestId('Price-BTC')).toHaveText(/\$\d/);
  });
}

test('the total stands in the same place on both tabs', async ({ page }) => {
  await openAs(page, 'demo');
  const totalOf = (screen: string) => boxOf(page.getByTestId(screen).getByTestId('TotalValue'));
  const onHome = await totalOf('HomeScreen');
  await openTab(page, 'Portfolio');
  // Compares the whole box, position and size, and polls because the tab may still be moving in.
  await expect.poll(() => totalOf('PortfolioScreen')).toEqual(onHome);
});

test.describe('at a desk', () => {
  test.use({ viewport: { width: 1440, height: 900 }, isMobile: false, hasTouch: false });

  test('screens and sheets keep to a column in the middle', async ({ page }) => {
    // Centred in the width of 1440: 500 on the left, 440 for the column and 500 on the right.
    // Height and top are not compared.
    const column = { x: 500, width: 440 };
    await openAs(page, 'demo');
    expect(await boxOf(page.getByTestId('HomeScreen'))).toMatchObject(column);
    await button(page, 'Account').click();
    await button(page, 'Sign out').click();
    expect(await boxOf(page.getByRole('dialog'))).toMatchObject(column);
  });

  test('the focus goes with the screens, and never to a hidden tab', async ({ page }) => {
    await openAs(page, 'demo');
    await button(page, 'Account').press('Enter');
    await expect(page.getByRole('heading').first()).toBeFocused();
    await button(page, 'Sign out').press('Enter');
    await expect(page.getByRole('dialog')).toBeFocused();
    // Closing gives the focus back to the button that opened the dialog, and Back does the same
    // one screen further up.
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(button(page, 'Sign out')).toBeFocused();
    await button(page, 'Back').press('Enter');
    await expect(button(page, 'Account')).toBeFocused();

    await page.getByRole('tab', { name: 'Portfolio' }).press('Enter');
    await expect(page.getByTestId('PortfolioScreen')).toBeVisible();
    // Twenty stops walk through the controls, and after each one no focused element may sit inside
    // a hidden part.
    for (let stop = 0; stop < 20; stop += 1) {
      await page.keyboard.press('Tab');
      expect(await page.locator('[aria-hidden="true"] :focus').count()).toBe(0);
    }
  });
});
