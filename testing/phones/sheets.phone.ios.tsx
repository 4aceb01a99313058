/** @jest-environment-options {"isDevelopmentBuild": true} */

import { queryClient } from '@frontend/app-core';
import { EarnMode } from '@frontend/earn-sdk';
import { mapReferrerPlan } from '@frontend/rewards-core';
import { CommonActions, type NavigationState } from '@react-navigation/native';
// Without the clean-up after each test: all of them look at one running app.
import {
  cleanup,
  configure,
  fireEvent,
  renderAsync,
  screen,
  waitFor,
} from '@testing-library/react-native/pure';
import { ScreenStackItem } from 'react-native-screens';
import type { ReactTestInstance } from 'react-test-renderer';
import App from '../../src';
import { getCurrentRoute, navigationRef } from '../../src/base/navigation/navigationRef';
import { openRoute } from '../../src/base/navigation/openRoute';
import { getFeatures, getRoutes, type RegisteredRoute } from '../../src/base/registry/registry';
import { FeatureScreen } from '../../src/base/router/FeatureScreen';
import { BTC, buyOf, USD } from '../../src/trading/trade/success/testTrades';
import { signIn } from '../signIn';

// One limit for all findBy and waitFor calls: the whole app runs here, so an answer may take far
// longer than for a single component.
configure({ asyncUtilTimeout: 60_000 });

// Nothing slides here, so nothing has to wait until a sheet has left.
jest.mock('../../packages/hooks/src/leavingSheet', () =>
  jest.requireActual('../../packages/hooks/src/leavingSheet.ts'),
);

interface OpenRoute {
  key: string;
  name: string;
  state?: { type: string; routes: readonly OpenRoute[] };
}

/**
 * What an iPhone would show wrongly. A stack pushes its screens in the view that it stands in, and
 * presents all others above the whole window, in the order in which they open (`updateContainer` in
 * RNSScreenStack.mm). One that is presented as "modal" ends below the status bar.
 */
function findMisplaced(
  routes: readonly OpenRoute[],
  presentations: ReadonlyMap<string, string>,
): string[] {
  // The map is keyed by route key. A route that isn't in it counts neither as pushed nor, by
  // itself, as covering.
  const isPushed = ({ key }: OpenRoute) => presentations.get(key) === 'push';
  // A route also covers when anything nested in it does, so a flow that has a sheet open inside it
  // counts like a sheet.
  const isCovering = (route: OpenRoute): boolean =>
    (presentations.has(route.key) && !isPushed(route)) ||
    (route.state?.routes.some(isCovering) ?? false);
  // Compares a route only with those before it in the same list. With A pushed, B as "formSheet"
  // and C pushed, C is reported; a screen pushed in a stack within B is not, because nothing
  // before it in that stack covers. Nested routes are then checked in the same way, and their
  // findings follow in the same flat list.
  return routes.flatMap((route, index) => [
    ...(isPushed(route) && routes.slice(0, index).some(isCovering)
      ? [`${route.name} lies below a sheet`]
      : []),
    ...(presentations.get(route.key) === 'modal' ? [`${route.name} is a card`] : []),
    ...findMisplaced(route.state?.routes ?? [], presentations),
  ]);
}

const getRootState = (): NavigationState => {
  const state = navigationRef.current?.getRootState();
  if (!state) throw new Error('There are no screens yet');
  return state;
};

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

async function waitBriefly(isDue: () => boolean): Promise<void> {
  // Gives up silently after 50 pauses of 5 ms, about a quarter of a second, so callers go on
  // whether or not the condition came true. It is checked before the first pause, so nothing is
  // lost when it already holds.
  for (let turn = 0; turn < 50 && !isDue(); turn++) await pause(5);
}

/**
 * A snapshot of what is rendered now, from screen id to presentation. It has to be read anew after
 * each navigation.
 */
const readPresentations = () =>
  new Map<string, string>(
    screen
      .UNSAFE_queryAllByType(ScreenStackItem)
      .map(({ props }) => [props.screenId, props.stackPresentation]),
  );

