import { getAppVersion } from '@frontend/device-info';
import { persistentStorage, type SyncStorage, toSyncStorage } from '@frontend/storage';
import { randomUUID } from 'expo-crypto';
import type { ExperimentClient, RuntimeOptions, StatsigUser } from './experimentClient';

export type AbStorage = Pick<SyncStorage, 'getItem' | 'setItem'>;
export type UserContext = NonNullable<StatsigUser['custom']>;

const AB_UUID_KEY = 'statsig-ab-uuid';
const defaultStorage = toSyncStorage(persistentStorage);

/** Keeps somebody in the same arm before the sign-in and after it. */
export function getOrCreateAbUuid(storage: AbStorage = defaultStorage): string {
  const stored = storage.getItem(AB_UUID_KEY);
  if (stored) return stored;
  const created = randomUUID();
  storage.setItem(AB_UUID_KEY, created);
  return created;
}

interface UserFacts {
  abUuid: string;
  userID?: string;
  context?: UserContext;
}

export const buildStatsigUser = ({ abUuid, userID, context }: UserFacts): StatsigUser => ({
  userID,
  // Gates that ask for an update from the store compare it.
  appVersion: getAppVersion(),
  customIDs: { abUuid },
  custom: context,
});

export interface StatsigUserUpdate {
  client: ExperimentClient;
  userID?: string;
  context?: UserContext;
  storage?: AbStorage;
}

/** Nobody waits for the switch: until it is done, the last user's variants hold. */
export function updateStatsigUser({ client, userID, context, storage }: StatsigUserUpdate): void {
  const user = buildStatsigUser({ abUuid: getOrCreateAbUuid(storage), userID, context });
  client.updateUserAsync(user).catch(() => {});
}

export const buildStatsigOptions = (hasConsent: boolean): RuntimeOptions => ({
  loggingEnabled: hasConsent ? 'always' : 'disabled',
  disableStorage: !hasConsent,
});

export function updateStatsigConsent({
  client,
  hasConsent,
}: {
  client: ExperimentClient;
  hasConsent: boolean;
}): void {
  client.updateRuntimeOptions(buildStatsigOptions(hasConsent));
}
