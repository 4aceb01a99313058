/*
 * Runs whole flows through the engine with runFlow and checks them from outside: the machine's
 * place, the open screens and the selected state. Events are sent one after another and awaited,
 * so each expectation sees the outcome of the step before it. The later tests cover pieces the
 * flows rest on, namely the state setter and the local storage. Tests that depend on delays switch
 * to fake timers and have to switch back.
 */
import { addLogSink, type LogEntry } from '@frontend/logger';
import { METHOD_NAMES } from '../../../core/constants';
import type { EntrypointDescriptor } from '../../../core/types';
import { createListenerRef } from '../../context';
import { FundingSDKLocalStorage } from '../../context/FundingSDKLocalStorage';
import { acknowledgeInstructions } from '../../context/instructions';
import { createSDKStateSetter, mergeStatePatch } from '../frame/sdkStateSetter';
import {
  getFiatAssetAndMethodToAutoSelect,
  mapStatusMethodToDepositMethodName,
} from '../rules/fiatAutoSelection';
import { runFlow, settle } from '../testing/runFlow';

const deposit = (asset: string) => ({ type: 'depositAsset', payload: { asset } }) as const;
const withdraw = (asset: string) => ({ type: 'withdraw', payload: { asset } }) as const;

// An entry point opens the first step that still needs an answer. The unknown asset NOPE falls
// back to asset selection, the lower-case btc is still recognised, and XLM goes straight to its
// address while ETH stops at its methods.
test.each<[EntrypointDescriptor, string]>([
  [{ type: 'deposit' }, 'deposit.assetSelection'],
  [{ type: 'withdrawFiat' }, 'withdrawal.assetSelection'],
  [deposit('NOPE'), 'deposit.assetSelection'],
  [deposit('btc'), 'deposit.crypto.networkSelection'],
  [deposit('ETH'), 'deposit.crypto.methodSelection'],
  [deposit('XLM'), 'deposit.crypto.standard.address'],
  [deposit('USD'), 'deposit.fiat.methodSelection'],
  [withdraw('EUR'), 'withdrawal.fiat.standard.amountInput.settled'],
  [
    { type: 'addWithdrawalAddress', payload: { asset: 'XLM' } },
    'withdrawal.crypto.standard.addressManagement.create',
  ],
])('%j asks only what is open, in %s', async (entry, place) => {
  const flow = await runFlow(entry);
  expect(flow.place()).toBe(place);
  // Steps that were passed over must leave no screen behind, or going back would lead to them.
  expect(flow.screens()).toHaveLength(1);
});

// The same assets give two answers: the flow honours the last used StandardFiatDeposit, while the
// direct call without a last used method falls to IdealDeposit.
test('the usual deposit is the last used one, else the first by priority', async () => {
  const entry = { type: 'depositFiatAutoSelectAssetAndMethod' } as const;
  const store = { lastUsedSDKMethodName: 'StandardFiatDeposit' };
  const flow = await runFlow(entry, { store });
  expect(flow.state.current).toMatchObject({ asset: 'USD', method: 'StandardFiatDeposit' });
  const { sdkAssetsMap } = flow.privateStore.current;
  expect(getFiatAssetAndMethodToAutoSelect(sdkAssetsMap)?.flowKey).toBe('IdealDeposit');
  expect(mapStatusMethodToDepositMethodName('SEPA (via Ivy)')).toBe(METHOD_NAMES.IVY_DEPOSIT);
});

// The country reaches the flow through the settings query in the store. It picks the currency
// first and the method within it, so FR ends at SEPA in EUR, and SE falls back to USD.
test.each([
  ['US', 'USD', 'IdealDeposit'],
  ['FR', 'EUR', 'SEPA'],
  // Has no currency of its own here.
  ['SE', 'USD', 'IdealDeposit'],
])('in %s, the usual deposit is in %s', async (country, asset, method) => {
  const readSettings = { data: { country } };
  const sdkQueries = { isLoading: {}, isError: {}, error: {}, queries: { readSettings } } as never;
  const entry = { type: 'depositFiatAutoSelectAssetAndMethod' } as const;
  const { state } = await runFlow(entry, { store: { sdkQueries } });
  expect([state.current.asset, state.current.method]).toEqual([asset, method]);
});

// The state has to name the method even though the flow ends in notSupported.
test('an item that no road takes is selected all the same, and is not supported', async () => {
  const flow = await runFlow(deposit('BTC'));
  const sdkMethod = { name: 'Pigeon', flowKey: 'PigeonDeposit' } as never;
  const sdkListItem = { type: 'SingleMethod', itemTitle: '', data: { sdkMethod } } as const;
  await flow.send({ type: 'SELECT_SDK_LIST_ITEM', sdkListItem });
  expect([flow.place(), flow.state.current.method]).toEqual(['notSupported', 'Pigeon']);
});

