/*
 * Keeps the last known state of the futures flag in persistent storage, so that a value is there
 * at the next start. Changes go through `isFuturesFlagEnabled$`, whose subscription writes them to
 * storage.
 */
import { droplet$ } from '@frontend/app-core';
import { FUTURES_PERSISTENCE_KEYS } from '@frontend/futures-handlers';
import { getBooleanFlag, getLDClient } from '@frontend/monorepo-feature-flags-legacy';
import { persistentStorage } from '@frontend/storage';

/** The flag's name at the flag service. */
const FLAG_KEY = 'vtkzpGdjqzpTdlgr';
const { FEATURE_FLAG_CACHE, FUTURES_TRADING_ENABLED_CACHE } = FUTURES_PERSISTENCE_KEYS;

/** The flag as it last was, for the moments before the flag service has answered. */
export const isFuturesFlagEnabled$ = droplet$(
  persistentStorage.getBoolean(FEATURE_FLAG_CACHE) ?? false,
);
isFuturesFlagEnabled$.subscribe((isEnabled) =>
  persistentStorage.set(FEATURE_FLAG_CACHE, isEnabled),
);

export const updateFuturesTradingEnabledCache = (): void =>
  isFuturesFlagEnabled$.set(getBooleanFlag('futuresTradingEnabled'));
/**
 * The subscription above stores this false too, so it outlasts a restart.
 */
export const resetFuturesTradingEnabledCache = (): void => isFuturesFlagEnabled$.set(false);

export function trackFuturesFlagEnabled(): void {
  // The event names the flags that changed; changes to others leave the cache alone.
  getLDClient().on('change', (_context, changedKeys) => {
    if (changedKeys.includes(FLAG_KEY)) updateFuturesTradingEnabledCache();
  });
}

/**
 * A stored false counts as an answer: `??` turns to the live flag only where nothing is stored.
 */
export const getCachedFuturesTradingEnabled = (): boolean =>
  persistentStorage.getBoolean(FUTURES_TRADING_ENABLED_CACHE) ??
  getBooleanFlag('futuresTradingEnabled');
