export interface FuturesInfoParams {
  /** Without it, that of the order being drafted. */
  PositionSizeExplanationSheet: { leverage?: number } | undefined;
  TradeDirectionExplanationSheet: { leverage: number; direction: 'long' | 'short' };
  FeeExplanationSheet: { variant: 'open' | 'close' };
  FuturesFundingInfoSheet: { type: 'fee' | 'credit' };
  FuturesCollateralInfoSheet: { paymentMethod: { asset: string; available: number } };
}
