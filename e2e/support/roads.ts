/*
 * Holds the way to each action that moves money as data, and walks such a way while a backend
 * route fails. `toDeeds` turns a road's steps into controls with something to do at each, and
 * `walkWithout` waits for each control before it acts there. The same wait notices a failure, ends
 * the fault and repeats the step before, if that is still the customer's to send. The last wait is
 * for the text that tells of success.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import type { Fault } from '../../sandbox/core/faults';
import type { Backend, Situations } from '../../sandbox/testing/steer';
import { takesPresses } from '../test';
import { hurry } from './clock';
import { openAs } from './openAs';

/** A button by its name, or anything else that is pressed. */
type Place = string | RegExp | ((page: Page) => Locator);
/** What is done there in place of a press. */
interface Deed {
  /**
   * Waited for before `act` runs, even where `act` makes no use of it.
   */
  at: Place;
  act: (control: Locator, page: Page, backend: Backend) => Promise<unknown>;
}
/**
 * An amount is entered digit by digit: `...'500'` spreads into '5', '0' and '0', three buttons
 * pressed in turn.
 */
type Step = Place | Deed;

export interface Road {
  /**
   * The name before the `@` of the address. Without it, the demo customer walks the road.
   */
  customer?: string;
  /**
   * Where the app is opened; `/portfolio` if left out.
   */
  path?: string;
  situations?: Situations[string];
  steps: readonly Step[];
  /**
   * A text that shows the action has succeeded. A string may be any part of it, whatever its case.
   */
  end: string | RegExp;
}

/**
 * Returns a function of the page, so that the roads can be written down before there is one.
 */
const byId = (id: string) => (page: Page) => page.getByTestId(id);
/**
 * A string has to be the whole text of the element. Patterns are not held to that.
 */
const byText = (text: string | RegExp) => (page: Page) => page.getByText(text, { exact: true });
const tick = (page: Page) => page.getByRole('checkbox');
/**
 * Rows of a list share one test id, and the text tells them apart.
 */
const rowOf = (id: string, text: RegExp) => (page: Page) =>
  page.getByTestId(id).filter({ hasText: text });

const type = (at: Place, keys: string): Deed => ({
  at,
  // The keys go to whatever takes the keyboard, not to the control. That one only shows that the
  // screen is there.
  act: async (_control, page) => {
    await takesPresses(page);
    await page.keyboard.type(keys);
  },
});
/** What opens beside the app, where the customer answers. */
const answerOutside = (at: Place, answer: string): Deed => ({
  at,
  async act(control, page) {
    // Begun before the press and awaited after it, as a page that opens at once would otherwise be
    // missed.
    const opening = page.context().waitForEvent('page');
    await control.click();
    const other = await opening;
    await other.getByRole('button', { name: answer }).click();
  },
});

/**
 * How the trades end. Spread into the steps, since each entry is a press of its own.
 */
const ORDER = ['Review order', byId('SubmitOrder')];
/**
 * Put before a word, it refuses names that contain "Do it again". With `Buy` it becomes `^(?!.*Do
 * it again)Buy`, which finds "Buy crypto" but not "Buy Bitcoin. Do it again".
 */
const ADD = /^(?!.*Do it again)/;

