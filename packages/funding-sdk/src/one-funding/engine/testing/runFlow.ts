/*
 * Runs the engine over a small made-up catalogue and a navigator that is just an array of routes,
 * and hands back ways to drive and read the flow. Events change the public state; a subscription
 * then rebuilds the private store from it one microtask later, so a caller has to let things
 * settle before reading. Routes come out through the registered driver, and a swipe goes back in
 * as a report to that same driver.
 */
import { getFlagValue } from '@frontend/monorepo-feature-flags-legacy';
import { FundingFlowKey, type FundingMode } from '../../../core/constants';
import type {
  EntrypointDescriptor,
  FundingSDKAsset,
  FundingSDKListItem,
  FundingSDKMethod,
  FundingSDKPrivateStore,
  FundingSDKPublicState,
} from '../../../core/types';
import { createListenerRef, type OneFundingConfig, type OneFundingDeps } from '../../context';
import type { OneFundingMachineEvent } from '../../context/events';
import { FundingSDKLocalStorage } from '../../context/FundingSDKLocalStorage';
import type { RouteDescriptor } from '../../context/routes';
import { getFundingSDKAsset } from '../../data/assetLists/getFundingSDKAsset';
import { createSDKStateSetter } from '../frame/sdkStateSetter';
import { createEngine } from '../frame/useInitOneFunding';
import { createDeferredMachineActor } from '../machine/deferredMachineActor';
import { createMachineInternals } from '../machine/useInitMachineActorRef';
import { syncMachineWithRoute } from '../routing/useSyncMachineWithRoute';
import { toDotNotation } from '../rules/stateValues';

const FIAT = ['USD', 'EUR'];

/** Asset, name, flow and network. Every flow has a method in dollars, named after it. */
function listMethods(mode: FundingMode | undefined): FundingSDKMethod[] {
  // An undefined mode would list withdrawals here, but `deriveStore` has already turned it into a
  // deposit.
  const way = mode === 'deposit' ? 'Deposit' : 'Withdrawal';
  // Crypto and Lightning flows are written out by hand and so left out of the generated rows. For
  // a deposit, InteracETransferDeposit becomes a USD method with the flow's key as its name.
  const rows = [
    ['BTC', 'Bitcoin', `StandardCrypto${way}`, 'Bitcoin'],
    ['BTC', 'Lightning', `BitcoinLightning${way}`, 'Lightning'],
    ['ETH', 'Ether', `StandardCrypto${way}`, 'Ethereum'],
    ['ETH', 'Ether (old)', `StandardCrypto${way}`, 'Ethereum'],
    ['XLM', 'Stellar', `StandardCrypto${way}`, 'Stellar'],
    ['EUR', 'SEPA', `StandardFiat${way}`],
    ...Object.values(FundingFlowKey)
      .filter((key) => key.includes(way) && !/Crypto|Lightning/.test(key))
      .map((key) => ['USD', key, key]),
  ];
  // A row without a network gets `crypto: undefined`, and `itemOf` takes such a method for a
  // `SingleMethod`.
  return rows.map(([asset = '', name, flowKey, networkName]) => ({
    ...{ mode, asset, name, flowKey, texts: { displayName: name }, flowSpecificInfo: {} },
    crypto: networkName && { networkName },
    models: { method: { name }, assetInfo: { asset, isFiat: FIAT.includes(asset) } },
  })) as never;
}

/**
 * Computes the private store from the public state alone, with `more` spread last so that it
 * overrides what is derived. With asset BTC and method Lightning, `sdkMethods` holds both Bitcoin
 * methods and `selectedSDKMethod` the second. Each call builds new method objects, so compare them
 * by name and not by identity.
 */
function deriveStore(state: FundingSDKPublicState, more: Partial<FundingSDKPrivateStore>) {
  const { mode = 'deposit' } = state;
  const all = listMethods(mode);
  const methodsOf = (asset: string | undefined) => all.filter((method) => method.asset === asset);
  // An asset with several methods is written several times under one key, each time with all its
  // methods, so the repeats change nothing.
  const sdkAssetsMap = new Map<string, FundingSDKAsset>(
    all.map(({ asset, models: { assetInfo } }) => [
      asset,
      getFundingSDKAsset({ mode, assetInfo, sdkMethods: methodsOf(asset) }),
    ]),
  );
  return {
    basePublicStore: state,
    sdkAssetsMap,
    sdkAssetsMapV0: sdkAssetsMap,
    sdkMethods: methodsOf(state.asset),
    selectedSDKAsset: sdkAssetsMap.get(state.asset ?? ''),
    selectedSDKMethod: methodsOf(state.asset).find(({ name }) => name === state.method),
    sdkQueries: { isLoading: {}, isError: {}, error: {}, queries: {} },
    getSDKGroupedListItems: () => [],
    ...more,
  } as never as FundingSDKPrivateStore;
}

