/*
 * Runs one flow as a state machine: it fetches the record, decides from its status and
 * `user_action` which state fits, collects or waits, submits, and decides again with the record
 * that comes back. Each new record passes through `Deciding`, whether it came from a fetch, a
 * submission or a poll, so the routing rules are in one place. A failed submission goes back to
 * `Opening` with `rejections` set, while a failed fetch goes to `Error`.
 */
import { type Answers, flowEquality, isFlowToCollectDocs, type KycFlow } from '@frontend/kyc-flows';
import type { ApiError } from '@frontend/zweb-request';
import {
  assign,
  type DoneActorEvent,
  fromPromise,
  initialTransition,
  type SnapshotFrom,
  setup,
} from 'xstate';
import { fetchFlow, getRejections, type Submission, sendStep, watchFlow } from './flowRequests';

export interface KycFlowsMachineContext {
  flow?: KycFlow;
  selectedFlowName?: string;
  /** Why the last submission failed. Without entries, it may have arrived all the same. */
  rejections?: ApiError[];
  /** The run ends with this submission, whatever follows it in the flow. */
  isLeaving?: boolean;
}

export type KycFlowsMachineEvent =
  | { type: 'Start Flow'; flowName: string; reset?: boolean }
  | { type: 'Flow Updated'; flow: KycFlow }
  | { type: 'Submit'; answers: Answers; isLeaving?: boolean }
  | { type: 'Start Over' }
  | { type: 'Cannot Draw' }
  | { type: 'Retry' };

type WithContext = { context: KycFlowsMachineContext };

const PROCESSING_POLL_MS = 2000;
const REVIEW_POLL_MS = 5000;

/**
 * Keys are the server's `user_action` values and values are child states of `Actions`, so a new
 * entry needs a state of the same name there. An action not listed ends in `Unhappy`.
 */
const USER_ACTIONS = {
  enable_2fa: 'Enable2FA',
  disable_settings_lock: 'DisableSettingsLock',
  contact_support: 'ContactSupport',
  retake: 'Retake',
  logout: 'LogOut',
};

/**
 * An open flow with documents `needed` and `processing` is read every 2000 ms. With just `needed`
 * it gives undefined, which turns polling off while the customer has something to do. With just
 * `completed` it gives 5000.
 */
function getPollPeriod({ status, next }: KycFlow): number | undefined {
  const documents = next?.document_verifications?.verifications ?? [];
  // The flow's own status is checked along with the documents', so either can call for the faster
  // period.
  if ([{ status }, ...documents].some((entry) => entry.status === 'processing')) {
    return PROCESSING_POLL_MS;
  }
  const isAnyNeeded = documents.some((entry) => entry.status === 'needed');
  return status === 'open' && isAnyNeeded ? undefined : REVIEW_POLL_MS;
}

const watching = {
  src: 'watchFlow',
  // Evaluated when the state is entered, so the period holds for that visit. A changed record
  // leads back through `Deciding`, and the next state works out its own.
  input: ({ context: { flow, selectedFlowName = '' } }: WithContext) => ({
    flowName: selectedFlowName,
    periodMs: flow && getPollPeriod(flow),
  }),
} as const;

/**
 * Both events lead to `Submitting`, where `Start Over` carries no answers and `sendStep` therefore
 * resets the flow.
 */
const collecting = {
  Submit: 'Submitting',
  'Start Over': 'Submitting',
  'Cannot Draw': 'Unhappy',
} as const;

const keepFlow = ({ event }: { event: DoneActorEvent<KycFlow> }) => ({ flow: event.output });

