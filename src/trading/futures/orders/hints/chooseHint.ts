export interface HintFacts {
  amount: string;
  minOrderSize: number;
  /** What the market takes. */
  maxOrderSize?: number;
  /** What the customer has, or may still pay with a wallet. */
  maxTradableAmount?: number;
  /** The rest of the balance secures loans. */
  isCappedByLoans: boolean;
  isWallet: boolean;
  isPTLError: boolean;
  canPayOtherwise: boolean;
  /** Dollars are not what is typed. */
  hasQuote: boolean;
  isPrediction: boolean;
}

export type Hint =
  | 'limitsFailed'
  | 'changePaymentMethod'
  | 'addFunds'
  | 'maxTradeSize'
  | 'topUpFunds'
  | 'walletLimit'
  | 'securesLoans'
  | 'marginValue'
  | 'payout'
  | 'positionSize';

/** The one line under the amount: what stands in the way first, then what the amount means. */
export function chooseHint(facts: HintFacts): Hint {
  const { minOrderSize, maxOrderSize = Infinity, maxTradableAmount } = facts;
  const amount = Number(facts.amount);
  if (facts.isPTLError) return 'limitsFailed';
  if (maxTradableAmount !== undefined) {
    const isTooLittle = maxTradableAmount < Math.max(amount, minOrderSize);
    // No deposit raises it.
    if (facts.isWallet && isTooLittle) return 'walletLimit';
    if (facts.isCappedByLoans && (amount === 0 || isTooLittle)) return 'securesLoans';
    if (maxTradableAmount < minOrderSize) {
      return facts.canPayOtherwise ? 'changePaymentMethod' : 'addFunds';
    }
    if (amount > maxOrderSize) return 'maxTradeSize';
    if (amount > maxTradableAmount) return 'topUpFunds';
  }
  if (amount > maxOrderSize || maxOrderSize < minOrderSize) return 'maxTradeSize';
  if (amount < minOrderSize) return 'positionSize';
  if (facts.hasQuote) return 'marginValue';
  return facts.isPrediction ? 'payout' : 'positionSize';
}
