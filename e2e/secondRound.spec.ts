import type { Page } from '@playwright/test';
import { findControl, walkInTwoRounds } from './support/rounds';
import { expect, hurry, openAs, test } from './test';

test('each row of the transfer sheet leads to its own flow, whichever came before', async ({
  page,
}) => {
  await openAs(page, 'demo', '/portfolio');
  const open = (row: string) => async () => {
    await findControl(page, 'Transfer').click();
    const sheet = page.getByRole('dialog', { name: 'Move money' });
    await sheet.getByRole('button', { name: new RegExp(`^${row}`) }).click();
    await expect(sheet).toBeHidden();
  };
  await walkInTwoRounds(page, {
    deposit: open('Deposit'),
    withdraw: open('Withdraw'),
    transfer: open('Transfer'),
  });
});

type Steps = readonly (string | RegExp | ((page: Page) => Promise<unknown>))[];

const see = (text: string | RegExp) => (page: Page) =>
  hurry(page, () => expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible());
const submit = (page: Page) => page.getByTestId('SubmitOrder').click();
const pickToReceive = (page: Page) => page.getByTestId('ConvertAsset-receive').click();
const openEarnRow = (page: Page) =>
  page.getByTestId('EarnListItem-allocate').filter({ hasText: 'Solana' }).click();

/** By the names of the buttons, up to the end that the customer closes. */
const MONEY: Record<string, { path?: string; offer?: string; steps: Steps }> = {
  'a buy': {
    steps: [
      'Trade',
      /^Buy(?!.*Do it again)/,
      /^Bitcoin BTC/,
      '$100',
      'Review order',
      submit,
      see(/You bought/),
      'Done',
    ],
  },
  'a sale': {
    steps: [
      'Trade',
      /^Sell(?!.*Do it again)/,
      /^Solana/,
      '50%',
      'Review order',
      submit,
      see(/You sold/),
      'Done',
    ],
  },
  'a conversion': {
    steps: [
      'Trade',
      /^Convert(?!.*Do it again)/,
      pickToReceive,
      /^Ethereum ETH/,
      '25%',
      'Review order',
      submit,
      see(/You converted/),
      'Done',
    ],
  },
  'a recurring buy': {
    steps: [
      'Trade',
      /^Recurring buy/,
      /^Ethereum ETH/,
      '3',
      '0',
      'Review order',
      submit,
      see(/Your recurring order is set/),
      'Done',
    ],
  },
  'a withdrawal': {
    steps: [
      'Transfer',
      /^Withdraw/,
      /^Ethereum/,
      see('Choose a network'),
      /^Ethereum/,
      see(/ available$/),
      '0',
      '.',
      '1',
      'Review',
      'Confirm withdrawal',
      see('Your withdrawal is on its way'),
    ],
  },
  'a transfer between accounts': {
    offer: '',
    steps: [
      'Transfer',
      /^Transfer/,
      see(/ available$/),
      /^Change asset/,
      /^Ethereum/,
      '0',
      'Decimal separator',
      '1',
      'Review',
      'Confirm transfer',
      see(/^You moved/),
      'Done',
    ],
  },
  'a futures position': {
    path: '/futures',
    offer: 'Accept and continue',
    steps: [
      (page) =>
        page.getByTestId('FuturesContractSelect').getByText('Bitcoin', { exact: true }).click(),
      // The second one adds to the first.
      /^(Long|Add)$/,
      '$50',
      (page) => page.getByTestId('Submit button').click(),
      'Open long position',
      see(/^You opened a/),
    ],
  },
  'a stake': {
    path: '/earn',
    steps: [
      (page) => page.getByRole('radio', { name: 'Staking and vaults' }).click(),
      openEarnRow,
      '25%',
      'Review',
      'Stake',
      see(/SOL to earn/),
      'Done',
    ],
  },
};

for (const [name, { path = '/portfolio', offer = 'Not now', steps }] of Object.entries(MONEY)) {
  test(`${name} is made twice in one session`, async ({ page }) => {
    await openAs(page, 'demo', path);
    // What comes between two orders, such as a request to rate the app.
    if (offer) {
      const answer = page.getByRole('button', { name: offer });
      await page.addLocatorHandler(answer.first(), () => answer.first().click());
    }
    await walkInTwoRounds(page, {
      async [name]() {
        for (const step of steps) {
          if (typeof step === 'function') await step(page);
          else
            await page
              .getByRole('button', { name: step, exact: true })
              .filter({ visible: true })
              .last()
              .click();
        }
      },
    });
  });
}