test('instructions are shown until they are acknowledged, network by network', async () => {
  const flow = await runFlow(deposit('BTC'), { config: { isShowCryptoDepositInstructions: true } });
  await flow.chooseMethod('Bitcoin');
  expect(flow.place()).toBe('deposit.crypto.standard.instructions');
  // Done while Bitcoin is still the chosen method: BACK would undo that choice, and the state
  // handed over would no longer tell which network was acknowledged.
  acknowledgeInstructions(flow.state.current, flow.storage, 'networkInstructions');
  await flow.send({ type: 'BACK' });
  await flow.chooseMethod('Bitcoin');
  expect(flow.place()).toBe('deposit.crypto.standard.address');
});

// Both ways back must give the same states. Four steps back lead from the step after the amount to
// the amount, the network choice, the asset choice and out of the flow, each dropping what was
// chosen from there on.
test.each(['header', 'swipe'])('going back by %s undoes what was chosen since', async (way) => {
  const flow = await runFlow({ type: 'withdraw' });
  const goBack = () => (way === 'swipe' ? flow.swipeBack() : flow.send({ type: 'BACK' }));
  await flow.chooseAsset('BTC');
  await flow.chooseMethod('Bitcoin');
  await flow.send({ type: 'NEXT', data: { inputAmount: '0.5' } });
  expect(flow.state.current).toMatchObject({ method: 'Bitcoin', inputAmount: '0.5' });

  await goBack();
  expect(flow.place()).toBe('withdrawal.crypto.standard.amountInput.settled');
  await goBack();
  // Amount and method are both gone now, but the asset stays, because it was chosen before this
  // screen opened.
  expect(flow.state.current).toEqual({ mode: 'withdraw', asset: 'BTC' });
  await goBack();
  expect(flow.state.current).toEqual({ mode: 'withdraw' });
  await goBack();
  expect([flow.place(), flow.screens()]).toEqual(['closed', []]);
});

// The automatic event leaves the amount step, so BACK skips it and lands on the network selection.
// Choosing Bitcoin again shows the amount screen as usual, so the earlier automatic exit does not
// hide it for good.
test('a step that moved on by itself is passed over on the way back, once', async () => {
  const flow = await runFlow(withdraw('BTC'));
  await flow.chooseMethod('Bitcoin');
  await flow.send({ type: 'AUTO_ADD_ADDRESS' });
  await flow.send({ type: 'BACK' });
  expect(flow.screens()).toEqual(['CryptoNetworkSelection']);
  await flow.chooseMethod('Bitcoin');
  expect(flow.screens()).toEqual(['CryptoNetworkSelection', 'AmountInput']);
});

// The amount step is left automatically, then opened again by choosing SEPA. BACK has to return to
// the method selection that came just before, not to where the step stood the first time.
test('a step that moved on by itself and is opened anew leads back to what came between', async () => {
  const flow = await runFlow(withdraw('EUR'));
  await flow.send({ type: 'AUTO_LIST_ADDRESSES' });
  await flow.send({ type: 'LIST_METHODS' });
  await flow.chooseMethod('SEPA');
  await flow.send({ type: 'BACK' });
  expect(flow.screens()).toEqual(['WithdrawalAddressSelection', 'FiatMethodSelection']);
});

// SUCCESS clears the amount and confirmation screens from the way back. The status screen is the
// only one left, so BACK closes the flow instead of offering the withdrawal again.
test('nothing leads back into a withdrawal that has been sent', async () => {
  const flow = await runFlow(withdraw('XLM'));
  await flow.send({ type: 'NEXT' });
  await flow.send({ type: 'SUCCESS' });
  expect(flow.screens()).toEqual(['WithdrawalStatus']);
  await flow.send({ type: 'BACK' });
  expect(flow.place()).toBe('closed');
});

// Parameters may carry one-time codes and form values bank details, so both are sent through a
// flow whose log entries are collected.
test('a screen gets its event’s parameters, and no log gets them or the selections', async () => {
  const entries: LogEntry[] = [];
  const stopLogging = addLogSink((entry) => entries.push(entry));
  const flow = await runFlow(withdraw('XLM'));
  const routeParams = { tfa: { otp: '493817' } };
  await flow.send({ type: 'NEXT', routeParams, data: { inputFormValues: { iban: 'DE8937' } } });
  // Compared by identity: the screen gets the very object that was sent, not a copy.
  expect(flow.routes().at(-1)?.routeParams).toBe(routeParams);
  await flow.send({ type: 'ERROR' });
  await flow.swipeBack();
  stopLogging();
  // Proves that the steps were logged at all. Without it the next expectation would also pass on
  // an empty log.
  expect(JSON.stringify(entries)).toContain('WithdrawalConfirmation');
  expect(JSON.stringify(entries)).not.toMatch(/493817|DE8937/);
});

// The first call resolves without touching the open withdrawal. The second replaces it, and
// nothing of the old selections remains beside the deposit mode.
test('a second start takes over only when asked to, and the host’s leaving ends it', async () => {
  const flow = await runFlow(withdraw('XLM'));
  await flow.controls.resolveDepsAndStartOneFunding({ type: 'deposit' });
  expect(flow.screens()).toEqual(['AmountInput']);
  await flow.controls.resolveDepsAndStartOneFunding(
    { type: 'deposit' },
    { shouldClosePreviouslyOpened: true },
  );
  // The start's promise covers loading and sending the event, not the screens that follow from it.
  await settle();
  expect([flow.screens(), flow.state.current]).toEqual([['AssetSelection'], { mode: 'deposit' }]);
  flow.unregister();
  // An event that arrives after the host has left must not open anything again.
  await flow.send({ type: 'ERROR' });
  expect(flow.controls.isOneFundingOpen()).toBe(false);
});

