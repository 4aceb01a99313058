/*
 * Looks at the cards on the home screen: which ones a customer gets, where they lead, and what
 * stays away after closing or a failed lookup. The kind of customer, the flags and the answers of
 * the backend are arranged before openAs, and they decide which cards appear. Where a test expects
 * a card to be missing, it mostly waits for another one first.
 */
import type { Page } from '@playwright/test';
import { expect, hurry, openAs, test } from './test';

/**
 * The name has to be anchored by the caller: a card and the button that hides it share words, and
 * /^Up to/ and /^Hide “Up to/ tell them apart.
 */
const card = (page: Page, name: RegExp) =>
  page.getByTestId('DiscoverCards').getByRole('button', { name });

test('a card leads to its product, and one that is closed stays away', async ({ page, camera }) => {
  await openAs(page, 'empty');
  await card(page, /^Up to .* protected/).scrollIntoViewIfNeeded();
  await camera.take('Discover cards');
  await card(page, /^Hide “Up to/).click();
  await expect(card(page, /^Up to/)).toBeHidden();

  await page.reload();
  // A hidden check passes at once on a page that is still empty. Waiting for a neighbouring card
  // first makes the absence of the closed one mean something.
  await expect(card(page, /^Invest on a schedule/)).toBeVisible();
  await expect(card(page, /^Up to/)).toBeHidden();
  await card(page, /^Invest on a schedule/).click();
  await expect(page.getByRole('searchbox', { name: 'Search by name or code' })).toBeVisible();
});

test('no vault is offered where there is none', async ({ page }) => {
  await openAs(page, 'yen');
  // Shows that the cards have loaded, before the missing one is judged.
  await expect(card(page, /^Turn on Auto Earn/)).toBeVisible();
  await expect(card(page, /^Earn on-chain/)).toBeHidden();
});

test('a member sees what is left to trade without fees, and a card of the editors', async ({
  page,
  backend,
  camera,
}) => {
  await backend.situations({ 'demo@vorlan.test': ['member'] });
  await openAs(page, 'demo');
  await card(page, /^\$7,500 left without our fee/).scrollIntoViewIfNeeded();
  await camera.take('Cards of a member');
  await card(page, /^How are you doing/).click();
  await expect(page).toHaveURL(/\/portfolio/);
});

test('a lookup that fails takes only its own card away', async ({ page, backend }) => {
  // No number of times is given, so repeated attempts fail as well and the card cannot come back
  // during the test.
  await backend.fault({ route: 'GET /rewards/incentives', status: 503 });
  // Answers successfully but without a feed, so the heading "For you" has to stay away while the
  // other cards remain.
  await backend.fault({ route: 'GET /glint', body: { result: { glint: 'none' }, errors: [] } });
  await openAs(page, 'empty');
  await hurry(page, () => expect(card(page, /^Invest on a schedule/)).toBeVisible());
  await expect(card(page, /^Up to/)).toBeHidden();
  await expect(page.getByRole('heading', { name: 'For you' })).toBeHidden();
});

test('the feed of the new landing unfolds, and leads to a trade', async ({
  page,
  backend,
  camera,
}) => {
  await backend.flags({}, { consumer_mobile_landing_v1: 'A' });
  await openAs(page, 'demo');
  await page.getByRole('button', { name: 'Show 4 more' }).scrollIntoViewIfNeeded();
  await camera.take('Folded feed');
  await page.getByRole('button', { name: 'Show 4 more' }).click();
  await camera.take('Unfolded feed');
  // Which asset is offered is left open; the test asks only that the card leads to the amount of a
  // trade.
  await page.getByRole('button', { name: /^Buy \w+ weekly/ }).click();
  await expect(page.getByTestId('TradeAmount')).toBeVisible();
});

test('a card of the feed leads to its asset, whatever its class', async ({ page, backend }) => {
  // The content names only an action and an asset. The label "Buy QTRA" and the name Quantara are
  // not in it, so the app has to find them for a stock as well.
  const card_content = {
    title: 'A stock',
    content: 'It moved.',
    ctas: [{ id: 'asset_buy', params: { asset: 'QTRA' } }],
  };
  // Taken from the present moment, so the feed does not grow old as the test ages.
  const generated_at = new Date().toISOString();
  const glint = {
    generated_at,
    cards: [{ card_id: 1, card_type: 'news', card_content, generated_at }],
  };
  // With a body given, the route answers with exactly this feed, and its one card is the only news
  // on the screen.
  await backend.fault({ route: 'GET /glint', body: { result: { glint }, errors: [] } });
  await openAs(page, 'demo');
  await page.getByRole('button', { name: 'Buy QTRA' }).click();
  await expect(page.getByRole('heading', { name: /^Buy Quantara/ })).toBeVisible();
});

// Registers the same test once for each state of the flag, as the link has to lead to the same
// asset in both.
for (const neoTheatre of [false, true]) {
  test(`an editors’ card leads where its link says, with neoTheatre: ${neoTheatre}`, async ({
    page,
    backend,
  }) => {
    await backend.flags({ neoTheatre });
    await openAs(page, 'empty');
    await page.getByRole('button', { name: /^Make your first trade/ }).click();
    await expect(page.getByTestId('AssetScreen')).toContainText('Bitcoin');
  });
}