async function listMisplaced(): Promise<string[]> {
  // Within a stack each route must be rendered too. For other navigators, such as tabs, the
  // route's own screen is enough, since their hidden routes may not be rendered at all.
  const isDrawn = ({ key, state }: OpenRoute): boolean =>
    readPresentations().has(key) && (state?.type !== 'stack' || state.routes.every(isDrawn));
  const getOpen = () => getRootState().routes as OpenRoute[];
  // Without this wait, a route that is in the state but not yet rendered would be missing from the
  // map, and a misplaced one would go unnoticed.
  await waitBriefly(() => getOpen().every(isDrawn));
  return findMisplaced(getOpen(), readPresentations());
}

/**
 * Aimed at the root by its key; without a target, the action would go to the focused navigator,
 * which may be one inside a flow.
 */
const restore = (state: NavigationState) =>
  navigationRef.current?.dispatch({ ...CommonActions.reset(state), target: getRootState().key });

const referrerPlan = mapReferrerPlan({
  name: 'plan',
  code: 'code',
  eligible_regions: [],
  conditions: [],
  reward_per_user: { revshare: { payout: { interval: '7 days', currency: 'USD' } } },
});
const staked = { asset: 'SOL', strategyId: 'bonded-SOL' };
const review = { tradeType: 'buy', amount: '250', spendAsset: USD, receiveAsset: BTC };

/** What screens want to be told. Each takes what it knows. */
const PARAMS = {
  ...staked,
  accountId: '1',
  address: 'bc1q',
  body: 'Text',
  bundleSymbol: 'TOP10',
  code: 'SOL',
  currentMethod: 'google_auth_totp',
  data: [{ asset: BTC, amount: '1', display: {} }],
  delistedAt: '2030-01-01T00:00:00Z',
  draft: { from_account_id: '1', to_account_id: '2', asset: 'BTC', amount: '1' },
  eligibleRegions: ['US'],
  exitProps: { title: 'Leave?', confirmText: 'Leave', cancelText: 'Stay' },
  fact: 'verification',
  fundingMethods: ['ach'],
  headerKey: 'Header',
  ipoId: 'lumara',
  itemId: 'funding',
  kind: 'instant',
  language: 'en-XPIRATE',
  method: 'google_auth_totp',
  name: 'Solana',
  navbarTitle: 'Solana',
  onAcknowledgeRouteParams: review,
  // Does nothing, so that a button which calls it has a function to call and changes nothing.
  onSubmit() {},
  orderId: '1',
  paymentMethod: { asset: 'USD', available: 1 },
  planName: 'bitcoin_boost',
  position: {
    instrument: 'PF_XBTUSD',
    type: 'buy',
    size: 1,
    entryPrice: 1,
    markPrice: 1,
    margin: 1,
  },
  referrerPlan,
  refereePlan: referrerPlan,
  rewardChoiceDefaults: {},
  section: 'VERIFICATION_TIER_3',
  setUserRewardsChoice() {},
  shareCount: 1,
  shareSource: 'test',
  shareType: 'asset-chart',
  slot: 'funds',
  source: 'staking',
  spendAsset: 'USD',
  stepUpScope: 'two-factor',
  strategy: { lock_type: { type: 'bonded' } },
  supportArticleUrl: 'https://support.vorlan.test/articles/1',
  symbol: 'SOL',
  ticker: 'PF_XBTUSD',
  title: 'Title',
  tfaMethod: 'google_auth_totp',
  tfaMethodId: 'totp-app',
  tfaOptions: [],
  tradeType: 'buy',
  transaction: {
    id: '1',
    tokenId: 'token-lumo',
    side: 'buy',
    updatedAt: 1,
    grossUsdcAmount: '1',
    tokenAmount: '1',
  },
  type: 'referrer',
  variant: 'available',
  vault: { lock_type: { type: 'bonded' } },
};

