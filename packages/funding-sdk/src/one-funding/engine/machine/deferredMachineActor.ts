/*
 * Stands in for the machine while its code is loaded, and passes calls on once it runs. Listeners
 * are kept here and not on the actor, so they may subscribe before loading and survive a cleanup
 * followed by a new load. Each run gets the same context object, whose getters read the current
 * inputs.
 */
import { getLogger } from '@frontend/logger';
import type { StateValue } from 'xstate';
import type {
  DeferredMachineActor,
  MachineMove,
  MachineSnapshot,
  OneFundingMachineContext,
  Ref,
} from '../../context/machine';
import { matchesStateValue } from '../rules/stateValues';
import { shareLoad } from '../shareLoad';
import type { runMachine } from './runMachine';

const logger = getLogger('DeferredMachineActor');

export const loadMachine = shareLoad(() => import('./runMachine'));

/**
 * The context's keys are read once, at creation, so inputsRef must already hold each key the
 * machine will need.
 */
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

  // The value is fixed when the snapshot is taken, while its context goes on reading the newest
  // inputs.
  function getSnapshot(): MachineSnapshot {
    const value: StateValue = running?.actor.getSnapshot().value ?? 'notStarted';
    return { value, context, matches: (wanted) => matchesStateValue(value, wanted) };
  }

  return {
    async ensureLoaded() {
      const cleanupsBefore = cleanups;
      const module = await loadMachine();
      // Two overlapping calls must not start two machines, and a cleanup during the load must not
      // be followed by a start: with 0 noted before and 1 found now, the call gives up.
      if (running || cleanups !== cleanupsBefore) return;
      running = module.runMachine(context, (move) => {
        // The copy keeps a round stable when a listener subscribes or unsubscribes during it.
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
      // Counted even when nothing runs, because a load may be under way.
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
