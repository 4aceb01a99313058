/*
 * Checks what a deep link opens, when it has to wait and when it is given up. The tests run a real
 * store against a hand-made navigation: `offerRoutes` sets which routes exist and which are shown,
 * and what gets dispatched collects in `opened`. A link enters either through `open`, which
 * returns the outcome, or through the location hash, which the app empties once it has taken the
 * link up.
 */
import '../../../testing/actionLog';
import { appReady } from '@frontend/app-core';
import { whileMoneyMoves } from '@frontend/money-action';
import { setAuthenticated, signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { openBrowserAsync } from 'expo-web-browser';
import { runStore } from '../../../testing/runStore';
import { handleExploreMainTabs } from '../../tabs/explore/exploreLinks';
import { hasAppDataLoadedSelector, loadAccountData } from '../appLoading/appLoadingSlice';
import { assetsSelector } from '../appLoading/assetsSlice';
import { setIsSigningIn } from '../appLoading/securityActions';
import { navigationChanges$, navigationRef } from '../navigation/navigationRef';
import { openOverTabs } from '../navigation/openOverTabs';
import { isFreeForLink } from './isFreeForLink';
import { openDeepLink } from './openDeepLink';

// Only the opening of the browser is replaced; the rest of the module stays real.
jest.mock('expo-web-browser', () => ({
  ...jest.requireActual('expo-web-browser'),
  openBrowserAsync: jest.fn(async () => ({ type: 'opened' })),
}));

const app = runStore();

/**
 * Shared by all tests and emptied before each, so a test sees only its own openings, in order.
 */
const opened: { name: string; params?: object }[] = [];

/** Stands in for the navigation of a build with these routes and tabs. */
function offerRoutes(routeNames: string[], tabs = ['Home'], ...shown: string[]): void {
  // The first of `shown` carries the tabs and the others lie above it; without any, 'HomeTabs' is
  // shown alone.
  const [first = 'HomeTabs', ...others] = shown;
  const routes = [
    { key: first, name: first, state: { routeNames: tabs } },
    ...others.map((name) => ({ key: name, name })),
  ];
  const navigation = {
    getRootState: () => ({ routeNames, routes }),
    dispatch: ({ payload }: { payload: { name: string } }) => opened.push(payload),
  };
  Object.assign(navigationRef, { current: navigation });
  // Swapping the ref emits nothing by itself, so subscribers are told here that the routes have
  // changed.
  navigationChanges$.next();
}

const open = (link: string) => openDeepLink(link, app.getState());
const openedNames = () => opened.map(({ name }) => name);

beforeAll(() => void app.dispatch(appReady()));
beforeEach(() => {
  opened.length = 0;
});

// Explore and deposit are links the app knows, but this build offers neither page. The others have
// an unknown name, a broken escape, a path that climbs, a null character, an excessive length or a
// foreign host.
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
  expect(await open(link)).toBeFalsy();
  // A referral acts on the store and not on the navigation, so its actions have to be absent too.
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
  // The query is not part of the code that reaches the store.
  expect(app.takeActions(/REWARDS/)).toMatchObject([{ payload: { referralCode: 'WELCOME' } }]);
});

test('a link that arrives before the sign-in opens once, when the sign-in is over', async () => {
  offerRoutes(['HomeTabs', 'FundingModal']);
  window.location.hash = '#/deposit-fiat';
  // The link is taken out of the address before anybody signs in, and waits from then on.
  await app.until(() => window.location.hash === '');
  // Being authenticated is not enough while this is set, which the empty `opened` below shows.
  app.dispatch(setIsSigningIn(true));
  await app.signIn();
  expect(opened).toEqual([]);
  app.dispatch(setIsSigningIn(false));
  await app.until(() => opened.length > 0);
  await app.signOut();
  // A second customer signs in to show that the link was used up and does not open again.
  await app.signIn('empty@vorlan.test');
  expect(opened).toMatchObject([{ params: { params: { isDefaultFiat: true } } }]);
});

test('a link does not open in the middle of the sign-in', async () => {
  offerRoutes(['HomeTabs', 'EquitiesAcatsDeepLink']);
  // Undefined means that the link cannot open yet, where true means that it has opened.
  expect(await open('vorlan://stock-transfer')).toBeUndefined();
  await app.signIn();
  app.dispatch(setIsSigningIn(true));
  expect(await open('vorlan://stock-transfer')).toBeUndefined();
  app.dispatch(setIsSigningIn(false));
  expect(await open('vorlan://stock-transfer')).toBe(true);
});

const follow = async (link: string) => {
  window.location.hash = `#/${link}`;
  await app.until(() => window.location.hash === '');
  await app.settle();
};

test('a link takes nobody away from an order that is under way, nor from how it ends', async () => {
  offerRoutes(['HomeTabs', 'Account']);
  await app.signIn();
  await whileMoneyMoves(() => follow('account'));
  // A navigation change after the order still opens nothing: the link was dropped, not postponed,
  // and has to be followed again.
  navigationChanges$.next();
  await app.settle();
  expect(opened).toEqual([]);
  await follow('account');
  expect(openedNames()).toEqual(['Account']);
});