/** Where that means something else. */
const OWN_PARAMS: Record<string, object> = {
  Asset24HRangePanel: { asset: BTC },
  Asset52WRangePanel: { asset: BTC },
  EarnAmountInputFlow: { mode: EarnMode.allocate, ...staked },
  FuturesAddFundsSheet: { asset: USD },
  InfoPanel: { message: 'NO_BALANCE' },
  LongPressAssetPanel: { asset: BTC },
  OAuthAuthorize: { queryParams: { client_id: 'gridpilot', scope: 'account.funds:query' } },
  Onboarding: { screen: 'KycFlowExecutor', params: { flowName: 'intermediate' } },
  OneFunding: { entrypointDescriptor: { type: 'depositAsset', payload: { asset: 'SOL' } } },
  ShareAssetSheet: { asset: BTC },
  Trade: { tradeType: 'buy', contextualAsset: 'BTC' },
  SuccessSheet: { flow: 'Trade', ...buyOf(BTC) },
  TradeSuccessSheet: buyOf(BTC),
  VerifyDevice: { screen: 'VerifyDeviceUboSelection' },
};

/** They would sign the customer out. */
const ENDINGS = /^SignOut|RemoveA(ll)?Account/;

/**
 * A route counts as a sheet by its kind or by any presentation in its options. The last test skips
 * its routes by the same two conditions, so the two tests share out the root's routes between
 * them.
 */
const listSheets = (navigator: string) =>
  getRoutes(navigator).filter(
    ({ kind, name, options }) => (kind === 'sheet' || options?.presentation) && !ENDINGS.test(name),
  );
/**
 * Several features may add routes to one navigator, and the set keeps each name once. This is
 * worked out while the file loads, because test.each needs its table before beforeAll has run.
 */
const navigators = new Set(getFeatures().flatMap(({ routes = {} }) => Object.keys(routes)));
const withSheets = [...navigators].filter((navigator) => listSheets(navigator).length > 0);

/**
 * The last match is the one opened latest, should the same sheet be rendered twice. The result is
 * undefined while it isn't rendered.
 */
const findSheet = (name: string) =>
  screen
    .UNSAFE_queryAllByType(FeatureScreen)
    .findLast(({ props }) => props.registered.name === name);

const isText = (child: unknown) => typeof child === 'string';

/**
 * Looks at host elements only, those whose type is a string; the components around them would
 * repeat the same text. Each gives its own direct strings, so "Buy" and "BTC" in two elements read
 * "Buy BTC". A missing element gives an empty string.
 */
const readText = (element: ReactTestInstance | undefined): string =>
  element
    ?.findAll(({ type }) => isText(type))
    .flatMap(({ children }) => children.filter(isText))
    .join(' ') ?? '';

const listButtons = (name: string) =>
  findSheet(name)?.findAll(
    ({ type, props }) => isText(type) && ['button', 'link'].includes(props.accessibilityRole),
  ) ?? [];

/** The root’s, or that of the flow on top. */
function getStateOf(navigator: string): NavigationState | undefined {
  const root = getRootState();
  // Undefined until the flow's navigator has mounted and reported its state, which is what the
  // test waits for after opening a flow.
  return navigator === 'root' ? root : (root.routes.at(-1)?.state as NavigationState | undefined);
}

/**
 * Opens one sheet in its navigator and returns the root state that results, to which the test goes
 * back after a press. Entries in OWN_PARAMS win over PARAMS: FuturesAddFundsSheet gets USD as its
 * asset instead of 'SOL'.
 */
async function openSheet({ navigator, name, chunk }: RegisteredRoute): Promise<NavigationState> {
  const params = { ...PARAMS, ...OWN_PARAMS[name] };
  const target = getStateOf(navigator)?.key;
  // Loaded before navigating, so that the short wait for text below isn't spent on loading the
  // screen's code.
  await chunk.load();
  navigationRef.current?.dispatch({ ...CommonActions.navigate(name, params), target });
  // Some have nothing to tell this customer.
  await waitBriefly(() => readText(findSheet(name)) !== '');
  return getRootState();
}

beforeAll(async () => {
  await renderAsync(<App />);
  // The app goes on by itself, on answers and timers that no step of the test sets off.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  // The tests below need a signed-in customer, so each stage has to be on screen before the next
  // begins.
  await screen.findByTestId('WelcomeScreen');
  await signIn('history@vorlan.test');
  await screen.findByTestId('HomeScreen');
});

