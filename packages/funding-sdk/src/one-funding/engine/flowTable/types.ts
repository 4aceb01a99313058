import type { OneFundingScreenProps } from '../../../core/kit';
import type { OneFundingMachineEvent } from '../../context/events';
import type { MachineArguments } from '../../context/machine';
import type { RouteDescriptor } from '../../context/routes';
import type { actions, actors, guards } from '../rules/oneFundingStateMachineSetup';

export const ScreenLayer = { Main: 'Main', Secondary: 'Secondary' } as const;
export type ScreenLayer = keyof typeof ScreenLayer;

export type ScreenHook = () => OneFundingScreenProps;

type ParamsOf<Implementation> = Implementation extends (first: never, params: infer Params) => void
  ? Params
  : never;

/** By its name alone, or with the parameter that it takes. */
type Named<Table> = {
  [Name in keyof Table]: Table[Name] extends (first: never) => unknown
    ? Name
    : {
        type: Name;
        params: ParamsOf<Table[Name]> | ((args: MachineArguments) => ParamsOf<Table[Name]>);
      };
}[keyof Table];

export type Guard = Named<typeof guards>;
export type Action = Named<typeof actions>;

type OneOrMore<Item> = Item | readonly Item[];

export interface Transition {
  /** All must hold. They are asked before the event has changed any selection. */
  when?: OneOrMore<Guard>;
  /**
   * A state's path, looked for from the inside out as a variable is: from "a.b.c", "x" is
   * "a.b.c.x", "a.b.x", "a.x" or "x". Without one, the machine stays.
   */
  to?: string;
  actions?: OneOrMore<Action>;
}

/** The first that holds is taken. */
export type Transitions = OneOrMore<string | Transition>;

export type EventTargets = Partial<Record<OneFundingMachineEvent['type'], Transitions>>;

/** A state that shows nothing itself: a junction, or a group whose events hold for all within. */
export interface StateRow {
  on?: EventTargets;
  /** Of a junction: decided at once, and so never seen. */
  always?: Transitions;
  entry?: OneOrMore<Action>;
  exit?: OneOrMore<Action>;
  /** Of a group that is itself a target. */
  initial?: string;
  after?: Record<number, Transitions>;
  invoke?: { src: keyof typeof actors; onDone?: Transitions; onError?: Transitions };
}

/** BACK, CLOSE and ERROR need no line: they work everywhere. */
export interface ScreenRow extends Omit<StateRow, 'always' | 'initial'> {
  state: OneOrMore<string>;
  hook: () => Promise<ScreenHook>;
  /** "Main" unless given. A sheet leaves the way back as soon as the flow goes on. */
  layer?: ScreenLayer;
  /** Nobody comes back to it: a wait, an error, a step that is done once. */
  isPassing?: boolean;
  /** It may move on by itself with an "AUTO_" event, and BACK then passes over it. */
  isAutoProceeding?: boolean;
  /** Routes with one uid are one route. The screen's name unless given. */
  getRouteUid?: (route: RouteDescriptor) => string;
}

export interface Road {
  /** The list items with which it begins. Each `to` is a whole path. */
  takes?: readonly (Transition & { to: string })[];
  /** A screen that several roads share has a row in each, with the same hook and layer. */
  screens: Record<string, ScreenRow>;
  states?: Record<string, StateRow>;
}
