/*
 * Checks when the verification gates open and close, using the app rendered against a sandbox
 * backend. Most tests call visit, which mounts Probe and waits for the guard to settle. Probe
 * passes the gate values of each render to the seen mock, so a test can read the latest ones
 * through gates() or search all renders for a state that was there only briefly. Tests then change
 * the backend, the network or the store and wait for the gates to follow. The last test is apart:
 * it exercises the stored values through renderHook alone.
 */
import {
  invalidateAllKycFlowsCaches,
  OnboardingUIProvider,
  useDismissedRemediationModal,
  useStoredKycArray,
  VerificationState,
} from '@frontend/kyc-flows';
import {
  canAccountTradeSelector,
  checkTier3VerificationStatus,
  loadTierTable,
  onboardingVerificationStateSelector,
  requiresSSNSelector,
  useKycGuard,
  useKycGuardState,
  useOnboarding,
  useOnboardingStorage,
} from '@frontend/onboarding-mobile';
import { useLifecyclePreferences } from '@frontend/user-preferences';
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { navigationRef } from '../../base/navigation/navigationRef';
import { queryClient } from '../../base/queryClient';
import { Startup } from './verification/Startup';

const backend = runSandbox();
/**
 * With no situation set, this customer passes the verification guard. The offline test relies on
 * that when it expects the guard to be fulfilled again at the end.
 */
const email = 'empty@vorlan.test';

// Situations and faults set by one test would otherwise decide the outcome of the next.
beforeEach(() => backend.reset());

/**
 * The three sources are read in one render, so a recorded call holds values that were seen
 * together.
 */
const useGates = () => ({
  guard: useKycGuardState({ guard: 'VERIFICATION' }),
  onboarding: useOnboarding(),
  lifecycle: useLifecyclePreferences().data,
});
const seen = jest.fn<void, [ReturnType<typeof useGates>]>();
/**
 * Before the first render after a clear there is no last call, so this gives undefined and the
 * tests use optional chaining.
 */
const gates = () => seen.mock.lastCall?.[0];

/**
 * Recording happens during render and not in an effect, so a render that is replaced at once still
 * leaves its values in seen.
 */
function Probe() {
  seen(useGates());
  return <Startup />;
}

const DerivativesGuard = () =>
  useKycGuard({ guard: 'uk_derivatives_individual', target: 'banner' }).KycGuard;

async function visit(customer: string | undefined) {
  // Without this, a second visit in the same test would find the last call of the first one, and
  // the wait below could end before the new customer has rendered.
  seen.mockClear();
  const { store } = await renderApp(Probe, { customer, routes: { Onboarding: () => null } });
  // Strictly false is needed: while nothing has rendered the value is undefined, and the wait goes
  // on.
  await waitFor(() => expect(gates()?.guard.isLoading).toBe(false));
  return store;
}

test('the store follows the cache into a review, and the cache the store out of it', async () => {
  await backend.situations({ [email]: ['unverified'] });
  const store = await visit(email);
  // Reads the state anew on every call, so waitFor sees each change of the store.
  const standing = () => onboardingVerificationStateSelector(store.getState());
  expect(gates()?.guard).toMatchObject({ isFulfilled: false, isUnfulfilledAndCanOnboard: true });

  await backend.situations({ [email]: ['verificationPending'] });
  // The change on the backend isn't visible to the app by itself. Invalidating the cached flows
  // makes the app load them again, and the store is then expected to follow.
  await act(() => invalidateAllKycFlowsCaches(queryClient));
  await waitFor(() => expect(standing()).toBe(VerificationState.PENDING));
  // Looks at every render since the visit began, not just the last: the guard must not have opened
  // even for a moment on the way from unverified to pending.
  expect(seen.mock.calls.some(([{ guard }]) => guard.isFulfilled)).toBe(false);
  await waitFor(() => expect(gates()?.lifecycle?.can_fund_fiat).toBe(false));

  await backend.control('passFlowStep', { email });
  // This is the opposite direction. No cache is invalidated here; the dispatch makes the store
  // check the status, and the guard and the lifecycle data have to follow from that.
  store.dispatch(checkTier3VerificationStatus(0));
  await waitFor(() => expect(gates()?.guard.isFulfilled).toBe(true));
  expect(standing()).toBe(VerificationState.VERIFIED);
  expect(canAccountTradeSelector(store.getState())).toBe(true);
  await waitFor(() => expect(gates()?.lifecycle?.can_fund_fiat).toBe(true));
});

test('nothing opens when the flows can’t be loaded, nor for a visitor', async () => {
  // A failed load must not be taken for having nothing left to do: the guard stays closed, and
  // onboarding reports an error instead of completion.
  await backend.fault({ route: 'GET /kyc/flows', status: 400 });
  await visit(email);
  expect(gates()).toMatchObject({
    guard: { isFulfilled: false },
    onboarding: { isComplete: false, hasError: true },
  });
  await visit(undefined);
  expect(gates()?.guard.isFulfilled).toBe(false);
});

