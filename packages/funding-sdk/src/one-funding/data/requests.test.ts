/*
 * Tests the request helpers against a mocked `fetch`, from the address and body they send to what
 * they make of the answer. Every test starts with a new query client and the same request domain,
 * so cached answers and call counts don't carry over.
 */
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { QueryClient } from '@tanstack/react-query';
import { buildMoneyGramQuotePayload, getDefaultMoneyGramConfig } from '../../core/utils';
import { createFetchMoneyGramQuoteOptions } from './fxRate/moneyGramOptions';
import { waitForMethodActivation } from './methodActivation/waitForMethodActivation';
import { awaitQuery } from './queryGate/awaitQuery';
import {
  initiateTravelRuleSatoshiTest,
  submitTravelRuleSelfAttestation,
} from './travelRuleEligibility/addressVerification';
import { getCMSData, getWWWDomainFromZwebRequestConfig } from './wwwDomainRequest';

const fetchMock = jest.fn();
let queryClient: QueryClient;

/**
 * Builds a new response for each call, since a response body can be read only once.
 */
const answerWith = (result: unknown) =>
  fetchMock.mockImplementation(async () => Response.json({ result }));

// Retries are off, so that each fetch of a query calls its function once and the counts below are
// exact.
beforeEach(() => {
  global.fetch = fetchMock.mockReset();
  setZwebRequestConfig({ domain: 'https://iapi.shop.test', getCsrfAuthToken: () => 'token' });
  queryClient = new QueryClient({
    defaultOptions: { queries: { retry: false, gcTime: Infinity } },
  });
});

// The first two hosts follow from the domain by replacing its `iapi` part; the third is a host
// that the domain's name doesn't contain.
test.each([
  ['https://iapi.shop.test', 'https://www.shop.test'],
  ['https://stage-iapi.shop.test', 'https://stage.shop.test'],
  ['https://iapi.iapi-2.test', 'https://www.vorlan.example'],
])('the web host of %s is %s', (domain, origin) => {
  setZwebRequestConfig({ domain });
  expect(getWWWDomainFromZwebRequestConfig()).toBe(origin);
});

// Only the client id is given, so no headers are sent at all. The query string leaves out the
// undefined `drafts` and writes the space as a plus.
test('the content service gets access headers only as a pair, and its refusal is an error', async () => {
  answerWith({});
  await getCMSData({ name: 'a b', drafts: undefined }, { cfClientId: 'id' });
  expect(fetchMock).toHaveBeenCalledWith(
    'https://www.shop.test/api/cms/data?name=a+b',
    expect.objectContaining({ method: 'GET', headers: undefined }),
  );
  fetchMock.mockResolvedValue(new Response('', { status: 404, statusText: 'Not Found' }));
  await expect(getCMSData({}, {})).rejects.toThrow('CMS request failed: 404 Not Found');
});

// The code is passed in but must be absent from the body. The same empty answer counts as false
// for the attestation, and as an error for the start of the test transfer.
test('a hosted wallet is declared without a code, and an answer that says nothing verifies nothing', async () => {
  answerWith({});
  expect(
    await submitTravelRuleSelfAttestation({
      classification: 'hosted',
      address: 'a',
      otp: '123456',
    }),
  ).toBe(false);
  expect(JSON.parse(fetchMock.mock.lastCall[1].body)).toEqual({
    user_address: 'a',
    user_address_classification: 'hosted',
  });
  await expect(
    initiateTravelRuleSatoshiTest({
      address: 'a',
      asset: 'BTC',
      asset_class: 'currency',
      network: 'Bitcoin',
    }),
  ).rejects.toThrow('Unexpected response');
});

// Three polls all answer pending, which uses up `maxIterations`. The cache entry is put there
// beforehand because only an existing query can be marked as invalidated.
test('the wait for an activation gives up, and has the methods read anew all the same', async () => {
  answerWith([{ name: 'Bank', activation_status: 'pending' }]);
  const key = ['GET', 'deposits', 'methods', { asset: 'EUR' }];
  queryClient.setQueryData(key, {});
  await expect(
    waitForMethodActivation({
      queryClient,
      asset: 'EUR',
      methodName: 'Bank',
      mode: 'deposit',
      maxIterations: 3,
      msWaitForEach: 0,
    }),
  ).rejects.toThrow('Method Bank for asset EUR did not activate after 3 iterations');
  expect([fetchMock.mock.calls.length, queryClient.getQueryState(key)?.isInvalidated]).toEqual([
    3,
    true,
  ]);
});

// The entry dates from 1970 and is therefore stale. The first wait returns it without a fetch; the
// second makes one fetch and three more, hence 4 calls. The last shows that an earlier failure
// doesn't stop a later wait from succeeding.
test('an awaited query takes a stale answer only where it may, and tries three more times where not', async () => {
  const queryFn = jest.fn<Promise<string>, []>().mockRejectedValue(new Error('down'));
  const options = { queryKey: ['rate'], queryFn, staleTime: 1000 };
  queryClient.setQueryData(options.queryKey, 'old', { updatedAt: 1 });

  expect((await awaitQuery(queryClient, options, { acceptStale: true })).data).toBe('old');
  await expect(awaitQuery(queryClient, options, { acceptStale: false })).rejects.toThrow('down');
  expect(queryFn).toHaveBeenCalledTimes(4);
  queryFn.mockResolvedValue('new');
  expect((await awaitQuery(queryClient, options, { acceptStale: false })).data).toBe('new');
});

// Neither of the first two quotes fits: one has the wrong currency, the other a different service
// option. The last answer shows that `BTC` in a quote matches a request for `XBT`.
test('a MoneyGram quote for another currency is none, and is not asked for again', async () => {
  const config = getDefaultMoneyGramConfig({ countryCode: 'USA', receiveCurrency: 'XBT' });
  const payload = buildMoneyGramQuotePayload('XBT', 'MoneyGram', '100', config);
  const amounts = { send: { currencyCode: 'USD', total: '100' }, transactionId: 'one', fxRate: 1 };
  const quoteIn = (currencyCode: string, serviceOptionCode = 'WILL_CALL') => ({
    ...amounts,
    serviceOptionCode,
    receive: { currencyCode, amount: '100' },
  });
  const fetchQuote = () => queryClient.fetchQuery(createFetchMoneyGramQuoteOptions(payload));

  answerWith({ quotes: [quoteIn('USD'), quoteIn('BTC', 'DIRECT')] });
  await expect(fetchQuote()).rejects.toThrow('No matching MoneyGram quote found for currency: XBT');
  expect(fetchMock).toHaveBeenCalledTimes(1);
  answerWith({ quotes: [quoteIn('BTC')] });
  expect((await fetchQuote()).transactionId).toBe('one');
});
