/*
 * Tests how a raw method record, with settings and flags, becomes the method that a customer sees,
 * and how such methods are arranged in lists. Most cases build a method through the shared
 * fixtures and compare finished texts, so wording, number format and order are checked together.
 * The tables give one record or name for each case with its outcome. Network details are
 * remembered between calls, which one test relies on.
 */
import type { AccountSettings } from '@frontend/zweb-internal-handlers';
import { METHOD_NAMES, METHOD_TABLE } from '../constants';
import { buildMethod, methodRecord, services, tryBuildMethod } from '../testing/fixtures';
import type { FundingMethodV0, FundingSDKGroupedListItems } from '../types';
import { getFundingSDKGroupedListItemsForManualTransferMethods } from './groupedListItems';
import { getSDKGroupedListItemsByMode } from './groupedListItemsByMode';
import { fundingSDKListItemHelpers } from './listItemHelpers';
import { getMethodCategory, resolveSortWeight } from './methodClassification';
import { getConfirmationTime, getMethodNetworkName, getNetworkInfo } from './networkInfo';
import { parseFundingMethodName } from './parseFundingMethodName';

/**
 * Fixture options for a customer whose settings name this country, or none.
 */
const livingIn = (country?: string) => ({ readSettings: { country } as AccountSettings });

test.each(Object.entries(METHOD_TABLE))(
  '%s runs its methods, and has their texts',
  (flowKey, { mode, names }) => {
    // The kind of asset is read from the flow's key, since the row's names do not tell it.
    const isCrypto = /Crypto|Lightning/.test(flowKey);
    for (const name of names) {
      const method = buildMethod({ name, asset: isCrypto ? 'BTC' : 'USD' }, { mode });
      expect(method.flowKey).toBe(flowKey);
      // A text key left untranslated would show up in the serialized texts.
      expect(JSON.stringify(method.texts)).not.toContain('Common.');
      // Crypto flows are excused from having a processing time.
      expect(isCrypto || method.texts.processingTime).toBeTruthy();
    }
  },
);

// Only a plain count of minutes is recast: 150 minutes are 2 hours and 30 minutes. Words,
// fractions of hours and 'About' are passed on untouched.
test.each([
  ['150 minutes', '2 Stunden 30 Minuten'],
  ['Near-instant', 'Near-instant'],
  ['2.5 hours', '2.5 hours'],
  ['About 30 minutes', 'About 30 minutes'],
])('a network that takes %s says so in the customer’s language', (confirmation_time, told) => {
  const deposit_network_info = { confirmation_time } as never;
  const german = { sdkConfig: { ...services.sdkConfig, locale: 'de-DE' } };
  const method = buildMethod({ name: 'Bitcoin', asset: 'BTC', deposit_network_info }, german);
  expect(method.texts.processingTime).toBe(told);
});

// Three independent reasons leave no method at all: the configuration, an unknown asset and the
// withdrawal blacklist.
test('a method that is switched off, or of an unknown asset, is not offered', () => {
  // The entry under `_` reaches a method that the configuration does not name.
  const fundingMethodsConfig = { deposit: { USD: { _: { disabled: true } } } };
  expect(tryBuildMethod({}, { featureFlags: { fundingMethodsConfig } })).toBeUndefined();
  expect(tryBuildMethod({ asset: 'NONE' })).toBeUndefined();
  const featureFlags = { withdrawalBlacklist: [methodRecord().name] };
  expect(tryBuildMethod({}, { mode: 'withdraw', featureFlags })).toBeUndefined();
  // The same blacklist leaves the deposit in place.
  expect(tryBuildMethod({}, { featureFlags })).toBeDefined();
});

test('a flag tells how long a withdrawal takes, and says nothing of deposits', () => {
  const { name } = methodRecord();
  const featureFlags = { withdrawalProcessingTimes: { [name]: 'Two days, for now' } };
  const timeOf = (mode: 'deposit' | 'withdraw') =>
    tryBuildMethod({}, { mode, featureFlags })?.texts.processingTime;
  expect(timeOf('withdraw')).toBe('Two days, for now');
  expect(timeOf('deposit')).not.toBe('Two days, for now');
});

