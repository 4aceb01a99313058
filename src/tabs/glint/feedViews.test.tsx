/*
 * Renders the carousel and the card list in the test app with the same three cards. One test
 * checks what is sent to tracking, the other which headers and cards are visible before and after
 * folding.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { fireEvent, screen } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { GlintCardList } from './components/GlintCardList';
import { GlintSummaryCarousel } from './components/GlintSummaryCarousel';
import type { GlintCard } from './feed';

runSandbox();
const customer = 'demo@vorlan.test';

/**
 * The numbers are ages in minutes. 0 and 1 fall within the hour that counts as just now, and 3000
 * is 50 hours, which is an earlier day at whatever time the test runs.
 */
const cards = [0, 1, 3000].map(
  (minutes): GlintCard => ({
    id: `${minutes}`,
    type: 'news',
    title: `Card ${minutes}`,
    content: 'Text',
    generatedAt: new Date(Date.now() - minutes * 60_000).toISOString(),
    cta: { type: 'custom_order' },
  }),
);

test('the summary reports its first card, once', async () => {
  const displayed = jest.spyOn(trackingPlan, 'glintCardDisplayed');
  await renderApp(() => <GlintSummaryCarousel data={cards} />, { customer });
  await screen.findByText('1 of 3');
  // Compares the full list of calls, so a repeated report or one for a card not yet reached fails
  // too.
  expect(displayed.mock.calls).toEqual([
    [{ cardId: '0', cardType: 'news', ctaType: 'custom_order' }],
  ]);
});

test('the list unfolds under the headers of the cards’ age, and folds again', async () => {
  await renderApp(() => <GlintCardList cards={cards} />, { customer });
  // Collects headers and titles together in document order, which lets one assertion check that
  // each header stands above its own cards.
  const shown = () =>
    screen.getAllByText(/^(Card|Just now|Earlier)/).map((text) => text.textContent);
  fireEvent.click(await screen.findByText('Show 2 more'));
  expect(shown()).toEqual(['Just now', 'Card 0', 'Card 1', 'Earlier', 'Card 3000']);
  fireEvent.click(screen.getByText('Show less'));
  expect(shown()).toEqual(['Card 0']);
});
