import { moduleManager } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import type { FeatureFlagConfigs, FlagType, FlagTypes } from '../define';

const logger = getLogger('feature-flags');

let declared: readonly object[] | undefined;
let configs: FeatureFlagConfigs = {};

/** The declarations of all modules, merged anew only after the app has configured them anew. */
export function getFeatureFlagConfigs(): FeatureFlagConfigs {
  const current = moduleManager.getValuesForAllModules('featureFlags');
  if (current !== declared) {
    declared = current;
    configs = Object.assign({}, ...current);
  }
  return configs;
}

/** The flags that `npm start` shows otherwise than by their default. */
export const getDemoFlags = (): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(getFeatureFlagConfigs()).flatMap(([key, { demo }]) =>
      demo === undefined ? [] : [[key, demo]],
    ),
  );

const UNDECLARED: { [Type in FlagType]: FlagTypes[Type] } = {
  boolean: false,
  string: '',
  number: 0,
  object: {},
};

const reported = new Set<string>();

/** A flag that is asked for as it was not declared reads as nothing, and is reported once. */
export function getValidatedFlagConfig<Type extends FlagType>(
  key: string,
  type: Type,
): { alias?: string; defaultValue: FlagTypes[Type] } {
  const config = getFeatureFlagConfigs()[key];
  if (config?.type === type) {
    return { alias: config.alias, defaultValue: config.defaultValue as FlagTypes[Type] };
  }
  if (!reported.has(key)) {
    reported.add(key);
    logger.error(`The flag "${key}" is not declared as "${type}"`);
  }
  return { alias: config?.alias, defaultValue: UNDECLARED[type] };
}
