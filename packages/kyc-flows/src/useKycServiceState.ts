/*
 * Turns the state of a flow machine into booleans that components can read. A matcher tests one
 * state against a snapshot, a hook built around the machine subscribes with it, and the last hook
 * asks for nine states at once.
 */
import { useSelector } from '@xstate/react';
import type { AnyActorRef, AnyMachineSnapshot } from 'xstate';

export type KycFlowsMachineState =
  | 'Idle'
  | 'Fetching'
  | 'Collection'
  | 'DocumentCollection'
  | 'Submitting'
  | 'Processing'
  | 'Error'
  | 'Done'
  | 'Unhappy';

/**
 * Without a snapshot, no state matches.
 */
export const makeKycFlowMatcher =
  (state: KycFlowsMachineState) =>
  (snapshot: AnyMachineSnapshot | undefined): boolean =>
    snapshot?.matches(state) ?? false;

export const makeUseKycFlowMatchSelector = (machine: AnyActorRef | undefined) =>
  // biome-ignore lint/correctness/noComponentHookFactories: it holds nothing but the machine
  function useKycFlowMatch(state: KycFlowsMachineState): boolean {
    return useSelector(machine, makeKycFlowMatcher(state));
  };

/** Its caller is drawn again when one of the answers changes, not for every snapshot. */
export function useKycServiceState(machine: AnyActorRef | undefined) {
  'use no memo';
  // This makes a new function on every render, yet hook state goes by call order, so the nine
  // calls below must stay unconditional and in order.
  const useMatch = makeUseKycFlowMatchSelector(machine);
  return {
    isIdleState: useMatch('Idle'),
    isFetchingState: useMatch('Fetching'),
    isCollectionState: useMatch('Collection'),
    isDocumentCollectionState: useMatch('DocumentCollection'),
    isSubmittingState: useMatch('Submitting'),
    isProcessingState: useMatch('Processing'),
    isErrorState: useMatch('Error'),
    isDoneState: useMatch('Done'),
    isUnhappyState: useMatch('Unhappy'),
  };
}
