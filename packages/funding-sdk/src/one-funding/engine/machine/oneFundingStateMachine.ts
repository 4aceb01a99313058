/*
 * Builds the one machine that runs the flow, by collecting state rows in a map keyed by dotted
 * path and compiling that map into an XState config. The root row goes in first, then the screen
 * rows, the extra states of ROADS, and last the list-item handlers of the two branches.
 * Transitions that go back or skip are generated, one per screen state, and are told apart by a
 * condition on the state's dotted name.
 */
import { raise } from 'xstate';
import { fundingSDKListItemHelpers } from '../../../core/utils';
import { MACHINE_SPECIAL_EVENT } from '../../context/events';
import type { MachineArguments } from '../../context/machine';
import { ROADS } from '../flowTable/roads';
import type { Action, EventTargets, StateRow, Transition } from '../flowTable/types';
import { oneFundingStateMachineSetup } from '../rules/oneFundingStateMachineSetup';
import { RESET_ALL_PREVIOUS_SCREENS } from '../rules/resetActions';
import {
  getAutoProceedingStateValueStr,
  ONE_FUNDING_MACHINE_ID,
  toStateValue,
} from '../rules/stateValues';
import {
  DECIDING,
  SCREEN_DEFINITIONS_BY_STATE_IN_DOT_NOTATION,
  SCREEN_ROWS,
  SETTLED,
} from '../screenRegistry/screenDefinitions';
import { addState, compileState, type StateRows } from './compileStates';

/**
 * Takes its patch from the event at the time it runs. An event without `sdkListItem` yields an
 * empty patch.
 */
export const SELECT_SDK_LIST_ITEM_ACTION: Action = {
  type: 'setSDKState',
  params: ({ event }: MachineArguments) =>
    'sdkListItem' in event ? fundingSDKListItemHelpers.getSDKStatePatch(event.sdkListItem) : {},
};

/**
 * Order matters: the old method is cleared first, then the chosen item is written, then the
 * transition's own actions run. Clearing last would undo the choice. `actions` may be one action
 * or a list, hence the `flat()`.
 */
const selecting = ({ actions = [], ...transition }: Transition): Transition => ({
  ...transition,
  actions: ['forgetOtherMethod', SELECT_SDK_LIST_ITEM_ACTION, ...[actions].flat()],
});

export const SELECT_SDK_LIST_ITEM_NOT_SUPPORTED_TARGET = selecting({ to: 'notSupported' });

/**
 * Collects the ROADS transitions that lead into the branch. The dot in the prefix keeps
 * `deposit.x` but not a sibling such as `depositOther`. `otherwise` has no condition, so it must
 * come last or it would hide the rest.
 */
const getListItemTargets = (
  branch: string,
  otherwise = SELECT_SDK_LIST_ITEM_NOT_SUPPORTED_TARGET,
): EventTargets => ({
  SELECT_SDK_LIST_ITEM: [
    ...ROADS.flatMap(({ takes = [] }) => takes)
      .filter(({ to }) => to.startsWith(`${branch}.`))
      .map(selecting),
    otherwise,
  ],
});

const SCREEN_STATES = Object.keys(SCREEN_DEFINITIONS_BY_STATE_IN_DOT_NOTATION);

/**
 * The condition compares the name with its leading dot, while the target is written without it:
 * `.closed` is tested, `closed` is entered.
 */
const skipTo = (dottedState: string): Transition => ({
  when: { type: 'isSkipTarget', params: dottedState },
  to: dottedState.slice(1),
});

export const SKIP_MACHINE_TO_STATE_OF_SCREEN = SCREEN_STATES.map(skipTo);

/** An auto-proceeding state is entered at its beginning, where it decides whether to be seen. */
const backTo = (dottedState: string): Transition => ({
  when: {
    type: 'isPreviousStateValue',
    params: { stateValue: `#${ONE_FUNDING_MACHINE_ID}${dottedState}` },
  },
  to: dottedState.slice(1).replace(new RegExp(`\\.${SETTLED}$`), ''),
});

/**
 * BACK tries each screen state against the previous one and ends with an unconditional `closed`,
 * so going back with nothing behind closes the flow. `.closed` is added to the skip list by hand,
 * since a report of no route asks for that state.
 */
const ROOT: StateRow = {
  initial: 'notStarted',
  on: {
    START: { to: 'entrypoint.initializingSDKState.loading', actions: RESET_ALL_PREVIOUS_SCREENS },
    CLOSE: 'closed',
    ERROR: 'error',
    BACK: [...SCREEN_STATES.map(backTo), 'closed'],
    [MACHINE_SPECIAL_EVENT.SKIP_MACHINE_TO_STATE_OF_SCREEN]: [
      ...SKIP_MACHINE_TO_STATE_OF_SCREEN,
      skipTo('.closed'),
    ],
  },
};

/**
 * Wraps the event that led in, so the action handling `_PROXY_EVENT_` can still see it as
 * `srcEvent`.
 */
const showHowItWasEntered = raise(({ event }) => ({ type: '_PROXY_EVENT_', srcEvent: event }));

/**
 * Splits a screen's state into a deciding child, entered first, and a settled one reached by
 * `_SETTLE_`. The exit action sits on the parent, so moving between the two children does not
 * count as leaving. Both actions share one key and thus one record.
 */
function addAutoProceeding(rows: StateRows, path: string): void {
  const params = { key: getAutoProceedingStateValueStr(toStateValue(`${path}.${DECIDING}`)) };
  addState(rows, path, { initial: DECIDING, exit: { type: 'autoProceedingStateExit', params } });
  addState(rows, `${path}.${DECIDING}`, {
    entry: showHowItWasEntered as never,
    on: {
      _PROXY_EVENT_: { actions: { type: 'autoProceedingStateAutoBackOrSettle', params } },
      _SETTLE_: SETTLED,
    },
  });
  addState(rows, `${path}.${SETTLED}`);
}

function collectStates(): StateRows {
  const rows: StateRows = new Map();
  addState(rows, '', ROOT);
  for (const [, row] of SCREEN_ROWS) {
    // The screen-only fields are pulled out so that `behaviour` holds just what belongs in a state
    // row.
    const { state, hook, layer, isPassing, isAutoProceeding, getRouteUid, ...behaviour } = row;
    for (const path of [state].flat()) {
      addState(rows, path, behaviour);
      if (isAutoProceeding) addAutoProceeding(rows, path);
    }
  }
  for (const [path, row] of ROADS.flatMap(({ states = {} }) => Object.entries(states))) {
    addState(rows, path, row);
  }
  // A handler on the branch serves the states nested in it. The deeper row added next is tried
  // before it, as XState asks the innermost state first.
  for (const branch of ['deposit', 'withdrawal']) {
    addState(rows, branch, { on: getListItemTargets(branch) });
  }
  // The customer did not ask for this method, so they are not told that it is unsupported.
  addState(rows, 'deposit.initDepositAutoSelectedMethod.init', {
    on: getListItemTargets('deposit', { to: 'assetSelection', actions: 'forgetOtherAsset' }),
  });
  return rows;
}

/** Every deposit and withdrawal is one run of it. Its states are the rows of the flow table. */
export const oneFundingStateMachine = oneFundingStateMachineSetup.createMachine({
  ...compileState(collectStates()),
  id: ONE_FUNDING_MACHINE_ID,
  context: ({ input }) => input,
});
