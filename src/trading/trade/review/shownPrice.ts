import { Decimal } from 'decimal.js';

interface Exchange {
  tradeType: string | undefined;
  spendAsset: { asset: string };
  receiveAsset: { asset: string };
}

/** A conversion's is that of what is given, as it stood above the amount, whichever the order has. */
export function toShownPrice(
  price: { amount: string; asset: string },
  { tradeType, spendAsset, receiveAsset }: Exchange,
) {
  const isTurned = tradeType === 'convert' && price.asset === spendAsset.asset;
  return isTurned && Number(price.amount) > 0
    ? { amount: Decimal.div(1, price.amount).toFixed(), asset: receiveAsset.asset }
    : price;
}
