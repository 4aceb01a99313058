/*
 * Describes what the provider hands to the funding hooks, and the context that carries it. The
 * stores travel as listener refs, so a change in one can reach the components that subscribed to
 * it while the context value itself stays the same.
 */
import { useRequiredContext } from '@frontend/hooks';
import type { TextValues } from '@frontend/monorepo-intl-legacy';
import { createContext, type ReactElement, type ReactNode } from 'react';
import type { FundingFlowKey } from '../../core/constants';
import type {
  FundingSDKAssetsMap,
  FundingSDKConfig,
  FundingSDKPrivateStore,
  FundingSDKPublicState,
  QueryResultCombined,
  ResolveMethodConfig,
} from '../../core/types';
import type { FundingSDKLocalStorage } from './FundingSDKLocalStorage';
import type { ListenerRef } from './listenerRef';
import type { DeferredMachineActor } from './machine';
import type { SDKStateSetter } from './stateSetter';

export interface SDKTranslationProps {
  i18nKey: string;
  values?: TextValues;
  /**
   * By position in a list, or by name in a record.
   */
  components?: readonly ReactElement[] | Readonly<Record<string, ReactElement>>;
}

export interface SDKTranslation {
  sdkTranslateFn: (key: string, values?: TextValues) => string;
  sdkTranslateExists: (key: string) => boolean;
  SDKTranslationComponent: (props: SDKTranslationProps) => ReactNode;
}

export interface WalletPayCapabilities {
  checkApplePayAvailability?: () => Promise<boolean>;
  checkGooglePayAvailability?: () => Promise<boolean>;
  /** Has the phone's wallet ask for the payment. Rejects when the customer cancels. */
  authorize?: (payment: {
    total: string;
    currencyCode: string;
  }) => Promise<Record<string, unknown>>;
}

export interface FundingSDKHooks {
  useWalletPay?: () => WalletPayCapabilities;
  /** Their providers can't be reached from here, so that only what is linked already can be used. */
  unreachableFlows?: readonly FundingFlowKey[];
}

/**
 * A new object here renders every reader of the context again, which is why values that change
 * often belong inside the refs.
 */
export interface FundingSDKContextValue extends SDKTranslation {
  sdkConfig: FundingSDKConfig;
  sdkStateSetter: SDKStateSetter;
  /**
   * Listeners run only when another object is assigned to `current`; changing the held one in
   * place tells nobody.
   */
  sdkPublicStoreRef: ListenerRef<FundingSDKPublicState>;
  /** Filled before anything below the provider renders. */
  sdkPrivateStoreRef: ListenerRef<FundingSDKPrivateStore>;
  /**
   * The ref may still be empty, and so may the data of the result in it: check both.
   */
  sdkPreloadedDataRef: ListenerRef<FundingSDKPreloadedResult | undefined>;
  sdkLocalStorage: FundingSDKLocalStorage;
  sdkHooks?: FundingSDKHooks;
  isAuthenticated: boolean;
  defaultAccountId?: string;
  oneFunding: { machineActorRef: DeferredMachineActor };
  resolveMethodConfig?: ResolveMethodConfig;
  statsigEnabled: boolean;
}

/**
 * The data has the maps of both directions or is undefined, so there is no half-filled case to
 * handle.
 */
export type FundingSDKPreloadedResult = QueryResultCombined<
  Record<'sdkAssetsMapForDeposit' | 'sdkAssetsMapForWithdraw', FundingSDKAssetsMap> | undefined
>;

/**
 * Null marks a tree without a provider, the case for which the hook below has its message.
 */
export const FundingSDKContext = createContext<FundingSDKContextValue | null>(null);

export const useFundingSDKContext = () =>
  useRequiredContext(FundingSDKContext, 'The funding hooks need a FundingProvider above them');
