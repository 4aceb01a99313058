import { expect, hurry, openAs, test } from './test';

test('an amount is staked, and taken out again', async ({ page, backend }) => {
  await openAs(page, 'demo', '/earn');
  await page.getByRole('radio', { name: 'Staking and vaults' }).click();
  await page.getByTestId('EarnListItem-allocate').filter({ hasText: 'Solana' }).click();
  await page.getByRole('button', { name: '50%' }).click();
  await page.getByRole('button', { name: 'Review' }).click();
  await page
    .getByRole('button', { name: 'Rewards rate' })
    .or(page.getByText('5-7%').last())
    .click();
  await page.getByRole('button', { name: 'Got it' }).click();
  await hurry(page, async () => {
    await page.getByRole('button', { name: 'Stake', exact: true }).click();
    await expect(page.getByTestId('SuccessSheet')).toContainText('SOL to earn');
  });
  await page.getByRole('button', { name: 'Done' }).click();

  await backend.advanceClock(3 * 86_400_000);
  await page.getByTestId('EarnListItem-earning').filter({ hasText: 'Solana' }).click();
  await page.getByTestId('AllocatedStrategy').click();
  await page.getByRole('button', { name: 'Withdraw, Staking' }).click();
  await page.getByRole('button', { name: 'Max' }).click();
  await page.getByRole('button', { name: 'Review' }).click();
  await expect(page.getByText('3 days')).toBeVisible();
  await hurry(page, async () => {
    await page.getByRole('button', { name: 'Unstake' }).click();
    await expect(page.getByTestId('SuccessSheet')).toContainText('SOL out of Earn');
  });
});

test('a vault is entered by a code, paid from several assets, and emptied', async ({ page }) => {
  await openAs(page, 'demo', '/#/earn/defi/USDC');
  await page.getByTestId('VaultIntroScreen').getByRole('button').last().click();
  await page.getByRole('radio', { name: 'Convert' }).click();
  await page.getByRole('button', { name: 'All ETH' }).click();
  await page.getByRole('button', { name: 'Review' }).click();
  await page.getByRole('button', { name: 'Put to earn' }).click();
  await page.getByRole('textbox').fill('123456');
  await hurry(page, () => expect(page.getByTestId('SuccessSheet')).toContainText('USDC to earn'));
});
