/*
 * Gives tests what they need at two venues. For futures, openFutures signs in and returns a
 * function that sends requests under the session's token, and createFuturesOrder builds a body for
 * it. For tokens, quoteToken makes a quote id locally, which acceptTokenQuote and orderToken then
 * send to the backend.
 */
import { randomUUID } from 'node:crypto';
import type { DexQuoteRequest } from '@frontend/dex-trading/contract';
import { buildDexQuoteId } from '@frontend/dex-trading/sampleQuotes';
import type { Client } from './serveSandbox';

/** The customer's session at the futures venue, opened as the app opens it. */
export async function openFutures(client: Client) {
  // ask reads this variable at each call, so requests made after the exchange below carry the new
  // token.
  let token = '';
  async function ask(operation: string, body?: object) {
    const [method, path] = operation.split(' ');
    // fetch rejects a GET with a body, so a GET without one sends nothing, while other methods
    // fall back to '{}'.
    const response = await fetch(`${client.origin}/${path}`, {
      method,
      headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
      body: body ? JSON.stringify(body) : method === 'GET' ? undefined : '{}',
    });
    // biome-ignore lint/suspicious/noExplicitAny: each test knows the answer that it looks at
    return (await response.json()) as any;
  }
  const { result: grant } = await client.call('GET /session/futures');
  ({ token } = await ask('POST api/auth/v1/token', grant));
  await ask('POST api/auth/v1/account/activate-vorlan-transfers');
  // Only the first space is replaced: 'GET orders' becomes 'GET derivatives/api/v4/orders', which
  // ask splits again.
  return (route: string, body?: object) => ask(route.replace(' ', ' derivatives/api/v4/'), body);
}

/** On bitcoin, with both limits. */
export const createFuturesOrder = (details: object = {}, limits: object = {}) => ({
  parentOrder: {
    cliOrdId: randomUUID(),
    side: 'buy',
    leverage: 10,
    margin: '100',
    symbol: 'PF_XBTUSD',
    ...details,
  },
  members: [
    { orderType: 'stop', side: 'sell', symbol: 'PF_XBTUSD', stopPrice: 65_000, ...limits },
    { orderType: 'take_profit', side: 'sell', symbol: 'PF_XBTUSD', stopPrice: 75_000 },
  ],
});

export const TOKEN_PURCHASE: DexQuoteRequest = {
  type: 'QUOTE_TYPE_BUY',
  tokenId: 'token-lumo',
  fundingSource: 'FUNDING_SOURCE_USDC',
  amount: '50',
  displayCurrency: 'USD',
};

/**
 * The age is in milliseconds and dates the quote back: 60_000 gives one made a minute ago.
 */
export const quoteToken = (request: DexQuoteRequest, age = 0) =>
  buildDexQuoteId(request, Date.now() - age, randomUUID().slice(0, 8));

export const acceptTokenQuote = (client: Client, quoteId: string) =>
  client.call(`PUT /v1/consumer-dex/quote/${quoteId}/accept`, {
    body: { privyAccessToken: 'token' },
  });

export const orderToken = (client: Client, quoteId: string) =>
  client.call('POST /v1/consumer-dex/order', {
    body: { quoteId, swapRequestAuthorization: 'signed' },
  });
