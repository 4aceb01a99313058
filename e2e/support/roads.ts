import { expect, type Locator, type Page } from '@playwright/test';
import type { Backend, Situations } from '../../sandbox/testing/steer';
import { hurry } from './clock';
import { openAs } from './openAs';

/** A button by its name, or anything else that is pressed. */
type Step = string | RegExp | ((page: Page) => Locator);

export interface Road {
  customer?: string;
  path?: string;
  situations?: Situations[string];
  steps: readonly Step[];
  end: string | RegExp;
}

const byId = (id: string) => (page: Page) => page.getByTestId(id);
const byText = (text: string | RegExp) => (page: Page) => page.getByText(text, { exact: true });
const tick = (page: Page) => page.getByRole('checkbox');
const rowOf = (id: string, text: RegExp) => (page: Page) =>
  page.getByTestId(id).filter({ hasText: text });

const ORDER = ['Review order', byId('SubmitOrder')];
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
    end: /^You bought \$100.00 of Top 10/,
  },
  stock: { path: '/#/equity/ALDV', steps: ['Buy', '$100', ...ORDER], end: /order/i },
  'bank deposit': {
    path: '/#/deposit/USD',
    steps: [/wire/i, /^Fedwire/, 'I understand'],
    end: 'Reference',
  },
  'card deposit': {
    path: '/#/deposit/USD',
    steps: [/^Debit card/, /4242/, '4', '0', 'Review', 'Confirm deposit'],
    end: /is in your portfolio/,
  },
  'coin deposit': {
    path: '/#/deposit/XRP',
    steps: ['Continue', 'I understand'],
    end: 'Destination tag',
  },
  withdrawal: {
    steps: [
      'Transfer',
      /^Withdraw/,
      /^(Ethereum|ETH)/,
      /^Ethereum/,
      ...'0.1',
      'Review',
      'Confirm withdrawal',
    ],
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
    end: /SOL to earn/,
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
  card: { path: '/#/card', steps: ['Get virtual card'], end: 'Your card is ready' },
};

const locate = (page: Page, step: Step) =>
  (typeof step === 'function'
    ? step(page)
    : page.getByRole('button', { name: step, exact: true, disabled: false })
  )
    .filter({ visible: true })
    .last();

/**
 * Walks a road while one route fails. It gets to its end, or stops where the screen says so and
 * offers to try again. From there the route answers, nobody presses that, and it has to go on.
 */
export async function walkWithout(page: Page, backend: Backend, road: Road, route?: string) {
  const { customer = 'demo', path = '/portfolio', situations, steps, end } = road;
  if (situations) await backend.situations({ [`${customer}@vorlan.test`]: situations });
  if (route) await backend.fault({ route, status: 503 });
  await openAs(page, customer, path);
  const retry = page.getByRole('button', { name: /again$/ }).filter({ visible: true });

  async function reach(goal: Locator, act: () => Promise<unknown>) {
    await hurry(page, () => expect(goal.or(retry).first()).toBeVisible());
    if (!(await goal.isVisible())) await backend.endFaults();
    await hurry(page, act);
  }
  for (const step of steps) {
    const control = locate(page, step);
    await reach(control, () => control.click());
  }
  const outcome = page.getByText(end).filter({ visible: true }).first();
  await reach(outcome, () => expect(outcome).toBeVisible());
}
