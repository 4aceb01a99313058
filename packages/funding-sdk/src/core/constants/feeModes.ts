/** A `Total` amount includes the fee; on a `Net` amount the fee comes on top. */
export const FundingAmountType = {
  Total: 'Total',
  Net: 'Net',
} as const;
export type FundingAmountType = (typeof FundingAmountType)[keyof typeof FundingAmountType];

/** Whether the method's lowest or highest fee took the place of the computed one. */
export const AppliedFeeCapType = {
  Standard: 'Standard',
  Min: 'Min',
  Max: 'Max',
} as const;
export type AppliedFeeCapType = (typeof AppliedFeeCapType)[keyof typeof AppliedFeeCapType];

/** A `Static` fee follows from the method's record; a `Dynamic` one is quoted by the backend. */
export const FeesCalculationMode = {
  Static: 'Static',
  Dynamic: 'Dynamic',
} as const;
export type FeesCalculationMode = (typeof FeesCalculationMode)[keyof typeof FeesCalculationMode];
