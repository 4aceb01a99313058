import '../../../testing/actionLog';
import { appReady } from '@frontend/app-core';
import { whileMoneyMoves } from '@frontend/money-action';
import { signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import { getLDClient, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { openBrowserAsync } from 'expo-web-browser';
import { runStore } from '../../../testing/runStore';
import { handleExploreMainTabs } from '../../tabs/explore/exploreLinks';
import { hasAppDataLoadedSelector, loadAccountData } from '../appLoading/appLoadingSlice';
import { assetsSelector } from '../appLoading/assetsSlice';
import { setIsSigningIn } from '../appLoading/securityActions';
import { navigationRef } from '../navigation/navigationRef';
import { openDeepLink } from './openDeepLink';

jest.mock('expo-web-browser', () => ({
  ...jest.requireActual('expo-web-browser'),
  openBrowserAsync: jest.fn(async () => ({ type: 'opened' })),
}));

const app = runStore();

const opened: { name: string; params?: object }[] = [];

/** Stands in for the navigation of a build with these routes and tabs. */
function offerRoutes(routeNames: string[], tabs = ['Home'], ...shown: string[]): void {
  const [first = 'HomeTabs', ...others] = shown;
  const routes = [
    { name: first, state: { routeNames: tabs } },
    ...others.map((name) => ({ name })),
  ];
  const navigation = {
    getRootState: () => ({ routeNames, routes }),
    dispatch: ({ payload }: { payload: { name: string } }) => opened.push(payload),
  };
  Object.assign(navigationRef, { current: navigation });
}

const open = (link: string) => openDeepLink(link, app.getState());
const openedNames = () => opened.map(({ name }) => name);

beforeAll(() => void app.dispatch(appReady()));
beforeEach(() => {
  opened.length = 0;
});

test.each([
  'vorlan://explore/crypto',
  'vorlan://deposit/BTC',
  'vorlan://constructor',
  'vorlan://',
  'vorlan://home/%E0%A4%A',
  'vorlan://referral/..%2F..%2Fsession',
  'vorlan://referral/..',
  'vorlan://referral/a%00b',
  `vorlan://referral/${'a'.repeat(5000)}`,
  'https://elsewhere.example/home',
  'vorlan://web/elsewhere.example/home',
])('%s leads nowhere', async (link) => {
  offerRoutes(['HomeTabs']);
  expect(await open(link)).toBe(false);
  expect([...opened, ...app.takeActions(/REWARDS/)]).toEqual([]);
});

test('a link to a page of ours opens it in the browser', async () => {
  offerRoutes(['HomeTabs']);
  expect(await open('vorlan://web/support.vorlan.example/articles/12?lang=de')).toBe(true);
  expect(openBrowserAsync).toHaveBeenCalledWith(
    'https://support.vorlan.example/articles/12?lang=de',
    expect.anything(),
  );
});

test('a referral link hands its code to the store', async () => {
  offerRoutes(['HomeTabs']);
  await app.signIn();
  await open('vorlan://referral/WELCOME?utm_source=chat');
  expect(app.takeActions(/REWARDS/)).toMatchObject([{ payload: { referralCode: 'WELCOME' } }]);
});

test('a link that arrives before the sign-in opens once, when the sign-in is over', async () => {
  offerRoutes(['HomeTabs', 'FundingModal']);
  window.location.hash = '#/deposit-fiat';
  await app.until(() => window.location.hash === '');
  app.dispatch(setIsSigningIn(true));
  await app.signIn();
  expect(opened).toEqual([]);
  app.dispatch(setIsSigningIn(false));
  await app.until(() => opened.length > 0);
  await app.signOut();
  await app.signIn('empty@vorlan.test');
  expect(opened).toMatchObject([{ params: { params: { isDefaultFiat: true } } }]);
});

test('a link does not open in the middle of the sign-in', async () => {
  offerRoutes(['HomeTabs', 'EquitiesAcatsDeepLink']);
  expect(await open('vorlan://stock-transfer')).toBe(false);
  await app.signIn();
  app.dispatch(setIsSigningIn(true));
  expect(await open('vorlan://stock-transfer')).toBe(false);
  app.dispatch(setIsSigningIn(false));
  expect(await open('vorlan://stock-transfer')).toBe(true);
});

test('a link takes nobody away from an order that is under way', async () => {
  offerRoutes(['HomeTabs', 'Account']);
  await app.signIn();
  await whileMoneyMoves(async () => expect(await open('vorlan://account')).toBe(false));
  expect(await open('vorlan://account')).toBe(true);
});

test.each([
  ['opens once they are there', ['HomeTabs'], false],
  [
    'opens over what has come by itself',
    ['HomeTabs', 'PasskeyPromotionAfterDeviceApproval'],
    false,
  ],
  ['takes nobody away from what they have begun', ['HomeTabs'], true],
])('a link that waits for the customer’s flags %s', async (_, shown, isPressed) => {
  offerRoutes(['HomeTabs']);
  let deliverFlags = () => {};
  const delivery = new Promise<void>((resolve) => {
    deliverFlags = resolve;
  });
  jest.spyOn(getLDClient(), 'identify').mockReturnValue(delivery);
  const pause = () => new Promise((resolve) => setTimeout(resolve, 50));
  const press = () => window.dispatchEvent(new Event('pointerdown'));
  window.location.hash = '#/token/lumo';
  await app.until(() => window.location.hash === '');
  press(); // On the way to the sign-in.
  await app.signIn();
  await pause();
  if (isPressed) press();
  offerRoutes(['HomeTabs', 'DexAsset'], ['Home'], ...shown);
  deliverFlags();
  await pause();
  expect(openedNames()).toEqual(isPressed ? [] : ['DexAsset']);
});

test('a link that meets an ended session opens after the next sign-in', async () => {
  offerRoutes(['HomeTabs', 'FundingModal']);
  await app.signIn();
  await app.sandbox.fault({ route: 'sessions' });
  app.dispatch(loadAccountData(true, true));
  await app.until((state) => !hasAppDataLoadedSelector(state));
  window.location.hash = '#/deposit-fiat';
  await app.until((state) => signedOutSelector(state) && window.location.hash === '');
  await app.settle();
  expect(opened).toEqual([]);
  await app.signIn();
  await app.until(() => opened.length > 0);
});

test('a link whose page finds the session ended opens again after the next sign-in', async () => {
  offerRoutes(['HomeTabs', 'Account']);
  for (const hasEnded of [true, false]) {
    await app.signIn();
    opened.length = 0;
    window.location.hash = '#/account';
    await app.until(() => opened.length === 1);
    if (hasEnded) {
      await app.sandbox.fault({ route: 'sessions' });
      app.dispatch(loadAccountData(true, true));
      await app.until(signedOutSelector);
    } else await app.signOut();
    await app.settle();
    await app.signIn();
    await app.settle();
    expect(openedNames()).toEqual(hasEnded ? ['Account', 'Account'] : ['Account']);
  }
});

test.each([
  ['vorlan://deposit/BTC', { assetName: 'BTC', asset: { asset: 'BTC' } }],
  ['vorlan://deposit/BTC?from=mail', { assetName: 'BTC' }],
  ['vorlan://deposit/NONE', { assetName: 'NONE', asset: undefined }],
  ['vorlan://deposit', { assetName: 'USD' }],
  ['vorlan://deposit/BTC/more', { assetName: 'USD' }],
])('%s opens the deposit above the tabs', async (link, params) => {
  offerRoutes(['HomeTabs', 'FundingModal'], [], 'SignInRouter');
  await app.signIn();
  await app.until(assetsSelector);
  await open(link);
  expect(opened).toMatchObject([
    { name: 'HomeTabs' },
    { name: 'FundingModal', pop: true, params: { screen: 'DeeplinkFunding', params } },
  ]);
});

const DETAILS = { tab: 'crypto', redirectToDetails: true };

test.each([
  [false, 'cars/12', {}],
  [false, 'crypto/0', { tab: 'crypto' }],
  [false, 'crypto/top', { tab: 'crypto' }],
  [false, 'crypto/12', { ...DETAILS, sectionId: 12 }],
  [false, 'crypto/12/in/7', { ...DETAILS, sectionId: 12, nestedId: 7 }],
  [false, 'crypto/12//7', { ...DETAILS, sectionId: 12 }],
  [true, 'cars/top', {}],
  [true, 'crypto/top/detail', { ...DETAILS, sectionId: 'top' }],
  [true, 'crypto/top/new', { tab: 'crypto', sectionId: 'top', nestedId: 'new' }],
  [true, 'crypto/top/new/detail', { ...DETAILS, sectionId: 'top', nestedId: 'new' }],
])('explore link, second form %s: %s', (exploreConsumerBu, path, link) => {
  setMockedFlags({ exploreConsumerBu });
  expect(handleExploreMainTabs(path.split('/'))).toEqual({ filterType: 'all', ...link });
});
