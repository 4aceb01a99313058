/*
 * Models one try at Plaid as a state machine that keeps the ids and the error but opens nothing
 * itself. The way to success runs from Loading, perhaps through LayerAwaitAvailable, to
 * VendorFlow, Processing and Complete. The root's events lead to the other endings.
 */
import { assign, fromPromise, setup } from 'xstate';

export const ErrorState = { Timeout: 'Timeout', Network: 'Network', API: 'API' } as const;
export type ErrorState = keyof typeof ErrorState;

export interface PlaidKycAutofillContext {
  identityVerificationId?: string | null;
  publicToken?: string | null;
  profile: null;
  /**
   * Overwritten by each handled event that stores an error, so a CANCEL_FLOW without one resets it
   * to undefined.
   */
  error?: ErrorState;
  tracking?: unknown;
}

export type PlaidKycAutofillEvent =
  | { type: 'DATA_LOAD' | 'DATA_LOAD_LAYER' | 'LAYER_READY' | 'FALLBACK' }
  | { type: 'COMPLETE_VENDOR_FLOW'; identityVerificationId?: string; publicToken?: string }
  | { type: 'ERROR' | 'CANCEL_FLOW'; error?: ErrorState };

export const plaidKycAutofillMachineInitialContext: PlaidKycAutofillContext = {
  identityVerificationId: null,
  publicToken: null,
  profile: null,
};

/**
 * A state's own transition wins over the root's: ERROR during Loading leads to Fallback and stores
 * nothing, while in VendorFlow it leads to Error and is stored. An event that neither lists
 * changes nothing, as with LAYER_READY in VendorFlow. The `submitFlow` given here merely resolves;
 * `startAutofill` provides the one that sends the answer.
 */
export const plaidKycAutofillMachine = setup({
  types: {} as { context: PlaidKycAutofillContext; events: PlaidKycAutofillEvent },
  actors: { submitFlow: fromPromise<unknown, PlaidKycAutofillContext>(async () => ({})) },
  actions: {
    assignIdentityVerificationIdToContext: assign(({ event }) =>
      event.type === 'COMPLETE_VENDOR_FLOW'
        ? { identityVerificationId: event.identityVerificationId, publicToken: event.publicToken }
        : {},
    ),
    assignErrorToContext: assign(({ event }) => ({
      error: 'error' in event ? event.error : undefined,
    })),
  },
}).createMachine({
  id: 'plaidKycAutofillMachine',
  context: plaidKycAutofillMachineInitialContext,
  initial: 'Loading',
  on: {
    ERROR: { target: '.Error', actions: 'assignErrorToContext' },
    CANCEL_FLOW: { target: '.Canceled', actions: 'assignErrorToContext' },
    FALLBACK: '.Fallback',
  },
  states: {
    Loading: {
      on: { DATA_LOAD: 'VendorFlow', DATA_LOAD_LAYER: 'LayerAwaitAvailable', ERROR: 'Fallback' },
    },
    LayerAwaitAvailable: { on: { DATA_LOAD: 'VendorFlow', LAYER_READY: 'VendorFlow' } },
    VendorFlow: {
      on: {
        COMPLETE_VENDOR_FLOW: {
          target: 'Processing',
          actions: 'assignIdentityVerificationIdToContext',
        },
      },
    },
    Processing: {
      initial: 'SubmitVerificationId',
      states: {
        SubmitVerificationId: {
          invoke: {
            src: 'submitFlow',
            // The ids are assigned on the way into Processing, so the input already holds them.
            input: ({ context }) => context,
            onDone: '#plaidKycAutofillMachine.Complete',
            onError: '#plaidKycAutofillMachine.Error',
          },
        },
      },
    },
    Complete: { type: 'final' },
    Canceled: { type: 'final' },
    Error: {},
    Fallback: {},
  },
});
