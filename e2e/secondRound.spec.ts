/*
 * Walks through each flow twice in one session, so that anything the first pass leaves behind gets
 * the chance to disturb the second. MONEY describes the flows as lists of steps, where a text or
 * pattern presses a button and a function does anything else. The loop at the end makes a test of
 * each entry: it prepares the customer, opens the flow's path and hands walkInTwoRounds a function
 * that has take play the steps in order.
 */
import type { Page } from '@playwright/test';
import type { Backend, Situations } from '../sandbox/testing/steer';
import { findControl, walkInTwoRounds } from './support/rounds';
import { expect, hurry, openAs, takesPresses, test } from './test';

test('each row of the transfer sheet leads to its own flow, whichever came before', async ({
  page,
}) => {
  await openAs(page, 'demo', '/portfolio');
  // Returns a function, so nothing is pressed until walkInTwoRounds calls it. The row is matched
  // by the start of its name, which may go on with further text.
  const open = (row: string) => async () => {
    await findControl(page, 'Transfer').click();
    const sheet = page.getByRole('dialog', { name: 'Move money' });
    await sheet.getByRole('button', { name: new RegExp(`^${row}`) }).click();
    await expect(sheet).toBeHidden();
  };
  await walkInTwoRounds(page, {
    deposit: open('Deposit'),
    withdraw: open('Withdraw'),
    transfer: open('Between your accounts'),
  });
});

type Action = (page: Page, backend: Backend) => Promise<unknown>;
type Step = string | RegExp | Action;

/**
 * Screens left underneath may hold the same button, so only visible ones count and the last is
 * taken. exact matters for the keys of a number pad: "1" must not match "$100".
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

async function take(steps: readonly Step[], page: Page, backend: Backend) {
  // Each step expects the screen that the one before it led to, so they can't run side by side.
  // atFirst passes its own steps back through here, so they may be of any kind too.
  for (const step of steps) {
    if (typeof step === 'function') await step(page, backend);
    else await press(page, step);
  }
}

/** What the app asks or explains only once. */
function atFirst(...steps: Step[]): Action {
  let areDue = true;
  return async (page, backend) => {
    if (areDue) await take(steps, page, backend);
    areDue = false;
  };
}

/**
 * Gives back an action, so it can stand among the steps. It also keeps two like presses apart: "a
 * withdrawal" presses /^Ethereum/ for the asset, waits for "Choose a network", and only then
 * presses /^Ethereum/ for the network.
 */
const see = (text: string | RegExp) => (page: Page) =>
  hurry(page, () => expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible());
const submit = (page: Page) => page.getByTestId('SubmitOrder').click();
const pickToReceive = (page: Page) => page.getByTestId('ConvertAsset-receive').click();
/**
 * The rows share one test id, so the text picks out Solana's.
 */
const openEarnRow = (page: Page) =>
  page.getByTestId('EarnListItem-allocate').filter({ hasText: 'Solana' }).click();

const byId = (id: string) => (page: Page) =>
  page.getByTestId(id).filter({ visible: true }).last().click();
const type = (keys: string) => async (page: Page) => {
  // Typed keys go to whatever has the focus, with no element to wait for, so the page has to be
  // ready before the first one.
  await takesPresses(page);
  await page.keyboard.type(keys);
};
/** What opens beside the app, where the customer confirms. */
const confirmOutside = (opener: string | RegExp, answer: string) => async (page: Page) => {
  // The wait starts before the press, as a window that opens at once would otherwise be missed.
  const [popup] = await Promise.all([page.waitForEvent('popup'), press(page, opener)]);
  await popup.getByRole('button', { name: answer }).click();
};
async function enterWalletCode(page: Page) {
  const entry = page.getByTestId('WalletCodeEntry');
  // The code is typed at no particular element, so the entry must be there first. That it goes
  // away again shows that the code was taken.
  await expect(entry).toBeVisible();
  await page.keyboard.type('123456');
  await expect(entry).toBeHidden();
}

/**
 * Without a path the flow starts at /portfolio, and without an offer "Not now" is turned down. An
 * empty offer sets up no handler at all.
 */
