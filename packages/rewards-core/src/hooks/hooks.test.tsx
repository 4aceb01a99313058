/*
 * Checks currency conversion and the reuse of formatted amounts, with the store, the rate and the
 * settings mocked. The mocks read shared objects, which a test changes before it renders or
 * rerenders a hook.
 */
import { createAssetFormatter } from '@frontend/formatting-core';
import { renderHook } from '@testing-library/react';
import { useConvertToUserQuoteCurrency } from './useAssetConversion';
import { useRewardAssetFormatter } from './useRewardAssetFormatter';

/**
 * Jest lifts `jest.mock` above these declarations and lets a factory use outside variables only if
 * their names begin with "mock".
 */
const mockState = { quote: undefined as string | undefined };
jest.mock('react-redux', () => ({
  useSelector: (select: (state: object) => unknown) => select({ appShared: mockState }),
}));

const mockRate = { data: undefined as number | undefined };
jest.mock('@frontend/funding-sdk', () => ({ useAssetRate: () => mockRate }));

const mockSettings = { numberFormat: 'en-US' };
jest.mock('@frontend/formatting-core', () => {
  const core = jest.requireActual('@frontend/formatting-core/core');
  // The formatter stays real; the wrapper only counts its creations.
  return {
    ...core,
    createAssetFormatter: jest.fn(core.createAssetFormatter),
    useFormattingSettings: () => mockSettings,
    useAssets: () => ({ assets: {} }),
  };
});

// With no quote chosen, USD meets USD and needs no rate; 10 at 0.9 gives 9 EUR.
test.each([
  [undefined, 'USD', undefined, true, { amount: 10, asset: 'USD' }],
  ['EUR', 'USD', undefined, false, { amount: 10, asset: 'USD' }],
  ['EUR', 'USD', 0.9, true, { amount: 9, asset: 'EUR' }],
])(
  'for a customer with %p, 10 %s at a rate of %p',
  (quote, baseAsset, rate, isReady, converted) => {
    mockState.quote = quote;
    mockRate.data = rate;
    const { result } = renderHook(() => useConvertToUserQuoteCurrency({ baseAsset }));
    expect(result.current.isRateReady).toBe(isReady);
    expect(result.current.convert(10)).toEqual(converted);
  },
);

test('an amount is formatted once, until the number format changes', () => {
  const { result, rerender } = renderHook(useRewardAssetFormatter);
  const format = result.current;
  expect([format('USD', 1234), format('USD', 1234)]).toEqual(['$1,234', '$1,234']);
  expect(createAssetFormatter).toHaveBeenCalledTimes(1);
  mockSettings.numberFormat = 'de-DE';
  // Without a new render the hook would go on using the old format.
  rerender();
  expect(result.current).toBe(format);
  expect(format('USD', 1234)).toMatch(/^1\.234/);
});
