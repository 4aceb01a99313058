/*
 * Checks the retry rule, the parsing of refused orders and the live price store. The store belongs
 * to the module, so prices received in a test stay there for later ones.
 */
import { ZwebRequestError } from '@frontend/zweb-request';
import { defaultRetry } from './defaultRetry';
import {
  createPropsErrorParser,
  isInsufficientInitialMarginError,
  PropsApiError,
  parseInsufficientInitialMarginError,
} from './errors';
import { getPrice, propsLivePerformanceOf$, receiveBooks } from './markets/livePerformance';

/**
 * Without a status it builds a network failure that has no response.
 */
const requestError = (status?: number, zwebErrors: object[] = []) =>
  new ZwebRequestError({
    reason: status ? 'answer' : 'network',
    request: {} as never,
    response: status ? ({ status } as Response) : undefined,
    zwebErrors,
  });

// The rows 399, 404 and 499 mark out the client errors, which aren't retried. The count starts at
// 0, so a 503 is refused at 2, after two retries.
test.each([
  [0, requestError(404), false],
  [0, requestError(499), false],
  [0, requestError(399), true],
  [1, requestError(503), true],
  [2, requestError(503), false],
  [1, requestError(), true],
  [0, new Error('other'), true],
])('after failure %d, %s is tried again: %s', (count, error, isRetried) => {
  expect(defaultRetry(count, error)).toBe(isRetried);
});

test('a refused order tells why', () => {
  const entry = { type: 'insufficient_initial_margin', errorClass: 'AscendoTrading', msg: '' };
  const parse = createPropsErrorParser(parseInsufficientInitialMarginError);
  const parsed = parse(requestError(400, [entry]));
  expect(parsed).toMatchObject({ message: '', errorType: entry.type, field: null, value: null });
  // A plain error with the right name passes, since the guard doesn't look at the class.
  expect(isInsufficientInitialMarginError(Object.assign(new Error(), { name: parsed?.name }))).toBe(
    true,
  );
  // The same type under another class isn't recognised.
  expect(parse(requestError(400, [{ ...entry, errorClass: 'Ascendo' }]))).toBeUndefined();
  expect([parse(requestError(400)), parse(new Error())]).toEqual([undefined, undefined]);
  expect(new PropsApiError({}).message).toBe('Props order failed');
});

test('live prices keep the last known value, and one update replaces all of a market', () => {
  const level = (price: number) => [{ price, qty: 1 }];
  const books = (...data: { symbol: string; bids: object[]; asks: object[] }[]) =>
    receiveBooks([{ data }] as never);
  const changes: unknown[] = [];
  const end = propsLivePerformanceOf$('A').subscribe((value) => changes.push(value));
  // The market comes twice in one batch and the later entry wins whole: the ask of 2 is gone, and
  // the price is the remaining bid.
  books({ symbol: 'A', bids: level(1), asks: level(2) }, { symbol: 'A', bids: level(9), asks: [] });
  // An empty batch leaves the store untouched.
  books();
  // Replaces the record but keeps A's entry, so the observer of A hears nothing.
  books({ symbol: 'B', bids: level(3), asks: level(5) });
  end();
  expect(changes).toEqual([{ price: 9, bid: 9, ask: undefined }]);
  // Still readable without a subscriber; the price is (3 + 5) / 2.
  expect(propsLivePerformanceOf$('B').get()).toEqual({ price: 4, bid: 3, ask: 5 });
  expect(propsLivePerformanceOf$('C').get()).toEqual({});
  expect(getPrice({ bids: [], asks: [] })).toBeUndefined();
});
