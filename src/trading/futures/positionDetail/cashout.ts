import { Decimal } from 'decimal.js';

interface Cashout {
  margin: Decimal.Value;
  /** The profit or loss in dollars. */
  netUSD: Decimal.Value;
  feeEstimate: Decimal.Value;
  unrealizedFunding: Decimal.Value;
}

/** The price may still move before the position is closed, so that a little less is sure to be there. */
const SAFE_SHARE = 0.99;

/** What moves back to the main account when a position is closed; negative when nothing is left. */
export const calculateCashoutTransferAmount = (cashout: Cashout): string =>
  new Decimal(cashout.margin)
    .plus(cashout.netUSD)
    .minus(cashout.feeEstimate)
    .plus(cashout.unrealizedFunding)
    .mul(SAFE_SHARE)
    .toFixed(2, Decimal.ROUND_DOWN);
