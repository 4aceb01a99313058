import type { StateWithAppShared } from '@frontend/app-core';
import { createSelector } from '@reduxjs/toolkit';
import { getFeatureFlagConfigs } from './flagConfigs';

export const featureFlagsSelector = (state: StateWithAppShared) => state.appShared.featureFlags;

export const featureFlagsHaveLoadedSelector = createSelector(
  [featureFlagsSelector],
  (flags: Record<string, unknown> | undefined) =>
    flags !== undefined && Object.keys(flags).length > 0,
);

export const createFeatureFlagSelector =
  (key: string) =>
  (state: StateWithAppShared): unknown => {
    const value = featureFlagsSelector(state)?.[key];
    return value === undefined ? getFeatureFlagConfigs()[key]?.defaultValue : value;
  };
