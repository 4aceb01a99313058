import { getLogger } from '@frontend/logger';
import type { StateValue } from 'xstate';
import type { OneFundingMachineContext, Ref } from '../machine/context';
import type { OneFundingMachineEvent } from '../machine/events';
import type { MachineMove, runMachine } from '../machine/runMachine';
import { matchesStateValue } from '../machine/stateValues';
import { shareLoad } from './shareLoad';

const logger = getLogger('DeferredMachineActor');

export interface MachineSnapshot {
  value: StateValue;
  context: OneFundingMachineContext;
  /** A state inside the given one matches too. */
  matches(value: StateValue): boolean;
}

/** The machine's handle, which is there before the machine's code is. */
export interface DeferredMachineActor {
  ensureLoaded(): Promise<void>;
  cleanup(): void;
  /** Until the machine is loaded no flow is open, and there is nothing to tell. */
  send(event: OneFundingMachineEvent): void;
  getSnapshot(): MachineSnapshot;
  subscribe(listener: (snapshot: MachineSnapshot) => void): { unsubscribe(): void };
  /** Runs within the event that caused the move. Gives the function that unsubscribes. */
  subscribeToMoves(listener: (move: MachineMove) => void): () => void;
}

export const loadMachine = shareLoad(() => import('../machine/runMachine'));

export function createDeferredMachineActor(
  inputsRef: Ref<OneFundingMachineContext>,
): DeferredMachineActor {
  const listeners = new Set<(snapshot: MachineSnapshot) => void>();
  const moveListeners = new Set<(move: MachineMove) => void>();
  let running: ReturnType<typeof runMachine> | undefined;
  let cleanups = 0;

  // Getters, so that the machine sees the newest inputs without ever being made anew.
  const context = Object.defineProperties(
    {} as OneFundingMachineContext,
    Object.fromEntries(
      (Object.keys(inputsRef.current) as (keyof OneFundingMachineContext)[]).map((key) => [
        key,
        { enumerable: true, get: () => inputsRef.current[key] },
      ]),
    ),
  );

  function getSnapshot(): MachineSnapshot {
    const value: StateValue = running?.actor.getSnapshot().value ?? 'notStarted';
    return { value, context, matches: (wanted) => matchesStateValue(value, wanted) };
  }

  return {
    async ensureLoaded() {
      const cleanupsBefore = cleanups;
      const module = await loadMachine();
      if (running || cleanups !== cleanupsBefore) return;
      running = module.runMachine(context, (move) => {
        for (const listener of [...moveListeners]) listener(move);
      });
      running.actor.subscribe({
        next() {
          for (const listener of [...listeners]) listener(getSnapshot());
        },
        error: (error) => logger.error('The funding machine has stopped', { error }),
      });
    },
    cleanup() {
      cleanups += 1;
      running?.actor.stop();
      running = undefined;
    },
    send: (event) => running?.send(event),
    getSnapshot,
    subscribe(listener) {
      listeners.add(listener);
      return { unsubscribe: () => void listeners.delete(listener) };
    },
    subscribeToMoves(listener) {
      moveListeners.add(listener);
      return () => void moveListeners.delete(listener);
    },
  };
}
