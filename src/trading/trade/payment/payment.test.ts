/*
 * Checks the rules that decide what may pay for an order, which currency a sale brings, what is
 * sent to charge a method, and how a wallet gets selected. Most cases are tables of plain objects
 * passed to pure functions. The wallet cases instead spy on the shared `walletPayService` and
 * drive a mocked app state, and the spies are undone after each test.
 */
import type { AccountBalance, PaymentMethod, PaymentMethods, PtlAssets } from '@frontend/cts-core';
import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import { AssetMap } from '@frontend/trading-utils';
import { BehaviorSubject, Subscription } from 'rxjs';
import { chooseCashCurrency } from './cashCurrency';
import { currencyOf, toUsedMethod } from './methods';
import { chooseWallet } from './PaymentMethodPanel/chooseWallet';
import { getPaymentData } from './paymentData';
import {
  chooseDefaultMethod,
  isBalanceListed,
  isMethodDisabled,
  toAllowedMethod,
} from './paymentRules';
import { WalletPayService, walletPayService } from './WalletPayService';
import { createLocalWallet } from './wallet/localWallet.standIn';

/**
 * Jest lifts `jest.mock` above this line and lets its factory name outer variables only if they
 * begin with "mock". The getter puts off reading the subject until it is used, when it has been
 * created.
 */
const mockAppState$ = new BehaviorSubject('active');
jest.mock('../../../base/platform/appState', () => ({
  get appState$() {
    return mockAppState$;
  },
}));
jest.mock('@frontend/design-system-ui-kit-mobile', () => ({ showAlert: jest.fn() }));

afterEach(() => jest.restoreAllMocks());

/**
 * The amount fills both the balance and its display value. `as const` keeps `type` a literal,
 * which the union of payment methods needs to tell its members apart.
 */
const balance = (code: string, category: string, amount = '10', status = 'tradable') =>
  ({
    type: 'balance',
    code,
    name: code,
    category,
    assetClass: 'currency',
    status,
    balance: amount,
    balanceAsDisplay: amount,
    displayAssetCode: 'USD',
  }) as const;
const USD = balance('USD', 'fiat');
const USDC = balance('USDC', 'stable_coin');
const CARD = { type: 'creditCard', account_id: 'card', asset: 'USD' } as const;
const BANK = { type: 'achPlaid', account_id: 'bank', item_id: 'item', asset: 'USD' } as const;
const WALLET = { type: 'google', asset: 'USD', google_pay_mid: 'merchant' } as const;

// USDC is listed for BTC but not for USDC itself, since it can't buy itself. The LUMO row is
// listed although its category is crypto, because `allowedAssets` names it. USDG needs the
// auto-convert rule, and even then can't buy USDG.
test.each([
  [USD, { buying: 'USDC' }, true],
  [USDC, { buying: 'USDC' }, false],
  [USDC, { buying: 'BTC' }, true],
  [balance('BTC', 'crypto'), {}, false],
  [balance('USDC', 'crypto'), { buying: 'LUMO', allowedAssets: ['USDC'] }, true],
  [balance('USDG', 'crypto'), { buying: 'ETH', isAutoConvertInTradeEnabled: true }, true],
  [balance('USDG', 'crypto'), { buying: 'USDG', isAutoConvertInTradeEnabled: true }, false],
])('the balance %# is listed or not', (method, rules, isListed) => {
  expect(isBalanceListed(method, rules)).toBe(isListed);
});

const isBarredFrom = (code: string) => code === 'ADA';

