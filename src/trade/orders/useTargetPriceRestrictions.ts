/*
 * Turns an experiment into a yes or no: only variant "A" gives true. The global declaration makes
 * its name known to the types.
 */
import { useExperiment } from '@frontend/statsig';

declare global {
  interface DeclaredExperiments {
    custom_order_price_target_restriction_v1: 'experiment';
  }
}

export const useTargetPriceRestrictions = (): boolean =>
  useExperiment('custom_order_price_target_restriction_v1').variant === 'A';
