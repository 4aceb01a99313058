/*
 * Runs the machine and turns its snapshots into moves from one screen to the next. Each snapshot
 * goes to `follow`, which joins steps through screenless states into one move, has `recordWayBack`
 * update the stack of visited values, and calls `onMove` on arrival. The internals on the context
 * are shared with the machine's actions, which leave a pending reset there for `follow` to pick
 * up.
 */
import { createActor, type StateValue } from 'xstate';
import { isAutoEvent, type OneFundingMachineEvent } from '../../context/events';
import type { MachineMove, OneFundingMachineContext } from '../../context/machine';
import {
  getAutoProceedingStateValueStr,
  isOpenStateValue,
  toDotNotation,
  toStateValue,
} from '../rules/stateValues';
import { DECIDING, getScreenDefinition, SETTLED } from '../screenRegistry/screenDefinitions';
import { getWayBack } from '../screenRegistry/wayBack';
import { oneFundingStateMachine } from './oneFundingStateMachine';

/**
 * Events the machine makes for itself. They never replace the event that started a move.
 */
const isInternal = ({ type }: { type: string }) =>
  type === '_SETTLE_' || type.startsWith('xstate.');

/** On the way back, an auto-proceeding state counts as its screen from the moment it is entered. */
const asSeen = (value: StateValue) =>
  toStateValue(toDotNotation(value).slice(1).replace(DECIDING, SETTLED));

const isAutoProceeding = (value: StateValue | undefined) =>
  value !== undefined && toDotNotation(value).endsWith(`.${SETTLED}`);

function recordWayBack(context: OneFundingMachineContext, move: MachineMove): void {
  const { autoProceeding, valueStack } = context.machineInternalRefs.current;
  const value = asSeen(move.value);
  const screenOf = (each: StateValue) => getScreenDefinition.ByStateValue(each) ?? { name: '' };
  // Once the value is no longer open there is nothing to return to. A screenless value that is
  // still open leaves the stack as it was.
  if (!isOpenStateValue(value)) valueStack.replaceAll([]);
  if (!getScreenDefinition.ByStateValue(value)) return;
  const isDestination = (each: StateValue) => screenOf(each).name === screenOf(value).name;
  // A state that moved on by itself has no screen left: any event but BACK opens it anew, on top.
  const isOpenedAnew = (each: StateValue) =>
    move.event.type !== 'BACK' &&
    isDestination(each) &&
    autoProceeding[getAutoProceedingStateValueStr(each)]?.isLastExitAuto;
  const stack = valueStack.getStack().filter((each) => !isOpenedAnew(each));
  const { below } = getWayBack(stack, {
    destination: screenOf(value),
    isDestination,
    screenOf,
    // An auto-proceeding state stays, and passes BACK on by itself.
    dropsTop: move.wasLeftAutomatically && !isAutoProceeding(valueStack.getCurrent()),
    reset: move.reset,
  });
  // The current value goes back on top, so the entry beneath it is the one before.
  valueStack.replaceAll([...below, value]);
}

/** Starts the machine, keeps its memory, and tells of each arrival at a screen or at the end. */
export function runMachine(context: OneFundingMachineContext, onMove: (move: MachineMove) => void) {
  const internals = context.machineInternalRefs.current;
  // Matches the root's initial state, so the first snapshot is not taken for a move.
  let place = '.notStarted';
  let stateBefore = context.sdkPublicStoreRef.current;
  let move: MachineMove | undefined;

  // `stateBefore` and `wasLeftAutomatically` stay as the first step set them, while value and
  // reset are updated. For example, a BACK into a screenless state followed by an `xstate.` event
  // that reaches a screen is reported once, as a BACK.
  function follow(value: StateValue, event: OneFundingMachineEvent) {
    internals.eventStack.push({ type: event.type });
    // A reset set during this transition wins over one carried from an earlier step. It is cleared
    // at once, even if the place is unchanged, so it cannot affect a later move.
    const reset = internals.pendingReset ?? move?.reset;
    internals.pendingReset = undefined;
    if (toDotNotation(value) === place && !move) return;
    place = toDotNotation(value);
    const current: MachineMove = move
      ? { ...move, value, reset, event: isInternal(event) ? move.event : event }
      : { value, reset, event, stateBefore, wasLeftAutomatically: isAutoEvent(event) };
    recordWayBack(context, current);
    const hasArrived = !isOpenStateValue(value) || getScreenDefinition.ByStateValue(value);
    move = hasArrived ? undefined : current;
    if (hasArrived) onMove(current);
  }

  const actor = createActor(oneFundingStateMachine, {
    input: context,
    // The type is tested first because XState can announce the actor while `createActor` is still
    // running, when `actor` cannot yet be read.
    inspect(news) {
      if (news.type !== '@xstate.snapshot' || news.actorRef !== actor) return;
      follow(actor.getSnapshot().value, news.event as OneFundingMachineEvent);
    },
  });
  actor.start();

  // The public state is captured before the event's actions can change it, and becomes the move's
  // `stateBefore`.
  function send(event: OneFundingMachineEvent): void {
    stateBefore = context.sdkPublicStoreRef.current;
    actor.send(event);
  }

  return { actor, send };
}
