import { setTimeout as wait } from 'node:timers/promises';
import type { Client } from './serveSandbox';

const currency = (asset: string) => ({ asset, class: 'currency' });

export const createOrder = (spend: string, receive: string, amount: string) => ({
  spend_asset: currency(spend),
  receive_asset: currency(receive),
  display_asset: currency('USD'),
  amount,
  amount_asset: 'spend',
  funding_type: 'balance',
});

export const openQuote = (client: Client, body: object) =>
  client.call('POST /instant/quote', { body });

export const execute = (client: Client, id: string, body: object = { funding_type: 'balance' }) =>
  client.call(`POST /instant/quote/${id}`, { body });

/** The status that the quote ends with. */
export async function waitForEnd(client: Client, id: string): Promise<string> {
  for (;;) {
    const { result } = await client.call(`GET /instant/quote/${id}`);
    if (['OrderComplete', 'QuoteCancelled'].includes(result.status)) return result.status;
    await wait(50);
  }
}