interface Flow {
  path?: string;
  situations?: Situations[string];
  /** The button that turns down what comes between two orders, such as a request to rate the app. */
  offer?: string;
  /**
   * Amounts are spelt key by key: "0", ".", "1" enters 0.1. Patterns with (?!.*Do it again) avoid
   * a button that offers to repeat an order, which the second round could otherwise press.
   */
  steps: readonly Step[];
}

/** By the names of the buttons, up to the end that the customer closes. */
const MONEY: Record<string, Flow> = {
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
      'Withdraw',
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
      'Between your accounts',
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
      see(/SOL to Earn/),
      'Done',
    ],
  },
  'a deposit': {
    steps: [
      'Transfer',
      /^Deposit/,
      /^XRP/,
      atFirst('I understand'),
      see('Destination tag'),
      (_page, backend) =>
        backend.control('sendDeposit', { email: 'demo@vorlan.test', asset: 'XRP', amount: '250' }),
      see('250 XRP is on its way'),
      (_page, backend) => backend.advanceClock(30_000),
      see('250 XRP is in your portfolio.'),
      'View receipt',
      see('Reference ID'),
    ],
  },
  'a loan': {
    path: '/loans',
    steps: [
      /^Borrow/,
      (page) => page.getByRole('slider', { name: 'Amount to borrow' }).press('ArrowUp'),
      'Continue',
      (page) => page.getByRole('checkbox').click(),
      /^Borrow \$/,
      see(/is in your balance|loan went through/),
      /^See your loans/,
    ],
  },
  'an on-chain trade': {
    path: '/#/token/token-lumo',
    offer: '',
    steps: [
      'Buy',
      atFirst('Continue'),
      see('You can buy for up to'),
      type('50'),
      'Review order',
      atFirst(enterWalletCode),
      byId('SubmitDexOrder'),
      see(/Your order to buy .*50.00 of Lumo/),
      'Done',
    ],
  },
  'a purchase of a bundle': {
    path: '/#/bundle/TOP10',
    steps: [
      'Buy',
      atFirst('Next', 'Continue'),
      see('Review order'),
      type('100'),
      'Review order',
      submit,
      see(/You bought \$100.00 of Top 10/),
      'Done',
    ],
  },
  'a trade of a challenge': {
    path: '/props',
    steps: [
      // It stays open.
      atFirst(byId('PropMarket-SOL/USD')),
      (page) => page.getByTestId('PropMarketActions').getByText('Buy', { exact: true }).click(),
      (page) => page.getByTestId('PropBuyPanel').getByText('10%', { exact: true }).click(),
      byId('ConfirmPropBuy'),
      see(/You bought [\d.]+\sSOL/),
    ],
  },
  'a membership that is cancelled and kept': {
    path: '/membership',
    steps: [
      atFirst('Join Vorlan+', see('Yearly'), confirmOutside('Join Vorlan+', 'Subscribe')),
      'Cancel membership',
      confirmOutside('Cancel anyway', 'Cancel subscription'),
      (page) => page.getByRole('dialog', { name: 'Your opinion of Vorlan+' }).press('Escape'),
      confirmOutside('Keep membership', 'Keep subscription'),
      see('Cancel membership'),
    ],
  },
  'money for the card': {
    path: '/card',
    situations: ['cardHolder'],
    steps: ['Deposit'],
  },
};

for (const [name, flow] of Object.entries(MONEY)) {
  const { path = '/portfolio', situations, offer = 'Not now', steps } = flow;
  test(`${name} is made twice in one session`, async ({ page, backend }) => {
    await backend.answerSparsely();
    // Tied to the address that openAs signs in with, and set before the app asks for anything.
    if (situations) await backend.situations({ 'demo@vorlan.test': situations });
    await openAs(page, 'demo', path);
    if (offer) {
      const answer = page.getByRole('button', { name: offer });
      // Playwright runs this whenever the offer is in the way of a step, so the steps needn't
      // mention it. It may come in either round, or not at all.
      await page.addLocatorHandler(answer.first(), () => answer.first().click());
    }
    // take starts from the first step in each round, but the steps themselves are shared, and with
    // them what atFirst remembers.
    await walkInTwoRounds(page, { [name]: () => take(steps, page, backend) });
  });
}
