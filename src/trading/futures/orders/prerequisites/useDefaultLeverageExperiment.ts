/*
 * Reads the customer's region, account and experiment variants, and turns them into a starting
 * leverage and education flow flags.
 */
import { useTap } from '@frontend/app-core';
import { useExperiment } from '@frontend/statsig';
import { useSelector } from 'react-redux';
import { isZTQAccount$ } from '../../../../markets/futures';
import { isEEAUserSelector } from '../../../../markets/markets';

import { chooseLeverageExperiment, getDefaultLeverage } from './defaultLeverage';

/** With what leverage an order begins. */
export function useDefaultLeverageExperiment(): number {
  const experiment = chooseLeverageExperiment(
    useSelector(isEEAUserSelector),
    useTap(isZTQAccount$),
  );
  // Until there is a variant, this gives the default leverage, so callers always get a number.
  return getDefaultLeverage(experiment, useExperiment(experiment).variant);
}

/**
 * No variant counts as control, but an unfamiliar one such as 'C' leaves all three flags false.
 */
export function useEducationFlowExperiment() {
  const { variant } = useExperiment('perps_education_onboarding_flow_v1');
  return {
    isControl: !variant || variant === 'CONTROL',
    isA: variant === 'A',
    isB: variant === 'B',
  };
}