// The ADA rows show that a bar counts for the bought asset and for a part of a bundle alike; the
// last row has the same bar but buys BTC, so it passes.
test.each<[PaymentMethod, object, boolean]>([
  [USD, { disableStableCoins: true }, false],
  [USDC, { disableStableCoins: true }, true],
  [balance('EUR', 'fiat', '1', 'disabled'), {}, true],
  [USD, { disabledAssets: ['USD'] }, true],
  [BANK, { allowedTypes: ['balance'] }, true],
  [CARD, { allowedAssets: ['EUR'] }, true],
  [{ ...CARD, expired: true }, {}, true],
  [{ ...USD, isBarredFrom }, { buying: 'ADA' }, true],
  [{ ...CARD, isBarredFrom }, { parts: ['BTC', 'ADA'] }, true],
  [{ ...USD, isBarredFrom }, { buying: 'BTC' }, false],
])('the method %# is disabled or not', (method, rules, isDisabled) => {
  expect(isMethodDisabled(method, rules)).toBe(isDisabled);
});

// The euro form is tried first, and wins where no rule is against it. Buying ADA bars it, while
// the dollar form in `inOthers` has no bar and is taken. With only GBP allowed neither form
// passes, so the card comes back unchanged, in EUR.
test.each([
  [{}, 'EUR'],
  [{ allowedAssets: ['USD'] }, 'USD'],
  [{ buying: 'ADA' }, 'USD'],
  [{ allowedAssets: ['GBP'] }, 'EUR'],
])('under the rules %j, a card for euros and dollars pays in %s', (rules, currency) => {
  const card = { ...CARD, asset: 'EUR', isBarredFrom, inOthers: [CARD] } as PaymentMethod;
  expect(currencyOf(toAllowedMethod(card, rules))).toBe(currency);
});

/**
 * PLN is left out on purpose of the cases below: a currency that isn't listed has no market.
 */
const PTL_ASSETS = {
  ...Object.fromEntries(
    ['BTC', 'EUR', 'GBP', 'USD'].map((name) => [name, { name, status: 'tradable' }]),
  ),
  ADA: { name: 'ADA', status: 'tradable', disabled_against: ['GBP'] },
} as PtlAssets;

// In the second row GBP is the display currency and the largest holding, but ADA is disabled
// against it, so EUR follows. In the third, BTC is worth 99 but isn't fiat and PLN has no market,
// so EUR at 3 beats USD at 2. In the last, USD is what is sold and can't be its own proceeds,
// which leaves EUR.
test.each([
  ['GBP', 'BTC', {}, ['USD'], 'GBP'],
  ['GBP', 'ADA', { EUR: '3', GBP: '9' }, ['USD'], 'EUR'],
  ['PLN', 'BTC', { BTC: '99', EUR: '3', PLN: '9', USD: '2' }, ['USD'], 'EUR'],
  ['PLN', 'BTC', {}, ['USD'], 'USD'],
  ['PLN', 'BTC', {}, ['PLN', 'EUR'], 'EUR'],
  ['PLN', 'USD', { USD: '2' }, ['USD'], 'EUR'],
])(
  'who sees values in %s and sells %s, holding %j, where people have %j, gets %s',
  (displayCurrency, sold, held, localCurrencies, cash) => {
    const toEntry = ([asset, amount_in_display]: [string, string]) =>
      [{ asset, asset_class: 'currency' }, { amount_in_display } as AccountBalance] as const;
    const balances = new AssetMap(Object.entries(held).map(toEntry));
    const facts = { displayCurrency, localCurrencies, ptlAssets: PTL_ASSETS, balances };
    expect(chooseCashCurrency([{ asset: sold, asset_class: 'currency' }], facts)).toBe(cash);
  },
);