test('nothing opens offline, while the flows wait for the network', async () => {
  await visit(email);
  // Going offline comes first, so that the queries can't load again straight after the reset. The
  // reset drops the data they already had, which leaves them paused with nothing to show. Its
  // promise is not awaited, because it would have to wait for the network.
  act(() => {
    onlineManager.setOnline(false);
    void queryClient.resetQueries();
  });
  await waitFor(() => expect(gates()?.guard.isFulfilled).toBe(false));
  // The offline values are kept first and the network is restored before they are checked, so a
  // failure of that check can't leave the shared onlineManager offline for later tests.
  const { onboarding } = gates() ?? {};
  act(() => onlineManager.setOnline(true));
  expect(onboarding?.isLoading).toBe(true);
  await waitFor(() => expect(gates()?.guard.isFulfilled).toBe(true));
});

test('a guard shows what the server describes, and its button opens the flow', async () => {
  const name = 'uk_derivatives_individual';
  const start = { text: 'Begin', operation: { name: 'open-flow', flowName: name } };
  // The notice sits under the 'banner' schema, the same word that DerivativesGuard passes as its
  // target. Its one button carries the operation that opens the flow, so the text and the action
  // both come from the response.
  const notice = { type: 'notification', props: { text: 'Not yet', buttonPropsList: [start] } };
  const next = { ui_schemas: { banner: { 'ui:layout:mobile': [notice] } } };
  const flow = {
    name,
    title: name,
    type: 'onboarding',
    modality: 'blocking',
    status: 'open',
    next,
  };
  await backend.fault({ route: 'GET /kyc/flows', status: 200, body: { result: [flow] } });
  await renderApp(DerivativesGuard, { customer: email, routes: { Onboarding: () => null } });
  // findByRole waits for the button, which can only appear once the flows have loaded.
  fireEvent.click(await screen.findByRole('button', { name: 'Begin' }));
  // The outer params are those of the Onboarding route, and the inner ones belong to the screen
  // inside it.
  await waitFor(() =>
    expect(navigationRef.current?.getCurrentRoute()?.params).toMatchObject({
      params: { flowName: name },
    }),
  );
});

test('a flow gets a session only for data of its opener', async () => {
  await visit('unverified@vorlan.test');
  // Starts onboarding and returns the params of the route that it led to. act lets the navigation
  // settle before they are read.
  const opened = (options?: { onComplete?: () => void; noTransition?: boolean }) => {
    act(() => gates()?.onboarding.startOnboarding(options));
    return navigationRef.current?.getCurrentRoute()?.params;
  };
  // toEqual compares the whole object, so a flowExecutionDataId with a value would fail here. The
  // option is also inverted on its way: noTransition true becomes screenTransitionEnabled false.
  expect(opened({ noTransition: true })).toEqual({
    screen: 'KycFlowExecutor',
    params: { flowName: 'intermediate', screenTransitionEnabled: false },
  });
  // A callback is something the opener wants kept, so an id is expected now. With noTransition
  // left out, the transition is on.
  expect(opened({ onComplete: jest.fn() })).toMatchObject({
    params: { flowExecutionDataId: expect.any(String), screenTransitionEnabled: true },
  });
});

test('the next customer does not inherit the tier table', async () => {
  const store = await visit(email);
  // The dispatch is repeated on each attempt until the account profile is in the store; the tier
  // table is then waited for separately.
  await waitFor(() => {
    store.dispatch(loadTierTable());
    expect(store.getState().userAccount.accountProfile).toBeDefined();
  });
  await waitFor(() => expect(requiresSSNSelector(store.getState())).toBe(true));
  await visit('yen@vorlan.test');
  // There is no waitFor around this check: the second customer must start without the first one's
  // answer, not merely lose it later.
  expect(requiresSSNSelector(store.getState())).toBe(false);
});

test('stored values that are written together are all kept, and a dismissal lasts a day', () => {
  // The provider gets its storage hook through config, so both hooks under test write through the
  // same one.
  const config = { useOnboardingStorage };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <OnboardingUIProvider config={config}>{children}</OnboardingUIProvider>
  );
  const { result, rerender } = renderHook(
    () => ({
      list: useStoredKycArray('letters', { unique: true }),
      modal: useDismissedRemediationModal({ type: 'remediation' }, () => false, 'modal'),
    }),
    { wrapper },
  );
  // Both writes happen before the next render. If either wrote back a copy of the stored values
  // taken at the last render, it would erase the other. The list is unique, so 'a', 'b', 'a' is
  // kept as 'a', 'b'.
  act(() => {
    result.current.list[1](['a', 'b', 'a']);
    result.current.modal.dismiss();
  });
  expect([result.current.list[0], result.current.modal.isDismissed]).toEqual([['a', 'b'], true]);

  // 86,400,000 ms is 24 × 60 × 60 × 1000, one day. The inner Date.now() still gives the real time,
  // because a fresh spy calls through until mockReturnValue is applied.
  const tomorrow = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 86_400_000);
  // The dismissal is judged during this render, so the clock can be restored right after it,
  // before the expectation runs.
  rerender();
  tomorrow.mockRestore();
  expect(result.current.modal.isDismissed).toBe(false);
});