// The bank and the transfer type may stand in either order around the brackets, and of several
// brackets the last one counts: 'A (B) (SWIFT) only' keeps 'A (B)' as the name. Without brackets
// the whole text is the transfer type and there is no name.
test.each([
  ['Alder Bank (SEPA Instant)', 'Alder Bank', 'SEPA Instant', 'domestic'],
  ['ACH (Dart Bank)', 'Dart Bank', 'ACH', 'domestic'],
  ['A (B) (SWIFT) only', 'A (B)', 'SWIFT', 'international'],
  ['SWIFT (domestic)', 'SWIFT', 'domestic', 'domestic'],
  ['signet (International)', 'Signature Bank', 'SIGNET', 'international'],
  ['Plaid UK EMI (via Banking Circle)', 'Plaid UK EMI', 'FPS', 'other'],
  ['PayPal', undefined, 'PayPal', 'other'],
])('"%s" is %s by %s, %s', (method, name, transferMethod, category) => {
  expect(parseFundingMethodName(method)).toMatchObject({ name, transferMethod });
  expect(getMethodCategory({ method, isFiat: true })).toBe(category);
});

/**
 * Of the daily limit 2000 - 500 = 1500 is left, which the rows below tell as $1.5K. The longer
 * period has more left, 9000, and is not mentioned.
 */
const DAILY = {
  minimum: '10',
  rolling: [
    { max: '2000', used: '500', period_hours: 24 },
    { max: '9000', period_hours: 720 },
  ],
};

// Each case checks a whole row. A fee cap without a fee still reads as no fee. A maximum of 900 is
// below the 1500 left for the day, so it is the one told. A holiday discount of 3 makes a fee of 3
// free, but with a fee of 5 it leaves 2 to pay, and the row then shows the usual $5.
test.each<['deposit' | 'withdraw', Partial<FundingMethodV0>, string]>([
  [
    'deposit',
    { name: METHOD_NAMES.ACH, limits: DAILY, fee_max: '5' },
    'ACH | Via Dart Bank | 1–3 business days | No fee | $10 minimum',
  ],
  [
    'deposit',
    { name: METHOD_NAMES.PAYPAL, limits: DAILY, fee: '2', fee_percentage: '1.5', fee_max: '20' },
    'PayPal | From your PayPal account | Near-instant | $2 + 1.50% fee, at most $20 | Up to $1.5K a day',
  ],
  [
    'deposit',
    { name: METHOD_NAMES.PAYPAL, limits: { ...DAILY, maximum: '900' } },
    'PayPal | From your PayPal account | Near-instant | No fee | Up to $900',
  ],
  [
    'deposit',
    {
      name: 'Bank (Wire)',
      name_display: 'Wire',
      fee: '3',
      modifiers: [{ type: 'fee_holiday', discount: '3' }],
    },
    'Wire | Via Bank | First deposit free | No minimum',
  ],
  [
    'deposit',
    { name: 'Bank (Wire)', fee: '5', modifiers: [{ type: 'fee_holiday', discount: '3' }] },
    'Wire | Via Bank | $5 fee | No minimum',
  ],
  [
    'withdraw',
    { name: METHOD_NAMES.MONEYGRAM, limits: DAILY, fee: '2' },
    'Cash pickup | Collect cash at a MoneyGram location | Within an hour | Fees and taxes apply | Up to $1.5K a day',
  ],
  [
    'withdraw',
    { name: 'Bitcoin', asset: 'BTC', fee: '0.000015', limits: { minimum: '0.0004' } },
    'Bitcoin |  | 0.000015 BTC fee | 0.0004 BTC minimum',
  ],
])('the row of a %s by %j', (mode, record, expected) => {
  const { texts } = buildMethod(record, { mode });
  // The description is joined in even when empty, which is why the Bitcoin row has two separators
  // in a row.
  expect([texts.displayName, texts.description, ...texts.tagsArr].join(' | ')).toBe(expected);
});

