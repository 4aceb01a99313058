/*
 * Names the experiments and turns their variants into values that components can branch on. The
 * transfer sheet's hook switches automatic tracking off and hands the start function to its
 * caller, who must call it.
 */
import { NOT_IN_EXPERIMENT } from '@frontend/monorepo-feature-flags-legacy';
import { useExperiment } from '@frontend/statsig';

declare global {
  interface DeclaredExperiments {
    perps_trade_sheet_leverage_label_v1: 'experiment';
    trade_sheet_recurring_buy_v1: 'experiment';
    transfer_sheet_experiment_v1: 'experiment';
  }
}

/**
 * For example, `a` becomes `A`, while `C`, an empty string and undefined all become
 * `NOT_IN_EXPERIMENT`.
 */
export const toTransferSheetVariant = (raw: string | undefined) =>
  (['A', 'B', 'CONTROL'] as const).find((name) => name === raw?.toUpperCase()) ?? NOT_IN_EXPERIMENT;

export function useTransferSheetExperimentVariant() {
  const { variant: raw, startExperimentTracking } = useExperiment('transfer_sheet_experiment_v1', {
    autoStartExperiment: false,
  });
  const variant = toTransferSheetVariant(raw);
  // `isEnabled` is false for the control group as well as for customers outside the experiment.
  return { variant, isEnabled: variant === 'A' || variant === 'B', startExperimentTracking };
}

export const LEVERAGE_TRADING_EXPERIMENT = 'perps_trade_sheet_leverage_label_v1';
export const LEVERAGE_TRADING_EXPERIMENT_VARIANTS = { control: 'control', varianta: 'varianta' };

export const useLeverageTradingExperiementEnabled = (): boolean =>
  useExperiment(LEVERAGE_TRADING_EXPERIMENT).variant ===
  LEVERAGE_TRADING_EXPERIMENT_VARIANTS.varianta;

export function useExperiment271() {
  const { variant } = useExperiment('trade_sheet_recurring_buy_v1');
  return { variant, isVariantA: variant === 'A' };
}
