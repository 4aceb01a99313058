import { moduleManager } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';

export interface FlagTypes {
  boolean: boolean;
  string: string;
  number: number;
  /** Lists and records. */
  object: object;
}

export type FlagType = keyof FlagTypes;

/** One declaration of a module; the flag service knows the flag by `alias`, if there is one. */
export type FeatureFlagConfig = {
  [Type in FlagType]: { type: Type; defaultValue: FlagTypes[Type]; alias?: string };
}[FlagType];

export type FeatureFlagConfigs = Record<string, FeatureFlagConfig>;

const logger = getLogger('feature-flags');

let declared: readonly object[] = [];
let configs: FeatureFlagConfigs = {};

/** The declarations of all modules, merged anew only after the app has configured them anew. */
export function getFeatureFlagConfigs(): FeatureFlagConfigs {
  const current = moduleManager.getValuesForAllModules('featureFlags');
  const isSame =
    current.length === declared.length && current.every((flags, at) => flags === declared[at]);
  if (!isSame) {
    declared = current;
    configs = Object.assign({}, ...current);
  }
  return configs;
}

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