// The tighter limit is told, compared in dollars. At a rate of 0.25 the method's 1500 left are
// worth $375, so the account's $300 binds; at 0.18 they are worth $270, so the method's own limit
// does, in its own currency. A single payment's 900 is tighter still.
test.each([
  ['the account’s', { dollarRate: 0.25, limits: DAILY }, 'Up to $300 a day'],
  ['the account’s alone', { dollarRate: 0.25 }, 'Up to $300 a day'],
  ['the method’s', { dollarRate: 0.18, limits: DAILY }, 'Up to R$1.5K a day'],
  ['a single payment’s', { dollarRate: 0.18, limits: { ...DAILY, maximum: '900' } }, 'Up to R$900'],
])(
  'of a currency held in dollars, the limit is told that applies: %s',
  (_name, terms, expected) => {
    // The default gives the row without limits the same shape as the others.
    const { dollarRate, limits } = { limits: undefined, ...terms };
    // The account's limit is an equivalent in dollars, keyed by its period of 86400 seconds, which
    // is a day.
    const record = {
      name: METHOD_NAMES.PAYAMIGO_PIX,
      asset: 'BRL',
      limits,
      funding_limits: [{ limit_type: 'equiv_amount', limits: { 86400: { remaining: '300' } } }],
    };
    expect(buildMethod(record, { dollarRate }).texts.remainingRollingTag).toBe(expected);
  },
);

// Here no dollar rate is passed, and the 1500 left are told in reais.
test('the limit of a currency held in a stablecoin is told in that currency', () => {
  const record = { name: METHOD_NAMES.PAYAMIGO_PIX, asset: 'BRL', limits: DAILY };
  const featureFlags = { enableBrlStablecoinConversion: true };
  expect(buildMethod(record, { featureFlags }).texts.remainingRollingTag).toBe(
    'Up to R$1.5K a day',
  );
});

// '!US' covers every country but that one, an unknown country included. FR has a weight of its
// own, but 0 does not count as one, so it gets 10 as well.
test.each([
  ['US', 100],
  ['DE', 10],
  ['FR', 10],
  [undefined, 10],
])('the sort weight in %s is %d', (country, weight) => {
  expect(
    resolveSortWeight(
      buildMethod({ sort_weight: { US: 100, FR: 0, '!US': 10 } }, livingIn(country)),
    ),
  ).toBe(weight);
});

// The order of the calls matters: the full record has to be read before the one that has only the
// id.
test('a record that names its network by id alone takes the one last seen', () => {
  const network = { id: 'tron', name: 'Tron' };
  getNetworkInfo(methodRecord({ deposit_network_info: network }));
  // The very same object comes back, not a copy.
  expect(getNetworkInfo(methodRecord({ network_id: 'tron' }))).toBe(network);
  // A record without any network must not pick up the remembered one.
  expect(getNetworkInfo(methodRecord())).toBeUndefined();
  // An id that has no known name is shown as it is, and no id gives no name.
  expect(
    ['polygon', 'near', undefined].map((network_id) =>
      getMethodNetworkName(methodRecord({ network_id })),
    ),
  ).toEqual(['Polygon', 'near', undefined]);
  const timed = { ...network, confirmation_time: '30' };
  expect(getConfirmationTime(methodRecord({ deposit_network_info: timed }))).toBe('30');
});

// The rules are evaluated against the method's own data, here a USD deposit.
test('takes the warnings whose rule it meets, the heaviest first', () => {
  const isAsset = (asset: string) => ({ '==': [{ var: 'asset' }, asset] });
  // Two of the six qualify. The weight '2' is text yet still sorts above 1. The entry of weight 3
  // meets its rule but has no message, so it is dropped, as is a message without a rule.
  // `constructor` is a name that plain objects inherit, so an operator lookup that also read the
  // prototype would find it.
  const networkWarnings = [
    { message: 'light', sort_weight: 1, jsonlogic: { in: [{ var: 'mode' }, ['deposit']] } },
    {
      message: 'heavy',
      sort_weight: '2',
      jsonlogic: { and: [isAsset('USD'), { '!': isAsset('BTC') }] },
    },
    { message: 'other', jsonlogic: isAsset('BTC') },
    { message: 'no rule' },
    { sort_weight: 3, jsonlogic: isAsset('USD') },
    { message: 'unknown operator', jsonlogic: JSON.parse('{ "constructor": [] }') },
  ];
  expect(buildMethod({}, { networkWarnings }).networkWarnings).toEqual(['heavy', 'light']);
});

