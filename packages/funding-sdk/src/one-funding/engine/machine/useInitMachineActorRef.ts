/*
 * Creates the machine's internals and its deferred actor once per mounted component, and cleans
 * the actor up on unmount.
 */
import { useEffect, useRef, useState } from 'react';
import { createHistoryStack } from '../../context/historyStack';
import type { MachineInternals, OneFundingMachineContext } from '../../context/machine';
import { createDeferredMachineActor } from './deferredMachineActor';

export const createMachineInternals = (): MachineInternals => ({
  autoProceeding: {},
  eventStack: createHistoryStack(),
  valueStack: createHistoryStack(),
});

/** One machine for the caller's life, which reads the newest inputs. */
export function useInitMachineActorRef(
  inputs: Omit<OneFundingMachineContext, 'machineInternalRefs'>,
) {
  'use no memo';
  const [machineInternalRefs] = useState(() => ({ current: createMachineInternals() }));
  const inputsRef = useRef({ ...inputs, machineInternalRefs });
  // Rewritten at each render, so whoever holds the ref reads current inputs. The internals stay
  // the same object, which keeps the stacks across renders.
  inputsRef.current = { ...inputs, machineInternalRefs };
  const [machineActorRef] = useState(() => createDeferredMachineActor(inputsRef));
  useEffect(() => machineActorRef.cleanup, [machineActorRef]);
  return machineActorRef;
}
