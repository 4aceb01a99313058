/*
 * Holds the start of a flow and the screens that the roads share: loading, error, success and
 * unsupported. The loading state invokes `applyEntrypoint`, and the event that follows decides
 * between a list of assets and a start, for a deposit or a withdrawal. `ON_ARRIVAL` names its
 * target by the full path, so any deposit road can spread it into its own events. On entering
 * `closed` the screens are cleared, which leaves none behind the finished flow.
 */
import { WITHDRAWAL_ENTRYPOINTS } from '../rules/entrypointKinds';
import { RESET_ALL_PREVIOUS_SCREENS } from '../rules/resetActions';
import type { EventTargets, Road } from './types';

const general = () => import('../../screens/General');

/**
 * One guard for both LIST_ASSETS and STARTED, so the two agree on what counts as a withdrawal.
 */
const IS_WITHDRAWAL = { type: 'isEntrypoint', params: WITHDRAWAL_ENTRYPOINTS } as const;

/** Of a screen that shows where to send money, once that has come. */
export const ON_ARRIVAL = {
  SUCCESS: { to: 'deposit.success', actions: RESET_ALL_PREVIOUS_SCREENS },
} satisfies EventTargets;

/** How every flow begins, and the ends that all share. */
export const frame = {
  screens: {
    FundingInitializationLoading: {
      state: 'entrypoint.initializingSDKState.loading',
      // The targets are tried in order and the plain string at the end has no guard, so it must
      // stay last. A new kind of entrypoint without a rule of its own lands in `deposit.start`.
      hook: async () => (await general()).useFundingInitializationLoadingScreen,
      isPassing: true,
      invoke: { src: 'applyEntrypoint' },
      on: {
        LIST_ASSETS: [
          { when: IS_WITHDRAWAL, to: 'withdrawal.assetSelection' },
          'deposit.assetSelection',
        ],
        STARTED: [
          {
            when: IS_WITHDRAWAL,
            to: 'withdrawal.start',
          },
          {
            when: { type: 'isEntrypoint', params: 'depositFiatAutoSelectAssetAndMethod' },
            to: 'deposit.initDepositAutoSelectedMethod.init',
          },
          {
            when: { type: 'isEntrypoint', params: 'depositFiatPlaidUSConnectBankAccount' },
            to: 'deposit.initDepositSpecificMethod.init',
          },
          {
            when: { type: 'isEntrypoint', params: 'depositAddressVerification' },
            to: 'deposit.crypto.travelRule.start',
          },
          'deposit.start',
        ],
      },
    },
    FundingTransactionError: {
      state: 'error',
      // Imported on its own rather than with the general screens, as is the success screen, so
      // each is loaded when it is needed.
      hook: async () =>
        (await import('../../screens/TransactionError')).useFundingTransactionErrorScreen,
      isPassing: true,
    },
    FundingSuccess: {
      state: 'deposit.success',
      // The common end of the deposit roads. ON_ARRIVAL clears the earlier screens on the way, so
      // BACK cannot lead into a deposit that is done.
      hook: async () => (await import('../../screens/Success')).useFundingSuccessScreen,
    },
    NotSupported: {
      state: 'notSupported',
      hook: async () => (await general()).useNotSupportedScreen,
      isPassing: true,
    },
    InlineSecondary: {
      state: [],
      // With no state of its own, it is opened through the routing driver over whatever is
      // showing, and the machine stays where it is.
      hook: async () => (await general()).useInlineSecondaryScreen,
      layer: 'Secondary',
    },
  },
  states: {
    // An empty list of targets keeps the event from the root's transition.
    notStarted: { on: { BACK: [], ERROR: [] } },
    closed: { entry: RESET_ALL_PREVIOUS_SCREENS, on: { BACK: [], ERROR: [] } },
    'deposit.initDepositAutoSelectedMethod.init': { entry: 'selectPreselectedMethod' },
    'deposit.initDepositSpecificMethod.init': { entry: 'selectPreselectedMethod' },
  },
} satisfies Road;
