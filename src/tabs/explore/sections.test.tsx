/*
 * Renders sections of Explore in a whole app against a sandbox server, and checks what a customer
 * reads and where a press leads. Most cases go through show, which draws one section for a demo
 * customer and then reports the app ready. Faults planted in the sandbox, mocked flags and prices
 * set by hand bring about the rarer states. Server answers arrive later, so cases wait for
 * something to appear before they check that something else is absent.
 */
import { appReady } from '@frontend/app-core';
import { configureContentSdk } from '@frontend/content-sdk';
import type { AssetTab } from '@frontend/explore-content';
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { setFuturesInstruments } from '@frontend/monorepo-websocket-legacy';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { setLastPrices } from '../../../testing/setLastPrices';
import { navigationRef } from '../../base/navigation/navigationRef';
import { queryClient } from '../../base/queryClient';
import { store } from '../../base/store/store';
import { PredictCard } from '../../trading/futures/predictions/PredictCard';
import type { ExploreCmsSection } from '../content/model';
import { CmsSection } from './sections/CmsSection';

const sandbox = runSandbox();
/**
 * The tests look at the route's name and parameters, not at its screen, so an empty one will do.
 */
const Blank = () => null;
const routes = {
  Account: Blank,
  Asset: Blank,
  ExploreSectionListView: Blank,
  FuturesOrderEntry: Blank,
  FuturesTermsSheet: Blank,
};

// Content is requested from the page's own origin.
beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));
// Cases change what the sandbox answers, so each starts from a reset one.
beforeEach(() => sandbox.reset());
// Otherwise a flag mocked in one case would carry over to the next.
afterEach(() => clearMockedFlags());

const reference = (asset: string) => ({ asset, asset_class: 'currency' });

/**
 * The case's fields are spread last and win over the defaults, even when they are undefined. A
 * second call in the same test adds another app and leaves the first on the page, which matters
 * when texts are counted.
 */
async function show(section: Partial<ExploreCmsSection>, exploreTab: AssetTab = 'crypto') {
  await renderApp(
    () => (
      <CmsSection
        exploreTab={exploreTab}
        section={{ _key: 'section', kind: 'AssetCarousel', subtitle: 'Sub', ...section }}
      />
    ),
    { customer: 'demo', routes },
  );
  // The lists of the markets load only then.
  act(() => void store.dispatch(appReady()));
}
const current = () => navigationRef.current?.getCurrentRoute();

test('an editor’s list is cut before it is cleaned, and has no whole', async () => {
  // The limit of 3 takes 'nonsense', BTC and ETH, and only then is 'nonsense' dropped. Two cards
  // remain, and SOL doesn't move up.
  await show({
    title: 'Picked',
    variant: 'custom',
    section_view_limit: 3,
    asset_list: ['nonsense', reference('BTC'), reference('ETH'), reference('SOL')],
  });
  fireEvent.click(await screen.findByRole('button', { name: /^ETH/ }));
  expect(current()).toMatchObject({ name: 'Asset', params: { assetName: 'ETH' } });
  // This check means something because ETH has been found by now, so the list is known to be
  // drawn.
  expect(screen.queryByRole('button', { name: /^SOL/ })).toBeNull();
  expect(screen.queryByRole('button', { name: /^See all/ })).toBeNull();
});

test('a list of contracts shows assets here, and leads to the whole list of them', async () => {
  // The variant 'bullishPerps' has no full list of its own, so the link below leads to
  // 'mostPopular', while the subclass is passed on unchanged.
  await show({ title: 'Rising', variant: 'bullishPerps', section_view_limit: 2, subclass: 'x' });
  await screen.findByRole('button', { name: /^BTC/ });
  fireEvent.click(screen.getByRole('button', { name: 'See all: Rising' }));
  expect(current()).toMatchObject({
    name: 'ExploreSectionListView',
    params: { variant: 'mostPopular', title: 'Rising', assetTab: 'crypto', subclass: 'x' },
  });
});

