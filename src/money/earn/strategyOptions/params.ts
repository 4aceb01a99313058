export interface StrategyOptionParams {
  asset: string;
  restaking: boolean;
  /** Of all that the asset earns, in place of this strategy alone. */
  showAllStrategiesAllocationPercentages: boolean;
  strategyId: string;
}
