/*
 * Takes money into Earn and out again, once by staking SOL and once through a USDC vault. Both
 * ways run through an amount, a review, a confirmation and a success sheet, which has to be closed
 * before the list can be used. Between entry and exit the backend's clock is moved on, and the
 * exit starts from the position that the entry created.
 */
import { ABROAD, expect, hurry, openAs, passTime, test } from './test';

// Standing at the top level, this holds for both tests below.
test.use(ABROAD);

const DAY_MS = 86_400_000;

test('an amount is staked, and taken out again', async ({ page, backend }) => {
  await openAs(page, 'demo', '/earn');
  await page.getByRole('radio', { name: 'Staking and vaults' }).click();
  await page.getByTestId('EarnListItem-allocate').filter({ hasText: 'Solana' }).click();
  await page.getByRole('button', { name: '50%' }).click();
  await page.getByRole('button', { name: 'Review' }).click();
  // Either element opens the explanation. The two are alternatives: if both matched, the click
  // would fail for matching more than one element.
  await page
    .getByRole('button', { name: 'Rewards rate' })
    .or(page.getByText('5-7%').last())
    .click();
  await page.getByRole('button', { name: 'Got it' }).click();
  await hurry(page, async () => {
    // Without exact, names match by substring and regardless of case, so "Stake" would also fit a
    // button called "Unstake".
    await page.getByRole('button', { name: 'Stake', exact: true }).click();
    await expect(page.getByTestId('SuccessSheet')).toContainText('SOL to Earn');
  });
  await page.getByRole('button', { name: 'Done' }).click();

  // Three days are 259,200,000 ms, and they pass before the position is opened for withdrawal.
  await backend.advanceClock(3 * DAY_MS);
  await passTime(page, 60_000);
  await page.getByTestId('EarnListItem-earning').filter({ hasText: 'Solana' }).click();
  await page.getByTestId('AllocatedStrategy').click();
  await page.getByRole('button', { name: 'Withdraw, Staking' }).click();
  await page.getByRole('button', { name: 'Max' }).click();
  await page.getByRole('button', { name: 'Review' }).click();
  // The label and its value are separate elements whose texts are joined without a space, hence
  // "unstake3".
  await expect(page.getByTestId('EarnReview')).toContainText('Time to unstake3 days');
  await hurry(page, async () => {
    await page.getByRole('button', { name: 'Unstake', exact: true }).click();
    await expect(page.getByTestId('SuccessSheet')).toContainText('It stays locked until');
  });
});

test('a vault is entered by a code, paid from several assets, and emptied', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/#/earn/defi/USDC');
  await page.getByTestId('VaultIntroScreen').getByRole('button').last().click();
  await page.getByRole('radio', { name: /^Balanced/ }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('radio', { name: 'Convert' }).click();
  await page.getByRole('button', { name: 'All ETH' }).click();
  await page.getByRole('button', { name: 'Review' }).click();
  await page.getByRole('button', { name: 'Allocate' }).click();
  // No button is pressed after the code: filling in the sixth digit has to submit it.
  await page.getByRole('textbox').fill('123456');
  await hurry(page, () => expect(page.getByTestId('SuccessSheet')).toContainText('USDC to Earn'));
  await page.getByRole('button', { name: 'Done' }).click();

  await backend.advanceClock(DAY_MS);
  await passTime(page, 60_000);
  await page.getByTestId('EarnListItem-earning').filter({ hasText: 'USD Coin' }).click();
  await page.getByTestId('AllocatedStrategy').filter({ hasText: 'Balanced' }).click();
  // The pattern opens the withdrawal by a label that may go on after the word; the exact
  // "Withdraw" further down confirms it.
  await page.getByRole('button', { name: /^Withdraw/ }).click();
  await page.getByRole('button', { name: 'Max' }).click();
  await page.getByRole('button', { name: 'Review' }).click();
  await page.getByRole('button', { name: 'Withdraw', exact: true }).click();
  await hurry(page, () => expect(page.getByTestId('SuccessSheet')).toContainText('out of Earn'));
});
