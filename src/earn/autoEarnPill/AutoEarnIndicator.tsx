/*
 * Sums up the state of auto-earn as a coloured indicator: green when all rewards are active, red
 * when none is, orange in between.
 */
import { useAutoEarnMetadata } from '@frontend/earn-sdk';
import { Indicator, type IndicatorProps, type IndicatorTone } from './Indicator';

/** Whether auto-earn has all that it can, none of it, or something between. */
export function useEarnCardInfo() {
  const { areAllAvailableRewardsActive, areAllAvailableRewardsInactive } = useAutoEarnMetadata();
  return { areAllAvailableRewardsActive, areAllAvailableRewardsInactive };
}

export function AutoEarnIndicator(props: Partial<IndicatorProps>) {
  const { areAllAvailableRewardsActive, areAllAvailableRewardsInactive } = useEarnCardInfo();
  const unlessAll: IndicatorTone = areAllAvailableRewardsInactive ? 'red' : 'orange';
  // The caller's props come last, so a tone or shadow passed in replaces the one set here.
  return <Indicator shadow tone={areAllAvailableRewardsActive ? 'green' : unlessAll} {...props} />;
}
