/*
 * Checks what a customer reads on the way to a deposit while the backend's records of their
 * verification are slow. One test lets the verification pass and watches that no refusal appears,
 * even briefly; the other leaves it pending and expects the waiting text.
 */
import { loadAccountSettings } from '@frontend/monorepo-user-account-legacy';
import { getKycFlows, kycFlowLoadedSelector } from '@frontend/onboarding-mobile';
import { act, screen, waitFor } from '@testing-library/react';
import { relaunch } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { openRoute } from '../../../base/navigation/openRoute';
import { queryClient } from '../../../base/queryClient';

const backend = runSandbox();
const customer = 'empty@vorlan.test';

beforeEach(() => backend.reset());

/**
 * Includes the waiting texts, so being told to wait counts as a refusal too.
 */
const NO = /can’t deposit|Verify your identity first|checking your details|a few details/;

test.each(['/account/profile', '/account/settings', '/preferences'])(
  'who has just read that they’re verified may deposit, though %s is slow to learn it',
  async (path) => {
    await backend.situations({ [customer]: ['verificationPending'] });
    const { store } = await relaunch(customer);
    await waitFor(() => expect(kycFlowLoadedSelector(store.getState())).toBe(true));
    // Passes the step on the backend alone; the app learns of it from the dispatch below, while
    // the delayed route still lags.
    await backend.control('passFlowStep', { email: customer });
    await backend.fault({ route: `GET ${path}`, delayMs: 1500 });
    store.dispatch(getKycFlows());
    await screen.findByText('You’re verified');

    let hasReadNo = false;
    // A refusal that is replaced a moment later would escape a check made at the end, so each
    // change of the page is examined and a match is kept.
    const observer = new MutationObserver(() => {
      hasReadNo ||= NO.test(document.body.textContent ?? '');
    });
    observer.observe(document.body, { childList: true, characterData: true, subtree: true });
    act(() => openRoute('Search', { variant: 'deposit' }));
    await screen.findByText('Solana');
    observer.disconnect();
    expect(hasReadNo).toBe(false);
  },
);

test.each(['/account/settings', '/preferences'])(
  'who isn’t verified reads so, however slow %s is',
  async (path) => {
    await backend.situations({ [customer]: ['verificationPending'] });
    const { store } = await relaunch(customer);
    await waitFor(() => expect(kycFlowLoadedSelector(store.getState())).toBe(true));
    // Two minutes outlast the twenty seconds waited below, so the answer can't arrive in time.
    await backend.fault({ route: `GET ${path}`, delayMs: 120_000 });
    store.dispatch(loadAccountSettings());
    // Marks cached answers as stale without fetching them now; the screen opened next does that.
    void queryClient.invalidateQueries({ refetchType: 'none' });
    act(() => openRoute('Search', { variant: 'deposit' }));
    // Their request is given up after half a minute.
    await screen.findByText(/checking your details/, {}, { timeout: 20_000 });
  },
);