test('the list of a theme that has gone is empty', async () => {
  // The assertion keeps the literal types that the route's parameters ask for.
  const list = { title: 'Gone', subtitle: '', variant: 'mostPopular', assetTab: 'crypto' } as const;
  const params = { ...list, category: 'gone' };
  await renderRoute('ExploreSectionListView', { params });
  await screen.findByText('There is nothing to list here yet.');
});

test('a title waits for its subtitle, and a kind from the future is left out', async () => {
  // An explicit undefined replaces the default 'Sub', so the title has no subtitle to go with it.
  await show({ title: 'Alone', subtitle: undefined, variant: 'custom' });
  expect(screen.queryByText('Alone')).toBeNull();
  await show({ kind: 'Hologram', title: 'New' });
  expect(screen.queryByText('New')).toBeNull();
});

/**
 * A featured section with a single card, whose fields a case may override.
 */
const card = (fields: object) => ({
  kind: 'Featured',
  items: [{ _key: 'card', type: 'basic', title: 'Card', ...fields }],
});
const findCard = () => screen.findByText('Card');

// A link to another site and one to an unknown feature keep their text but aren't pressable.
// Without a call to action the default text stands in.
test.each([
  [{}, 'Take a look', false],
  [{ left_cta: { text: 'Go', link: 'https://elsewhere.example' } }, 'Go', false],
  [{ left_cta: { text: 'Go', link: 'vorlan://no-such-feature' } }, 'Go', false],
  [{ left_cta: { text: 'Go', link: 'vorlan://account' } }, 'Go', true],
])('the card with %j says "%s" and leads on: %s', async (fields, text, isPressable) => {
  await show(card(fields));
  await findCard();
  expect(screen.getByText(text)).toBeTruthy();
  // A card that leads nowhere must not be announced as a button, so the role is what gets counted.
  expect(screen.queryAllByRole('button')).toHaveLength(isPressable ? 1 : 0);
});

test('a campaign counts down to its deadline, and then in whole days', async () => {
  // A day has 86,400,000 ms. The extra minute absorbs the time a test takes; without it, 34 days
  // would already read as 33 when drawn.
  const inDays = (days: number) => new Date(Date.now() + days * 86_400_000 + 60_000).toISOString();
  // Both numbers are days from now, and negative ones lie in the past: start is when trading
  // begins to count, end is the deadline.
  const drop = (start: number, end = 34) =>
    card({
      type: 'airdrop',
      deadline: inDays(end),
      airdrop: {
        tasks: [
          {
            task_type: 'trade',
            trade_task_type: 'min',
            trade_amount: 1,
            trade_start_date: inDays(start),
          },
        ],
      },
    });
  // Trading starts in two days, so the plain countdown to the deadline shows.
  await show(drop(2));
  expect(await screen.findByText(/^Time left: 34 days/)).toBeTruthy();
  await show(drop(-2));
  expect(await screen.findByText('Trading counts now, for 34 days more')).toBeTruthy();
  // Half a day is left, which is told in hours and no longer in days.
  await show(drop(-2, 0.5));
  await screen.findByText(/^Trading counts now, for 12 hours/);
  // The deadline was yesterday. The four cards drawn so far are all on the page, yet the text is
  // found twice, from the second and third, so this one shows no countdown.
  await show(drop(-2, -1));
  await waitFor(() => expect(screen.getAllByText('Card')).toHaveLength(4));
  expect(screen.getAllByText(/^Trading counts now/)).toHaveLength(2);
});

const spotlight = (item: object) => ({
  kind: 'SpotlightCarousel',
  title: 'Spotlight',
  items: [{ _key: 'one', title: 'One', ...item }],
});

