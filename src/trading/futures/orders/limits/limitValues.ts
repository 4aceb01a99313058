import { DEFAULT_MAX_LOSS_RATIO } from '../../../../markets/futures';

/** A move of the price in per cent. */
export interface LimitChoice {
  value: number;
}

const HIGHEST_PROFIT_STEPS = 200;

/** Tenths of a per cent from 0.1 on, with the current value in its place when it is none of them. */
function listSteps(count: number, sign: 1 | -1, current: number | undefined): LimitChoice[] {
  const steps = Array.from({ length: count }, (_, index) => ({ value: (sign * (index + 1)) / 10 }));
  const tenths = Math.abs(current ?? 0) * 10;
  if (!current || !Number.isFinite(current)) return steps;
  if (Number.isInteger(tenths) && tenths <= count) return steps;
  return steps.toSpliced(Math.min(Math.floor(tenths), count), 0, { value: current });
}

/** Infinity stands for no take-profit. */
export const getMaxProfitValues = (current?: number | null): LimitChoice[] => [
  { value: Number.POSITIVE_INFINITY },
  ...listSteps(HIGHEST_PROFIT_STEPS, 1, current ?? undefined),
];

/** Down to the move that costs 45 % of the margin at this leverage. */
export function getMaxLossValues(leverage: number, current?: number | null): LimitChoice[] {
  const furthest = (DEFAULT_MAX_LOSS_RATIO / leverage) * 100;
  return listSteps(Math.round(furthest / 0.1), -1, current ?? undefined);
}