test('the last used method pays while it can, and else money that is there', () => {
  // USDC stands before USD in the map, so the order of insertion alone would not put the display
  // currency first.
  const methods: PaymentMethods = {
    balance: new Map([USDC, balance('USD', 'fiat', '0')].map((held) => [held.code, held])),
    creditCard: new Map([['card', CARD]]),
    achPlaid: new Map([['bank', { ...BANK, status: 'needs_update' }]]),
    sepaDirectDebitAdyen: new Map(),
    fpsPlaid: new Map(),
    ivy: new Map(),
  };
  expect(toUsedMethod(BANK)).toEqual({ type: 'achPlaid', id: 'bank', bankId: 'item' });
  expect(chooseDefaultMethod(methods, {}, toUsedMethod(CARD))).toBe(CARD);
  // The bank was used last but needs an update, and the USD balance is zero, so the 10 USDC pay.
  expect(chooseDefaultMethod(methods, {}, toUsedMethod(BANK))).toBe(USDC);
  // USDC can't buy itself and USD is empty, so the card is the first method that is ready.
  expect(chooseDefaultMethod(methods, { buying: 'USDC' })).toBe(CARD);
  // Only the empty USD balance is usable here. With nothing ready, the first usable method is
  // still returned.
  expect(chooseDefaultMethod(methods, { allowedTypes: ['balance'], buying: 'USDC' })).toMatchObject(
    {
      code: 'USD',
    },
  );
});

test.each(['fpsPlaid', 'ivy'])('the bank behind %s is charged, not the balance', async (type) => {
  const charge = getPaymentData({ type, account_id: 'bank' }, '5', 'GBP', 'GB', true, undefined);
  expect(await charge).toEqual({ funding_type: type, account_id: 'bank' });
});

test('a wallet’s answer reaches the backend in its own form, without the assurance details', async () => {
  const info = { cardNetwork: 'VISA', assuranceDetails: { verified: true } };
  const paymentMethodData = { info, signedKeys: [{ keyValue: 1 }] };
  const text = JSON.stringify({ apiVersion: 2, apiVersionMinor: 0, paymentMethodData });
  const service = new WalletPayService({
    ...createLocalWallet('google'),
    // The wallet answers with JSON text, so the real service has to parse it before
    // `getPaymentData` sees it.
    authorize: async () => text,
  });
  const authorize = jest.spyOn(walletPayService, 'authorize');
  const pay = () => getPaymentData(WALLET, '5', 'USD', undefined, true, 'merchant');

  // `getPaymentData` calls the shared service, so that one is redirected to the service built
  // above.
  authorize.mockImplementationOnce((request) => service.authorize(request));
  expect(await pay()).toEqual({
    funding_type: 'googlePay',
    api_version: '2',
    api_version_minor: '0',
    payment_method_data: { info: { card_network: 'VISA' }, signed_keys: [{ keyValue: 1 }] },
  });
  // An undefined answer means that the customer closed the wallet, and it must become an error,
  // not a charge.
  authorize.mockResolvedValueOnce(undefined);
  await expect(pay()).rejects.toThrow('WalletPay authorization cancelled');
});

test('a wallet is selected only once it can pay, however often its setup is tried', async () => {
  jest
    .spyOn(walletPayService, 'openSetup')
    .mockImplementation(() => mockAppState$.next('background'));
  const canPay = jest.spyOn(walletPayService, 'canPay').mockRejectedValue(new Error('No wallet'));
  const lastAlert = () => jest.mocked(showAlert).mock.lastCall?.[0];
  const select = jest.fn();
  // Presses the alert's second button, which sends the app to the background, then brings it back.
  // The timer lets the pending promises settle before anything is checked.
  async function visitSetup() {
    lastAlert()?.buttons?.[1]?.onPress?.();
    mockAppState$.next('active');
    await new Promise((resolve) => setTimeout(resolve));
  }

  const lifetime = new Subscription();
  await chooseWallet({ method: WALLET, enableCreditCard: false, select, lifetime });
  expect(lastAlert()?.body).toBe('Add a debit card to Google Pay to pay with it.');
  await visitSetup();
  expect(lastAlert()?.body).toBe('We found no card in Google Pay that we accept.');
  expect(select).not.toHaveBeenCalled();
  canPay.mockResolvedValue(true);
  await visitSetup();
  expect(select).toHaveBeenCalledTimes(1);
  // `lifetime` is still open, so the app state must have been let go by the selection itself.
  expect(mockAppState$.observed).toBe(false);
});
