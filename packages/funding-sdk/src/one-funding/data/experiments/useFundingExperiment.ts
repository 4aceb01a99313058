import { NOT_IN_EXPERIMENT, useFlagValue } from '@frontend/monorepo-feature-flags-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect } from 'react';
import { DEFAULT_LD_PROJECT_NAME } from '../../../core/constants';
import { reportedExposures } from './reportedExposures';

/** The app merges the flags of all projects into one table, so the project only says whose flag it is. */
export const useFundingSDKFeatureFlagTyped = <Name extends keyof DeclaredFlags>(
  name: Name,
  _projectName: string = DEFAULT_LD_PROJECT_NAME,
) => useFlagValue(name);

export const useFundingSDKFeatureFlag = useFundingSDKFeatureFlagTyped;

interface ExperimentOptions {
  shouldEmitExperimentStarted?: boolean;
  ldProjectName?: string;
}

/** A flag whose value is reported as an exposure, and again whenever it turns into another. */
export function useFundingExperiment<Name extends keyof DeclaredFlags>(
  name: Name,
  { shouldEmitExperimentStarted = true, ldProjectName }: ExperimentOptions = {},
) {
  const value = useFundingSDKFeatureFlagTyped(name, ldProjectName);
  const variant = typeof value === 'string' ? value : JSON.stringify(value);
  const isReported =
    shouldEmitExperimentStarted && value !== undefined && variant !== NOT_IN_EXPERIMENT;

  useEffect(() => {
    if (!isReported || reportedExposures.get(name) === variant) return;
    reportedExposures.set(name, variant);
    void trackingPlan.$experimentStarted({ 'Experiment name': name, 'Variant name': variant });
  }, [name, variant, isReported]);
  return value;
}

export const useEnableContextDepositLimits = () =>
  useFundingExperiment('enableContextDepositLimits', { ldProjectName: 'v-flags' });

export function useFundingMethodsRecommendation(): string {
  const variant = useFundingExperiment('fundingMethodsRecommendation');
  return variant && variant !== NOT_IN_EXPERIMENT ? variant : 'fixed';
}
