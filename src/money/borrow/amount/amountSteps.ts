import { Decimal } from 'decimal.js';

const FOUR_HOURS_A_YEAR = 2190;

const STEPS = [
  { below: 100, step: 10 },
  { below: 500, step: 25 },
  { below: 2500, step: 100 },
  { below: 10_000, step: 500 },
];

/** By how much the stepper changes an amount of this size. */
export const getStepSize = (amount: number): number =>
  STEPS.find(({ below }) => amount < below)?.step ?? 1000;

export const truncateToTwoDecimals = (amount: number): number =>
  new Decimal(amount).toDecimalPlaces(2, Decimal.ROUND_FLOOR).toNumber();

export const estimateFourHourInterest = (amount: number, yearlyRate?: number) =>
  yearlyRate === undefined
    ? undefined
    : Decimal.mul(amount, yearlyRate).div(FOUR_HOURS_A_YEAR).toNumber();

interface Range {
  min: number;
  max: number;
}

const within = (amount: number, { min, max }: Range) => Math.min(max, Math.max(min, amount));

/** A round amount for the slider's position, and exactly the largest at its top. */
export function toAmount(progress: number, { min, max }: Range): number {
  if (progress <= 0 || max <= 0) return 0;
  if (progress >= 1) return max;
  const exact = progress * max;
  const step = getStepSize(exact);
  return within(Math.round(exact / step) * step, { min: Math.min(min, max), max });
}

export const toProgress = (amount: number, max: number): number =>
  max > 0 ? within(amount / max, { min: 0, max: 1 }) : 0;

/** From any amount to the next round one in that direction. */
export function stepAmount(amount: number, direction: 1 | -1, { min, max }: Range): number {
  if (direction === 1) {
    const step = getStepSize(amount);
    return within((Math.floor(amount / step) + 1) * step, { min: Math.min(min, max), max });
  }
  // From 500 down, the steps are already the smaller ones.
  const step = getStepSize(Math.max(0, amount - 0.01));
  const next = (Math.ceil(amount / step) - 1) * step;
  return next < min ? 0 : next;
}