// Some buttons open windows of the phone's own, which aren't here.
beforeEach(() => {
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockReturnValue();
});

afterAll(cleanup);

// Opens each sheet of the navigator from the same start, presses its buttons one by one and looks
// at the resulting screens after each press. Findings are gathered and compared once at the end,
// so a single run names all of them.
test.each(withSheets)('nothing opens below a sheet of "%s", or as a card', async (navigator) => {
  // Over a page that is quickly drawn.
  navigationRef.current?.reset({ routes: [{ name: 'BundlesEducationScreen' }] });
  if (navigator !== 'root') openRoute(navigator as 'Trade', (OWN_PARAMS[navigator] ?? {}) as never);
  await waitFor(() => expect(getStateOf(navigator)).toBeDefined());
  const start = getRootState();
  const wrong: string[] = [];
  for (const sheet of listSheets(navigator)) {
    const { name } = sheet;
    restore(start);
    const opened = await openSheet(sheet);
    // Noted without stopping: the buttons of a failed sheet are still pressed.
    if (/Something went wrong/.test(readText(findSheet(name)))) wrong.push(`${name} has failed`);
    const count = listButtons(name).length;
    for (let place = 0; place < count; place++) {
      // Looked up again for each place, since restoring may have rendered the sheet anew and the
      // elements found earlier would be stale. The label is read before the press, which may
      // change or remove the button.
      const button = listButtons(name)[place];
      const label = readText(button);
      if (button) fireEvent.press(button);
      // Allows up to five pauses of 5 ms for a press to change the navigation. A button that leads
      // nowhere simply uses them up, and the sheet is checked as it stands.
      for (let turn = 0; turn < 5 && getRootState() === opened; turn++) await pause(5);
      await pause(1);
      wrong.push(...(await listMisplaced()).map((place) => `${name}, "${label}": ${place}`));
      if (getRootState() !== opened) restore(opened);
      // The next place can be looked up only once the sheet has its buttons back.
      await waitBriefly(() => listButtons(name).length > 0);
    }
  }
  expect(wrong).toEqual([]);
});

test('a sheet that must be answered leads to an article and back', async () => {
  openRoute('Trade', { tradeType: 'buy', contextualAsset: 'BTC' });
  await screen.findByText('Buy Bitcoin');
  openRoute('Trade', { screen: 'CanadianSuitabilityLimitsPanel' });
  fireEvent.press(await screen.findByText('Why am I seeing this?'));
  await waitFor(() => expect(getCurrentRoute()).toBe('InAppSupportCenterArticleModal'));
  expect(await listMisplaced()).toEqual([]);
  // Going back must uncover the sheet again, still unanswered; its button then leads on to the
  // trade.
  navigationRef.current?.goBack();
  fireEvent.press(await screen.findByRole('button', { name: 'Continue anyway' }));
  await waitFor(() => expect(getCurrentRoute()).toBe('Define'));
});

declare let nodeFetch: typeof fetch;

// Above a sheet, none can be swiped away.
test('each screen has a way out while it waits for answers', async () => {
  // No request made through this gets an answer from here on. Nothing puts the former function
  // back, so a test added below this one would run without answers too.
  nodeFetch = () => new Promise(() => {});
  const start = { routes: [{ name: 'BundlesEducationScreen' } as const] };
  navigationRef.current?.reset(start);
  // Drops answers kept from earlier tests, which would otherwise fill the screens at once.
  queryClient.clear();
  for (const { chunk, kind, name, options } of getRoutes('root')) {
    if (kind === 'sheet' || options?.presentation) continue;
    navigationRef.current?.reset(start);
    await chunk.load();
    openRoute(name as 'Trade', { ...PARAMS, ...OWN_PARAMS[name] } as never);
    await waitFor(() => {
      // Some lead on by themselves.
      const isOpen = getRootState().routes.at(-1)?.name === name;
      // Thrown inside waitFor, so it is tried again until a button or link appears or the time
      // runs out. A screen that has already given way to another passes.
      if (isOpen && listButtons(name).length === 0) throw new Error(`${name} can’t be left`);
    });
  }
});
