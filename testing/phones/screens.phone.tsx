/** @jest-environment-options {"isDevelopmentBuild": true} */

import { queryClient } from '@frontend/app-core';
import { TabView } from '@frontend/design-system-ui-kit-mobile';
import { EarnMode } from '@frontend/earn-sdk';
import { getLeavingSheet } from '@frontend/hooks';
import { clearLocalReports, getLocalReports } from '@frontend/monitoring';
import { getPortfolioTransactionsV2 } from '@frontend/portfolio-sdk';
import { selectResult } from '@frontend/zweb-internal-handlers';
// Without the clean-up after each test: all of them look at one running app.
import {
  act,
  cleanup,
  configure,
  fireEvent,
  renderAsync,
  screen,
  waitFor,
} from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import App from '../../src';
import { getCurrentRoute, navigationRef } from '../../src/base/navigation/navigationRef';
import { openRoute } from '../../src/base/navigation/openRoute';
import { getFeatures, type RegisteredFeature } from '../../src/base/registry/registry';

import { FeatureScreen } from '../../src/base/router/FeatureScreen';
import type * as features from '../../src/features';
import { BTC, buyOf, USD } from '../../src/trading/trade/success/testTrades';
import { signIn } from '../signIn';

// Screens wait for a backend in another process and for the whole app to render, which can take
// far longer than the library's usual second.
configure({ asyncUtilTimeout: 60_000 });

const bought = buyOf(BTC);
const staked = { asset: 'SOL', strategyId: 'bonded-SOL' };
const incentiveId = 'bitcoin_boost';

/** For features whose first route wants to be told what to show, or closes when there is nothing. */
const openings: { [Name in keyof typeof features]?: () => void } = {
  addressVerification: () =>
    openRoute('AddressVerificationOneFundingTfaView', {
      tfaMethod: 'google_auth_totp',
      tfaMethodId: 'totp-app',
    }),
  airdrops: () => openRoute('AirdropDetails', { asset: 'USDG' }),
  assetView: () => openRoute('Asset', { assetName: 'BTC', assetClass: 'currency' }),
  deviceVerification: () => openRoute('VerifyDevice', { screen: 'VerifyDeviceUboSelection' }),
  dex: () => openRoute('DexAsset', { tokenId: 'token-lumo' }),
  earnInputFlow: () => openRoute('EarnAmountInputFlow', { mode: EarnMode.allocate, ...staked }),
  earnStrategyOptions: () =>
    openRoute('EarnStrategyOptionSheet', {
      restaking: false,
      showAllStrategiesAllocationPercentages: false,
      ...staked,
    }),
  earnStrategySelection: () =>
    openRoute('EarnStrategySelectionScreen', {
      asset: 'SOL',
      mode: EarnMode.allocate,
      entryPoint: 'Asset',
    }),
  equitiesIpos: () => openRoute('IpoDetails', { id: 'lumara' }),
  feedback: () => openRoute('FeedbackFullSheet'),
  fundingPanels: () => openRoute('CryptoFullAddressPanel', { address: 'bc1q' }),
  futuresOrders: () => openRoute('FuturesOrderEntry', { ticker: 'PF_XBTUSD' }),
  oauth: () => {
    const queryParams = { client_id: 'gridpilot', scope: 'account.funds:query' };
    openRoute('OAuthAuthorize', { queryParams });
  },
  onboarding: () => openRoute('ExitPanel', { section: 'VERIFICATION_TIER_3' }),
  oneFunding: () => {
    const entrypointDescriptor = { type: 'depositAsset', payload: { asset: 'SOL' } } as const;
    openRoute('OneFunding', { entrypointDescriptor });
  },
  passcode: () => openRoute('CreatePasscode', { viaSignIn: false, viaSignUp: false }),
  pay: () => openRoute('MigrateToPayApp', { link: undefined }),
  priceTarget: () =>
    openRoute('PriceTargetView', {
      variant: 'alert',
      baseAsset: BTC,
      quoteAsset: USD,
      initialValue: '',
      initialReversed: false,
      requirePriceChange: true,
      analyticsProps: {},
      onTargetPriceSelected() {},
    }),
  // Returns before the route is open, since it first asks the backend for the transactions. The
  // test doesn't await it, but its wait for text covers the delay. Without a transaction the id is
  // empty.
  receipt: async () => {
    const [latest] = selectResult(await getPortfolioTransactionsV2({})).transactions;
    openRoute('TransactionReceipt', { id: latest?.ref_id ?? '' });
  },
  rewards: () =>
    openRoute('GracePeriodNotification', { planName: incentiveId, type: 'gracePeriod' }),
  rewardsDepositMatch: () =>
    openRoute('DepositMatchIncentiveDetails', { incentiveId: 'deposit-match-spring' }),
  rewardsIncentives: () => openRoute('IncentiveDeepLink', { incentiveId }),
  search: () => openRoute('Search', { variant: 'explore' }),
  share: () =>
    openRoute('ShareAssetSheet', { asset: BTC, shareSource: 'test', shareType: 'asset-chart' }),
  stepUp: () => openRoute('StepUpTfaView', { stepUpScope: 'two-factor' }),
  successSheet: () => openRoute('SuccessSheet', { flow: 'Trade', ...bought }),
  trade: () => openRoute('Trade', { tradeType: 'buy', contextualAsset: 'BTC' }),
  tradeAssistant: () => {
    const params = { orderType: 'tp', refId: '1', amounts: bought.amounts } as const;
    openRoute('Trade', { screen: 'TradeAssistant', params });
  },
  tradeIpos: () => {
    const params = { symbol: 'LUMR', assetClass: 'equity', amount: '100', currency: 'USD' };
    openRoute('Trade', { screen: 'IpoReview', params });
  },
  tradePanels: () => openRoute('InfoPanel', { message: 'NO_BALANCE' }),
  tradeReview: () => {
    const assets = { spendAsset: USD, receiveAsset: BTC, inputAsset: USD };
    openRoute('Trade', {
      screen: 'Review',
      params: { tradeType: 'buy', amount: '250', ...assets },
    });
  },
  tradeSearch: () => openRoute('Trade', { screen: 'Search', params: { variant: 'buy' } }),
  tradeSuccess: () => openRoute('TradeSuccessSheet', bought),
  tradesFeed: () => openRoute('TradesFeed', { asset: BTC }),
  verification: () => openRoute('CoolOff', { isAfterVerification: false }),
  withdraw: () => openRoute('WithdrawalNoBalance'),
};

