/*
 * Builds an xstate configuration from flat rows keyed by dotted path. Rows are first collected
 * with addState, which creates missing ancestors; compileState then walks down from the root,
 * nesting children and turning relative targets into absolute ids. Targets are checked during
 * compilation, so all rows must be added before it begins.
 */
import { and } from 'xstate';
import type { MachineArguments } from '../../context/machine';
import type { EventTargets, StateRow, Transitions } from '../flowTable/types';
import { ONE_FUNDING_MACHINE_ID } from '../rules/stateValues';

/** By path; the empty path is the machine's root. */
export type StateRows = Map<string, StateRow>;

const toList = <Item>(items: Item | readonly Item[] | undefined) =>
  (items === undefined ? [] : [items].flat()) as Item[];

/**
 * "deposit.crypto" gives "deposit", and "deposit" gives the root "", since the index -1 is raised
 * to 0.
 */
const parentOf = (path: string) => path.slice(0, Math.max(path.lastIndexOf('.'), 0));

/** Several roads may add events to one state. Its groups come into being with it. */
export function addState(rows: StateRows, path: string, row: StateRow = {}): void {
  // Ancestors go in first, down from the root. Map keeps insertion order, which later decides the
  // default initial child.
  if (path) addState(rows, parentOf(path));
  const known = rows.get(path);
  const twice = Object.keys(row.on ?? {}).find((type) => known?.on && type in known.on);
  if (twice) throw new Error(`Two roads handle ${twice} in "${path}"`);
  rows.set(path, { ...known, ...row, on: { ...known?.on, ...row.on } });
}

/**
 * The root has to be left out: its parent is "" too, so it would be its own child and compileState
 * would never end.
 */
const childrenOf = (rows: StateRows, path: string) =>
  [...rows.keys()].filter((each) => each && parentOf(each) === path);

/**
 * Looks for the nearest match, going outwards: from "a.b", the target "c" is tried as "a.b.c",
 * then "a.c", then "c". Only when the root has none either does it throw.
 */
function resolveTarget(rows: StateRows, from: string, target: string): string {
  const path = from ? `${from}.${target}` : target;
  if (!rows.has(path)) {
    if (from) return resolveTarget(rows, parentOf(from), target);
    throw new Error(`The flow table has no state "${target}"`);
  }
  // Entering a group needs a declared initial state. The fallback to the first child in
  // compileState does not count for a group that is a target.
  if (!rows.get(path)?.initial && childrenOf(rows, path).length > 0) {
    throw new Error(`"${path}" is a group without an initial state`);
  }
  return `#${ONE_FUNDING_MACHINE_ID}.${path}`;
}

const mapValues = <Value, Result>(record: object, map: (value: Value) => Result) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value)]));

/** Turns the table's flat rows into the nested configuration of a machine. */
export function compileState(rows: StateRows, path = ''): object {
  const compile = (transitions: Transitions | undefined, ...firstActions: string[]) =>
    toList(transitions).map((transition) => {
      const { when, to, actions } =
        typeof transition === 'string' ? { to: transition } : transition;
      return {
        guard: when && and(toList(when) as never[]),
        target: to && resolveTarget(rows, path, to),
        actions: [...firstActions, ...toList(actions)],
      };
    });

  // Only events get applyEventPatch, ahead of the row's own actions, so those see the patched
  // state. An empty list becomes {}, a transition that does nothing but still keeps the event from
  // reaching a parent state.
  const compileEvents = (on: EventTargets) =>
    mapValues(on, (transitions: Transitions) =>
      toList(transitions).length > 0 ? compile(transitions, 'applyEventPatch') : {},
    );

  const { on = {}, always, after = {}, invoke, initial, ...lifecycle } = rows.get(path) ?? {};
  const children = childrenOf(rows, path).map(
    (child) => [child.slice(child.lastIndexOf('.') + 1), compileState(rows, child)] as const,
  );
  return {
    ...lifecycle,
    on: compileEvents(on),
    always: always && compile(always),
    after: mapValues(after, (transitions: Transitions) => compile(transitions)),
    invoke: invoke && {
      src: invoke.src,
      // Hands the invoked source the context and the event with which the state was entered.
      input: ({ context, event }: MachineArguments) => ({ context, event }),
      onDone: compile(invoke.onDone),
      onError: invoke.onError && compile(invoke.onError),
    },
    initial: initial ?? children[0]?.[0],
    states: Object.fromEntries(children),
  };
}
