/*
 * Gathers the feature flag and the context's settings that configure methods, and makes from them
 * a check for a single method. The sources are memoised, so the check keeps its identity until one
 * of them changes.
 */
import { useCallback, useMemo } from 'react';
import { getMethodConfig } from '../../../core/utils';
import { useFundingSDKContext } from '../../context';
import { useFundingSDKFeatureFlagTyped } from '../experiments/useFundingExperiment';

/** What decides, from outside a release, which methods are offered. */
export function useMethodConfigSources() {
  const { resolveMethodConfig, statsigEnabled } = useFundingSDKContext();
  const ldFlagValue = useFundingSDKFeatureFlagTyped('fundingMethodsConfig');
  return useMemo(
    () => ({ ldFlagValue, resolveMethodConfig, statsigEnabled }),
    [ldFlagValue, resolveMethodConfig, statsigEnabled],
  );
}

export function useIsMethodEnabled() {
  const sources = useMethodConfigSources();
  // A method is enabled unless its config says `disabled`. An entry of `useFundingStatuses` can be
  // passed as it is.
  return useCallback(
    ({ mode, asset, method }: { mode?: string; asset?: string; method?: string }) =>
      !getMethodConfig(sources, { mode, asset, method }).disabled,
    [sources],
  );
}