test('methods that are slow show a wait, and methods that fail the error', async () => {
  // Kept in a variable because the test changes this object in place, and the store given to the
  // flow refers to it.
  const sdkQueries = { isLoading: {}, isError: {}, error: {}, queries: {} };
  const flow = await runFlow({ type: 'deposit' }, { store: { sdkQueries: sdkQueries as never } });
  // Switched on only after the flow has started, so that starting runs on real time.
  jest.useFakeTimers();
  sdkQueries.isLoading = { methods: true };
  await flow.chooseAsset('BTC');
  // The wait is not shown at once, so methods that arrive quickly cause no flicker. By 250 ms it
  // is there.
  expect(flow.screens()).toEqual(['AssetSelection']);
  jest.advanceTimersByTime(250);
  expect(flow.screens()).toEqual(['AssetSelection', 'MethodsLoading']);
  jest.useRealTimers();

  Object.assign(sdkQueries, { isLoading: {}, isError: { methods: true }, error: { methods: 500 } });
  // Changing the queries in place wakes nobody; the store has to be derived anew for the flow to
  // notice the failure.
  flow.derive();
  await settle();
  // The error takes the place of the wait instead of lying on top of it, so going back does not
  // lead to a loading screen.
  expect(flow.screens()).toEqual(['AssetSelection', 'FundingTransactionError']);
  expect(flow.routes().at(-1)?.routeParams).toEqual({ error: 500 });
});

test('a deposit waits two seconds at most to learn whether its asset earns', async () => {
  // Faked before the flow starts, because the time limit begins to run during the start.
  jest.useFakeTimers();
  const config = { isShowAutoEarnAssetDisclaimer: true };
  const flow = await runFlow(deposit('XLM'), { config });
  // Advancing fires the timers, and settling lets the promises that follow finish before the place
  // is read.
  const placeAfter = async (ms: number) => {
    jest.advanceTimersByTime(ms);
    await settle();
    return flow.place();
  };
  expect(await placeAfter(1999)).toBe('deposit.crypto.init.loading');
  // 1999 + 1 makes the full 2000 ms. The answer never came, yet the deposit goes on to its
  // address.
  expect(await placeAfter(1)).toBe('deposit.crypto.standard.address');
  jest.useRealTimers();
});

describe('the state setter', () => {
  test('merges by flow and by field, and deletes what is undefined', () => {
    const state = {
      asset: 'USD',
      flowSpecific: { PlaidUSDeposit: { itemId: 'a', accountId: 'b' }, StandardFiatWithdrawal: {} },
    };
    const flowSpecific = { PlaidUSDeposit: { accountId: 'c' }, StandardFiatWithdrawal: undefined };
    // The strict comparison tells a missing key from one set to undefined, so asset and
    // StandardFiatWithdrawal must really be deleted. itemId survives because the merge goes down
    // to the fields of a flow.
    expect(mergeStatePatch(state, { asset: undefined, flowSpecific })).toStrictEqual({
      flowSpecific: { PlaidUSDeposit: { itemId: 'a', accountId: 'c' } },
    });
    // Writing a value that is already there has to return the same object, not just an equal one.
    expect(mergeStatePatch(state, { flowSpecific: { PlaidUSDeposit: { itemId: 'a' } } })).toBe(
      state,
    );
  });

  test('never answers with what was derived before the patch', async () => {
    const state = { current: { inputAmount: '1' } };
    // This store is based on the state before the patch, so the setter must not accept it, even
    // with no resolveWhen given.
    const store = createListenerRef({ basePublicStore: state.current } as never);
    const answered = jest.fn();
    void createSDKStateSetter(state, store)({ inputAmount: '2' }).then(answered);
    await settle();
    expect(answered).not.toHaveBeenCalled();
    // By now state.current is the patched object, and a store built on it passes the identity
    // check.
    store.current = { basePublicStore: state.current } as never;
    await settle();
    expect(answered).toHaveBeenCalledWith({ basePublicStore: { inputAmount: '2' } });
  });
});

test('what is stored expires, and what is damaged reads as nothing', () => {
  const base = FundingSDKLocalStorage.createFallbackBaseStorage();
  const storage = new FundingSDKLocalStorage(base);
  const key = 'isAutoEarnAssetDisclaimerAcknowledged';
  storage.setItem(key, true, 1000);
  expect(storage.getItem(key)).toBe(true);
  // With a lifetime of 0 the value has expired by the time it is read.
  storage.setItem(key, true, 0);
  expect(storage.getItem(key)).toBeNull();
  // Written past the wrapper, straight into the base storage, to plant JSON that cannot be parsed.
  base.setItem('getMarketCapMap', '{');
  expect(storage.getItem('getMarketCapMap')).toBeNull();
});
