import type { BorvikLoan } from '@frontend/zweb-internal-handlers';

const HEALTHY_ABOVE = 0.8;
const DANGER_UP_TO = 0.4;

export type MarginHealth = 'healthy' | 'warning' | 'danger';

/** The level is a fraction: 0.85 for 85 %. */
export function getMarginHealth(marginLevel: number | undefined): MarginHealth {
  if (!marginLevel || marginLevel <= DANGER_UP_TO) return 'danger';
  return marginLevel > HEALTHY_ABOVE ? 'healthy' : 'warning';
}

/** From the summary's percentage. A level that the backend did not give alarms nobody. */
export function isInMarginCall(marginLevelPercent: string | undefined): boolean {
  const level = Number.parseFloat(marginLevelPercent ?? '') / 100;
  return Number.isFinite(level) && getMarginHealth(level) !== 'healthy';
}

/** Over the balance that the summary gives, which is what the customer sees as borrowed. */
export function calculateWeightedApr(
  loans: readonly BorvikLoan[],
  borrowedAmount: number,
): number | undefined {
  if (!Number.isFinite(borrowedAmount) || borrowedAmount <= 0) return undefined;
  const costs = loans.flatMap(({ quantity, rate }) => {
    const [amount, yearly] = [Number(quantity.amount.value), Number(rate?.value)];
    return amount > 0 && Number.isFinite(amount) && Number.isFinite(yearly) ? amount * yearly : [];
  });
  if (costs.length === 0) return undefined;
  return costs.reduce((sum, cost) => sum + cost, 0) / borrowedAmount;
}

/** As analytics name the size of a portfolio. */
export function bucketPortfolioValue(value: number | undefined): string | undefined {
  if (value === undefined || !Number.isFinite(value) || value < 0) return undefined;
  if (value < 1000) return '<1k';
  if (value < 10_000) return '1k-10k';
  return value < 50_000 ? '10k-50k' : '50k+';
}
