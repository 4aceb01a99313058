/*
 * Tests the funding SDK's data against the sandbox backend, from the methods and fees to address
 * selection and activation. Each SDK test renders a probe inside InitOneFunding, which copies the
 * SDK's context and a hook's result into a plain object that the test can read. A test then
 * patches the SDK's state through select, which resolves with a settled store, or calls read for
 * the store as it is now. Gates, faults and stored values are mostly set before the render, so
 * that the first requests already meet them.
 */
import {
  type FundingSDKPrivateStore,
  type FundingSDKStatePatch,
  useActivateFundingMethodIfNeeded,
  useAssetListAssets,
  useFundingSDKContext,
  useFundingSelectedSDKMethod,
  useOrganizationUser,
  useWithdrawalAddressAutoSelection,
} from '@frontend/funding-sdk';
import { logout } from '@frontend/monorepo-auth-native-legacy';
import { setLocalExperiments } from '@frontend/statsig';
import { persistentStorage, toSyncStorage } from '@frontend/storage';
import { act, waitFor } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { InitOneFunding } from './oneFunding/InitOneFunding';

const backend = runSandbox();

/**
 * The order matters: openGates opens them from the front.
 */
const GATES = ['funding_api_v1_shadow', 'funding_api_v1_switchover', 'funding_api_v0_kill'];

/**
 * Opens the first gates and shuts the rest explicitly. A count of 2 gives true, true, false, so
 * each stage keeps the gates of the stage before it.
 */
const openGates = (count: number) =>
  setLocalExperiments(Object.fromEntries(GATES.map((gate, at) => [gate, at < count])));

// Both the gates and the backend outlive a test, so each test starts with the gates shut and fresh
// data.
beforeEach(async () => {
  openGates(0);
  await backend.reset();
});

interface Seen<Result> {
  context: ReturnType<typeof useFundingSDKContext>;
  result: Result | undefined;
}

/**
 * Writes to an outside object during render. The directive keeps React Compiler from memoizing
 * that write, which could leave the test with an old result.
 */
function Probe<Result>({ seen, useProbe }: { seen: Seen<Result>; useProbe: () => Result }) {
  'use no memo';
  Object.assign(seen, { context: useFundingSDKContext(), result: useProbe() });
  return null;
}

async function renderFunding<Result>(
  customer: string,
  useProbe = (): Result | undefined => undefined,
) {
  const seen = {} as Seen<Result | undefined>;
  await renderApp(
    () => (
      <InitOneFunding>
        <Probe seen={seen} useProbe={useProbe} />
      </InitOneFunding>
    ),
    { customer },
  );
  // The probe may mount late, and read and select both fail without a context.
  await waitFor(() => expect(seen.context).toBeDefined());
  // Goes through the ref at each call. A store that a test has kept in a variable does not follow
  // later changes.
  const read = (): FundingSDKPrivateStore => seen.context.sdkPrivateStoreRef.current;
  /** Gives the first store in which nothing is loading, as the machine would take it. */
  async function select(patch: FundingSDKStatePatch) {
    let store: FundingSDKPrivateStore | undefined;
    act(() => {
      // The setter's promise is not awaited inside act, as it settles only after loading has
      // ended; the waitFor below picks up its result.
      void seen.context
        .sdkStateSetter(patch, { resolveWhen: ({ sdkQueries }) => !sdkQueries.isLoading.ANY })
        .then((settled) => {
          store = settled;
        });
    });
    await waitFor(() => expect(store).toBeDefined());
    return store as FundingSDKPrivateStore;
  }
  return { seen, read, select };
}

const BITCOIN_OUT = {
  mode: 'withdraw',
  asset: 'BTC',
  network: 'Bitcoin',
  method: 'Bitcoin',
} as const;

// The last column tells whether the older and the newer methods endpoint are called, in that
// order. Shadow mode calls both, for example, and the last stage just the newer one.
describe.each([
  ['the older API', 0, [true, false]],
  ['shadow mode', 1, [true, true]],
  ['the switchover', 2, [true, true]],
  ['the newer API alone', 3, [false, true]],
])('with %s', (_name, gates, asked) => {
  test('a withdrawal knows its networks, addresses, bounds and fee', async () => {
    openGates(gates);
    const { select } = await renderFunding('demo');
    const store = await select({
      ...BITCOIN_OUT,
      address: 'bitcoin:COLD STORAGE',
      inputAmount: '0.01',
    });

    expect(store.sdkQueries.error.ANY).toBeUndefined();
    expect(store.selectedSDKAsset).toMatchObject({ noOfNetworks: 2, marketCapRank: 1 });
    expect(store.sdkAddressesOfMethod?.map(({ name }) => name)).toEqual([
      'Cold storage',
      'Phone wallet',
    ]);
    // The address was given as "bitcoin:COLD STORAGE", so the method and the name are matched
    // without regard to case.
    expect(store.selectedSDKAddress?.name).toBe('Cold storage');
    expect(store.sdkTravelRuleEligibility?.isVerified).toBe(true);
    // Only the newer API's model has a method_id. In shadow mode it is absent although both
    // endpoints were called, which shows that the older answer is still the one in use.
    expect('method_id' in (store.selectedSDKMethod?.models.method ?? {})).toBe(gates >= 2);
    expect(store.selectedSDKMethod?.calculatedLimits?.data?.minAmount).toBe(0.0001);
    // The total is the amount plus the network fee: 0.01 + 0.00002 = 0.01002.
    expect(store.selectedSDKMethod?.calculatedFees?.data).toMatchObject({
      totalAmount: '0.01002',
      feeToken: expect.any(String),
    });
    // Counted last, once the store has settled. Only whether there was a call matters, not how
    // many.
    const calls = [
      await backend.calls('GET /withdrawals/methods'),
      await backend.calls('GET /funding/v1/{direction}/methods'),
    ];
    expect(calls.map(Boolean)).toEqual(asked);
  });
});

