/*
 * True for variant A of the experiment, false for other variants.
 */
import { useExperiment } from '@frontend/statsig';

export const useTargetPriceRestrictions = (): boolean =>
  useExperiment('custom_order_price_target_restriction_v1').variant === 'A';