/** The ways to each action that moves money, from the start of the app. */
export const ROADS: Record<string, Road> = {
  buy: {
    steps: ['Trade', new RegExp(`${ADD.source}Buy`), /^Bitcoin BTC/, '$100', ...ORDER],
    end: 'You bought Bitcoin',
  },
  sell: {
    steps: ['Trade', new RegExp(`${ADD.source}Sell`), /^(Solana|SOL)/, '50%', ...ORDER],
    end: /^You sold/,
  },
  convert: {
    steps: [
      'Trade',
      new RegExp(`${ADD.source}Convert`),
      byId('ConvertAsset-receive'),
      /^Ethereum ETH/,
      '25%',
      ...ORDER,
    ],
    end: /^You converted/,
  },
  'recurring buy': {
    steps: ['Trade', /^Recurring buy/, /^Ethereum ETH/, '3', '0', ...ORDER],
    end: /^Your recurring order is set/,
  },
  'target price': {
    steps: [
      'Trade',
      new RegExp(`${ADD.source}Buy`),
      /^Bitcoin BTC/,
      '$100',
      'Order type',
      byText('At a target price'),
      'Review order',
      ...'40000',
      ...ORDER,
    ],
    end: 'Your price target is set',
  },
  bundle: {
    path: '/#/bundle/TOP10',
    steps: ['Buy', 'Next', 'Continue', '$100', ...ORDER],
    end: /^You bought \$100.00 of Top ?10/i,
  },
  stock: { path: '/#/equity/ALDV', steps: ['Buy', '$100', ...ORDER], end: /order/i },
  'bank deposit': {
    path: '/#/deposit/USD',
    steps: [/wire/i, /^Fedwire/, 'I understand'],
    end: 'Reference',
  },
  'margin call': {
    path: '/',
    situations: ['marginCall'],
    steps: ['Deposit', 'I understand'],
    end: 'Reference',
  },
  'card deposit': {
    path: '/#/deposit/USD',
    steps: [/^Debit card/, /4242/, '4', '0', 'Review', 'Confirm deposit'],
    end: /is in your portfolio/,
  },
  'coin deposit': {
    path: '/#/deposit/BTC',
    // The home tab, where the link finds the app, has a row of that name too.
    steps: [
      (page) => page.getByTestId('FundingScreen').getByRole('button', { name: /^Bitcoin/ }),
      'I understand',
    ],
    end: /^Your addresses/,
  },
  withdrawal: {
    steps: ['Withdraw', /^(Ethereum|ETH)/, /^Ethereum/, ...'0.1', 'Review', 'Confirm withdrawal'],
    end: 'Your withdrawal is on its way',
  },
  transfer: {
    path: '/transfer',
    steps: ['2', '5', 'Review', 'Confirm transfer'],
    end: /^You moved/,
  },
  stake: {
    path: '/earn',
    steps: [
      (page) => page.getByRole('radio', { name: 'Staking and vaults' }),
      rowOf('EarnListItem-allocate', /Solana|SOL/),
      '25%',
      'Review',
      'Stake',
    ],
    end: /SOL to Earn/,
  },
  loan: {
    path: '/loans',
    steps: [/^Borrow/, byId('BorrowAmount'), ...'500', 'Continue', tick, /^Borrow \$/],
    end: /is in your balance/,
  },
  repayment: {
    customer: 'borrower',
    path: '/loans',
    steps: ['Repay', 'Review', /^Repay \$/],
    end: 'Your loan is repaid',
  },
  challenge: {
    path: '/props',
    steps: [
      byId('PropMarket-SOL/USD'),
      (page) => page.getByTestId('PropMarketActions').getByText('Buy', { exact: true }),
      (page) => page.getByTestId('PropBuyPanel').getByText('10%', { exact: true }),
      byId('ConfirmPropBuy'),
    ],
    end: /^You bought [\d.]+\sSOL/,
  },
  'small balances': {
    path: '/small-balances',
    steps: ['Review', 'Confirm conversion'],
    end: 'Your small balances are converted',
  },
  unstake: {
    path: '/earn',
    steps: [
      (page) => page.getByRole('radio', { name: 'Staking and vaults' }),
      rowOf('EarnListItem-earning', /Ethereum|ETH/),
      byId('AllocatedStrategy'),
      /^Withdraw/,
      'Max',
      'Review',
      'Unstake',
    ],
    end: /It stays locked until/,
  },
  vault: {
    path: '/#/earn/defi/USDC',
    steps: [
      (page) => page.getByTestId('VaultIntroScreen').getByRole('button').last(),
      (page) => page.getByRole('radio', { name: /^Balanced/ }),
      'Continue',
      (page) => page.getByRole('radio', { name: 'Convert' }),
      'All ETH',
      'Review',
      'Allocate',
      { at: (page: Page) => page.getByRole('textbox'), act: (field) => field.fill('123456') },
    ],
    end: /USDC to Earn/,
  },
  'on-chain trade': {
    path: '/#/token/token-lumo',
    steps: [
      'Buy',
      'Continue',
      type(byText(/^You can buy for up to/), '50'),
      'Review order',
      type(byId('WalletCodeEntry'), '123456'),
      byId('SubmitDexOrder'),
    ],
    end: /Your order to buy .*50.00 of Lumo/,
  },
  'futures order': {
    path: '/futures',
    steps: [
      (page) => page.getByTestId('FuturesContractSelect').getByText(/^(Bitcoin|BTC)$/),
      'Long',
      'Accept and continue',
      '$50',
      byId('Submit button'),
      'Open long position',
    ],
    end: /^You opened a \$500\.00 BTC position/,
  },
  membership: {
    path: '/membership',
    steps: ['Join Vorlan+', answerOutside('Join Vorlan+', 'Subscribe')],
    end: 'Welcome! Your membership begins today.',
  },
  PayPal: {
    path: '/#/deposit/USD',
    steps: [
      /^PayPal/,
      answerOutside('Connect PayPal', 'Approve'),
      ...'60',
      'Review',
      'Confirm deposit',
    ],
    end: /\$60 is in your portfolio/,
  },
  'linked bank': {
    customer: 'empty',
    path: '/#/deposit/USD',
    steps: [
      /^Linked bank/,
      'Continue with Plaid',
      'Succeed',
      ...'250',
      'Review',
      tick,
      'Confirm deposit',
    ],
    end: /\$250 is in your portfolio/,
  },
  PIX: {
    customer: 'brazilian',
    path: '/#/deposit/BRL',
    steps: [
      'I understand',
      'Continue',
      ...'500',
      'Get PIX code',
      {
        at: byText('Pay within'),
        // The customer presses nothing here: the backend pays in their place, once the notice
        // shows that there is a code to pay. The address has to be that of the road's customer.
        async act(_notice, _page, backend) {
          await backend.control('payLatamDeposit', { email: 'brazilian@vorlan.test' });
          await backend.advanceClock(3000);
        },
      },
    ],
    end: /is in your portfolio/,
  },
  iDEAL: {
    customer: 'dutch',
    path: '/#/deposit/EUR',
    steps: [/^iDEAL/, ...'45', 'Review', answerOutside('Confirm deposit', 'Approve')],
    end: /45.* is in your portfolio/,
  },
  Lightning: {
    path: '/#/deposit/BTC',
    steps: [
      /^Lightning/,
      ...'0.002',
      'Create request',
      {
        at: byText(/^Expires in/),
        // Paid from outside, as soon as the request is on the screen. This road names no customer,
        // so the address is the demo customer's.
        act: (_notice, _page, backend) =>
          backend.control('payLightningRequest', { email: 'demo@vorlan.test' }),
      },
    ],
    end: '0.002 BTC is in your portfolio.',
  },
  'cash withdrawal': {
    steps: [
      'Transfer',
      /^Withdraw(?! cash)/,
      /^US Dollar/i,
      /^ACH/,
      ...'25',
      'Review',
      'Confirm withdrawal',
    ],
    end: 'Your withdrawal is on its way',
  },
  card: { path: '/#/card', steps: ['Get virtual card'], end: 'Your card is ready' },
};

