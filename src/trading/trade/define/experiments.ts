import {
  useBooleanFlag,
  useExperiment as useFlagExperiment,
} from '@frontend/monorepo-feature-flags-legacy';
import { useExperiment } from '@frontend/statsig';

/** Whether a price-target order is easier to find with a name beside its icon. */
export function useExperiment257() {
  const { variant } = useExperiment('exp-257_custom_order_discoverability_v1', {
    autoStartExperiment: true,
  });
  return { variant, isVariantA: variant === 'A', isVariantB: variant === 'B' };
}

export const useInstantBuyBankTransferMessageVariant = () =>
  useFlagExperiment('instantBuyBankTransferMessageExperiment');

export const useIsTradeKitNumericKeyboardEnabled = () => useBooleanFlag('numericKeyboard');
