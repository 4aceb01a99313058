/*
 * Places an order from an accepted and signed quote. submit runs the steps in a fixed order, and
 * useMoneyAction drives it, with followOrder telling it how to name, look up and judge the order.
 * Errors before createOrder mean that nothing was ordered.
 */
import {
  getDexPrivy,
  useAuthorizationSignature,
  useDexAcceptQuoteMutation,
  useDexCreateOrderFromQuoteMutation,
} from '@frontend/dex-trading';
import { type MoneyOutcome, useMoneyAction } from '@frontend/money-action';
import { watchCustomer } from '@frontend/storage';
import { backendNow, isZwebRequestError } from '@frontend/zweb-request';
import { followOrder, NotOrderedError, type OrderInput, type PlacedOrder } from './orderOutcome';
import type { SentOrder } from './unsettledDexOrder';

/** Accepts the quote, has the wallet sign it, and places the order: once, whatever is pressed. */
export function usePlaceDexOrder(onOutcome: (outcome: MoneyOutcome<PlacedOrder>) => void) {
  const acceptQuote = useDexAcceptQuoteMutation().mutateAsync;
  const createOrder = useDexCreateOrderFromQuoteMutation().mutateAsync;
  const { authorizationSignature } = useAuthorizationSignature();

  async function authorize(quoteId: string): Promise<string> {
    const privyAccessToken = await getDexPrivy().getAccessToken();
    if (!privyAccessToken) throw new NotOrderedError('walletClosed');
    const { result } = await acceptQuote({ quoteId, privyAccessToken });
    const { signature } = await authorizationSignature({ message: result.swapRequest });
    return signature;
  }

  async function submit({ executionParams, expiresAt }: OrderInput) {
    // Starts before the first await, so that a change of customer during the signing is noticed
    // below.
    const hasCustomerLeft = watchCustomer();
    let swapRequestAuthorization: string;
    try {
      swapRequestAuthorization = await authorize(executionParams.swapQuoteId);
    } catch (refusal) {
      // Up to here nothing moves, so no lost answer leaves anything open.
      const reason = isZwebRequestError(refusal) ? 'failed' : 'notSigned';
      // Refusals keep their own reason. Of the rest, a failed request becomes 'failed' and
      // anything else, such as a signature that didn't come about, 'notSigned'.
      const error = followOrder.isRefusal(refusal) ? refusal : new NotOrderedError(reason);
      return { status: 'failed' as const, error };
    }
    if (hasCustomerLeft()) throw new NotOrderedError('walletClosed');
    // Signing takes time, so the expiry is checked after it; a quote that ends this very
    // millisecond counts as expired.
    if (expiresAt <= backendNow()) throw new NotOrderedError('expired');
    // Stands outside the try on purpose: an error here may come from an order that did arrive, so
    // it must not be turned into a plain failure.
    const orderId = await createOrder({ ...executionParams, swapRequestAuthorization });
    return { status: 'succeeded' as const, result: { orderId } };
  }
  return useMoneyAction<OrderInput, PlacedOrder, SentOrder>({ ...followOrder, submit, onOutcome });
}
