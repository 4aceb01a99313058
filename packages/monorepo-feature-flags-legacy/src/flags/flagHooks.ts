import { useSelector } from '@legendapp/state/react';
import { type FlagType, type FlagTypes, getValidatedFlagConfig } from './flagConfigs';
import { getMockedFlag } from './flagMocks';
import { flags$ } from './flagStore';

function useFlag<Type extends FlagType>(key: string, type: Type): FlagTypes[Type] {
  const { alias, defaultValue } = getValidatedFlagConfig(key, type);
  const value = useSelector(() => flags$[alias ?? key]?.value.get());
  return (getMockedFlag(key) ?? value ?? defaultValue) as FlagTypes[Type];
}

export const useBooleanFlag = (key: string) => useFlag(key, 'boolean');
export const useStringFlag = (key: string) => useFlag(key, 'string');
export const useNumberFlag = (key: string) => useFlag(key, 'number');
/** The caller names the shape that the flag's declaration gives its default. */
export const useJsonFlag = <Value extends object>(key: string) => useFlag(key, 'object') as Value;

export interface DetailedBooleanFlag {
  /** Absent while nothing was delivered: the default does not stand in here. */
  value: boolean | undefined;
  default: boolean;
  source: string | undefined;
  isError: boolean;
  lastUpdate: number | undefined;
}

export function useDetailedBooleanFlag(key: string): DetailedBooleanFlag {
  const { alias, defaultValue } = getValidatedFlagConfig(key, 'boolean');
  const entry = useSelector(() => flags$[alias ?? key]?.get());
  const value = getMockedFlag(key) ?? entry?.value ?? undefined;
  return {
    value: value as boolean | undefined,
    default: defaultValue,
    source: entry?.source,
    isError: !entry?.source,
    lastUpdate: entry?.ts,
  };
}
