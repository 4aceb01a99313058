/*
 * Manages the places money can be withdrawn to, and the proofs asked for before one can be used.
 * Wallets and bank accounts are added, renamed, deleted and confirmed by e-mail. A large
 * withdrawal and a held deposit have to show whose address it is. Where the proof happens outside
 * the app, the tests act on the backend and wait for the open page to notice.
 */
import type { Page } from '@playwright/test';
import { addressOn, NETWORKS } from '../sandbox/features/funding/catalogue/networks';
import { copyElsewhere } from './support/presses';
import { expect, hurry, openAs, passTime, takesPresses, test } from './test';

const DEMO = 'demo@vorlan.test';

const shown = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
/**
 * Returns every visible match, so callers choose first() or last(), or count them.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const press = (page: Page, name: string | RegExp) => button(page, name).last().click();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/**
 * Ends on the list of saved addresses for the chosen way, where the tests begin their own steps.
 */
async function withdraw(page: Page, asset: string, way: RegExp) {
  await openAs(page, 'demo', `/#/asset/${asset}`);
  await button(page, 'Withdraw').first().click();
  await page.getByTestId('FundingScreen').getByRole('button', { name: way }).first().click();
}

async function chooseFromMenu(page: Page, item: string) {
  await press(page, 'More options');
  await page.getByRole('menuitem', { name: item }).click();
}

