import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { fireEvent, screen } from '@testing-library/react';
import { renderApp } from '../../testing/renderApp';
import { runSandbox } from '../../testing/runSandbox';
import { GlintCardList } from './components/GlintCardList';
import type { GlintCard } from './feed';
import { GlintSection } from './GlintSection';

runSandbox();
const customer = 'demo@vorlan.test';

test('the summary reports its first card, once', async () => {
  const displayed = jest.spyOn(trackingPlan, 'glintCardDisplayed');
  await renderApp(GlintSection, { customer });
  await screen.findByText('1 of 5');
  expect(displayed.mock.calls).toEqual([
    [
      {
        cardId: '1',
        cardType: 'price_move',
        ctaType: 'asset_details',
        ctaAsset: expect.any(String),
      },
    ],
  ]);
});

test('the list unfolds under the headers of the cards’ age, and folds again', async () => {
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
  await renderApp(() => <GlintCardList cards={cards} />, { customer });
  const shown = () =>
    screen.getAllByText(/^(Card|Just now|Earlier)/).map((text) => text.textContent);
  fireEvent.click(await screen.findByText('Show 2 more'));
  expect(shown()).toEqual(['Just now', 'Card 0', 'Card 1', 'Earlier', 'Card 3000']);
  fireEvent.click(screen.getByText('Show less'));
  expect(shown()).toEqual(['Card 0']);
});