/**
 * Leaves out disabled and hidden controls, so waiting for one to be visible also waits until it
 * can be pressed. A string must be the whole name: 'Buy' does not find "Buy Bitcoin". Of several
 * matches the last counts, which is the one in the topmost sheet.
 */
const locate = (page: Page, step: Place) =>
  (typeof step === 'function' ? step(page) : page.getByRole('button', { name: step, exact: true }))
    .and(page.locator(':not([aria-disabled="true"])'))
    .filter({ visible: true })
    .last();

/** Where the customer acts at each step, and what they do there. */
export const toDeeds = (page: Page, backend: Backend, { steps }: Road) =>
  steps.map((step) => {
    // A pattern is an object as well, so its type alone does not tell it from a deed; the `at`
    // does. Strings are sorted out first, because `in` throws on them.
    const { at, act }: Deed =
      typeof step === 'object' && 'at' in step
        ? step
        : { at: step, act: (control) => control.click() };
    // Nothing is looked up yet. All controls of a road can be made at the start, though most of
    // their screens do not exist by then.
    const control = locate(page, at);
    return { control, take: async () => void (await act(control, page, backend)) };
  });

/**
 * How long the next control may still take after a first sign of news that is not a failure text.
 */
const PATIENCE_MS = 3000;
/** The status of an order is read for half of it, and `hurry` leaves the date alone. */
const OUTCOME_KNOWN_MS = 60_000;

