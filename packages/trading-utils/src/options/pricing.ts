const YEAR_MS = 365 * 86_400_000;

/** Volatilities of options on futures are quoted without interest. */
export const OPTIONS_BLACK_SCHOLES_RISK_RATE = 0;

/** Options trade every day of the year. Nothing is left once trading has ended. */
export const convertToYearsRemaining = (lastTradingTime: Date | string | number): number =>
  Math.max(0, (new Date(lastTradingTime).getTime() - Date.now()) / YEAR_MS);

/** The standard normal distribution by Marsaglia's series, exact to the last digits. */
function normalDistribution(x: number): number {
  // The series would never end.
  if (Number.isNaN(x)) return x;
  if (Math.abs(x) > 8) return x > 0 ? 1 : 0;
  let term = x;
  let sum = x;
  for (let divisor = 3; sum + term !== sum; divisor += 2) {
    term *= (x * x) / divisor;
    sum += term;
  }
  return 0.5 + (sum * Math.exp((-x * x) / 2)) / Math.sqrt(2 * Math.PI);
}

/**
 * In Black's form for options on futures: the underlying price is a forward price already, so that
 * interest only discounts the payment. A volatility below zero counts as none.
 */
export function blackScholes(
  underlyingPrice: number,
  strikePrice: number,
  yearsRemaining: number,
  riskRate: number,
  volatility: number,
  isCall: boolean,
): number {
  const sign = isCall ? 1 : -1;
  const discount = Math.exp(-riskRate * yearsRemaining);
  const deviation = Math.max(0, volatility) * Math.sqrt(yearsRemaining);
  // A graph's first points may lie below zero, where the model has no price.
  if (deviation === 0 || underlyingPrice <= 0) {
    return discount * Math.max(0, sign * (underlyingPrice - strikePrice));
  }
  const d1 = Math.log(underlyingPrice / strikePrice) / deviation + deviation / 2;
  const d2 = d1 - deviation;
  return (
    discount *
    sign *
    (underlyingPrice * normalDistribution(sign * d1) - strikePrice * normalDistribution(sign * d2))
  );
}

/**
 * Has converged once a step is no longer than the tolerance. Where the function is flat, a whole step
 * can lead far beyond the root: it is shortened until it doesn't lead away.
 */
export function newtonRaphson(
  compute: (x: number) => number,
  derivative: (x: number) => number,
  start: number,
  tolerance: number,
  maxIterations: number,
): { converged: boolean; x: number } {
  let x = start;
  for (let iteration = 0; iteration < maxIterations; iteration += 1) {
    const value = compute(x);
    let step = value / derivative(x);
    if (!Number.isFinite(step)) break;
    if (Math.abs(step) <= tolerance) return { converged: true, x: x - step };
    while (Math.abs(compute(x - step)) > Math.abs(value)) step /= 2;
    x -= step;
  }
  return { converged: false, x };
}