/** Takes one flow from step to step. Where it stands is always read from the server's record. */
export const kycFlowsMachine = setup({
  types: {} as { context: KycFlowsMachineContext; events: KycFlowsMachineEvent },
  actors: {
    fetchFlow: fromPromise<KycFlow, { flowName: string; reset?: boolean }>(({ input }) =>
      fetchFlow(input),
    ),
    sendStep: fromPromise<KycFlow, Submission>(({ input }) => sendStep(input)),
    watchFlow,
    /** False when the completed flow has a last screen of its own. */
    'Show Success Screen': fromPromise<unknown, KycFlowsMachineContext>(async () => true),
  },
  actions: { 'Announce Change': () => {} },
}).createMachine({
  id: 'kycFlows',
  context: {},
  initial: 'Idle',
  on: {
    'Flow Updated': {
      // A poll that brings nothing new is dropped, so the customer's current state isn't left and
      // entered again. Updates before the first record are ignored here too.
      guard: ({ context, event }) => !!context.flow && !flowEquality(context.flow, event.flow),
      target: '.Deciding',
      actions: [assign(({ event }) => ({ flow: event.flow })), 'Announce Change'],
    },
  },
  states: {
    Idle: {
      on: {
        'Start Flow': {
          target: 'Fetching',
          actions: assign(({ event }) => ({ selectedFlowName: event.flowName })),
        },
      },
    },
    Fetching: {
      invoke: {
        src: 'fetchFlow',
        // Resets only when `Start Flow` asked for it. After `Retry` the event is another one, so a
        // second attempt just reads.
        input: ({ context, event }) => ({
          flowName: context.selectedFlowName ?? '',
          reset: event.type === 'Start Flow' && event.reset,
        }),
        onDone: { target: 'Deciding', actions: assign(keepFlow) },
        onError: 'Error',
      },
    },
    Deciding: {
      always: [
        { guard: ({ context }) => context.flow?.status === 'completed', target: 'Done' },
        ...Object.entries(USER_ACTIONS).map(([action, state]) => ({
          // Comes before the general `user_action` check below, which would otherwise catch these
          // actions as well.
          guard: ({ context }: WithContext) => context.flow?.next?.user_action === action,
          target: `Actions.${state}`,
        })),
        { guard: ({ context }) => !!context.flow?.next?.user_action, target: 'Unhappy' },
        { target: 'Opening' },
      ],
    },
    Opening: {
      always: [
        { guard: ({ context }) => context.flow?.status !== 'open', target: 'Processing' },
        {
          guard: ({ context: { flow } }) => !!flow && isFlowToCollectDocs(flow),
          target: 'DocumentCollection',
        },
        { target: 'Collection' },
      ],
    },
    Collection: { on: collecting },
    DocumentCollection: { invoke: watching, on: collecting },
    Submitting: {
      // A poll that was on its way must not cut the submission short.
      on: { 'Flow Updated': {} },
      invoke: {
        src: 'sendStep',
        input: ({ context, event }) => ({
          flow: context.flow as KycFlow,
          answers: event.type === 'Submit' ? event.answers : undefined,
          isRepeated: context.rejections?.length === 0,
        }),
        onDone: [
          {
            // `isLeaving` was set on entry from the `Submit` event. The returned record isn't
            // stored here, so `flow` still holds the step that was submitted.
            guard: ({ context }) => context.isLeaving === true,
            target: 'Idle',
            actions: [assign({ rejections: undefined }), 'Announce Change'],
          },
          {
            target: 'Deciding',
            actions: [assign(keepFlow), assign({ rejections: undefined }), 'Announce Change'],
          },
        ],
        onError: {
          target: 'Opening',
          actions: assign(({ event }) => ({ rejections: getRejections(event.error) })),
        },
      },
      entry: assign(({ event }) => ({ isLeaving: event.type === 'Submit' && event.isLeaving })),
    },
    Processing: { invoke: watching },
    Actions: {
      initial: 'ContactSupport',
      states: {
        Enable2FA: {},
        DisableSettingsLock: {},
        ContactSupport: {},
        // The step itself says which documents are due again, and why.
        Retake: { always: '#kycFlows.Opening' },
        LogOut: {},
      },
    },
    Done: {
      on: { 'Flow Updated': {} },
      invoke: {
        src: 'Show Success Screen',
        // Just an output of exactly false moves on to `Collection`, to draw the flow's own last
        // screen; any other output stays in `Done`.
        input: ({ context }) => context,
        onDone: { guard: ({ event }) => event.output === false, target: 'Collection' },
        onError: 'Error',
      },
    },
    Error: {
      // What couldn't be read goes on by itself once it can. A flow that was read has failed otherwise.
      invoke: {
        src: 'watchFlow',
        // If the stored flow is the selected one, the period is undefined and nothing polls. If it
        // is missing or belongs to another name, it is read every 5000 ms until a read succeeds.
        input: ({ context: { flow, selectedFlowName = '' } }) => ({
          flowName: selectedFlowName,
          periodMs: flow?.name === selectedFlowName ? undefined : REVIEW_POLL_MS,
        }),
      },
      on: {
        Retry: 'Fetching',
        'Flow Updated': {
          target: 'Deciding',
          actions: assign(({ event }) => ({ flow: event.flow })),
        },
      },
    },
    Unhappy: {},
  },
});

export type KycFlowsMachineSnapshot = SnapshotFrom<typeof kycFlowsMachine>;

/**
 * Computes the starting snapshot, in `Idle` with an empty context, without creating or starting an
 * actor.
 */
export const [kycFlowsMachineInitialState] = initialTransition(kycFlowsMachine);
