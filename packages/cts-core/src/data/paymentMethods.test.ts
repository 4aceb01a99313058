/** @jest-environment node */
import type { AccountBalance } from './getPortfolioDetail';
import { toPaymentMethods } from './paymentMethods';

/**
 * Shared by several currencies in the tests below: accounts with one `account_id` are folded into
 * a single method.
 */
const CARD = { account_id: 'card' };

const hold = (assetClass: string, worth: string) =>
  ({
    asset: 'LINK',
    class: assetClass,
    amount: worth,
    amount_in_display: worth,
  }) as AccountBalance;

test('money knows what it may not buy, whichever of the two the backend names', () => {
  const { balance, creditCard } = toPaymentMethods({
    displayAsset: 'USD',
    balances: [],
    ptlAssets: {
      USD: { name: 'USD', status: 'tradable', decimals: 2, disabled_against: ['ADA'] },
      ADA: { name: 'ADA', status: 'tradable', decimals: 8 },
      TRX: { name: 'TRX', status: 'tradable', decimals: 8, disabled_against: ['USD'] },
      BTC: { name: 'BTC', status: 'tradable', decimals: 8 },
    },
    catalog: [],
    methods: { creditCard: { method: 'creditCard', assets: [{ asset: 'USD', accounts: [CARD] }] } },
  });
  // USD names ADA itself, while TRX names USD, so both directions are covered. BTC names nobody,
  // and NEW isn't listed at all, which bars nothing.
  for (const method of [balance.get('USD'), creditCard.get('card')])
    expect(['ADA', 'TRX', 'BTC', 'NEW'].filter((code) => method?.isBarredFrom?.(code))).toEqual([
      'ADA',
      'TRX',
    ]);
});

test('a card that can pay in several currencies pays in the customer’s own, and keeps its place', () => {
  // Each currency offers the shared card and one account of its own, named after the currency.
  const assets = ['EUR', 'USD', 'GBP'].map((asset) => ({
    asset,
    accounts: [CARD, { ...CARD, account_id: asset }],
  }));
  const cardsFor = (displayAsset: string) =>
    toPaymentMethods({
      displayAsset,
      balances: [],
      ptlAssets: {},
      catalog: [],
      methods: { creditCard: { method: 'creditCard', assets } },
    }).creditCard;
  for (const own of ['EUR', 'USD', 'GBP']) {
    const card = cardsFor(own).get('card');
    const currencies = [card, ...(card?.inOthers ?? [])].map((one) => one?.asset);
    // With "USD" as the customer's own, the USD offer is the method itself and those in EUR and
    // GBP go to `inOthers`.
    expect(currencies[0]).toBe(own);
    expect(currencies.toSorted()).toEqual(['EUR', 'GBP', 'USD']);
    // The order is that in which the ids first appear among the offers, whichever currency is the
    // customer's own.
    expect([...cardsFor(own).keys()]).toEqual(['card', 'EUR', 'USD', 'GBP']);
  }
});

test('an account for SEPA pays in euros, which nobody needs to say', () => {
  // With neither `asset` nor `assets` on the method, the currency comes from its type, and the
  // accounts from the method itself.
  const { sepaDirectDebitAdyen } = toPaymentMethods({
    displayAsset: 'EUR',
    balances: [],
    ptlAssets: {},
    catalog: [],
    methods: { sepaDirectDebitAdyen: { method: 'sepaDirectDebitAdyen', accounts: [CARD] } },
  });
  expect(sepaDirectDebitAdyen.get('card')?.asset).toBe('EUR');
});

test.each([
  ['more', '9'],
  ['fewer', '2'],
])('by its code, a balance is that of the coin, also with %s of a share', (_more, shares) => {
  // Balances are sorted by worth, so the share comes before the coin with 9 and after it with 2.
  // Neither order may decide which of them gets the code.
  const { balance } = toPaymentMethods({
    displayAsset: 'USD',
    balances: [hold('currency', '5'), hold('equity', shares)],
    ptlAssets: {},
    catalog: [],
    methods: {},
  });
  // USD isn't held, but the display currency is listed with a zero balance.
  expect([...balance.keys()].sort()).toEqual(['LINK', 'USD']);
  expect(balance.get('LINK')).toMatchObject({ assetClass: 'currency', balance: '5' });
});

test('each holding is looked up among the listed assets, not compared with them', () => {
  // Counts each read of a listed asset's fields. Comparing 300 holdings with 1000 assets would
  // take 300,000 reads or more, far above the bound at the end.
  let looks = 0;
  const listed = Array.from({ length: 1000 }, (_unused, index) => ({
    get name() {
      looks += 1;
      return `A${index}`;
    },
    get asset() {
      looks += 1;
      return `A${index}`;
    },
    get disabled_against() {
      looks += 1;
      return [];
    },
    status: 'tradable',
    decimals: 8,
  }));
  const { balance } = toPaymentMethods({
    displayAsset: 'USD',
    balances: listed.slice(0, 300).map(({ asset }) => ({ ...hold('currency', '1'), asset })),
    ptlAssets: Object.fromEntries(listed.map((entry) => [entry.name, entry])),
    catalog: listed,
    methods: {},
  });
  // Asking every method about a purchase adds its reads to `looks`, so this has to run before the
  // count is checked.
  expect([...balance.values()].filter((method) => method.isBarredFrom?.('A999'))).toEqual([]);
  // The 300 holdings and the empty USD balance.
  expect(balance.size).toBe(301);
  expect(looks).toBeLessThan(10_000);
});
