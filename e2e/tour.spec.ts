import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { expect, openAs, test } from './test';

const tour = readFileSync(join(__dirname, '../docs/tour.md'), 'utf8');
const roads = [...tour.matchAll(/^\| (.+?) +\| (?:`(\w+)`|nobody) +\| (.+?) +\|$/gm)];

/** By the title that it shows, or by its name alone, which may go on after a comma. */
function findControl(page: Page, title: string) {
  const name = new RegExp(`^${title.replace(/[+$]/g, '\\$&')}(,|$)`);
  const titled = page.getByRole('button').filter({ has: page.getByText(title, { exact: true }) });
  return page
    .getByRole('tab', { name })
    .or(page.getByRole('button', { name }))
    .or(titled)
    .filter({ visible: true })
    .first();
}

test('the tour has its roads', () => expect(roads.length).toBeGreaterThan(20));

for (const [, road, customer, titles = ''] of roads) {
  test(`the tour leads to ${road}`, async ({ page }) => {
    if (customer) await openAs(page, customer);
    else await page.goto('/');
    const taps = titles.split(' › ');
    for (const title of taps) await findControl(page, title).click();
    const last = findControl(page, taps.at(-1) ?? '');
    await expect(last.and(page.locator('[aria-selected=false], :not([role=tab])'))).toBeHidden();
    await expect(page.getByTestId('FailureMessage')).toBeHidden();
  });
}