/**
 * Walks a road while one route fails. It gets to its end, or stops where the screen says so and
 * offers to try again. From there the route answers, nobody presses that, and it has to go on. Only
 * what the customer has sent is theirs to send again, or to look up, as the screen tells them.
 */
export async function walkWithout(page: Page, backend: Backend, road: Road, fault?: Fault) {
  const { customer = 'demo', path = '/portfolio', situations, end } = road;
  // Comes before the app is opened, as does the fault, so that the first requests meet both.
  if (situations) await backend.situations({ [`${customer}@vorlan.test`]: situations });
  // A status of the fault's own wins over the 503, because it is spread later. With no fault
  // given, the road is walked with every route answering.
  if (fault) await backend.fault({ status: 503, ...fault });
  await openAs(page, customer, path);
  // Takes "Please try again." and "Try again in a moment.", but only at the end of a text.
  const failure = page.getByText(/try again( in a moment)?\.$/i).filter({ visible: true });
  // Any sign that the screen offers another try. The lookbehind lets "Try again" through and keeps
  // out "Do it again", which repeats an earlier order and is no sign of failure.
  const retry = page
    .getByRole('button', { name: /(?<!Do it )again$/ })
    .or(page.getByText(/couldn’t load/))
    .filter({ visible: true })
    .or(failure);
  const unknown = page.getByTestId('UnknownOutcome');
  /** Whoever walks a road has what it takes. */
  const denial = page.getByText(/^(You (have|hold)|There is) nothing/).filter({ visible: true });
  // Before the first step nothing has been sent, so there is nothing to repeat.
  let sendAgain = async () => {};

  // Gets to a goal, past a failure if need be, and then acts there. `act` is a step's press or, at
  // the end of the road, the check of the outcome.
  async function reach(goal: Locator, act: () => Promise<unknown>) {
    const hasFailed = await hurry(page, async () => {
      // Several of these may show at once, and `first()` keeps the expectation from failing over
      // that.
      const news = goal.or(retry).or(denial);
      await expect(news.first()).toBeVisible({ timeout: OUTCOME_KNOWN_MS });
      // Being told that there is nothing to use means the road is set up wrongly, so the walk ends
      // here and does not wait for its time to run out.
      expect(await denial.first().isVisible()).toBe(false);
      // Some is told for a moment only.
      if (await failure.first().isVisible()) return true;
      // A section that has failed beside the road says nothing of it.
      await goal
        .waitFor({ timeout: PATIENCE_MS })
        .catch(() => expect(goal.or(retry).first()).toBeVisible());
      // No failure text was seen. Either the goal is there, or the screen only offers another try,
      // in which case nothing is sent again below.
      return false;
    });
    // If the goal has come in spite of a failure, the fault stays on for the steps that follow.
    if (!(await goal.isVisible())) {
      // Has to come before anything is repeated, or the second try would fail like the first.
      await backend.endFaults();
      // Repeats the customer's own last press. The button that offers another try is never pressed
      // for a failed load, which the screen must get over by itself.
      if (hasFailed) await hurry(page, sendAgain);
      else if (await unknown.isVisible()) await unknown.getByRole('button').last().click();
    }
    // The press waits for its control, so a screen that recovers on its own gets its time here,
    // with its back-offs hurried along.
    await hurry(page, act);
  }
  for (const { control, take } of toDeeds(page, backend, road)) {
    // While this waits, `sendAgain` still belongs to the step before. On the way to `SubmitOrder`,
    // for instance, a failure makes it press 'Review order' once more; only afterwards does it
    // come to mean `SubmitOrder`.
    await reach(control, take);
    // What isn't there any more has been sent, and something else has failed.
    sendAgain = async () => void ((await control.isVisible()) && (await take()));
  }
  // The first match is enough, since the same words may stand in more than one place.
  const outcome = page.getByText(end).filter({ visible: true }).first();
  // The end is a goal like the others, so a failed last press is repeated as well, provided that
  // its control is still on the screen.
  await reach(outcome, () => expect(outcome).toBeVisible());
}
