import type { ExperimentClient } from '@frontend/statsig';
import type { StateValue } from 'xstate';
import type {
  FeatureFlagsProxy,
  FundingSDKConfig,
  FundingSDKPrivateStore,
  FundingSDKPublicState,
  OneFundingEntrypoint,
} from '../../../core/types';
import type { ListenerRef, OneFundingConfig, SDKStateSetter } from '../../data/context';
import type { FundingSDKLocalStorage } from '../frame/FundingSDKLocalStorage';
import type { HistoryStack } from '../frame/historyStack';
import type { ResetParams } from '../screenRegistry/resetActions';
import type { OneFundingMachineEvent } from './events';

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