test('a wallet is pasted, saved once despite a double tap, renamed and deleted', async ({
  page,
  context,
  backend,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await withdraw(page, 'BTC', /^Bitcoin/);
  await press(page, 'Add an address');
  // A real address, but of another network, so its form alone isn't enough to be accepted.
  await field(page, 'Address').fill(addressOn(NETWORKS.ethereum, 'new') ?? '');
  // Differs from the saved “Cold storage” only in its capital, so names are compared without
  // regard to case. One press of “Save” reports both mistakes.
  await field(page, 'Name for this address').fill('cold storage');
  await press(page, 'Save');
  await shown(page, 'This isn’t an address on Bitcoin');
  await shown(page, 'You already use this name');

  const address = addressOn(NETWORKS.bitcoin, 'new') ?? '';
  // Copies a payment link. Pasting must strip the scheme and the amount, so that the box holds the
  // bare address.
  await copyElsewhere(page, `bitcoin:${address}?amount=1`);
  await press(page, 'Paste');
  await expect(field(page, 'Address')).toHaveValue(address);
  await field(page, 'Name for this address').fill('Travel/2');
  // The delay leaves the first save unanswered when the second click comes, and the count below
  // must still be 1.
  await backend.fault({ route: 'POST /withdrawals/addresses', delayMs: 300 });
  await button(page, 'Save').dblclick();
  await press(page, /^Travel\/2/);
  expect(await backend.calls('POST /withdrawals/addresses')).toBe(1);

  // The search stays on through the rest of the test. “Travel wallet” still matches it after the
  // renaming, and the empty result at the end proves the deletion.
  await page.getByPlaceholder('Search').last().fill('travel');
  await chooseFromMenu(page, 'Rename');
  await field(page, 'Name for this address').fill('Travel wallet');
  await press(page, 'Save');
  await shown(page, 'Travel wallet');
  await chooseFromMenu(page, 'Delete');
  // The wallet is deleted but the answer never arrives, and it must vanish from the list all the
  // same.
  await backend.fault({ route: 'DELETE /withdrawals/addresses/{id}', loseAnswer: true });
  await press(page, 'Delete');
  await shown(page, 'Nothing matches “travel”.');
});

test('a bank account can be used once its e-mail is answered', async ({ page, backend }) => {
  await withdraw(page, 'USD', /^ACH/);
  await press(page, /^Everyday checking/);
  await press(page, 'Add a bank account');
  await press(page, 'Save');
  await shown(page, 'Routing number is required');
  await field(page, 'Bank name').fill('Harbor Credit Union');
  // Typed with spaces, as people copy it. The digits also satisfy the usual checksum: 3 × (1+4+7)
  // + 7 × (2+5+8) + (3+6+0) = 150, a multiple of 10.
  await field(page, 'Routing number').fill('123 456 780');
  await field(page, 'Account number').fill('99887766');
  await press(page, /^Account type/);
  await page.getByText('Savings', { exact: true }).last().click();
  await field(page, 'Name for this account').fill('Rainy day');
  await press(page, 'Save');
  await shown(page, 'Send the e-mail again');

  const [mail] = await backend.outbox();
  // Opens the link by a request outside the page, which stays where it is and has to find the
  // confirmed account itself.
  await page.request.get(mail?.link ?? '');
  await hurry(page, () => expect(button(page, /^Rainy day/)).toBeVisible());
});

test('in a form of several steps, back leads to the step before and “Close” out', async ({
  page,
  backend,
}) => {
  await withdraw(page, 'USD', /SWIFT/);
  await press(page, /^SWIFT/);
  await press(page, 'Continue');
  await shown(page, 'Enter the account’s details');
  await page.goBack();
  await shown(page, 'Who holds the account?');
  // Goes forward again with nothing retyped, so the first step must have kept its answers.
  await press(page, 'Continue');
  await shown(page, 'Enter the account’s details');
  await press(page, 'Close');
  await expect(page.getByTestId('FundingScreen')).toHaveCount(0);
  await expect(button(page, 'Withdraw').first()).toBeVisible();
  // Moving between the steps must not save anything before the form is finished.
  expect(await backend.calls('POST /withdrawals/addresses')).toBe(0);
});

test('a large withdrawal waits for a test deposit, also a second one', async ({
  page,
  backend,
}) => {
  await backend.situations({ [DEMO]: ['travelRule'] });
  await withdraw(page, 'BTC', /^Bitcoin/);
  await press(page, /^Cold storage/);
  await shown(page, / available$/);
  // Keyboard input goes to the page without waiting for an element, so the screen must be ready
  // for it first.
  await takesPresses(page);
  await page.keyboard.type('0.05');
  await press(page, 'Review');
  await press(page, 'Why do we ask?');
  await press(page, 'Got it');
  await press(page, /^My own wallet/);
  await press(page, /^Send a test deposit/);
  await press(page, 'Start the test');
  await shown(page, /^Send exactly/);

  // 3,700,000 ms are 61 minutes and 40 seconds. The first test deposit has lapsed by then, and the
  // choice of proof is offered again.
  await passTime(page, 3_700_000);
  await hurry(page, () => shown(page, 'Show that it’s yours'));
  await press(page, /^Send a test deposit/);
  await press(page, 'Start the test');
  await press(page, 'I’ve sent it');
  await press(page, 'Yes, it’s sent');
  await shown(page, 'Waiting for your deposit');
  // Plays the part of the customer's wallet, with the app already waiting for the coins.
  await backend.control('sendTestDeposit', { email: DEMO });
  await hurry(page, () => shown(page, 'Address verified'));
  await press(page, 'Continue');
  await shown(page, 'To Cold storage');
});

test('a held deposit is released from its receipt', async ({ page }) => {
  await openAs(page, 'history', '/transactions');
  await press(page, 'Asset');
  await page.getByRole('checkbox', { name: /Ethereum ETH/ }).click();
  // The number in the label counts the ticked choices, so this also shows that the tick was taken.
  await press(page, 'Apply (1)');
  await press(page, 'Type');
  await page.getByRole('checkbox', { name: /^Deposits/ }).click();
  await press(page, 'Apply (1)');
  await page.getByTestId('TransactionItem').filter({ hasText: 'Action required' }).click();
  await press(page, 'Verify address');
  await press(page, /^Another provider/);
  await page.getByRole('checkbox').click();
  await press(page, 'Confirm');
  await press(page, 'Done');
  await shown(page, 'Completed');
  // Once released, the receipt must no longer offer the check.
  await expect(button(page, 'Verify address')).toHaveCount(0);
});