test('a deposit has its warnings, its network’s status, and what leaves no choice', async () => {
  const { select, read } = await renderFunding('demo');
  const { sdkAssetsMap } = await select({ mode: 'deposit', asset: 'USDT' });
  // SOL gets its network and method filled in by default, since there is one of each to choose
  // from.
  expect(sdkAssetsMap?.get('SOL')?.defaultSelections).toEqual({
    mode: 'deposit',
    asset: 'SOL',
    network: 'Solana',
    method: 'Solana',
  });
  // Reads the store anew at each try, so that warnings and statuses arriving later are seen. The
  // two USDT networks differ on purpose: one has a warning and no status, the other a status and
  // no warning.
  await waitFor(() =>
    expect(read().sdkMethods).toMatchObject([
      { consolidatedComponentStatus: null, networkWarnings: [expect.stringContaining('Ethereum')] },
      { consolidatedComponentStatus: 'degraded_performance', networkWarnings: [] },
    ]),
  );

  // An asset without methods is an empty list and not an error.
  const suspended = await select({ asset: 'FIL' });
  expect(suspended).toMatchObject({ sdkMethods: [], selectedSDKAsset: { noOfMethods: 0 } });
  expect(suspended.sdkQueries.isError.ANY).toBe(false);
});

test('a new amount is never judged by the answers for the one before', async () => {
  const { select } = await renderFunding('totp');
  await select({ ...BITCOIN_OUT, address: 'Bitcoin:Tresor', inputAmount: '0.001' });
  // The patch changes the amount alone, and the address stays. Had select resolved with the
  // earlier answers, the fee would still be the one for 0.001 and the eligibility might be too.
  const store = await select({ inputAmount: '0.03' });
  expect(store.sdkTravelRuleEligibility?.isVerified).toBe(false);
  expect(store.selectedSDKMethod?.calculatedFees?.data?.inputAmount).toBe('0.03');
});

test('ranks that can’t be read stop no flow', async () => {
  // Ranks kept in storage could hide the failing request, so they are removed first.
  toSyncStorage(persistentStorage).removeItem('getMarketCapMap');
  await backend.fault({ route: 'GET /markets/market-cap', status: 500 });
  const { sdkAssetsMap, sdkQueries } = await (await renderFunding('demo')).select(BITCOIN_OUT);
  // Shows that the failing route was really called; otherwise the test could pass without meeting
  // the fault.
  expect(await backend.calls('GET /markets/market-cap')).toBeGreaterThan(0);
  expect(sdkAssetsMap?.has('BTC')).toBe(true);
  expect(sdkQueries.isError.ANY).toBe(false);
});

// The route that fails is the one whose answer is unused at that stage: the newer one in shadow
// mode, the older one after the switchover.
test.each([
  ['shadow mode', 1, 'GET /funding/v1/{direction}/methods'],
  ['the switchover', 2, 'GET /withdrawals/methods'],
])('in %s, a failure of the API that is not heeded stops nothing', async (_name, gates, route) => {
  openGates(gates);
  await backend.fault({ route, status: 500 });
  const store = await (await renderFunding('demo')).select(BITCOIN_OUT);
  expect(store.sdkQueries.error.ANY).toBeUndefined();
  expect(store.sdkAddressesOfMethod).toHaveLength(2);
});

test('a fee that could not be quoted is an error, and a retry quotes it anew', async () => {
  await backend.fault({ route: 'GET /withdrawals/fee', status: 500 });
  const { select, read } = await renderFunding('demo');
  await select(BITCOIN_OUT);
  const failed = await select({ inputAmount: '0.01' });
  expect(failed.selectedSDKMethod?.calculatedFees).toMatchObject({
    isError: true,
    data: undefined,
  });
  await backend.endFaults();

  // Refetches and waits for the exact fee. The retry has to be wrapped in act because it updates
  // React state.
  const feeAfterRetry = async (fee: string) => {
    act(() => void read().sdkQueries.refetch.calculatedFees?.());
    await waitFor(() =>
      expect(read().selectedSDKMethod?.calculatedFees?.data?.feeAmount).toBe(fee),
    );
  };
  await feeAfterRetry('0.00002');
  // Triples the fee, from 0.00002 to 0.00006. A retry that served the earlier quote would not
  // reach the new figure.
  await backend.control('surgeNetworkFee', { network: 'Bitcoin', times: '3' });
  await feeAfterRetry('0.00006');
});

