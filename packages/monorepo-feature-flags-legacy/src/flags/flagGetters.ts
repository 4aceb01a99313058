import { type FlagType, type FlagTypes, getValidatedFlagConfig } from './flagConfigs';
import { getMockedFlag } from './flagMocks';
import { flags$ } from './flagStore';

function getFlag<Type extends FlagType>(key: string, type: Type): FlagTypes[Type] {
  const { alias, defaultValue } = getValidatedFlagConfig(key, type);
  const mock = getMockedFlag(key);
  const value = mock === undefined ? (flags$.peek()[alias ?? key]?.value ?? defaultValue) : mock;
  return value as FlagTypes[Type];
}

export const getBooleanFlag = (key: string) => getFlag(key, 'boolean');
export const getStringFlag = (key: string) => getFlag(key, 'string');
export const getNumberFlag = (key: string) => getFlag(key, 'number');
/** The caller names the shape that the flag's declaration gives its default. */
export const getJsonFlag = <Value extends object>(key: string) => getFlag(key, 'object') as Value;
