import { appReady } from '@frontend/app-core';
import { act, waitFor } from '@testing-library/react';
import { setItems } from 'expo-quick-actions';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { pendingAttributionLink$ } from '../../base/deeplinks/attribution';
import { openDeepLink } from '../../base/deeplinks/openDeepLink';
import { RouterStartupEffects } from './RouterStartupEffects';

jest.mock('../../base/deeplinks/openDeepLink', () => ({ openDeepLink: jest.fn(async () => true) }));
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

const opened = () => jest.mocked(openDeepLink).mock.calls.map(([link]) => link);
const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 300)));

test('every link that started the app opens at its moment, and once', async () => {
  pendingAttributionLink$.set('vorlan://campaign');
  const first = await renderApp(RouterStartupEffects);
  await waitFor(() => expect(opened()).toEqual(['vorlan://support']));

  act(() => void first.store.dispatch(appReady()));
  await waitFor(() => expect(opened()).toContain('vorlan://campaign'));
  expect(setItems).toHaveBeenCalledWith([{ id: 'vorlan://portfolio', title: 'Portfolio' }]);

  // The router comes anew after maintenance, and a sign-in offers the launch link again.
  first.unmount();
  await renderApp(RouterStartupEffects, { customer: 'demo@vorlan.test' });
  await pause();
  expect(opened()).toEqual(
    ['support', 'notified', 'pressed', 'campaign'].map((word) => `vorlan://${word}`),
  );
});

test('a campaign’s link that needs the customer opens after the sign-in', async () => {
  jest.mocked(openDeepLink).mockClear().mockResolvedValueOnce(false);
  pendingAttributionLink$.set('vorlan://rewards');
  const { unmount } = await renderApp(RouterStartupEffects);
  await waitFor(() => expect(opened()).toEqual(['vorlan://rewards']));
  unmount();
  await renderApp(RouterStartupEffects, { customer: 'demo@vorlan.test' });
  await waitFor(() => expect(pendingAttributionLink$.get()).toBeUndefined());
  await pause();
  expect(opened()).toEqual(['vorlan://rewards', 'vorlan://rewards']);
});
