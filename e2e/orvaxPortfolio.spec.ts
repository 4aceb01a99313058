/*
 * Works with the cards that the assistant puts into its answers: a portfolio overview, a builder
 * whose shares can be changed, and offers to earn. The questions are typed into the chat, and the
 * cards are then operated like any other control. The longest test changes one share by dragging,
 * by button and by adding an asset, approves the result and expects it unchanged after a reload.
 * The last one opens the cards on a page of their own.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, takesPresses, test } from './test';

/**
 * Does not wait for an earlier answer to end, so callers first check for something from that
 * answer.
 */
async function ask(page: Page, text: string) {
  const field = page.getByLabel('Ask anything');
  await field.fill(text);
  await field.press('Enter');
}

test('the portfolio, and from there all that is held', async ({ page }) => {
  await openAs(page, 'demo', '/orvax');
  await ask(page, 'How is my portfolio doing?');
  await expect(page.getByText('Past 30 days')).toBeVisible();
  await page.getByRole('button', { name: 'Show all my holdings' }).click();
  await expect(page.getByRole('heading', { name: 'Your holdings' })).toBeVisible();
});

test('a portfolio whose shares are dragged, stepped and approved', async ({ page, camera }) => {
  await openAs(page, 'demo', '/orvax');
  await ask(page, 'Invest $200 in a balanced portfolio');
  const ring = page.getByTestId('PortfolioBuilderDonut');
  // Half of $200 is $100.00, and the 30% for Ethereum below is $60.00.
  await expect(page.getByRole('button', { name: 'Bitcoin, BTC, 50%, $100.00' })).toBeVisible();
  await page.getByRole('button', { name: /^Ethereum/ }).click();
  await expect(page.getByText('ETH · $60.00 · 30%')).toBeVisible();

  await ring.scrollIntoViewIfNeeded();
  await takesPresses(page);
  // Measured after scrolling and once the ring holds still, because the pointer works with
  // coordinates of the window. Scrolling later would make them wrong.
  const { x, y, width } = (await ring.boundingBox()) as { x: number; y: number; width: number };
  const radius = width * 0.43;
  // Zero degrees lies to the right, and since y grows downwards, the angle runs clockwise: 90 is
  // at the bottom.
  const moveTo = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    const middle = width / 2;
    return page.mouse.move(
      x + middle + radius * Math.cos(angle),
      y + middle + radius * Math.sin(angle),
    );
  };
  // The first asset has its middle at the top, so the second one ends here.
  const handle = 0.3 * 360;
  // Bitcoin's 50% take 180 degrees around the top and end at 0. Ethereum's 30% take the next 108,
  // so its handle is at 108.
  await moveTo(handle);
  await page.mouse.down();
  // Eighteen small moves add 36 degrees, a tenth of the circle, which lifts 30% to about 40% and
  // $60 to about $80. The check leaves room for a pointer that lands slightly off.
  for (let degrees = 2; degrees <= 36; degrees += 2) await moveTo(handle + degrees);
  await expect(page.getByText(/^ETH · \$(79|80|81)\.\d\d · (39|40)/)).toBeVisible();
  await camera.take('Dragged');
  await page.mouse.up();

  const share = page.getByRole('button', { name: /^Ethereum, / });
  await expect(share).toHaveAccessibleName(/(39|40)/);
  // One press adds about one point to what the drag has left.
  await page.getByRole('button', { name: 'More ETH' }).click();
  await expect(share).toHaveAccessibleName(/(40|41)/);

  await page.getByRole('button', { name: 'Change assets' }).click();
  await page.getByRole('checkbox', { name: /^Chainlink/ }).click();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByRole('button', { name: /^Chainlink, LINK, 2[45]/ })).toBeVisible();

  // The swipe also has to work from the keyboard, and it still asks for a confirmation.
  await page.getByRole('button', { name: 'Swipe to approve' }).press('Enter');
  await page.getByRole('button', { name: 'Yes, go on' }).click();
  await expect(page.getByRole('button', { name: 'Portfolio approved' })).toBeVisible();
  const approved = await share.getAttribute('aria-label');
  await page.reload();
  // The whole label is compared, so name, share and amount must all come back as approved.
  await expect(share).toHaveAccessibleName(approved as string);
});

test('what lies idle could earn, and Auto Earn is switched on', async ({ page }) => {
  await openAs(page, 'demo', '/orvax');
  await ask(page, 'Where can I earn?');
  await page.getByRole('button', { name: 'Next asset' }).click();
  await expect(page.getByLabel(/^Page 2 of/)).toBeVisible();
  await page.getByRole('button', { name: /^Sounds good/ }).click();
  await expect(page.getByText('You liked this idea.')).toBeVisible();
  // Waited for before the next question, so that the first answer is complete.
  await expect(page.getByText('I never move your balances by myself.').first()).toBeVisible();

  await ask(page, 'Is Auto Earn on?');
  await page.getByRole('button', { name: 'Got it' }).click();
  // Gone before the next press, so that the card's later state is the one operated.
  await expect(page.getByRole('button', { name: 'Got it' })).toBeHidden();
  await page.getByRole('button', { name: 'Choose an amount' }).click();
  await page.getByRole('radio', { name: /^Staking/ }).click();
  await page.getByRole('button', { name: 'Continue' }).last().click();
  await expect(page.getByText('Stake BTC').first()).toBeVisible();
});

test('the cards can be looked at without a conversation', async ({ page, camera }) => {
  await openAs(page, 'demo', '/orvax/cards');
  await page.getByRole('radio', { name: 'many' }).click();
  await expect(page.getByText('An asset with quite a long name').first()).toBeVisible();
  // Each card is found by the name printed with it and brought into view before its picture is
  // taken.
  for (const name of [
    'render_earn_opportunity',
    'render_auto_earn_status',
    'render_trade_preview',
  ]) {
    await page.getByText(name).scrollIntoViewIfNeeded();
    await camera.take(name);
  }
  await page.getByRole('radio', { name: 'declined' }).click();
  await expect(page.getByText('You declined this.').first()).toBeVisible();
});
