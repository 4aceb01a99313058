import { selectData } from '@frontend/zweb-internal-handlers';
import type { DexOrder, DexSwapRequest } from '../contract';
import {
  getV1ConsumerDexOrders,
  postV1ConsumerDexOrder,
  putV1ConsumerDexQuoteQuoteIdAccept,
} from '../operations';
import type { AcceptQuoteInput, CreateOrderInput } from '../sampleProvider/orders';

function required(text: string | undefined, what: string): string {
  if (!text?.trim()) throw new Error(`Missing DEX ${what}`);
  return text;
}

function parseSwapRequest(text: string): DexSwapRequest {
  try {
    return JSON.parse(text);
  } catch {
    throw new Error('Invalid DEX swap request payload');
  }
}

/** Gives what the wallet has to sign. Nothing is bought or sold yet. */
export async function acceptQuote(input: AcceptQuoteInput): Promise<DexSwapRequest> {
  const quoteId = required(input.quoteId, 'quote id');
  const privyAccessToken = required(input.privyAccessToken, 'privy access token');
  const answer = await putV1ConsumerDexQuoteQuoteIdAccept({
    path: { quoteId },
    payload: { privyAccessToken },
  });
  const accepted = selectData(answer).acceptedQuote;
  return parseSwapRequest(required(accepted?.swapRequest, 'accepted quote swap request'));
}

/** Places the order and gives its id. Once this has been sent, money may move. */
export async function createOrder(input: CreateOrderInput): Promise<string> {
  const quoteId = required(input.swapQuoteId, 'quote id');
  const swapRequestAuthorization = required(
    input.swapRequestAuthorization,
    'swap request authorization',
  );
  const answer = await postV1ConsumerDexOrder({ payload: { quoteId, swapRequestAuthorization } });
  return required(selectData(answer).orderId, 'order id');
}

const NEWEST = 50;

/** The order that a quote led to, for when the answer to its creation was lost. */
export async function findOrderOfQuote(
  tokenId: string,
  quoteId: string,
): Promise<DexOrder | undefined> {
  const answer = await getV1ConsumerDexOrders({ query: { tokenId, pageSize: NEWEST } });
  return selectData(answer).orders.find((order) => order.quoteId === quoteId);
}
