/*
 * Picks the leverage experiment for a customer's region and account, and turns its variant into a
 * number.
 */
import { DEFAULT_LEVERAGE } from '../../../../markets/futures';

/**
 * The EEA experiment has no C, so that variant falls back to the default there.
 */
const BY_VARIANT = {
  perps_row_default_leverage_variants_v1: { CONTROL: 10, A: 2, B: 5, C: 25 },
  perps_eea_default_leverage_variants_v1: { CONTROL: 10, A: 2, B: 5 },
};

export type LeverageExperiment = keyof typeof BY_VARIANT;

export const chooseLeverageExperiment = (isEEA: boolean, isZTQAccount: boolean) =>
  isEEA && !isZTQAccount
    ? 'perps_eea_default_leverage_variants_v1'
    : 'perps_row_default_leverage_variants_v1';

export function getDefaultLeverage(
  experiment: LeverageExperiment,
  variant?: string | null,
): number {
  const leverages: Record<string, number> = BY_VARIANT[experiment];
  // `hasOwn` keeps out inherited names: 'toString' would otherwise yield a function instead of a
  // number.
  return (variant && Object.hasOwn(leverages, variant) && leverages[variant]) || DEFAULT_LEVERAGE;
}
