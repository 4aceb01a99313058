import { appReady } from '@frontend/app-core';
import { persistentStorage } from '@frontend/storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ComponentType } from 'react';
import { renderApp } from '../../testing/renderApp';
import { runSandbox } from '../../testing/runSandbox';
import { getCurrentRoute, navigationRef } from '../navigation';
import {
  FtueFullScreenBanner,
  LAST_SEEN_FTUE_FULL_SCREEN_BANNER_TIMESTAMP_KEY,
} from '../onboarding';
import { queryClient } from '../queryClient';
import { RouterStartupEffects } from './RouterStartupEffects';

const backend = runSandbox();

const DEMO = 'demo@vorlan.test';
const NEWCOMER = 'empty@vorlan.test';
const Blank = () => null;

/** Until no answer leads to another request. */
async function settle() {
  do await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  while (queryClient.isFetching() > 0);
}

async function launch(customer: string, routes: Record<string, ComponentType> = {}) {
  const { store } = await renderApp(RouterStartupEffects, {
    customer,
    routes: { HomeTabs: Blank, Account: Blank, FtueFullScreenBanner, ...routes },
  });
  act(() => {
    navigationRef.current?.navigate('HomeTabs');
    store.dispatch(appReady());
  });
  await settle();
}

function comeBack() {
  for (const state of ['hidden', 'visible'] as const) {
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    fireEvent(document, new Event('visibilitychange'));
  }
}

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const expectRoute = (name: string, params?: object) =>
  waitFor(() =>
    expect(navigationRef.current?.getCurrentRoute()).toMatchObject({
      name,
      ...(params && { params }),
    }),
  );

beforeEach(async () => {
  await backend.reset();
  persistentStorage.clearAll();
});
afterEach(() => jest.restoreAllMocks());

describe('the first-use banner', () => {
  test('opens on a return to the app, leads to a deposit, and then rests', async () => {
    await launch(NEWCOMER, { FundingModal: Blank });
    expect(getCurrentRoute()).toBe('HomeTabs');
    comeBack();
    await screen.findByText('Your account is ready');
    expect(persistentStorage.getString(LAST_SEEN_FTUE_FULL_SCREEN_BANNER_TIMESTAMP_KEY)).toMatch(
      /\.\d{3}Z$/,
    );
    press('Continue');
    await expectRoute('FundingModal', { params: { isDefaultFiat: true } });

    act(() => navigationRef.current?.goBack());
    comeBack();
    expect(getCurrentRoute()).toBe('HomeTabs');
  });

  test('leads an unverified customer to their flow, but covers no other screen', async () => {
    await backend.situations({ [NEWCOMER]: ['unverified'] });
    await launch(NEWCOMER, { Onboarding: Blank });
    act(() => navigationRef.current?.navigate('Account'));
    comeBack();
    expect(getCurrentRoute()).toBe('Account');

    act(() => navigationRef.current?.goBack());
    comeBack();
    await screen.findByText('Let’s confirm it’s you');
    press('Continue');
    await expectRoute('Onboarding', { params: { flowName: 'intermediate' } });
  });

  test.each<[string, string, Record<string, ComponentType>]>([
    ['with a balance', DEMO, { FundingModal: Blank }],
    ['with no way to deposit', NEWCOMER, {}],
  ])('is not for a customer %s', async (_, customer, routes) => {
    const requests = jest.spyOn(globalThis, 'fetch');
    await launch(customer, routes);
    comeBack();
    expect(getCurrentRoute()).toBe('HomeTabs');
    expect(requests.mock.calls.join()).not.toContain('/transactions');
  });
});