test.each([true, false])(
  'a spotlight lists what it names, with the lists of the catalogue: %s',
  async (exploreSearchApiAssetSelectors) => {
    setMockedFlags({ exploreSearchApiAssetSelectors });
    await show(spotlight({ variant: 'custom', assets: [reference('SOL'), reference('FIL')] }));
    const names = await screen.findAllByText(/^(Solana|Filecoin)$/);
    // Trading in Filecoin is halted, which only the markets' lists mind.
    expect(names).toHaveLength(exploreSearchApiAssetSelectors ? 2 : 1);
    // An editor's empty list is a real answer, and is called empty.
    await show(spotlight({ variant: 'custom', assets: [] }));
    await screen.findByText('Nothing stands out right now.');
  },
);

test.each([true, false])(
  'a spotlight whose list fails does not call it empty, with the lists of the catalogue: %s',
  async (exploreSearchApiAssetSelectors) => {
    setMockedFlags({ exploreSearchApiAssetSelectors });
    const route = 'GET /markets/all/equities';
    await sandbox.fault({ route, status: 400 });
    await show(spotlight({ variant: 'mostPopular' }), 'stock');
    // Waiting for the call comes first. Before the request starts nothing is being fetched either,
    // so the next line could pass too early and the check for the text would prove nothing.
    await waitFor(async () => expect(await sandbox.calls(route)).toBeGreaterThan(0));
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    expect(screen.queryByText('Nothing stands out right now.')).toBeNull();
  },
);

test('coming listings show while there are any', async () => {
  await show({ kind: 'UpcomingIpos' });
  // The optional L allows for a letter that is read out before the company's name.
  const card = await screen.findByRole('button', { name: /^L?\s*Lumara Robotics/ });
  expect(within(card).getByText('$24.00–$28.00 a share')).toBeTruthy();
  expect(within(card).getByText(/^Expected /)).toBeTruthy();
  // One that was put off, or is listed by now, isn't expected today.
  const late = {
    ...{ id: 'late', symbol: 'LATE', asset_class: 'equity', name: 'Late', status: 'closed' },
    ...{ price_range: { min: '1', max: '2' }, anticipated_date: '2020-01-05' },
  };
  await sandbox.fault({ route: 'GET /ipos', body: { result: [late] } });
  // The first answer is still cached, so the changed one has to be fetched by hand.
  await queryClient.refetchQueries({ queryKey: ['ipos'] });
  await screen.findByText('$1.00–$2.00 a share');
  // The price found above shows that the late listing is drawn, so the absent date isn't just a
  // matter of waiting.
  expect(screen.queryByText(/^Expected/)).toBeNull();
  // Takes back the late listing before the same route is given an empty answer.
  await sandbox.endFaults();
  await sandbox.fault({ route: 'GET /ipos', body: { result: [] } });
  await queryClient.refetchQueries({ queryKey: ['ipos'] });
  await waitFor(() => expect(screen.queryByText('Coming to the market')).toBeNull());
});

test('a prediction says what 100 dollars become, and leads to its order by way of the terms', async () => {
  // The next target above this price is 72,000, which the button is found by.
  setLastPrices({ 'BTC/USD': 68_240 });
  const asset = { asset: 'BTC', asset_class: 'currency' };
  // The order needs a contract: this symbol comes back below as the ticker.
  setFuturesInstruments([{ symbol: 'PF_XBTUSD', base: 'BTC', type: 'flexible_futures' }]);
  await renderApp(() => <PredictCard asset={asset} displayedOn="explore" />, {
    customer: 'demo',
    routes,
  });
  act(() => void store.dispatch(appReady()));
  const rise = await screen.findByRole('button', { name: /^\$72,000\.00/ });
  // The last digits are left open, so the test pins the rough size of the profit and not the exact
  // sum.
  expect(rise.textContent).toMatch(/\$100 → \$14\d\.\d\d/);
  fireEvent.click(rise);
  // The terms come up in place of the order, and carry its side and target along.
  await waitFor(() =>
    expect(current()).toMatchObject({
      name: 'FuturesTermsSheet',
      params: { ticker: 'PF_XBTUSD', side: 'buy', target: 72_000 },
    }),
  );
});
