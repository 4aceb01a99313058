/*
 * Walks through the component catalogue and checks what holds for all of its sections: no errors,
 * touch targets that are large enough, themes that switch in place and controls that work by
 * keyboard. The settings in the page's toolbar drive everything, and choose changes one of them by
 * opening its menu and picking an entry. The walk is repeated per theme and leaves a picture of
 * each section with the test's results.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './test';

const WIDTH = 390;
/**
 * Room for what stands above a section. One that is 1,400 high gets a window of 1,600.
 */
const TOOLBAR_HEIGHT = 200;

// The events are sent directly: waiting for each menu to stand still would slow the walk down.
const openSetting = (page: Page, setting: string) =>
  page.getByTestId(`setting-${setting}`).getByRole('button').dispatchEvent('click');

async function choose(page: Page, setting: string, name: string) {
  await openSetting(page, setting);
  await page.locator('[role=menu]').getByText(name, { exact: true }).dispatchEvent('click');
}

const CONTROLS = 'button, input, [role=checkbox], [role=radio], [role=switch], [role=tab]';

/** Runs in the page. Half a point is lost to rounding. */
const describeSmallTargets = (controls: Element[]) =>
  controls.flatMap((control) => {
    // Playwright sends the function's source to the page, so it can't use constants or helpers of
    // this module; the limit is therefore written out below.
    const { width, height } = control.getBoundingClientRect();
    const name = control.ariaLabel ?? control.textContent;
    // The shorter side decides: 43.6 by 120 passes, while 43 by 120 is returned as a sentence that
    // ends up in the failure message.
    return Math.min(width, height) < 43.5 ? [`"${name}" measures ${width} by ${height}`] : [];
  });

for (const theme of ['light', 'dark']) {
  test(`shows every section in ${theme} without an error or a small touch target`, async ({
    page,
  }, testInfo) => {
    test.slow();
    const errors: string[] = [];
    // Shared by the two listeners and the loop, which assigns to this variable instead of
    // declaring its own. An error is thus filed under the section that was on screen when it came.
    let section = 'the page';
    page.on('pageerror', ({ message }) => errors.push(`${section}: ${message}`));
    page.on('console', (message) => {
      if (message.type() === 'error') errors.push(`${section}: ${message.text()}`);
    });

    await page.goto(`/catalogue?theme=${theme}&section=Text`);
    await openSetting(page, 'section');
    await expect(page.getByRole('menu')).toBeVisible();
    const [, ...names] = await page.getByRole('menuitemradio').allInnerTexts();
    await page.keyboard.press('Escape');
    // Guards the loop below, which would pass without checking anything if the menu had given no
    // names.
    expect(names).toContain('Button');

    for (section of names) {
      await choose(page, 'section', section);
      const shown = page.getByTestId(`section-${section}`);
      // The section scrolls inside the page, which has to be high enough to show it whole.
      const height = await shown.evaluate((element) => element.scrollHeight);
      await page.setViewportSize({ width: WIDTH, height: height + TOOLBAR_HEIGHT });
      const listSmallTargets = () => shown.locator(CONTROLS).evaluateAll(describeSmallTargets);
      // Sizes follow the window's a moment later.
      await expect.poll(listSmallTargets, section).toEqual([]);
      await shown.screenshot({
        animations: 'disabled',
        path: testInfo.outputPath(`${section}.png`),
      });
    }
    // Compared once at the end, so that an error in one section doesn't keep the later ones from
    // being walked through.
    expect(errors).toEqual([]);
  });
}

test('switches themes and direction without a reload', async ({ page }) => {
  await page.goto('/catalogue?section=DropdownButton');
  const heading = page.getByRole('heading', { name: 'DropdownButton' });
  const button = page.getByTestId('interval');
  const ground = button.locator('[style*="radius"]').first();
  await expect(heading).toHaveCSS('color', 'rgb(20, 22, 31)');
  await expect(heading).toHaveCSS('font-family', /Product/);
  await expect(ground).toHaveCSS('border-top-left-radius', '17px');
  // Counted from here on: goto has already waited for the first load, so a single further one
  // means that a setting reloaded the page.
  let reloads = 0;
  page.on('load', () => {
    reloads += 1;
  });

  await choose(page, 'theme', 'dark');
  await expect(heading).toHaveCSS('color', 'rgb(247, 247, 250)');
  await choose(page, 'text', 'trade-fe');
  await expect(heading).toHaveCSS('font-family', /Brand/);
  await choose(page, 'shape', 'full-rounded');
  await expect(ground).toHaveCSS('border-top-left-radius', '28px');
  await choose(page, 'direction', 'rtl');
  // Read from right to left, the label has to start in the right half of the page, beyond 195 of
  // 390.
  expect((await button.getByText('Repeat').boundingBox())?.x).toBeGreaterThan(WIDTH / 2);
  expect(reloads).toBe(0);
});

test('a menu and a checkbox work with the keyboard alone', async ({ page }) => {
  await page.goto('/catalogue?section=DropdownButton');
  const button = page.getByTestId('interval').getByRole('button');
  await button.press('Enter');
  // The menu opens with the focus on Weekly, so one step up reaches Daily, and Space picks it.
  // Afterwards the focus must be back on the button, or keyboard users would lose their place.
  await expect(page.getByRole('menuitemradio', { name: 'Weekly' })).toBeFocused();
  await page.keyboard.press('ArrowUp');
  await page.keyboard.press('Space');
  await expect(button).toContainText('Daily');
  await expect(button).toBeFocused();
  await expect(page.getByRole('menu')).toBeHidden();

  await choose(page, 'section', 'Checkbox');
  const checkbox = page.getByRole('checkbox', { name: 'Send me product news' }).first();
  await checkbox.press('Space');
  await expect(checkbox).toBeChecked();
});
