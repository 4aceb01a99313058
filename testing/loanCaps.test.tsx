/*
 * Puts one table of forms through three tests of the notice that a balance secures loans. `walk`
 * sets the customer's situations, opens a form and takes its steps; the tests then look for `WHY`
 * or for the form's own sign that it is ready. The first test has a margin call, the second gets
 * no portfolio summary, and the third has a large loan beside large holdings. They share one
 * sandbox backend, which is reset before each test.
 */
import { setE2eExperimentOverrides, setLocalExperiments } from '@frontend/statsig';
import { createBorvikV1Loan } from '@frontend/zweb-internal-handlers';
import type { Situations } from '../sandbox/testing/steer';
import { hasDexWallet } from '../src/markets/balances';
import { draftPosition, openFunding, openOffering } from './money/roads';
import { at, type Steps, shownText, shows, take } from './money/steps';
import { runSandbox } from './runSandbox';

const backend = runSandbox();
const customer = 'demo@vorlan.test';

interface Form {
  open: (customer: string) => unknown;
  steps?: Steps;
  /** By this, the form is ready. */
  isReady: RegExp;
}

/**
 * `more` is spread last, so a form can add to these parameters or replace them; without it, this
 * is a plain purchase for 50 USD.
 */
const buy = (contextualAsset: string, assetClass: string, more = {}) =>
  at('Trade', {
    tradeType: 'buy',
    contextualAsset,
    assetClass,
    amount: { asset: 'USD', asset_class: 'currency', amount: '50' },
    ...more,
  });

/** All forms by which money can leave the balance, or turn into what secures no loan. */
const FORMS: Record<string, Form> = {
  'a purchase': { open: buy('DOGE', 'currency'), isReady: /DOGE/ },
  'a conversion': {
    open: at('Trade', {
      tradeType: 'convert',
      spendAsset: 'BTC',
      receiveAsset: 'DOGE',
      amount: { asset: 'BTC', asset_class: 'currency', amount: '0.01' },
    }),
    isReady: /≈|DOGE/,
  },
  'an order that runs later': {
    open: buy('DOGE', 'currency', { preselectCustomOrder: true }),
    isReady: /DOGE/,
  },
  'a share': { open: buy('ALDV', 'equity'), isReady: /ALDV/ },
  'a bundle': { open: buy('MAKERS', 'bundle'), isReady: /MAKERS.*What’s in it/ },
  'a regular buy of a bundle': {
    open: buy('MAKERS', 'bundle', { preselectRecurringOrderInterval: 'week' }),
    isReady: /MAKERS.*What’s in it/,
  },
  'a pre-order': {
    open: openOffering(false),
    steps: ['Pre-order shares', '5', '0'],
    isReady: /About .* share/,
  },
  'a token': {
    open: at('DexTrade', {
      screen: 'DexTradeDefine',
      params: { tradeType: 'buy', tokenId: 'token-quill' },
    } as never),
    steps: ['5', '0'],
    isReady: /About/,
  },
  'a futures order': {
    open: draftPosition,
    steps: ['SelectedPaymentMethod', 'FuturesPaymentMethod-USD', '5', '0'],
    isReady: /Position/,
  },
  'a prop challenge': { open: at('PropsPlansSheet'), isReady: /Pay \$/ },
  'a transfer': { open: at('WalletTransfer'), isReady: /available/ },
  'a withdrawal': { open: openFunding('withdraw', 'ETH', 'Ether (Hex)'), isReady: /available/ },
};

const WHY = /secures your loans/;

beforeEach(async () => {
  await backend.reset();
  await backend.control('stockMarket', { state: 'open' });
  setLocalExperiments({ consumer_props: true });
  setE2eExperimentOverrides({ borrow_launch_de_nl_v1: 'A' });
  hasDexWallet.set(true);
});

/**
 * The situations are set before the form opens, so that its first requests already meet them. Left
 * out, they are an empty list.
 */
async function walk({ open, steps }: Form, situations: Situations[string] = []) {
  await backend.situations({ [customer]: situations });
  await open(customer);
  await take(steps, backend);
}

test.each(Object.entries(FORMS))('%s says what the loans need', async (_title, form) => {
  await walk(form, ['marginCall']);
  await shows(WHY);
});

// `isReady` has to show although the summary is dropped, so a form that holds back until it knows
// of loans fails here.
test.each(Object.entries(FORMS))('%s waits for no word on loans', async (_title, form) => {
  await backend.fault({ route: 'GET /portfolio/summary', drop: true });
  await walk(form);
  await shows(form.isReady);
});

test.each(Object.entries(FORMS))(
  '%s says nothing of the largest loan beside a fortune',
  async (_title, form) => {
    await backend.control('giveHoldings', {
      email: customer,
      holdings: [{ asset: 'BTC', amount: '20' }],
    });
    // The request for the loan names no customer, so a screen is opened as this one first.
    await at('Documents')(customer);
    const payload = { asset: 'USDG', amount: '100000', term_in_days: 30 };
    await createBorvikV1Loan({ query: { request_id: 'largest' }, payload });
    await walk(form);
    await shows(form.isReady);
    // `shows` can wait for a text, but not for its absence. The half second gives a late notice
    // time to appear before the text is read.
    await new Promise((resolve) => setTimeout(resolve, 500));
    expect(shownText()).not.toMatch(WHY);
  },
);
