/*
 * Sets up the state that the funding screens share and holds them back until it is ready. The
 * stores are created once and go both to the state machine and into the context. Below the method
 * and asset sources, a component that renders nothing derives the private store from the public
 * one and publishes it; this turns the provider's filled flag true, and only then do the children
 * mount. Preloaded data takes a similar path through its own ref and is also handed to the
 * caller's callback.
 */
import { getStatsigClient } from '@frontend/statsig';
import type { SyncStorage } from '@frontend/storage';
import { type ReactNode, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import type {
  FeatureFlagsProxy,
  FundingSDKConfig,
  FundingSDKPrivateStore,
  FundingSDKPublicState,
} from '../../../core/types';
import { useResolveMethodConfig } from '../../../core/utils';
import {
  createListenerRef,
  FundingSDKContext,
  type FundingSDKContextValue,
  type FundingSDKHooks,
  type OneFundingDeps,
  OneFundingInternalContext,
  useFundingSDKContext,
  useSyncRefWithListenerState,
} from '../../context';
import { FundingSDKLocalStorage } from '../../context/FundingSDKLocalStorage';
import { AssetSources } from '../../data/assetLists/AssetSources';
import { AssetsPerMode } from '../../data/assetLists/AssetsPerMode';
import { useInitFundingSDKPreloadedData } from '../../data/assetLists/useInitFundingSDKPreloadedData';
import {
  ClearLastSuccessfulDepositAmountOnLogout,
  ClearQueryCacheOnLogout,
} from '../../data/fundingData/clearOnLogout';
import { MethodSources } from '../../data/methods/MethodSources';
import { useDerivedPrivateStore } from '../../data/privateStore/useDerivedPrivateStore';
import { PreEvaluatedHookForIsFundingQueriesEnabled } from '../../data/queryGate/useIsFundingQueriesEnabled';
import { useInitMachineActorRef } from '../machine/useInitMachineActorRef';
import { createSDKStateSetter } from './sdkStateSetter';
import { useInitOneFunding } from './useInitOneFunding';
import { useInitSDKTranslation } from './useInitSDKTranslation';

export interface FundingSDKProviderProps {
  sdkConfig: FundingSDKConfig;
  oneFundingDeps: OneFundingDeps;
  isAuthenticated: boolean;
  featureFlagsProxy: FeatureFlagsProxy;
  /**
   * Read on the first render only; a different storage passed later has no effect.
   */
  persistentStorage?: SyncStorage;
  sdkHooks?: FundingSDKHooks;
  defaultAccountId?: string;
  /**
   * Called once data is there, and again whenever the data or this function changes. Pass a stable
   * function, or the same data is reported after each render that brings a new one.
   */
  preload?: (data: unknown) => void;
  children?: ReactNode;
}

/**
 * The state initialiser runs once, so the same storage object lives as long as the component that
 * calls this. Without a base it wraps the fallback storage.
 */
export function useInitSDKLocalStorage(base?: SyncStorage): FundingSDKLocalStorage {
  return useState(
    () => new FundingSDKLocalStorage(base ?? FundingSDKLocalStorage.createFallbackBaseStorage()),
  )[0];
}

/**
 * Builds the refs together because the setter needs both stores. Call it once per provider: a
 * second set would cut the readers off from the machine's selections.
 */
function createStores() {
  const sdkPublicStoreRef = createListenerRef<FundingSDKPublicState>({});
  // Nothing that reads it is mounted before it is filled.
  const sdkPrivateStoreRef = createListenerRef(undefined as never as FundingSDKPrivateStore);
  return {
    sdkPublicStoreRef,
    sdkPrivateStoreRef,
    sdkStateSetter: createSDKStateSetter(sdkPublicStoreRef, sdkPrivateStoreRef),
    sdkPreloadedDataRef: createListenerRef(
      undefined,
    ) as FundingSDKContextValue['sdkPreloadedDataRef'],
    oneFundingEntrypointRef: { current: undefined },
  };
}

/**
 * The braces matter. Effects call this as their whole body, and a returned value would be taken by
 * React for a cleanup function.
 */
const publish = <Value,>(ref: { current: Value }, value: Value) => {
  ref.current = value;
};

/** Beside the screens and not above them: an answer renders only those that selected it. */
function PrivateStoreDerivation() {
  const { sdkPublicStoreRef, sdkPrivateStoreRef } = useFundingSDKContext();
  // Selects the whole public state, so each change to it renders this component again, which is
  // cheap because it has no output.
  const publicState = useSyncRefWithListenerState(sdkPublicStoreRef, (state) => state);
  const store = useDerivedPrivateStore(publicState);
  // A layout effect, so the new store is in place before the browser paints and screens do not
  // show a frame with the old one.
  useLayoutEffect(() => publish(sdkPrivateStoreRef, store), [sdkPrivateStoreRef, store]);
  return null;
}

export function FundingSDKPreloading({
  onLoad,
  sdkPreloadedDataRef,
}: Pick<FundingSDKContextValue, 'sdkPreloadedDataRef'> & { onLoad?: (data: unknown) => void }) {
  // The whole result is published, whether or not it has data yet, so readers can follow the
  // loading too; the callback hears only of data.
  const result = useInitFundingSDKPreloadedData();
  const { data } = result;
  useEffect(() => {
    if (data) onLoad?.(data);
  }, [data, onLoad]);
  useEffect(() => publish(sdkPreloadedDataRef, result), [result, sdkPreloadedDataRef]);
  return null;
}

export const PreEvaluatedHooks = {
  IsFundingQueriesEnabled: PreEvaluatedHookForIsFundingQueriesEnabled,
};

/**
 * Reads the context while rendering, so it must sit below FundingSDKContext.
 */
export const PreEvaluatedHooksFullProviders = ({ children }: { children: ReactNode }) => (
  <PreEvaluatedHooks.IsFundingQueriesEnabled.Provider
    isAuthenticated={useFundingSDKContext().isAuthenticated}
  >
    {children}
  </PreEvaluatedHooks.IsFundingQueriesEnabled.Provider>
);

/** One set of selections, the data that follows from them, and one machine. */
export function FundingSDKProvider({
  sdkConfig,
  oneFundingDeps,
  isAuthenticated,
  featureFlagsProxy,
  persistentStorage,
  sdkHooks,
  defaultAccountId,
  preload,
  children,
}: FundingSDKProviderProps) {
  // Keeps the refs from the first render. Passing the function itself, not its result, avoids
  // building a new set on each render.
  const [stores] = useState(createStores);
  const translation = useInitSDKTranslation();
  const sdkLocalStorage = useInitSDKLocalStorage(persistentStorage);
  const { resolveMethodConfig, statsigEnabled } = useResolveMethodConfig();
  const machineActorRef = useInitMachineActorRef({
    ...stores,
    sdkConfig,
    sdkLocalStorage,
    featureFlagsProxyRef: { current: featureFlagsProxy },
    oneFundingConfigRef: { current: oneFundingDeps.config },
    statsigClientRef: { current: getStatsigClient() },
  });
  const internal = useInitOneFunding(machineActorRef, oneFundingDeps);
  // Boolean reduces the store to filled or not, so later changes to its content leave this value
  // as it is and do not render the whole provider again.
  const isFilled = useSyncRefWithListenerState(stores.sdkPrivateStoreRef, Boolean);

  // Memoised so that a render of the provider alone does not reach each context reader. A field
  // added to the value must be added to the list below as well, or readers keep the old one.
  const context: FundingSDKContextValue = useMemo(
    () => ({
      ...stores,
      ...translation,
      ...{ sdkConfig, sdkLocalStorage, sdkHooks, isAuthenticated, defaultAccountId },
      ...{ resolveMethodConfig, statsigEnabled, oneFunding: { machineActorRef } },
    }),
    [
      stores,
      translation,
      sdkConfig,
      sdkLocalStorage,
      sdkHooks,
      isAuthenticated,
      defaultAccountId,
      resolveMethodConfig,
      statsigEnabled,
      machineActorRef,
    ],
  );

  // The nesting follows the data: the contexts come first, then the query gate, then the methods
  // and assets. The derivation is not held back by isFilled, since it is what fills the store;
  // placed behind that flag, it would never run.
  return (
    <FundingSDKContext value={context}>
      <OneFundingInternalContext value={internal}>
        <PreEvaluatedHooksFullProviders>
          <MethodSources>
            <AssetSources>
              <AssetsPerMode>
                <PrivateStoreDerivation />
                <FundingSDKPreloading
                  onLoad={preload}
                  sdkPreloadedDataRef={stores.sdkPreloadedDataRef}
                />
                <ClearQueryCacheOnLogout />
                <ClearLastSuccessfulDepositAmountOnLogout />
                {isFilled && children}
              </AssetsPerMode>
            </AssetSources>
          </MethodSources>
        </PreEvaluatedHooksFullProviders>
      </OneFundingInternalContext>
    </FundingSDKContext>
  );
}
