import { useSyncExternalStore } from 'react';

export interface ExperimentationState {
  isReady: boolean;
  error: string | undefined;
}

let state: ExperimentationState = { isReady: false, error: 'Experimentation not initialized' };
const listeners = new Set<() => void>();

function update(changes: Partial<ExperimentationState>) {
  state = { ...state, ...changes };
  for (const listener of listeners) listener();
}

export const setError = (error: string | undefined) => update({ error });
export const setIsReady = (isReady: boolean) => update({ isReady });

const getState = () => state;

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useExperimentationState = (): ExperimentationState =>
  useSyncExternalStore(subscribe, getState, getState);
