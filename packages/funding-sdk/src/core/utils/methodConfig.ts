/*
 * Works out a method's configuration from a static table, a flag document and a rollout service.
 * All documents are nested by mode, asset and method, with wildcards at each level, and one
 * function merges the matching entries. Callers first turn a query into a full one with a modern
 * asset name; the resulting entry is laid over the static one. A resolver made from a parsed
 * rollout document supplies the verdict on gates and experiments.
 */
import { isRecord } from '@frontend/guards';
import { getLogger } from '@frontend/logger';
import type { FundingMethodsConfigs, MethodConfig, MethodRollout } from '../constants';
import { FALLBACK, FALLBACK_OBSOLETE, METHODS_CONFIG_STATIC } from '../constants/methodsConfig';
import type { MethodConfigQuery, MethodConfigSources, ResolveMethodConfig } from '../types';
import { legacyToModernAsset } from './assetNames';

const logger = getLogger('funding_methods_configs');

type FullQuery = Required<MethodConfigQuery>;

/** Later entries overwrite earlier ones. The order is not that of specificity, and documents rely on it. */
export function extractByModeAndAssetAndMethodName<Entry extends object>(
  document: Record<string, Record<string, Record<string, Entry>>> | undefined,
  { mode, asset, method }: FullQuery,
): Partial<Entry> {
  // Gives the six wildcard places for one spelling of the wildcard, weakest first. An entry for
  // the mode alone thus beats one for the asset or the method under any mode.
  const placesWith = (any: string) =>
    [
      [any, asset, method],
      [any, any, method],
      [any, asset, any],
      [mode, any, method],
      [mode, any, any],
      [mode, asset, any],
    ] as const;
  const obsolete = placesWith(FALLBACK_OBSOLETE);
  // Puts each place right before its twin in the obsolete spelling, so the obsolete one wins
  // within a pair but loses to the next pair. Six pairs and the exact place make thirteen lookups.
  const places = placesWith(FALLBACK).flatMap((place, step) => [place, obsolete[step] ?? place]);
  const entries = [...places, [mode, asset, method] as const].map(
    ([first, second, third]) => document?.[first]?.[second]?.[third],
  );
  // The merge goes field by field and skips places that do not exist. A wildcard { disabled: true,
  // processingTime: "x" } under an exact { disabled: false } gives disabled false and keeps the
  // time "x".
  return Object.assign({}, ...entries);
}

/**
 * A query that lacks a part cannot be looked up and gives undefined; callers then go on without
 * any entry.
 */
const toFullQuery = ({ mode, asset, method }: MethodConfigQuery): FullQuery | undefined =>
  mode && asset && method ? { mode, asset: legacyToModernAsset(asset), method } : undefined;

const getStaticEntry = (query: FullQuery | undefined) =>
  query && extractByModeAndAssetAndMethodName(METHODS_CONFIG_STATIC, query);

export function getMethodConfigFromStatsig(
  resolveMethodConfig: ResolveMethodConfig,
  query: MethodConfigQuery,
): MethodConfig {
  const fullQuery = toFullQuery(query);
  const verdict = fullQuery && resolveMethodConfig(fullQuery);
  // The verdict comes last so that it replaces a disabled field from the static table. No verdict,
  // or an incomplete query, leaves the method enabled.
  return {
    ...getStaticEntry(fullQuery),
    disabled: Boolean(verdict?.disabledByGate || verdict?.disabledByExperiment),
  };
}

export function getMethodConfig(
  { ldFlagValue, resolveMethodConfig, statsigEnabled }: MethodConfigSources,
  query: MethodConfigQuery,
): MethodConfig {
  // Once enabled, the service decides alone and the flag is not read, even if it has an entry.
  if (statsigEnabled && resolveMethodConfig)
    return getMethodConfigFromStatsig(resolveMethodConfig, query);

  const fullQuery = toFullQuery(query);
  const flagEntry = fullQuery ? extractByModeAndAssetAndMethodName(ldFlagValue, fullQuery) : {};
  // One field in the flag's merged entry is enough for the flag to decide, and the service is then
  // not asked. If that field is not disabled, the static value of disabled stays in force.
  if (Object.keys(flagEntry).length > 0) return { ...getStaticEntry(fullQuery), ...flagEntry };
  if (resolveMethodConfig) return getMethodConfigFromStatsig(resolveMethodConfig, query);
  return { ...getStaticEntry(fullQuery), disabled: false };
}

const recordsIn = (level: Record<string, unknown>) =>
  Object.entries(level).filter((entry): entry is [string, Record<string, unknown>] =>
    isRecord(entry[1]),
  );

function warnOfExperimentsWithoutVariants(document: Record<string, unknown>): void {
  for (const [mode, assets] of recordsIn(document)) {
    for (const [asset, methods] of recordsIn(assets)) {
      for (const [method, entry] of recordsIn(methods)) {
        // Only a missing key is reported. An empty list passes in silence, although it disables
        // the method just the same.
        if (!('experiment' in entry) || 'enabledVariants' in entry) continue;
        logger.warn(
          `"experiment" present without "enabledVariants" at ["${mode}"]["${asset}"]["${method}"] — method will be disabled for all variants`,
        );
      }
    }
  }
}

function tryParser(parse: (raw: unknown) => unknown, raw: unknown) {
  try {
    const parsed = parse(raw);
    // Thrown inside the try on purpose: a result that is no record ends like a parser that failed,
    // as undefined.
    if (!isRecord(parsed))
      throw new Error('Generated parser returned a non-object funding_methods_configs payload.');
    return parsed;
  } catch {
    return undefined;
  }
}

/** Never throws: what the service's parser refuses, or what has none, is taken as it came. */
export function parseFundingMethodsConfigs(
  raw: unknown,
  parse?: (raw: unknown) => unknown,
): FundingMethodsConfigs | undefined {
  // Anything but a record, such as an array or text, leaves no document if the parser did not
  // deliver one either.
  const document = (parse && tryParser(parse, raw)) ?? (isRecord(raw) ? raw : undefined);
  if (document) warnOfExperimentsWithoutVariants(document);
  return document as FundingMethodsConfigs | undefined;
}

interface RolloutService {
  checkGate: (gate: string) => boolean;
  getVariant: (experiment: string) => string | undefined;
}

export const createMethodConfigResolver =
  (
    document: FundingMethodsConfigs,
    { checkGate, getVariant }: RolloutService,
  ): ResolveMethodConfig =>
  (query) => {
    // Gate and experiment are merged from all matching places, so one may come from a wildcard and
    // the other from the exact entry. Both are then checked, and either can disable the method.
    const { gate, experiment, enabledVariants } = extractByModeAndAssetAndMethodName<MethodRollout>(
      document,
      query,
    );
    if (!gate && !experiment) return undefined;
    // A list that is missing or malformed becomes empty, which no variant can match. With ["a"],
    // variant "a" is enabled, while "b" or an unassigned customer is not.
    const variants: unknown[] = Array.isArray(enabledVariants) ? enabledVariants : [];
    return {
      disabledByGate: gate ? !checkGate(gate) : false,
      disabledByExperiment: experiment ? !variants.includes(getVariant(experiment)) : false,
    };
  };
