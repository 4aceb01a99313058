/** @jest-environment node */
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { acceptQuote, createOrder } from './placeOrder';
import { toConversionRate } from './useDexConversionRate';

const send = jest.fn();
/**
 * The same Response object answers each call until this is called again, and its body can be read
 * only once. A test that sends twice needs a new answer in between.
 */
const answerWith = (body: object) =>
  send.mockResolvedValue(
    new Response(JSON.stringify(body), { headers: { 'content-type': 'application/json' } }),
  );

beforeAll(() => {
  global.fetch = send;
  setZwebRequestConfig({ domain: 'https://api.test', getCsrfAuthToken: () => 'token' });
});
// Clears the recorded calls and the prepared answer, so that the check for no calls doesn't depend
// on the order of the tests.
beforeEach(() => send.mockReset());

const accept = { quoteId: 'q', privyAccessToken: 'token' };

test('what lacks a part is never sent', async () => {
  // Both fields are blank here, and the quote id is checked first, so its message wins.
  await expect(acceptQuote({ quoteId: ' ', privyAccessToken: '' })).rejects.toThrow(
    'Missing DEX quote id',
  );
  await expect(acceptQuote({ ...accept, privyAccessToken: ' ' })).rejects.toThrow(
    'Missing DEX privy access token',
  );
  // The empty funding source raises no error of its own, because createOrder checks only the quote
  // id and the authorization.
  const order = { swapQuoteId: 'q', tokenId: 't', fundingSource: '', swapRequestAuthorization: '' };
  await expect(createOrder(order)).rejects.toThrow('Missing DEX swap request authorization');
  expect(send).not.toHaveBeenCalled();
});

// JSON drops the undefined field, so the first case has no request at all. The lone brace isn't
// blank, so it passes that check and fails in parsing.
test.each([
  [undefined, 'Missing DEX accepted quote swap request'],
  [' ', 'Missing DEX accepted quote swap request'],
  ['{', 'Invalid DEX swap request payload'],
])('an accepted quote with the request %s is refused', async (swapRequest, message) => {
  answerWith({ data: { acceptedQuote: { swapRequest } } });
  await expect(acceptQuote(accept)).rejects.toThrow(message);
});

test('an order carries the quote and the signature, and nothing else', async () => {
  answerWith({ data: { orderId: 'order' } });
  const order = {
    swapQuoteId: 'q',
    swapRequestAuthorization: 'signed',
    tokenId: 't',
    fundingSource: 'FUNDING_SOURCE_USDC',
    usdcAmount: '5',
  };
  expect(await createOrder(order)).toBe('order');
  // The token, funding source and amount must not reach the body; one extra key would fail this
  // comparison.
  expect(JSON.parse(send.mock.lastCall?.[1].body)).toEqual({
    quoteId: 'q',
    swapRequestAuthorization: 'signed',
  });
  answerWith({ data: {} });
  await expect(createOrder(order)).rejects.toThrow('Missing DEX order id');
});

// The first two are finite but not positive, and the last becomes NaN.
test.each([['0'], ['-1'], ['much']])('%s is no rate', (rate) => {
  expect(toConversionRate([{ base: 'USD', quote: 'EUR', rate }])).toBeUndefined();
});
