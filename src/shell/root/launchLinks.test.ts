import '../../../testing/actionLog';
import { appReady } from '@frontend/app-core';
import { signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import { runStore } from '../../../testing/runStore';
import { loadAccountData } from '../../base/appLoading/appLoadingSlice';
import { isCustomerReadyForLinks } from '../../base/deeplinks/linkState';
import { openDeepLink } from '../../base/deeplinks/openDeepLink';
import { navigationRef } from '../../base/navigation/navigationRef';

jest.mock('../../base/deeplinks/openDeepLink', () => ({ openDeepLink: jest.fn() }));
jest.mock('../../base/deeplinks/platformLinks', () => ({
  ...jest.requireActual('../../base/deeplinks/platformLinks'),
  getLaunchLink: async () => 'vorlan://af?deep_link_value=campaign',
}));
jest.mock('@frontend/support-center-mobile', () => ({
  ...jest.requireActual('@frontend/support-center-mobile'),
  getInitialUrl: async () => 'vorlan://support',
}));

const app = runStore();

test('every link that started the app opens as soon as it can, and once', async () => {
  const opened: string[] = [];
  jest.mocked(openDeepLink).mockImplementation(async (link, state) => {
    const isOpened = isCustomerReadyForLinks(state) || link !== 'vorlan://campaign';
    if (isOpened) opened.push(link);
    return isOpened;
  });
  const getRootState = () => ({ routes: [{ name: 'HomeTabs' }] });
  Object.assign(navigationRef, { current: { getRootState } });
  app.dispatch(appReady());
  await app.until(() => opened.length > 0);
  await app.signIn();
  await app.until(() => opened.length > 1);
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(opened).toEqual(['vorlan://support', 'vorlan://campaign']);

  // Its page may be the first to learn that the session has ended.
  await app.sandbox.fault({ route: 'sessions' });
  app.dispatch(loadAccountData(true, true));
  await app.until(signedOutSelector);
  await app.signIn();
  await app.until(() => opened.length > 3);
});
