/*
 * Helpers that take a test through an instant trade: createOrder builds the body, openQuote sends
 * it, execute confirms the quote by its id, and waitForEnd polls until that quote is finished.
 * balanceChanges wraps any such action and reports what it moved, reading the portfolio before and
 * after.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { Decimal } from 'decimal.js';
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
    // Only these two statuses end the loop; on any other one it asks again after 50 ms.
    if (['OrderComplete', 'QuoteCancelled'].includes(result.status)) return result.status;
    await wait(50);
  }
}

export async function balancesOf(client: Client): Promise<Record<string, string>> {
  const { result } = await client.call('GET /portfolio/detail');
  const entries: { asset: string; cash_balance: string }[] = result.assets;
  return Object.fromEntries(entries.map(({ asset, cash_balance }) => [asset, cash_balance]));
}

/** What the action did to the balances, by asset. */
export async function balanceChanges(client: Client, act: () => Promise<unknown>) {
  const before = await balancesOf(client);
  await act();
  const after = await balancesOf(client);
  // Merging both key sets keeps an asset that is present on one side only, with 0 for the other:
  // 100 before and 75.5 after gives '-24.5'.
  const changes = Object.keys({ ...before, ...after }).map(
    (asset) => [asset, Decimal.sub(after[asset] ?? 0, before[asset] ?? 0).toFixed()] as const,
  );
  // toFixed writes no difference as '0', so unchanged assets drop out here.
  return Object.fromEntries(changes.filter(([, change]) => change !== '0'));
}
