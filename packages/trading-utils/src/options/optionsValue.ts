import {
  blackScholes,
  convertToYearsRemaining,
  newtonRaphson,
  OPTIONS_BLACK_SCHOLES_RISK_RATE,
} from './pricing';

const DERIVATIVE_STEP = 0.0001;
const TOLERANCE = 0.00001;
const MAX_ITERATIONS = 1000;

interface Option {
  underlyingFuturesPrice: number;
  optionStrikePrice: number;
  lastTradingTime: Date | string | number;
  isCall: boolean;
}

/** Volatilities are fractions: 0.55 for 55 %. */
function createPricing(option: Option): (volatility: number) => number {
  const { underlyingFuturesPrice, optionStrikePrice, lastTradingTime, isCall } = option;
  const years = convertToYearsRemaining(lastTradingTime);
  return (volatility) =>
    blackScholes(
      underlyingFuturesPrice,
      optionStrikePrice,
      years,
      OPTIONS_BLACK_SCHOLES_RISK_RATE,
      volatility,
      isCall,
    );
}

export const calculateOptionsValue = ({
  volatility,
  ...option
}: Option & { volatility: number }): number => createPricing(option)(volatility);

interface PricedOption extends Option {
  /** In percent, as the venue tells it. */
  mark_iv: number;
  orderFormPrice: number;
}

/** The volatility at which the option is worth that price, or nothing where there is none. */
export function calculateOptionsImpliedVolatility({
  mark_iv,
  orderFormPrice,
  ...option
}: PricedOption): number | undefined {
  const price = createPricing(option);
  const miss = (volatility: number) => price(volatility) - orderFormPrice;
  const slope = (volatility: number) =>
    (miss(volatility + DERIVATIVE_STEP) - miss(volatility - DERIVATIVE_STEP)) /
    (2 * DERIVATIVE_STEP);
  const { converged, x } = newtonRaphson(miss, slope, mark_iv / 100, TOLERANCE, MAX_ITERATIONS);
  // The last step may lead below zero, where every volatility counts as none.
  return converged ? Math.max(0, x) : undefined;
}
