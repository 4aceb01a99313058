import { Decimal } from 'decimal.js';

/** Of every prediction, whatever the order screens offer. */
export const LEVERAGE = 10;

/** The assets that can be predicted, with the step to which the price of each is rounded. */
export const ASSET_PREDICTION_PRECISION: Readonly<Record<string, number>> = {
  BTC: 1000,
  ETH: 50,
  SOL: 5,
  XRP: 0.05,
  DOGE: 0.01,
  ADA: 0.05,
  AVAX: 1,
  LINK: 0.5,
  LTC: 2,
};

/** In decimals: 0.45 is a multiple of 0.05, though not in binary numbers. */
export function roundToNearestX(value: number, direction: string, step: number): number {
  const steps = new Decimal(value).div(step);
  return (direction === 'up' ? steps.ceil() : steps.floor()).mul(step).toNumber();
}

/** In per cent of the order's value. */
export interface PredictionFee {
  takerFee?: number;
  makerFee?: number;
}

const DEFAULT_FEE = 0.5;

interface Prediction {
  /** The stake. */
  quoteAmount: number | string;
  /** The profit if the price gets there. */
  takeProfitAmount: number | string;
  leverage: number;
  fee?: PredictionFee;
}

/** What the stake becomes, after the fees for opening and closing: an estimate, for showing only. */
export function getPredictAmountPayout({
  quoteAmount,
  takeProfitAmount,
  leverage,
  fee,
}: Prediction): number {
  const notional = Number(quoteAmount) * leverage;
  const takerFee = (notional * (fee?.takerFee ?? DEFAULT_FEE)) / 100;
  const makerFee = (notional * (fee?.makerFee ?? DEFAULT_FEE)) / 100;
  return Number(quoteAmount) + Number(takeProfitAmount) - takerFee - makerFee;
}
