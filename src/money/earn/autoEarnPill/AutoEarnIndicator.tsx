/*
 * Reduces the SDK's two flags about the available rewards to one of three states, and draws that
 * state as a coloured dot.
 */
import { useAutoEarnMetadata } from '@frontend/earn-sdk';
import { Indicator, type IndicatorProps, type IndicatorTone } from './Indicator';

/** Whether auto-earn has all that it can, none of it, or something between. */
export function useEarnCardInfo() {
  const { areAllAvailableRewardsActive, areAllAvailableRewardsInactive } = useAutoEarnMetadata();
  return { areAllAvailableRewardsActive, areAllAvailableRewardsInactive };
}

export function useAutoEarnState(): 'ON' | 'OFF' | 'PARTLY' {
  const { areAllAvailableRewardsActive, areAllAvailableRewardsInactive } = useEarnCardInfo();
  // Checked first, so ON wins if both flags are true. With neither true, some rewards are on and
  // others off: PARTLY.
  if (areAllAvailableRewardsActive) return 'ON';
  return areAllAvailableRewardsInactive ? 'OFF' : 'PARTLY';
}

const TONES: Record<ReturnType<typeof useAutoEarnState>, IndicatorTone> = {
  ON: 'green',
  OFF: 'red',
  PARTLY: 'orange',
};

/**
 * The props come last, so a caller can replace the tone or the shadow.
 */
export const AutoEarnIndicator = (props: Partial<IndicatorProps>) => (
  <Indicator shadow tone={TONES[useAutoEarnState()]} {...props} />
);