/** Opens the first of the routes that the feature declares. */
function openFirstRoute({ routes = {} }: RegisteredFeature): void {
  // Takes the first navigator and its first route, so the order in which a feature declares them
  // counts. With `{ HomeTabs: { Account } }` it opens "Account" by its own name; with `{
  // FundingModal: { Withdraw } }` it opens "FundingModal" and names "Withdraw" as the screen
  // within. The casts only satisfy the types, as the names are known at run time alone.
  const [navigator = '', declared = {}] = Object.entries(routes)[0] ?? [];
  const [route = ''] = Object.keys(declared);
  if (['root', 'HomeTabs'].includes(navigator)) openRoute(route as 'Account');
  else openRoute(navigator as 'FundingModal', { screen: route as 'Withdraw' });
}

/** The elements of the platform on the feature's screens that hold text themselves. */
const findTexts = ({ chunk }: RegisteredFeature) =>
  screen
    .UNSAFE_queryAllByType(FeatureScreen)
    .filter(({ props }) => props.registered.chunk === chunk)
    .flatMap((shown) =>
      shown.findAll(
        ({ type, children }) =>
          typeof type === 'string' && children.some((child) => typeof child === 'string'),
      ),
    );

/** What the platform is told of a route's screen. */
const findStackItem = (name: string) =>
  screen
    .UNSAFE_queryAllByProps({ stackPresentation: 'push' })
    .find(({ props }) => String(props.screenId).startsWith(`${name}-`));

// One app is started and signed in for all the tests, which saves a start for each but lets state
// pass from one to the next.
beforeAll(async () => {
  // A development build waits for its settings in the first render already.
  await renderAsync(<App />);
  // The app goes on by itself, on answers and timers that no step of the test sets off.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  // Signing in needs the welcome screen, and the tests need Home, so each step waits for the
  // screen before it.
  await screen.findByTestId('WelcomeScreen');
  await signIn('history@vorlan.test');
  await screen.findByTestId('HomeScreen');
});