describe('lists', () => {
  // Flattens groups into lines, so that one comparison covers titles, membership and order.
  const outline = (groups: FundingSDKGroupedListItems) =>
    groups.map(
      ({ groupTitle, items }) =>
        `${groupTitle}: ${items.map(({ itemTitle }) => itemTitle).join(', ')}`,
    );
  const { SWIFT, ACH, FEDWIRE, PLAID, PAYPAL } = {
    ...METHOD_NAMES,
    SWIFT: METHOD_NAMES.BANK_TRANSFER_SWIFT,
    PLAID: METHOD_NAMES.PLAID_US_DEPOSIT,
  };
  // Built anew for each call, for a customer in the US, in an order unlike that of the expected
  // lists.
  const cash = () =>
    [SWIFT, ACH, PAYPAL, FEDWIRE, PLAID].map((name) => buildMethod({ name }, livingIn('US')));

  test('cash methods stand under the recommended one, transfers by their type or their reach', () => {
    const source = { ...services, sdkMethods: cash(), userInputs: {} };
    // Five methods make four rows, because SWIFT and Fedwire share the wire transfer row.
    expect(
      outline(getSDKGroupedListItemsByMode('FiatMethodsOrTransferTypesWithRecommendation', source)),
    ).toEqual([
      'Recommended: Linked bank account',
      'Other methods: PayPal, Wire transfer, ACH transfer',
    ]);
    // The same methods by reach: the linked account and PayPal are left out, as they are no manual
    // transfers.
    expect(
      outline(
        getFundingSDKGroupedListItemsForManualTransferMethods(
          cash(),
          undefined,
          services.translateFn,
        ),
      ),
    ).toEqual(['Domestic: ACH, Fedwire', 'International: SWIFT']);
    // Without methods there are no groups at all, rather than titles over empty lists.
    expect(
      getSDKGroupedListItemsByMode('RecommendedVsOtherMethods', { ...source, sdkMethods: [] }),
    ).toEqual([]);
  });

  test('a network with several methods is one row, whose choice clears the method', () => {
    const on = (network: string, name: string, sort_weight?: number) =>
      buildMethod({ name, asset: 'USDC', sort_weight, deposit_network_info: { name: network } });
    // Ethereum has two methods, Tron alone has a weight, and 'e' has no network.
    const sdkMethods = [
      on('Solana', 'a'),
      on('Ethereum', 'b'),
      on('Ethereum', 'c'),
      on('Tron', 'd', 5),
      buildMethod({ asset: 'USDC', name: 'e' }),
    ];
    const rows =
      getSDKGroupedListItemsByMode('NetworksOfAsset', {
        ...services,
        sdkMethods,
        userInputs: { network: 'Solana' },
      })[0]?.items ?? [];
    // Tron leads by its weight, and 'e' gets no row. The strict comparison matters: it tells
    // `method: undefined` from a missing key, and only a key that is present clears an earlier
    // choice when the patch is applied.
    expect(rows.map(fundingSDKListItemHelpers.getSDKStatePatch)).toStrictEqual([
      { network: 'Tron', method: 'd' },
      { network: 'Ethereum', method: undefined },
      { network: 'Solana', method: 'a' },
    ]);
    // The selection follows the network in the user's inputs, even though no method was chosen
    // there.
    expect(rows.map(({ selected }) => selected)).toEqual([false, false, true]);
    // The shared row takes its icon from the network, not from either method.
    expect(rows[1]?.itemIcon).toMatchObject({ networkAsset: 'ETH' });
  });
});