test('the assets are worked out once for all that read them', async () => {
  const { select, seen, read } = await renderFunding('demo');
  await select({ mode: 'withdraw' });
  await waitFor(() => {
    const { sdkAssetsMapForWithdraw } = seen.context.sdkPreloadedDataRef.current?.data ?? {};
    expect(sdkAssetsMapForWithdraw?.has('BTC')).toBe(true);
    // Compares by identity: an equal map that was computed a second time would fail here.
    expect(read().sdkAssetsMap).toBe(sdkAssetsMapForWithdraw);
    expect(read().sdkAssetsMapV0).toBe(sdkAssetsMapForWithdraw);
  });
});

test('the asset list begins with what is worth most', async () => {
  const { select, seen } = await renderFunding('demo', () => useAssetListAssets('crypto'));
  await select({ mode: 'withdraw' });
  const rows = seen.result?.data.assetsSorted ?? [];
  expect(rows[0]?.sdkAsset.asset).toBe('BTC');
  expect(rows.filter(({ sdkAsset }) => sdkAsset.isFiat)).toEqual([]);
});

// One saved address is selected at once. Several, as with BTC, ask for the list, and none asks for
// a new address. The two USD rows show that this goes by method and not by asset.
test.each([
  ['ETH', 'Ether (Hex)', 'Hardware wallet', []],
  ['BTC', 'Bitcoin', undefined, ['list']],
  ['SOL', 'Solana', undefined, ['create']],
  ['USD', 'ACH (Dart Bank)', 'Everyday checking', []],
  ['USD', 'Dart Bank (Fedwire)', undefined, ['create']],
])('%s by %s selects %s, and asks for %j', async (asset, method, name, steps) => {
  const taken: string[] = [];
  const { select, read } = await renderFunding('demo', () =>
    useWithdrawalAddressAutoSelection({
      onAutoCreateAddress: () => taken.push('create'),
      onAutoListAddresses: () => taken.push('list'),
    }),
  );
  await select({ mode: 'withdraw', asset, method });
  // The name and the steps are compared together, so a callback that ran twice, or a step taken
  // beside a selection, fails too.
  await waitFor(() => expect([read().selectedSDKAddress?.name, taken]).toEqual([name, steps]));
});

test('a method is activated once, and then has its bank details', async () => {
  const { select, seen, read } = await renderFunding('totp', () =>
    useActivateFundingMethodIfNeeded(useFundingSelectedSDKMethod()),
  );
  await select({ mode: 'deposit', asset: 'EUR', method: 'OpenPayd (SEPA)' });
  // Set after the first load, so that the delay falls on a later request for the methods.
  await backend.fault({ route: 'GET /deposits/methods', delayMs: 300, times: 1 });
  // Two calls in the same tick stand for a double press; one request has to come of them.
  act(() => {
    void seen.result?.activateFundingMethodIfNeeded();
    void seen.result?.activateFundingMethodIfNeeded();
  });
  await waitFor(async () => expect(await backend.calls('POST /deposits/methods/activate')).toBe(1));
  await backend.advanceClock(5000);
  await waitFor(() => expect(seen.result?.isActivatingMethod).toBe(false));
  await waitFor(() =>
    expect(read().selectedSDKMethod?.models.method).toMatchObject({
      information: [{ bank: 'OpenPayd' }],
    }),
  );
  // Counted again at the end, to catch a second activation that came after the first check.
  expect(await backend.calls('POST /deposits/methods/activate')).toBe(1);
});

test('a member of an organization has the rights of the flow that is asked about', async () => {
  await backend.situations({ 'demo@vorlan.test': ['organizationMember'] });
  const { seen } = await renderFunding('demo', () => [
    useOrganizationUser('withdrawal'),
    useOrganizationUser('trade'),
  ]);
  // The member's other rights are the same in both flows, so only canStart depends on which flow
  // is asked about.
  const member = { isOrgUser: true, isOwner: false, canAutoExecute: false, isLoading: false };
  await waitFor(() =>
    expect(seen.result).toEqual([
      { ...member, canStart: true },
      { ...member, canStart: false },
    ]),
  );
});

test('a sign-out forgets the last deposit’s amount, also while no flow is open', async () => {
  const storage = toSyncStorage(persistentStorage);
  // Nothing of the funding SDK is rendered here, so the clearing has to come from the app's own
  // effect.
  const { store } = await renderApp(() => null, { customer: 'demo' });
  storage.setItem('lastSuccessfulDepositAmount', JSON.stringify({ value: 250 }));
  act(() => void store.dispatch(logout()));
  await waitFor(() => expect(storage.getItem('lastSuccessfulDepositAmount')).toBeNull());
});
