import { Decimal } from 'decimal.js';
import { calculateOptionsValue } from './optionsValue';

type OptionType = 'call' | 'put';

interface Position {
  pricePoint: number;
  tradeType: 'buy' | 'sell';
  strikePrice: number;
  /** The premium of one unit. */
  optionPrice: number;
  optionType: OptionType;
  quantity?: number;
}

function toProfitLoss(value: number, { tradeType, optionPrice, quantity = 0 }: Position): number {
  // It may come straight from a form's field.
  if (typeof quantity !== 'number' || !quantity) return 0;
  const perUnit = tradeType === 'buy' ? value - optionPrice : optionPrice - value;
  return new Decimal(perUnit).times(quantity).toNumber();
}

export function calculateProfitLossAtExpiration(position: Position): number {
  const { pricePoint, strikePrice, optionType } = position;
  const gain = optionType === 'call' ? pricePoint - strikePrice : strikePrice - pricePoint;
  return toProfitLoss(Math.max(gain, 0), position);
}

export function calculateProfitLossToday({
  maturity,
  volatility,
  ...position
}: Position & { maturity: Date | string | number; volatility: number }): number {
  const value = calculateOptionsValue({
    underlyingFuturesPrice: position.pricePoint,
    optionStrikePrice: position.strikePrice,
    lastTradingTime: maturity,
    volatility,
    isCall: position.optionType === 'call',
  });
  return toProfitLoss(value, position);
}

export const getOptionBreakeven = ({
  strikePrice,
  optionPrice,
  optionType,
}: Pick<Position, 'strikePrice' | 'optionPrice' | 'optionType'>): number =>
  optionType === 'call' ? strikePrice + optionPrice : strikePrice - optionPrice;
