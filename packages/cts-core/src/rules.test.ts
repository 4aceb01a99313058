import { type ApiError, ZwebRequestError } from '@frontend/zweb-request';
import {
  data,
  extractQuoteStatusFromQueryData,
  flows,
  InsufficientFundsError,
  makeRetry,
  parseExecuteQuoteError,
  pollUntilQuoteEnds,
  recoverQuoteStatusResponse,
  UnknownQuoteCancellationError,
} from '.';

const { parsePtlQuoteLimitsError, selectPtlQuoteLimits } = data.getPtlQuoteLimits;
const { validateInstantOrder } = flows.instant.instantOrderValidation;

const failure = (status: number, zwebErrors?: ApiError[], zwebData?: unknown) =>
  new ZwebRequestError({
    reason: 'answer',
    request: {
      path: '/',
      query: undefined,
      operation: undefined,
      fetch: { url: '/', options: {} },
    },
    response: new Response(null, { status }),
    zwebErrors,
    zwebData,
  });

test.each([
  [undefined, new Error('network'), 3],
  [0, failure(503), 3],
  [1, failure(503), 2],
  [true, failure(503), 10],
  [true, failure(404), 0],
  [() => true, failure(422), 0],
  [(count: number) => count < 5, failure(500), 5],
])('the policy %p retries %p %i times out of ten', (policy, error, retries) => {
  const counts = [...Array(10).keys()];
  expect(counts.filter((count) => makeRetry(policy)(count, error))).toHaveLength(retries);
});

test('bounds are cut to the precision of their side, never rounded, and 0 is no precision', () => {
  const side = { minimum_tradable_amount: '0.019', maximum: '123456789012345678901234.5678' };
  expect(
    selectPtlQuoteLimits({
      spendLimits: { ...side, precision: 2 },
      receiveLimits: { ...side, precision: 0 },
    }),
  ).toEqual({
    min: '0.01',
    max: '123456789012345678901234.56',
    min_in_receive: '0.019',
    max_in_receive: side.maximum,
  });
});

const type = 'Quantity is too small for asset';
const tooSmall = (asset: string, min: string) => ({ name: 'QuantityTooSmallError', asset, min });

test.each<[ApiError[], object | undefined]>([
  [[{ type, msg: null, field: 'BTC:0.0001' }], tooSmall('BTC', '0.0001')],
  [[{ type, msg: 'ETH:0.01:x', field: null }], tooSmall('ETH', '0.01')],
  [[{ type, msg: 'BTC:', field: null }], tooSmall('BTC', '')],
  [[{ type, msg: '0.01', field: null }], undefined],
  [[{ type, msg: 'BTC:1', field: 'BTC:1' }], undefined],
  [[{ type, field: 'BTC:1' }], undefined],
  [[{ type: 'Too many requests' }], { name: 'RateLimitExceededError' }],
  [
    [{ type: 'Not enough depth on book' }, { type: 'Too many requests' }],
    { name: 'NotEnoughDepthOnBookError' },
  ],
  [[{ type: 'Other' }, { type: 'Too many requests' }], undefined],
  [[], undefined],
])('limits refused with %j read as %j', (entries, expected) => {
  const parsed = parsePtlQuoteLimitsError(failure(400, entries));
  expect(parsed && { ...parsed }).toEqual(expected);
});

describe('an instant order', () => {
  const currency = (asset: string) => ({ asset, asset_class: 'currency' });
  const order = {
    funding_type: 'balance',
    amount_asset: 'spend',
    amount: '100',
    spend_asset: currency('USD'),
    receive_asset: currency('BTC'),
  } as const;
  const ptlAssets = {
    USD: { name: 'USD', status: 'tradable', decimals: 4 },
    BTC: { name: 'BTC', status: 'tradable', decimals: 8 },
    NEW: { name: 'NEW', status: 'soon', decimals: 8 },
    ODD: { name: 'ODD', status: 'tradable', decimals: 8, disabled_against: ['USD'] },
  };
  const decimals = { spend: 2, receive: 8 };
  const bounds = { min: '10', max: '100', min_in_receive: '0.1', max_in_receive: '1' };
  const error = (kind: string, details = {}) => ({ name: `${kind}ValidationError`, ...details });
  const plain = (result: unknown) => result && JSON.parse(JSON.stringify(result));

  test.each<[Parameters<typeof validateInstantOrder>[0], object | undefined]>([
    [{}, undefined],
    [{ amount: '0.00' }, { amount: [error('Required')] }],
    [{ amount: '.' }, { amount: [error('Required')] }],
    [{ amount: '5' }, { amount: [error('Minimum', { amount: '10', asset: 'USD' })] }],
    [
      { amount: '100.00000000000000000001' },
      {
        amount: [
          error('Maximum', { amount: '100', asset: 'USD' }),
          error('Precision', { decimals: 2 }),
        ],
      },
    ],
    [{ amount_asset: 'receive' }, { amount: [error('Maximum', { amount: '1', asset: 'BTC' })] }],
    [{ funding_type: undefined }, { funding_type: [error('Required')] }],
    [
      { receive_asset: currency('NEW') },
      { receive_asset: [error('InvalidAsset', { asset: 'NEW', status: 'soon' })] },
    ],
    [
      { receive_asset: currency('ODD') },
      { receive_asset: [error('InvalidAssetPair', { asset: 'ODD', otherAsset: 'USD' })] },
    ],
  ])('with %j has the errors %j', (changes, expected) => {
    const result = validateInstantOrder({ ...order, ...changes }, { bounds, ptlAssets, decimals });
    expect(plain(result)).toEqual(expected);
  });

  test('is held only to its decimals while the bounds load', () => {
    const early = { ...order, amount: '0.001', receive_asset: currency('NEW') };
    expect(
      plain(validateInstantOrder(early, { ptlAssets, decimals, areBoundsLoading: true })),
    ).toEqual({
      amount: [error('Precision', { decimals: 2 })],
    });
  });
});

