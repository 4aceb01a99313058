/*
 * Turns each table row of a Markdown tour into a browser test that taps its way along the listed
 * titles and must end without a failure message.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { findControl, walkInTwoRounds } from './support/rounds';
import { expect, openAs, test } from './test';

const tour = readFileSync(join(__dirname, '../docs/tour.md'), 'utf8');
/**
 * Groups are road, customer and titles; "nobody" leaves the customer undefined, so that walk
 * starts signed out.
 */
const roads = [...tour.matchAll(/^\| (.+?) +\| (?:`(\w+)`|nobody) +\| (.+?) +\|$/gm)];

test('the tour has its roads', () => expect(roads.length).toBeGreaterThan(20));

for (const [, road, customer, titles = ''] of roads) {
  test(`the tour leads to ${road}`, async ({ page }) => {
    if (customer) await openAs(page, customer);
    else await page.goto('/');
    const taps = titles.split(' › ');
    async function walk() {
      for (const title of taps) await findControl(page, title).click();
      const last = findControl(page, taps.at(-1) ?? '');
      // Passes when the last control is gone or is a tab not marked unselected.
      await expect(last.and(page.locator('[aria-selected=false], :not([role=tab])'))).toBeHidden();
      await expect(page.getByTestId('FailureMessage')).toBeHidden();
    }
    // The rewards feature another card at each visit.
    if (taps.includes('Rewards') && taps.length > 2) await walk();
    else await walkInTwoRounds(page, { walk });
  });
}
