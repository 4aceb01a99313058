/*
 * Adds cards on the way to a buy and to a deposit, pays with one, and removes them again. Three
 * parties share the page: the card's details are typed into one iframe, the bank's check answers
 * in another, and the app around them has to report how it went. The tests lead the check through
 * refusal, a closed window and lost answers before the card is finally there, and each next step
 * relies on the form still being usable after the last failure.
 */
import type { Page } from '@playwright/test';
import { TEST_NUMBERS } from '../sandbox/testing/cards';
import { expect, hurry, openAs, test } from './test';

/**
 * Screens that are covered can stay in the page with buttons of the same name, so hidden ones are
 * dropped and the last of the rest is taken. The exact flag counts for plain strings; a regular
 * expression is matched as it is written.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

/**
 * Also the stem of the confirmation's route, so that one test loses the answer to the confirmation
 * and the other the answer to the request before it.
 */
const ADD = 'POST /deposits/credit-card';

/**
 * The fields are inside an iframe, where locators of the page itself don't reach. As fill replaces
 * what a field holds, a second card can be typed over a rejected one.
 */
async function typeCard(page: Page, number: string) {
  const form = page.frameLocator('iframe[title="Card details"]');
  await form.getByLabel('Card number').fill(number);
  await form.getByLabel('Expiry date').fill('0432');
  await form.getByLabel('Security code').fill('123');
}

const bankPage = (page: Page) => page.getByTestId('CardCheck').frameLocator('iframe');

test('a card is added on the way to a buy, pays for it, and is removed', async ({
  page,
  backend,
}) => {
  await openAs(page, 'empty', '/portfolio');
  await button(page, 'Trade').click();
  await button(page, /^Buy/).click();
  await button(page, /^Bitcoin BTC/).click();
  await page.getByTestId('PaymentMethodButton').click();
  await button(page, 'Add a payment method').click();
  await button(page, 'Add a card').click();

  await typeCard(page, TEST_NUMBERS.unsupportedBrand);
  await expect(page.getByText('Use a Visa or Mastercard.')).toBeVisible();
  await typeCard(page, TEST_NUMBERS.asksIssuer);
  // Any window can post to the app; this one isn't the vault's.
  await page.evaluate(() =>
    window.postMessage('{"type":"vault-token-ready","vaultToken":"forged"}', '*'),
  );
  await button(page, 'Add card').dblclick();
  await bankPage(page).getByRole('button', { name: 'Refuse' }).click();
  await expect(page.getByText('Your bank didn’t confirm this card')).toBeVisible();
  await button(page, 'Add card').click();
  // Leaves the check without an answer. That is told apart from a refusal: the bank hasn't
  // confirmed the card yet, where above it didn't confirm it.
  await page.getByTestId('CardCheck').getByRole('button').first().click();
  await expect(page.getByText('Your bank hasn’t confirmed this card yet')).toBeVisible();
  // The bank approves, but the app doesn't hear how the confirmation ended and has to say so. The
  // next press of Add card then settles it without another visit to the bank's page.
  await backend.fault({ route: `${ADD}/confirm`, loseAnswer: true });
  await button(page, 'Add card').click();
  await bankPage(page).getByRole('button', { name: 'Approve' }).click();
  await expect(page.getByText('We don’t know whether your card was added')).toBeVisible();
  await button(page, 'Add card').click();

  await expect(page.getByTestId('AddCardPciVault')).toHaveCount(0);
  await expect(page.getByTestId('PaymentMethodButton')).toContainText('3220');
  await button(page, '$100').click();
  await button(page, 'Review order').click();
  await page.getByTestId('SubmitOrder').click();
  // The bank is asked once more, this time for the payment; its approval while the card was added
  // doesn't cover the purchase.
  await bankPage(page).getByRole('button', { name: 'Approve' }).click();
  await hurry(page, () =>
    expect(page.getByRole('heading', { name: 'You bought Bitcoin' })).toBeVisible(),
  );

  await page.goto('/account');
  await button(page, 'Payment methods').click();
  await button(page, /^Remove Visa/).click();
  await button(page, 'Remove').click();
  await expect(page.getByText('3220')).toHaveCount(0);
});

test('a card is added on the way to a deposit, and removed there', async ({ page, backend }) => {
  await openAs(page, 'empty', '/#/deposit/USD');
  await button(page, /^Debit card/).click();
  await button(page, 'Add a card').click();
  await typeCard(page, TEST_NUMBERS.asksIssuer);
  await button(page, /^Billing address/).click();
  await page.getByLabel('Street and number').fill('9 Pine Road');
  await page.getByLabel('City').fill('Salem');
  // Four digits, one short of a postal code, so saving has to fail with a message. The fifth digit
  // below makes it pass, this time sent with Enter.
  await page.getByLabel('Postal code').fill('9730');
  await button(page, 'Save address').click();
  await expect(page.getByText('This isn’t a postal code')).toBeVisible();
  await page.getByLabel('Postal code').fill('97301');
  await page.keyboard.press('Enter');
  await expect(page.getByText(/Salem, 97301/)).toBeVisible();

  await backend.fault({ route: ADD, loseAnswer: true, times: 1 });
  await button(page, 'Add card').dblclick();
  await expect(page.getByText('We don’t know whether your card was added')).toBeVisible();
  await button(page, 'Go back').click();
  await button(page, 'Add card').click();
  const page3DS = page.frameLocator('iframe[title="Your bank’s check"]');
  await page3DS.getByRole('button', { name: 'Approve' }).click();
  await expect(button(page, 'Review')).toBeVisible();
  await expect(page.getByText('••••3220')).toBeVisible();

  await button(page, /^Visa/).click();
  await page.getByTestId('More options').click();
  await page.getByText('Remove').click();
  await button(page, 'Remove').click();
  await expect(page.getByText('Pay with your card')).toBeVisible();
});
