import type { ExperimentClient } from '@frontend/statsig';
import type { StateValue } from 'xstate';
import type {
  FeatureFlagsProxy,
  FundingSDKConfig,
  FundingSDKPrivateStore,
  FundingSDKPublicState,
  OneFundingEntrypoint,
} from '../../core/types';
import type { OneFundingMachineEvent } from './events';
import type { FundingSDKLocalStorage } from './FundingSDKLocalStorage';
import type { HistoryStack } from './historyStack';
import type { OneFundingConfig } from './host';
import type { ListenerRef } from './listenerRef';
import type { SDKStateSetter } from './stateSetter';

export interface Ref<Value> {
  current: Value;
}

export interface MachineInternals {
  /** By the dotted path of an auto-proceeding state. */
  autoProceeding: Record<string, { isLastExitAuto: boolean }>;
  /** Types only: the events themselves may hold codes. */
  eventStack: HistoryStack<Pick<OneFundingMachineEvent, 'type'>>;
  /** The way back: the states of the screens that led here, and on top the current one. */
  valueStack: HistoryStack<StateValue>;
  /** Asked for by the transition that is under way. */
  pendingReset?: ResetParams;
}

/** The provider owns all of it; the machine only reads through it. */
export interface OneFundingMachineContext {
  sdkConfig: FundingSDKConfig;
  sdkPublicStoreRef: Ref<FundingSDKPublicState>;
  sdkPrivateStoreRef: ListenerRef<FundingSDKPrivateStore>;
  sdkStateSetter: SDKStateSetter;
  sdkLocalStorage: FundingSDKLocalStorage;
  featureFlagsProxyRef: Ref<FeatureFlagsProxy>;
  oneFundingConfigRef: Ref<OneFundingConfig>;
  statsigClientRef: Ref<Pick<ExperimentClient, 'checkGate'> | undefined>;
  oneFundingEntrypointRef: Ref<OneFundingEntrypoint | undefined>;
  machineInternalRefs: Ref<MachineInternals>;
}

export interface MachineArguments {
  context: OneFundingMachineContext;
  event: OneFundingMachineEvent;
}

export interface ResetParams {
  allowedPreviousScreens?: readonly string[];
  disallowedPreviousScreens?: readonly string[];
}

/** The way from one screen to the next, or to the end, over whatever states lay between. */
export interface MachineMove {
  value: StateValue;
  /** The last one that was not the machine's own business. */
  event: OneFundingMachineEvent;
  wasLeftAutomatically: boolean;
  /** The selections before the move changed any. */
  stateBefore: FundingSDKPublicState;
  reset?: ResetParams;
}

export interface MachineSnapshot {
  value: StateValue;
  context: OneFundingMachineContext;
  /** A state inside the given one matches too. */
  matches(value: StateValue): boolean;
}

/** The machine's handle, which is there before the machine's code is. */
export interface DeferredMachineActor {
  ensureLoaded(): Promise<void>;
  cleanup(): void;
  /** Until the machine is loaded no flow is open, and there is nothing to tell. */
  send(event: OneFundingMachineEvent): void;
  getSnapshot(): MachineSnapshot;
  subscribe(listener: (snapshot: MachineSnapshot) => void): { unsubscribe(): void };
  /** Runs within the event that caused the move. Gives the function that unsubscribes. */
  subscribeToMoves(listener: (move: MachineMove) => void): () => void;
}
