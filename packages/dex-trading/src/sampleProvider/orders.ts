import {
  DEX_ORDER_STATUSES,
  DEX_SIDES,
  DexFundingSource,
  type DexOrder,
  type DexSwapRequest,
  normalizePageSize,
} from '../contract';
import type { ORDERS, TRANSACTIONS } from './sampleData';
import { parseEnumValue } from './values';

const STATUSES = Object.values(DEX_ORDER_STATUSES).flat();

const toOrderStep = ({ name, status }: { name: string; status: string }) => ({ name, status });

export const toOrder = ({ side, status, steps, ...order }: (typeof ORDERS)[number]): DexOrder => ({
  ...order,
  side: parseEnumValue(side, DEX_SIDES, 'order side'),
  status: parseEnumValue(status, STATUSES, 'order status'),
  steps: steps?.map(toOrderStep),
});

export const toTransaction = ({ side, ...transaction }: (typeof TRANSACTIONS)[number]) => ({
  ...transaction,
  side: parseEnumValue(side, DEX_SIDES, 'order side'),
});

/** The newest first. A cursor is the id of the last entry that has been given. */
export function paginateWithCursor<Entry extends { id: string; updatedAt: number }>(
  entries: readonly Entry[],
  { cursor, pageSize: wanted }: { cursor?: string; pageSize?: number },
) {
  const pageSize = normalizePageSize(wanted);
  const sorted = [...entries].sort((one, other) => other.updatedAt - one.updatedAt);
  const start = cursor ? sorted.findIndex(({ id }) => id === cursor) + 1 : 0;
  const page = sorted.slice(start, start + pageSize);
  const hasMore = start + pageSize < sorted.length;
  return { page, pageSize, nextCursor: (hasMore && page.at(-1)?.id) || null };
}

const isBlank = (text: string | undefined) => !text?.trim();

export interface AcceptQuoteInput {
  quoteId: string;
  privyAccessToken: string;
}

export function checkAcceptance({ quoteId, privyAccessToken }: AcceptQuoteInput): void {
  if (isBlank(quoteId)) throw new Error('Missing DEX quote id');
  if (isBlank(privyAccessToken)) throw new Error('Missing DEX privy access token');
}

/** All that an order needs besides the wallet's signature. */
export interface DexExecutionParams {
  swapQuoteId: string;
  fundingSource: string;
  tokenId: string;
  /** Of a trade with the stablecoin: what the customer typed. */
  usdcAmount?: string;
  /** Of one in dollars: the quote by which they become the stablecoin. */
  ptlQuoteId?: string;
}

export interface CreateOrderInput extends DexExecutionParams {
  swapRequestAuthorization: string;
}

export function checkOrder(input: CreateOrderInput): void {
  if ([input.swapQuoteId, input.tokenId, input.swapRequestAuthorization].some(isBlank)) {
    throw new Error('Missing DEX create-order fields');
  }
  if (input.fundingSource === DexFundingSource.Usdc && isBlank(input.usdcAmount)) {
    throw new Error('Missing DEX usdc amount');
  }
  if (input.fundingSource === DexFundingSource.Usd && isBlank(input.ptlQuoteId)) {
    throw new Error('Missing DEX PTL quote id');
  }
}

/** It moves nothing: the wallet in it is nobody's, and the transaction no network would take. */
export const SAMPLE_SWAP_REQUEST: DexSwapRequest = {
  version: 1,
  method: 'POST',
  url: 'https://api.privy.io/v1/wallets/samplewallet000000000001/rpc',
  body: {
    method: 'signTransaction',
    params: { transaction: `${'U2FtcGxl'.repeat(36)}U2Ft`, encoding: 'base64' },
  },
  headers: {
    'privy-app-id': process.env.EXPO_PUBLIC_PRIVY_DEX_APP_ID || 'sampleapp0000000000000001',
  },
};
