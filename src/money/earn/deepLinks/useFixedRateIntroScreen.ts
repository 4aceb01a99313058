import { useRootNavigation } from '../../../base/navigation';
import { createIntroGate } from '../gates/createIntroGate';

const gate = createIntroGate({ keyFor: () => 'fixed_rate_intro_dismissed', clearAfterRun: true });

export const executeFixedRateOnConfirmCallback = gate.confirm;
export const saveFixedRateIntroDismissalPreference = () => gate.dismiss();

interface FixedRateIntroOptions {
  onConfirm: () => void;
  /** In per cent. */
  maxApy: number;
  /** In the place of the screen or sheet that opens it. */
  shouldReplace?: boolean;
}

/** Explains a fixed rate before the first allocation to one. */
export function useFixedRateIntroScreen() {
  const navigation = useRootNavigation();
  function openFixedRateIntroScreen({
    onConfirm,
    maxApy,
    shouldReplace = false,
  }: FixedRateIntroOptions) {
    if (gate.isDismissed()) return onConfirm();
    gate.hold(onConfirm);
    if (shouldReplace) navigation.replace('FixedRateIntroScreen', { maxApy });
    else navigation.navigate('FixedRateIntroScreen', { maxApy });
  }
  return { openFixedRateIntroScreen };
}