export const itemOf = (sdkMethod: FundingSDKMethod): FundingSDKListItem => ({
  type: sdkMethod.crypto ? 'CryptoNetworkWithOneMethod' : 'SingleMethod',
  itemTitle: sdkMethod.name,
  data: { sdkMethod },
});

/** Lets the private store and the machine's own tasks catch up. */
export async function settle(): Promise<void> {
  // Each pass yields one microtask turn. Thirty is a fixed allowance rather than a signal that
  // work is done, and a task that waits for a timer will not have finished.
  for (let turn = 0; turn < 30; turn += 1) await undefined;
}

/** The real engine between a small catalogue and a navigator that is only a list. */
export async function runFlow(
  descriptor: EntrypointDescriptor,
  {
    config = {},
    store = {},
  }: { config?: OneFundingConfig; store?: Partial<FundingSDKPrivateStore> } = {},
) {
  const state = createListenerRef<FundingSDKPublicState>({});
  const privateStore = createListenerRef(deriveStore({}, store));
  // The `store` option is read again at each derivation, so it survives state changes. A test that
  // alters that object can call the returned `derive` to make the change visible.
  const derive = () => {
    privateStore.current = deriveStore(state.current, store);
  };
  // Deferred by a microtask, so code that runs synchronously after a state change still reads the
  // old private store. Each rebuild reads the state as it is by then.
  state.subscribe(() => void Promise.resolve().then(derive));
  const storage = new FundingSDKLocalStorage(FundingSDKLocalStorage.createFallbackBaseStorage());
  const machine = createDeferredMachineActor({
    current: {
      sdkConfig: { platform: 'CM', locale: 'en' },
      sdkPublicStoreRef: state,
      sdkPrivateStoreRef: privateStore,
      sdkStateSetter: createSDKStateSetter(state, privateStore),
      sdkLocalStorage: storage,
      featureFlagsProxyRef: { current: { getFlagValue } },
      oneFundingConfigRef: { current: config },
      statsigClientRef: { current: undefined },
      oneFundingEntrypointRef: { current: undefined },
      machineInternalRefs: { current: createMachineInternals() },
    },
  });
  const { sync, controls } = createEngine(machine, { config } as OneFundingDeps);
  // The route is linked and the driver registered before the flow starts below, so that the first
  // screens have somewhere to go.
  syncMachineWithRoute(sync);

  let shown: readonly RouteDescriptor[] = [];
  const unregister = sync.driver.register({
    show(routes) {
      shown = routes;
    },
    close() {
      shown = [];
    },
  });

  async function send(event: OneFundingMachineEvent) {
    machine.send(event);
    await settle();
  }

  await controls.resolveDepsAndStartOneFunding(descriptor);
  await settle();
  return {
    ...{ controls, machine, state, storage, privateStore, derive, send, unregister },
    place: () => toDotNotation(machine.getSnapshot().value).slice(1),
    routes: () => shown,
    screens: () => shown.map(({ screenName }) => screenName),
    chooseAsset: (asset: string) => send({ type: 'SELECT_ASSET', data: { asset } }),
    chooseMethod(name: string) {
      // Searches the methods of the asset selected now, so `chooseAsset` has to be awaited first.
      // An unknown name throws at once instead of returning a rejected promise.
      const method = privateStore.current.sdkMethods?.find((each) => each.name === name);
      if (!method) throw new Error(`The selected asset has no method "${name}"`);
      return send({ type: 'SELECT_SDK_LIST_ITEM', sdkListItem: itemOf(method) });
    },
    /** A swipe, or the back of a system or a browser. */
    async swipeBack() {
      // The list is shortened before the report, because a real navigator has already moved when
      // it tells of a swipe. After the last route is swiped away, undefined is reported.
      shown = shown.slice(0, -1);
      sync.driver.report(shown.at(-1));
      await settle();
    },
  };
}

export type Flow = Awaited<ReturnType<typeof runFlow>>;
