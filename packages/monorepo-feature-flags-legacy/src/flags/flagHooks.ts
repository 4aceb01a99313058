import { useObserved } from '@frontend/hooks';
import type { FlagKey, FlagType, FlagTypes } from '../define';
import { getFeatureFlagConfigs, getValidatedFlagConfig } from './flagConfigs';
import { getMockedFlag } from './flagMocks';
import { flags$ } from './flagStore';

function useFlag<Type extends FlagType>(key: string, type: Type): FlagTypes[Type] {
  const { alias, defaultValue } = getValidatedFlagConfig(key, type);
  const value = useObserved(() => getMockedFlag(key) ?? flags$[alias ?? key]?.value.get());
  return (value ?? defaultValue) as FlagTypes[Type];
}

export const useBooleanFlag = (key: FlagKey<boolean>) => useFlag(key, 'boolean');
export const useStringFlag = (key: FlagKey<string>) => useFlag(key, 'string');
export const useNumberFlag = (key: FlagKey<number>) => useFlag(key, 'number');
export const useJsonFlag = <Key extends FlagKey<object>>(key: Key) =>
  useFlag(key, 'object') as DeclaredFlags[Key];

/** For code that is handed the name of a flag of any type. */
export const useFlagValue = <Key extends keyof DeclaredFlags>(key: Key) =>
  useFlag(key, getFeatureFlagConfigs()[key]?.type ?? 'object') as DeclaredFlags[Key];

export interface DetailedBooleanFlag {
  /** Absent while nothing was delivered: the default does not stand in here. */
  value: boolean | undefined;
  default: boolean;
  source: string | undefined;
  isError: boolean;
  lastUpdate: number | undefined;
}

export function useDetailedBooleanFlag(key: FlagKey<boolean>): DetailedBooleanFlag {
  const { alias, defaultValue } = getValidatedFlagConfig(key, 'boolean');
  const entry = useObserved(() => flags$[alias ?? key]?.get());
  const value = getMockedFlag(key) ?? entry?.value ?? undefined;
  return {
    value: value as boolean | undefined,
    default: defaultValue,
    source: entry?.source,
    isError: !entry?.source,
    lastUpdate: entry?.ts,
  };
}
