import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { type OtaUpdatesManager, otaUpdates, useOtaUpdatesManager } from './useOtaUpdatesManager';

export type OtaUpdateCheckStrategy =
  | { type: 'on-mount' | 'app-state'; enabled: boolean }
  | { type: 'polling'; enabled: boolean /** In milliseconds. */; interval: number };

function findStrategy<Type extends OtaUpdateCheckStrategy['type']>(
  strategies: readonly OtaUpdateCheckStrategy[],
  type: Type,
) {
  const first = strategies.find((strategy) => strategy.type === type);
  return otaUpdates.isEnabled && first?.enabled
    ? (first as Extract<OtaUpdateCheckStrategy, { type: Type }>)
    : undefined;
}

/** Looks for updates on the given occasions. Of each kind of occasion, the first entry counts. */
export function useOtaUpdatesChecker({
  strategies,
}: {
  strategies: readonly OtaUpdateCheckStrategy[];
}): OtaUpdatesManager {
  const manager = useOtaUpdatesManager();
  const { checkForUpdate, state } = manager;
  const { status } = state;
  const isInFlight = useRef(false);

  const check = useCallback(async () => {
    if (status === 'checking' || isInFlight.current) return;
    isInFlight.current = true;
    try {
      await checkForUpdate();
    } catch {
      // The manager tells of it by its state.
    } finally {
      isInFlight.current = false;
    }
  }, [checkForUpdate, status]);

  const checkOnMount = useEffectEvent(() => {
    if (findStrategy(strategies, 'on-mount')) void check();
  });
  useEffect(() => checkOnMount(), []);

  useEffect(() => {
    if (!findStrategy(strategies, 'app-state')) return;
    const subscription = AppState.addEventListener('change', (appState) => {
      if (appState === 'active') void check();
    });
    return () => subscription.remove();
  }, [strategies, check]);

  useEffect(() => {
    const polling = findStrategy(strategies, 'polling');
    if (!polling) return;
    const timer = setInterval(() => void check(), polling.interval);
    return () => clearInterval(timer);
  }, [strategies, check]);

  return manager;
}
