import type { PtlQuote, QuoteAmount } from '@frontend/zweb-internal-handlers';

/** What one amount would be of another, at that price: 1 but for the fees. */
const offBy = (price: number, of: QuoteAmount, paid: QuoteAmount) =>
  Math.abs(Math.log((price * Number(of.amount)) / Number(paid.amount)));

/**
 * What one unit of the traded asset costs, in the other one. A quote may leave open which is which:
 * then its amounts tell.
 */
export function unitPriceOf({
  unit_price: { amount, asset },
  spend,
  receive,
}: Pick<PtlQuote, 'unit_price' | 'spend' | 'receive'>): QuoteAmount {
  if (asset !== undefined) return { amount, asset };
  const price = Number(amount);
  const isOfSpent = offBy(price, spend, receive) < offBy(price, receive, spend);
  return { amount, asset: (isOfSpent ? receive : spend).asset };
}