const told = (status: unknown) => ({ result: { status } });

test.each([
  [{ data: told('OrderComplete') }, null, false],
  ['QuoteCancelled', null, false],
  [{ data: told('ordercomplete') }, null, 2000],
  [{ data: told(7) }, failure(500), 2000],
  [null, failure(404), false],
])('a quote at %j with the error %p is polled again after %p', (data, error, interval) => {
  expect(pollUntilQuoteEnds({ state: { data, error } })).toBe(interval);
});

test.each([
  [200, told('OrderComplete'), 'OrderComplete'],
  [200, { result: 'OrderComplete' }, undefined],
  [500, told('OrderComplete'), undefined],
])('a failure with HTTP %i and %j tells the status %p', (httpStatus, body, status) => {
  const answer = recoverQuoteStatusResponse(failure(httpStatus, [{ type: 'Warning' }], body));
  expect(extractQuoteStatusFromQueryData(answer)).toBe(status);
});

test.each([
  [failure(400, [{ type: 'User Locked' }, { type: 'Too many requests' }]), 'UserLockedError'],
  [failure(400, [{ type: 'user locked' }]), undefined],
  [failure(400, []), undefined],
  [Object.assign(new Error(), { type: 'Too many requests' }), 'RateLimitExceededError'],
  [new UnknownQuoteCancellationError(), 'UnknownQuoteCancellationError'],
  [new InsufficientFundsError(), 'InsufficientFundsError'],
  [undefined, undefined],
])('a failed execution is told by its first entry, or by itself (%#)', (error, name) => {
  const parsed = parseExecuteQuoteError(error);
  expect([parsed?.name, parsed?.message]).toEqual([name, name]);
});

describe('a scheduled order', () => {
  const listed = (name: string, rules = {}) => ({
    name,
    status: 'tradable',
    decimals: 8,
    asset_class: 'currency',
    ...rules,
  });
  const override = (status?: string) => ({
    conditional_overrides: [{ other_asset_class: ['currency'], status, disabled_against: [] }],
  });
  const ptlAssets = {
    USD: listed('USD'),
    BTC: listed('BTC', override('tradable')),
    DOT: listed('DOT', override()),
    ETH: listed('ETH', override('disabled')),
    SOL: listed('SOL', { disabled_against: ['USD'] }),
    TIA: listed('TIA', { status: 'soon' }),
  };
  const bounds = { min: '10', max: '100', min_in_receive: '1', max_in_receive: '2' };
  const reference = (asset: string) => ({ asset, asset_class: 'currency' });
  const error = (kind: string, details = {}) => [{ name: `${kind}ValidationError`, ...details }];

  test.each([
    ['100', 'BTC', undefined],
    ['100', 'DOT', undefined],
    ['', 'BTC', { amount: error('Required') }],
    ['0', 'BTC', { amount: error('Minimum', { amount: '10', asset: 'USD' }) }],
    ['0.001', 'BTC', { amount: error('Precision', { decimals: 2 }) }],
    ['100.01', 'BTC', { amount: error('Maximum') }],
    ['50', 'TIA', { receive_asset: error('InvalidAsset', { status: 'soon' }) }],
    ['50', 'XYZ', { receive_asset: error('InvalidAsset', { status: 'unknown' }) }],
    ['50', 'ETH', { receive_asset: error('InvalidAssetPair') }],
    ['50', 'SOL', { receive_asset: error('InvalidAssetPair') }],
    [
      '50',
      'USD',
      { spend_asset: error('InvalidAssetPair'), receive_asset: error('InvalidAssetPair') },
    ],
    ['50', 'BTC', { receive_asset: error('InvalidAsset', { status: 'unknown' }) }, 'equity'],
  ])(
    'of "%s" dollars for %s has the errors %j',
    (amount, asset, errors, asset_class = 'currency') => {
      const form = {
        funding_type: 'balance',
        amount_asset: 'spend' as const,
        amount,
        display_asset: reference('USD'),
        spend_asset: reference('USD'),
        receive_asset: { asset, asset_class },
      };
      const result = flows.scheduled.validateScheduledOrder(form, {
        bounds,
        ptlAssets,
        decimals: 2,
      });
      expect({ result }).toMatchObject({ result: errors });
    },
  );
});
