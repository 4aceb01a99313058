import { type ConnectableFlagClient, createFlagClient, type FlagClient } from './flagClient';

/** Flags that the maker's apps have in common live in a project of their own. */
export const SECONDARY_KEYS = { shared: 'shared' } as const;
export type SecondaryKey = keyof typeof SECONDARY_KEYS;

export const mainClient = createFlagClient('app');
export const secondaryClients: Record<SecondaryKey, ConnectableFlagClient> = {
  shared: createFlagClient('shared'),
};
export const allFlagClients = [mainClient, ...Object.values(secondaryClients)];

export const getLDClient = (): FlagClient => mainClient;
export const getSecondaryLDClient = (key: SecondaryKey): FlagClient => secondaryClients[key];

export const ldService = { getSecondaryClient: getSecondaryLDClient };
