/*
 * Renders the startup effects twice, once signed out and once with a customer, and records the
 * links that open. Four sources each give one link through a mock or an observable, and the mocked
 * openDeepLink decides which of them must wait. The list outlives both renders, so a link that
 * opened twice would show in it.
 */
import { appReady } from '@frontend/app-core';
import { act, waitFor } from '@testing-library/react';
import { setItems } from 'expo-quick-actions';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { pendingAttributionLink$ } from '../../base/deeplinks/attribution';
import { isCustomerReadyForLinks } from '../../base/deeplinks/linkState';
import { openDeepLink } from '../../base/deeplinks/openDeepLink';
import { RouterStartupEffects } from './RouterStartupEffects';

jest.mock('../../base/deeplinks/openDeepLink', () => ({ openDeepLink: jest.fn() }));
jest.mock('../../base/navigation/openRoute', () => ({
  canOpenRoute: (tab: string) => tab === 'Portfolio',
}));
jest.mock('@frontend/notifications', () => ({
  ...jest.requireActual('@frontend/notifications'),
  getInitialNotificationURL: () => 'vorlan://notified',
}));
jest.mock('@frontend/support-center-mobile', () => ({
  ...jest.requireActual('@frontend/support-center-mobile'),
  getInitialUrl: async () => 'vorlan://support',
}));
jest.mock('expo-quick-actions', () => ({
  initial: { id: 'vorlan://pressed' },
  setItems: jest.fn(async () => {}),
  addListener: () => ({ remove: () => {} }),
}));

runSandbox();

test('every link that started the app opens at its moment, and once; some wait for the sign-in', async () => {
  const opened: string[] = [];
  jest.mocked(openDeepLink).mockImplementation(async (link, state) => {
    // The pressed and campaign links are refused until the customer is ready, the other two open
    // at once. The answer tells the caller whether the link opened.
    const isOpened = isCustomerReadyForLinks(state) || !/pressed|campaign/.test(link);
    if (isOpened) opened.push(link);
    return isOpened;
  });
  pendingAttributionLink$.set('vorlan://campaign');
  const first = await renderApp(RouterStartupEffects);
  await waitFor(() => expect(opened).toEqual(['vorlan://support']));

  act(() => void first.store.dispatch(appReady()));
  // Offered but refused, as nobody has signed in, so it is looked for among the calls and not in
  // the opened list.
  await waitFor(() =>
    expect(openDeepLink).toHaveBeenCalledWith('vorlan://campaign', expect.anything()),
  );
  // Only Portfolio passes canOpenRoute above, so one item is left.
  expect(setItems).toHaveBeenCalledWith([{ id: 'vorlan://portfolio', title: 'Portfolio' }]);

  // The router comes anew after maintenance, and a sign-in offers every link again.
  first.unmount();
  await renderApp(RouterStartupEffects, { customer: 'demo@vorlan.test' });
  await waitFor(() => expect(pendingAttributionLink$.get()).toBeUndefined());
  // Leaves time for a late second opening to show up in the list.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(opened).toEqual(
    ['support', 'notified', 'pressed', 'campaign'].map((word) => `vorlan://${word}`),
  );
});
