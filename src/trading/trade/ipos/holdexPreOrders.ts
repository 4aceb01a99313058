/*
 * Places and reads pre-orders of tokenized shares through token sales, translating between
 * allocations and the pre-order types the other screens use. Reading fetches the customer's state
 * and the sale together, picks the latest allocation and derives its status from both.
 */
import {
  createAllocation,
  getTokenSaleState,
  getTokenSaleUserState,
  selectResult,
  type TokenSale,
  type TokenSaleAllocation,
  type TokenSaleUserState,
} from '@frontend/zweb-internal-handlers';
import { randomUUID } from 'expo-crypto';
import type { IpoPreOrder, IpoPreOrderRequest, IpoPreOrderResult } from './types';

// Tokenized shares are pre-ordered as an allocation of a token sale.

const idOf = ({ allocation_id }: { allocation_id?: string | number }) =>
  allocation_id === undefined ? '' : String(allocation_id);

export async function holdexPreOrderUpcomingIpo({
  ipoId,
  quoteAmount,
  quoteCurrency,
}: IpoPreOrderRequest): Promise<IpoPreOrderResult> {
  // The nonce is new on each call, so calling again is a new request, not a repeat of the last.
  const answer = await createAllocation({
    payload: {
      token_sale_id: ipoId,
      allocation_amount: quoteAmount,
      asset: { class: 'currency', name: { value: quoteCurrency } },
      nonce: randomUUID(),
    },
  });
  const allocation = selectResult(answer);
  return { preOrderId: idOf(allocation), externalId: allocation.transfer_request_id ?? '' };
}

const STATUSES: Record<string, string | undefined> = {
  requested: 'pending',
  confirmed: 'accepted',
  cancel_requested: 'cancel_requested_with_vendor',
};

/** A sale that is over leaves no pre-order alive. */
export const resolveHoldexPreOrderStatus = async (
  { status }: Pick<TokenSaleAllocation, 'status'>,
  sale: Pick<TokenSale, 'status'>,
): Promise<string> => {
  // A status outside the table is passed on unchanged, even after the sale has closed. A requested
  // allocation gives pending while the sale runs and expired once it is closed.
  const live = STATUSES[status];
  if (!live) return status;
  return sale.status === 'closed' ? 'expired' : live;
};

/** The latest allocation is the one that counts. */
export async function mapUserStateToPreOrder(
  { allocations = [] }: TokenSaleUserState,
  sale: TokenSale,
  ipoId: string,
): Promise<IpoPreOrder | null> {
  const [first, ...others] = allocations;
  if (!first) return null;
  // Dates are compared as text, which needs one sortable format such as ISO. A missing date loses
  // to any other, and on a tie the earlier entry stays.
  const latest = others.reduce(
    (best, one) => ((one.created_at ?? '') > (best.created_at ?? '') ? one : best),
    first,
  );
  // Without an id the pre-order couldn't be referred to later, so it counts as none.
  const id = idOf(latest);
  if (!id || !ipoId) return null;
  return {
    id,
    ipoId,
    asset: sale.token.symbol,
    assetClass: 'tokenized_asset',
    name: sale.name,
    status: await resolveHoldexPreOrderStatus(latest, sale),
    quoteAmount: latest.allocation_amount ?? '',
    quoteCurrency: latest.accepted_asset?.name.value ?? 'USD',
    createdAt: latest.created_at ?? '',
    allotment: latest.allotment,
  };
}

export async function readHoldexPreOrder(saleId: string): Promise<IpoPreOrder | null> {
  const [userState, sale] = await Promise.all([
    getTokenSaleUserState({ path: { saleId } }),
    getTokenSaleState({ path: { saleId } }),
  ]);
  return mapUserStateToPreOrder(selectResult(userState), selectResult(sale), saleId);
}
