/*
 * Runs the launch's link through the store and the link effects, with the opening itself replaced
 * by a stub that answers from `isCustomerReadyForLinks`. The link waits through the app's start
 * and the sign-in, opens once, and opens again after the session is lost and the customer signs in
 * anew.
 */
import '../../../testing/actionLog';
import { appReady } from '@frontend/app-core';
import { signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import { runStore } from '../../../testing/runStore';
import { loadAccountData } from '../appLoading/appLoadingSlice';
import { navigationRef } from '../navigation/navigationRef';
import { isCustomerReadyForLinks } from './linkState';
import { openDeepLink } from './openDeepLink';

jest.mock('./openDeepLink', () => ({ openDeepLink: jest.fn() }));
jest.mock('@frontend/support-center-mobile', () => ({
  ...jest.requireActual('@frontend/support-center-mobile'),
  getInitialUrl: async () => 'vorlan://support',
}));

const app = runStore();

test('the link that started the app opens as soon as it can, and once', async () => {
  const opened: string[] = [];
  jest.mocked(openDeepLink).mockImplementation(async (link, state) => {
    const isOpened = isCustomerReadyForLinks(state);
    if (isOpened) opened.push(link);
    // Undefined keeps the link waiting for the next state, while false would end its wait.
    return isOpened || undefined;
  });
  const getRootState = () => ({ routes: [{ name: 'HomeTabs' }] });
  // Without a root state `isFreeForLink` gives undefined, and the link is not even tried.
  Object.assign(navigationRef, { current: { getRootState } });
  app.dispatch(appReady());
  await app.signIn();
  await app.until(() => opened.length > 0);
  // A second opening would need time to show.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(opened).toEqual(['vorlan://support']);

  // Its page may be the first to learn that the session has ended.
  await app.sandbox.fault({ route: 'sessions' });
  app.dispatch(loadAccountData(true, true));
  await app.until(signedOutSelector);
  await app.signIn();
  await app.until(() => opened.length > 1);
});