// Leaves the next test to start from Home, whatever was open. The app itself stays mounted until
// the last test is over.
afterEach(() => openRoute('Home'));
afterAll(cleanup);

test('a sheet that must be answered can’t be closed otherwise', async () => {
  // The flow has to stand below the sheet, because the test also looks at the flow's own gesture.
  openRoute('Trade', { tradeType: 'buy', contextualAsset: 'BTC' });
  await screen.findByText('Buy Bitcoin');
  openRoute('Trade', { screen: 'CanadianSuitabilityLimitsPanel' });
  await screen.findByRole('button', { name: 'Cancel' });
  // Android's own sheets can always be swiped away; an iPhone's follow their route.
  const mayBeSwiped = screen
    .UNSAFE_queryAllByProps({ stackPresentation: 'formSheet' })
    .map(({ props }) => props.gestureEnabled);
  // At least one sheet must refuse the swipe; others that are open may allow it.
  if (Platform.OS === 'ios') expect(mayBeSwiped).toContain(false);
  else {
    // Android must have no sheet of the platform's kind here. Its backdrop is pressed instead, and
    // that the sheet stayed open shows when "Cancel" is found further below.
    expect(mayBeSwiped).toEqual([]);
    fireEvent.press(screen.getByTestId('ModalBackdrop', { includeHiddenElements: true }));
  }
  // An iPhone gives a swipe that a screen refuses to the flow around it.
  const isFlowFree = () => findStackItem('Trade')?.props.gestureEnabled;
  // Waits, because the flow learns of the sheet's refusal only after the sheet has rendered.
  await waitFor(() => expect(isFlowFree()).toBe(false));
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  // With the sheet gone, an iPhone's flow can be swiped away again, while Android's gesture stays
  // off.
  await waitFor(() => expect(isFlowFree()).toBe(Platform.OS === 'ios'));
});

test('a sheet waits for one of another flow to leave', async () => {
  openRoute('Trade', { tradeType: 'buy', contextualAsset: 'BTC' });
  await screen.findByText('Buy Bitcoin');
  openRoute('Trade', { screen: 'CanadianSuitabilityLimitsPanel' });
  fireEvent.press(await screen.findByRole('button', { name: 'Cancel' }));
  // Follows the press without a wait, so that the first sheet is still on its way out. An iPhone
  // must hold this one back and stay on the flow's screen for now, while Android opens it at once.
  openRoute('CallTipsSheet');
  // An iPhone would show neither this one nor any later one.
  expect(getCurrentRoute()).toBe(Platform.OS === 'ios' ? 'Define' : 'CallTipsSheet');
  // Holding back must not mean losing: the sheet has to come without being asked for again.
  await waitFor(() => expect(getCurrentRoute()).toBe('CallTipsSheet'));
});

test('a sheet does not count as leaving when a screen only asks for the way back', async () => {
  openRoute('Trade', { tradeType: 'buy', contextualAsset: 'BTC' });
  await screen.findByText('Buy Bitcoin');
  openRoute('Trade', { screen: 'CanadianSuitabilityLimitsPanel' });
  await screen.findByRole('button', { name: 'Cancel' });
  // No sheet may be leaving before the question is asked, or a leftover of an earlier one would be
  // taken for its effect.
  await waitFor(() => expect(getLeavingSheet()).toBeUndefined());
  // The question that screens ask to decide on a back button. The navigator works out a way back
  // to answer it, but nobody goes.
  expect(navigationRef.current?.canGoBack()).toBe(true);
  // Lets promise callbacks that are already waiting run, so that a mark set a moment later would
  // be seen too.
  await Promise.resolve();
  expect(getLeavingSheet()).toBeUndefined();
});

test('the status bar can be read over a screen that is always dark', async () => {
  const shown = { displayedIn: 'Explore', exploreTab: 'all', cardId: undefined } as const;
  openRoute('ExploreFullScreenVideo', { video: 'https://films.test/lesson.mp4', ...shown });
  // Reads the props anew at each call, since an element found earlier would not show a later
  // render.
  const style = () => findStackItem('ExploreFullScreenVideo')?.props.statusBarStyle;
  await waitFor(() => expect(style()).toBe('light'));
});