test.each([
  ['opens once they offer its page', 'HomeTabs', ['DexAsset']],
  ['takes nobody away from what they have begun', 'Account', []],
])('a link that waits for the customer’s flags %s', async (_, visited, expected) => {
  offerRoutes(['HomeTabs']);
  await follow('token/lumo');
  await app.signIn();
  // The customer signs in before 'DexAsset' is offered, and meanwhile either stays at the tabs or
  // goes to 'Account'.
  offerRoutes(['HomeTabs'], ['Home'], 'HomeTabs', visited);
  await app.settle();
  // Shows the tabs alone again in both cases, so an empty result means that the visit to 'Account'
  // ended the wait, not that the page is still in the way.
  offerRoutes(['HomeTabs', 'DexAsset']);
  await app.settle();
  expect(openedNames()).toEqual(expected);
});

// Each list names the tab and then the pages above it. True means free for the link, false that
// the customer is busy elsewhere, and undefined that neither is settled, as before the sign-in or
// during the account's creation.
test.each([
  ['after a start', true, ['Home'], true],
  ['under what has opened there by itself', true, ['Home', 'BtcVaultUpsellSheet'], true],
  ['where the link has found them', true, ['Home', 'Found'], true],
  ['at another tab', true, ['Explore'], false],
  ['at what they signed in to buy', true, ['Home', 'Asset'], false],
  ['at the first question after the sign-up', true, ['Home', 'OnboardingSalesQuestions'], false],
  ['at the last step of the sign-up', true, ['Home', 'AccountCreation'], undefined],
  ['looking around before the sign-in', false, ['Home', 'Asset'], undefined],
  ['at the sign-in', false, ['Explore', 'SignInRouter'], undefined],
])('a link that waits for a customer %s', (_, authenticated, [tab = '', ...names], isFree) => {
  offerRoutes(['HomeTabs', 'BtcVaultUpsellSheet']);
  // Has the app open the sheet itself, which sets it apart from a page that the customer chose.
  openOverTabs('BtcVaultUpsellSheet', undefined);
  // Changes the sign-in state on a copy, so the store that the other tests share stays as it is.
  const state = { ...app.getState(), auth: { ...app.getState().auth, authenticated } };
  const tabs = { index: 0, routes: [{ key: tab, name: tab }] };
  const pages = names.map((name) => ({ key: name, name }));
  const root = { routes: [{ key: 'HomeTabs', name: 'HomeTabs', state: tabs }, ...pages] };
  // 'Found' is passed as the page where the link met the customer, so being there still counts as
  // free.
  expect(isFreeForLink(state, root as never, 'Found')).toBe(isFree);
});

test('a link that meets an ended session opens after the next sign-in', async () => {
  offerRoutes(['HomeTabs', 'FundingModal']);
  await app.signIn();
  await app.sandbox.fault({ route: 'sessions' });
  app.dispatch(loadAccountData(true, true));
  // Waits until the reload has begun, so that the link arrives before the session is known to have
  // ended.
  await app.until((state) => !hasAppDataLoadedSelector(state));
  window.location.hash = '#/deposit-fiat';
  await app.until((state) => signedOutSelector(state) && window.location.hash === '');
  await app.settle();
  expect(opened).toEqual([]);
  await app.signIn();
  await app.until(() => opened.length > 0);
});

// The number counts openings over both sessions. A session that ended by itself gets its link
// again after the next sign-in, hence 2; a customer who signed out on purpose does not, hence 1.
test.each([
  ['has been refused', () => void app.dispatch(loadAccountData(true, true)), 2],
  ['is found ended by the start’s check', () => void app.dispatch(setAuthenticated(false)), 2],
  ['has been left', () => app.signOut(), 1],
])('a link whose session %s', async (_, end, times) => {
  offerRoutes(['HomeTabs', 'Account']);
  await app.signIn();
  await follow('account');
  await app.sandbox.fault({ route: 'sessions' });
  await end();
  await app.until(signedOutSelector);
  await app.settle();
  expect(openedNames()).toEqual(['Account']);
  await app.signIn();
  await app.settle();
  expect(opened).toHaveLength(times);
});

// An unknown asset keeps its name but has no asset behind it. A bare link and one with a segment
// too many both fall back to 'USD'.
test.each([
  ['vorlan://deposit/BTC', { assetName: 'BTC', asset: { asset: 'BTC' } }],
  ['vorlan://deposit/BTC?from=mail', { assetName: 'BTC' }],
  ['vorlan://deposit/NONE', { assetName: 'NONE', asset: undefined }],
  ['vorlan://deposit', { assetName: 'USD' }],
  ['vorlan://deposit/BTC/more', { assetName: 'USD' }],
])('%s opens the deposit above the tabs', async (link, params) => {
  // The sign-in page is shown in place of the tabs, so the link must open 'HomeTabs' first and the
  // deposit above it.
  offerRoutes(['HomeTabs', 'FundingModal'], [], 'SignInRouter');
  await app.signIn();
  // The link's asset is expected in the parameters, so the assets have to be loaded first.
  await app.until(assetsSelector);
  await open(link);
  expect(opened).toMatchObject([
    { name: 'HomeTabs' },
    { name: 'FundingModal', pop: true, params: { screen: 'DeeplinkFunding', params } },
  ]);
});

const DETAILS = { tab: 'crypto', redirectToDetails: true };

// Without the flag a section has to be a number above zero: 'crypto/0' and 'crypto/top' keep only
// the tab, and 'crypto/12' leads to the details. With the flag names count as well, and only a
// closing 'detail' leads there. An unknown tab such as 'cars' drops the rest of the path in both
// forms.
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
  // Splitting 'crypto/12//7' leaves an empty third segment, and the 7 behind it is then ignored.
  expect(handleExploreMainTabs(path.split('/'))).toEqual({ filterType: 'all', ...link });
});
