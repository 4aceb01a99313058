import type { StateWithAppShared } from '@frontend/app-core';
import { createSelector } from '@reduxjs/toolkit';
import type { FlagKey } from '../define';
import { getFeatureFlagConfigs } from './flagConfigs';

export const featureFlagsSelector = (state: StateWithAppShared) => state.appShared.featureFlags;

export const featureFlagsHaveLoadedSelector = createSelector(
  [featureFlagsSelector],
  (flags: Record<string, unknown> | undefined) =>
    flags !== undefined && Object.keys(flags).length > 0,
);

export const createFeatureFlagSelector =
  <Key extends FlagKey>(key: Key) =>
  (state: StateWithAppShared): DeclaredFlags[Key] => {
    const value = featureFlagsSelector(state)?.[key];
    const { defaultValue } = getFeatureFlagConfigs()[key] ?? {};
    return (value === undefined ? defaultValue : value) as DeclaredFlags[Key];
  };
