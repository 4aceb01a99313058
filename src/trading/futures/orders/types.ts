export type FuturesFlowType = 'trade' | 'predict';
export type FuturesSide = 'buy' | 'sell';

/** One way to pay the margin. */
export interface FuturesPaymentMethod {
  asset: { asset: string; asset_class: string; subclass?: string };
  /** The amount is typed in it, and limits are shown in it. */
  inputAsset: string;
  data?: { name: string };
  /** In `inputAsset`. */
  available?: number;
  /** In the asset itself. */
  assetBalance?: number;
  /** In a list, its presence alone marks a phone's wallet; in the draft, its value does. */
  instant?: boolean;
  /** The kind of wallet. */
  type?: string;
  google_pay_mid?: string;
  disabled?: boolean;
}

export interface FuturesOrderForm {
  /** A leveraged trade, or a prediction of the price. */
  flowType: FuturesFlowType;
  orderType: string;
  /** "buy" is long. */
  side: FuturesSide;
  /** As typed, in the payment method's `inputAsset`. */
  initialMargin: string;
  leverage: number;
  paymentMethod: FuturesPaymentMethod | null;
}

export interface FuturesOrderLimits {
  /** Moves of the price in per cent: the stop-loss is below zero. Infinity is no take-profit. */
  stopLoss: number | null;
  /** What the stop-loss was before a higher leverage brought it nearer. */
  wishedStopLoss: number | null;
  takeProfit: number | null;
  /** Where the two trigger at the current price. */
  stopLossPrice: number | null;
  takeProfitPrice: number | null;
  highTarget: number | null;
  lowTarget: number | null;
}