test('the tabs of Explore come back with all that they follow', async () => {
  // Home and the screens of the tests before follow queries of their own, which come and go.
  const routes = [{ name: 'HomeTabs', params: { screen: 'Explore' } } as const];
  // Replaces the whole history, where opening the route would keep the earlier screens mounted
  // below.
  act(() => navigationRef.current?.reset({ routes }));
  await screen.findByTestId('ExploreScreen');
  // Looks among hidden elements as well: a Home that is merely covered would still follow its
  // queries and disturb the lists.
  expect(screen.queryByTestId('HomeScreen', { includeHiddenElements: true })).toBeNull();
  // The players of the video views that are mounted now. The mocked view is a plain name, so it is
  // found by that name.
  const films = () =>
    screen.UNSAFE_queryAllByType('VideoView' as never).map(({ props }) => props.player);
  await waitFor(() => expect(films()).toHaveLength(1));
  const { navigationState } = screen.UNSAFE_getByType(TabView).props;
  const tabs: string[] = navigationState.routes.map(({ key }: { key: string }) => key);
  const open = (tab: string) => openRoute('Explore', { filterType: 'all', tab });
  // A query is active while something mounted follows it, so this tells what the screen keeps up
  // to date at the moment.
  const listFollowed = () => {
    const active = queryClient.getQueryCache().findAll({ type: 'active' });
    return active.map(({ queryHash }) => queryHash);
  };
  // For each tab, what it follows once it has come to rest on its first visit. The later visits
  // are measured against this.
  const followed: Record<string, string[]> = {};
  let unchanged = 0;
  for (const tab of tabs) {
    open(tab);
    // Some are followed only until others have answered.
    await waitFor(() => {
      // Compares with the list of the attempt before. On a tab's first attempt there is none, so
      // the count starts at 0 even though the variable is shared by all the tabs. Counting stands
      // before the expectations, because a failed one ends the attempt.
      const before = followed[tab];
      followed[tab] = listFollowed();
      unchanged = String(before) === String(followed[tab]) ? unchanged + 1 : 0;
      expect(queryClient.isFetching()).toBe(0);
      // Six attempts in a row have to find the same list, with nothing being fetched at the end. A
      // single quiet moment could lie between two requests.
      expect(unchanged).toBeGreaterThan(5);
    });
  }
  // Goes round twice, so that each tab is opened again after all the others, and the first also
  // straight after the last.
  for (const tab of [...tabs, ...tabs]) {
    open(tab);
    await waitFor(() => {
      const present = listFollowed();
      // Only a missing query counts. More than on the first visit is allowed, as other tabs may
      // still follow their own.
      expect(followed[tab]?.filter((query) => !present.includes(query))).toEqual([]);
    });
  }
  open('all');
  // A film whose player was released while another tab was open could not play again, so the one
  // that shows must have a live player.
  await waitFor(() => expect(films()).toMatchObject([{ isReleased: false }]));
});

// "fundingModal" has none of its own: it starts the flows of "oneFunding".
const withScreens = getFeatures().filter(({ chunk, name }) => chunk && name !== 'fundingModal');

test.each(withScreens.map((feature) => [feature.name, feature] as const))(
  'the first screen of "%s" opens',
  async (name, feature) => {
    // A feature with an entry above is opened that way, and any other by the first route that it
    // declares.
    const open = openings[name as keyof typeof features] ?? (() => openFirstRoute(feature));
    // Reports gather in one place for the whole app. Emptied here, the list holds at the end what
    // came up since this screen was asked for.
    clearLocalReports();
    open();
    const text = await waitFor(() => {
      const found = findTexts(feature).flatMap(({ children }) => children);
      // Two letters or digits in a row count as text, so a lone sign such as "–" doesn't pass for
      // a screen that has loaded.
      expect(found.join(' ')).toMatch(/\w{2}/);
      return found.join(' ');
    });
    // An error notice is text as well and would end the wait above, so it has to be ruled out by
    // its words.
    expect(text).not.toMatch(/Something went wrong|We couldn’t load/);
    // A browser shows text that stands in a view; a phone closes the app.
    const strays = findTexts(feature).filter(({ type }) => String(type) !== 'Text');
    // Compares the texts themselves and not their number, so a failure shows which words stand
    // outside a text element.
    expect(strays.map(({ children }) => children)).toEqual([]);
    expect(getLocalReports()).toEqual([]);
  },
);
