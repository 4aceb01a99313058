import type { FlagKey, FlagType, FlagTypes } from '../define';
import { getFeatureFlagConfigs, getValidatedFlagConfig } from './flagConfigs';
import { getMockedFlag } from './flagMocks';
import { flags$ } from './flagStore';

function getFlag<Type extends FlagType>(key: string, type: Type): FlagTypes[Type] {
  const { alias, defaultValue } = getValidatedFlagConfig(key, type);
  const mock = getMockedFlag(key);
  const value = mock === undefined ? (flags$.peek()[alias ?? key]?.value ?? defaultValue) : mock;
  return value as FlagTypes[Type];
}

export const getBooleanFlag = (key: FlagKey<boolean>) => getFlag(key, 'boolean');
export const getStringFlag = (key: FlagKey<string>) => getFlag(key, 'string');
export const getNumberFlag = (key: FlagKey<number>) => getFlag(key, 'number');
export const getJsonFlag = <Key extends FlagKey<object>>(key: Key) =>
  getFlag(key, 'object') as DeclaredFlags[Key];

/** For code that is handed the name of a flag of any type. */
export const getFlagValue = <Key extends keyof DeclaredFlags>(key: Key) =>
  getFlag(key, getFeatureFlagConfigs()[key]?.type ?? 'object') as DeclaredFlags[Key];
