import { expect, openAs, test } from './test';

const EMAIL = 'collector@vorlan.test';

test('an offer is joined, and a deposit that arrives moves it', async ({
  page,
  backend,
  camera,
}) => {
  await openAs(page, 'collector', '/#/incentive/deposit-match-spring');
  await page.getByRole('button', { name: 'How the rate rises' }).click();
  await expect(page.getByText('Tier 3')).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).last().click();
  await page.getByRole('button', { name: 'Join', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Deposit crypto' })).toBeVisible();
  await camera.take('Joined');

  await backend.control('sendDeposit', { email: EMAIL, asset: 'USD', amount: '2000' });
  await backend.advanceClock(60_000);
  await page.getByRole('button', { name: 'Deposit cash' }).click();
  await page.goBack();
  await expect(page.getByText('1.5% of the $2,000.00 that you’ve deposited')).toBeVisible();
  await camera.take('Deposited');
});
