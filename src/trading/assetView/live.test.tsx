/*
 * Checks that the asset page follows live prices sparingly: a tick renders just the texts that
 * depend on it, and the page listens for its price only while it is in view. The first test writes
 * ticks straight into the shared ticker store and compares React's props before and after. The
 * second leaves the store alone and reads the number of listeners from the subscribe functions
 * while a modal covers the page and goes away again. Both start from the same helper, which waits
 * until the page has loaded.
 */
import {
  type SpotV2Ticker,
  subscribeToEquityTickerSymbol,
  subscribeToTickerSymbol,
  tickersStore$,
  unsubscribeFromEquityTickerSymbol,
  unsubscribeFromTickerSymbol,
} from '@frontend/monorepo-websocket-legacy';
import { act, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { navigationRef } from '../../base/navigation/navigationRef';
import { openRoute } from '../../base/navigation/openRoute';

// Called while the file loads, ahead of the test bodies, so one call serves both tests.
runSandbox();

/**
 * Coins and shares have separate subscribe functions; giving both pairs the same shape lets one
 * test body run against either.
 */
const COINS = { subscribe: subscribeToTickerSymbol, unsubscribe: unsubscribeFromTickerSymbol };
const SHARES = {
  subscribe: subscribeToEquityTickerSymbol,
  unsubscribe: unsubscribeFromEquityTickerSymbol,
};

/**
 * Renders the page and resolves once two of its late texts are there, so that what still loads is
 * not mistaken for the effect of a tick.
 */
async function open(assetName: string, assetClass: string) {
  await renderRoute('Asset', { customer: 'demo', params: { assetName, assetClass } });
  // findByText retries until the text appears and rejects on a timeout, so a page that never loads
  // fails here and not in a later assertion.
  await screen.findByText('Average buy price');
  await screen.findByText('Sell');
}

/**
 * Feeds one price into the store as if it had just arrived. act flushes the React updates before
 * it returns, which lets the caller compare props right afterwards without waiting.
 */
const tick = (symbol: string, last: number) =>
  act(() => {
    // High and low move along with the last price and the change stays at 1, so two ticks of one
    // symbol differ only in the price figures. The cast is needed because only these fields are
    // filled in.
    const ticker = { symbol, last, high: last, low: last, change_pct: 1 } as SpotV2Ticker;
    tickersStore$.tickersUpdated.set(true);
    // Copies the other symbols into the new object, so an ETH/USD tick leaves the BTC/USD entry as
    // it was while the object holding them both is replaced.
    tickersStore$.tickers.set({ ...tickersStore$.tickers.peek(), [symbol]: ticker });
  });

/** React keeps the props of its last render on each element. */
const propsOf = (element: Element) =>
  Object.entries(element).find(([key]) => key.startsWith('__reactProps'))?.[1];

/**
 * Returns the texts whose elements were rendered again during the change, even if their wording
 * stayed the same. A render makes a new props object, so comparing by identity shows it where
 * comparing the text would not. Elements that first appear during the change are not reported,
 * because the list is taken beforehand.
 */
function textsRenderedBy(change: () => void): string[] {
  const texts = [...document.querySelectorAll('[dir="auto"]')];
  // Has to be read before the change runs, since React replaces the props on the same elements.
  const before = texts.map(propsOf);
  change();
  // The index pairs each element with its earlier props, so both lists must keep the same order.
  // textContent is read only now and gives the new wording, such as the new price.
  return texts
    .filter((text, index) => propsOf(text) !== before[index])
    .map(({ textContent }) => textContent);
}

test('a tick renders only what follows that price', async () => {
  await open('BTC', 'currency');
  // The rank is one of the texts checked at the end, so it has to be on the page before anything
  // is measured.
  await screen.findByText('#1');
  // Gives both symbols a first price outside the measurement. The measured ticks are then plain
  // changes of a known price, and not the switch from no price to one.
  tick('BTC/USD', 60_000);
  tick('ETH/USD', 3000);
  // The store's tickers object changes here too, so a page that listened to all of it, and not
  // just to its own symbol, would render and fail this check.
  expect(textsRenderedBy(() => tick('ETH/USD', 3001))).toEqual([]);

  const rendered = textsRenderedBy(() => tick('BTC/USD', 60_001));
  // Shows that the measurement does pick up renders; without it, the empty results could also come
  // from a tick that reached nothing.
  expect(rendered).toContain('$60,001.00');
  // The code, since the page under test is as narrow as a page can be.
  const title = screen.getByRole('heading', { name: 'Bitcoin' }).textContent;
  const still = [title, 'Overview', 'Stats', '#1', 'Buy', 'Sell'];
  // Makes sure each text really is on the page. A missing one could never be among the rendered
  // texts, and the check below would pass without proving anything.
  for (const text of still) expect(screen.getAllByText(text)).not.toHaveLength(0);
  // Comparing with an empty list names the offending texts when the test fails.
  expect(rendered.filter((text) => still.includes(text))).toEqual([]);
});

// Runs once for a coin and once for a share, each with the subscribe functions of its own kind.
// The page has to be listening, stop when the modal opens and start again on the way back.
test.each([
  ['BTC', 'currency', COINS],
  ['ALDV', 'equity', SHARES],
])('the page of %s follows its price only while it is shown', async (code, assetClass, tickers) => {
  // Finds how many others listen to the symbol by joining for a moment. The count returned by
  // subscribe includes this call, hence the minus one: with one follower on the page it returns 2
  // and the result is 1, with none it returns 1 and the result is 0.
  function countFollowers() {
    const { listenerCount } = tickers.subscribe(`${code}/USD`);
    // Gives the probe's own place back. waitFor calls this function repeatedly, and without this
    // line each try would leave a listener behind, so the count could not fall to 0.
    tickers.unsubscribe(`${code}/USD`);
    return listenerCount - 1;
  }
  await open(code, assetClass);
  // Establishes that the page was listening at all; otherwise the 0 expected after the modal opens
  // would mean nothing.
  await waitFor(() => expect(countFollowers()).toBeGreaterThan(0));
  // void drops the return value, so act gets a synchronous callback and not something to await.
  // The waitFor below covers whatever follows later.
  act(() => void openRoute('PriceAlertModal'));
  // The page must let go of its price while the modal is on top, even though going back will show
  // it again.
  await waitFor(() => expect(countFollowers()).toBe(0));
  // If the ref held no navigator, the optional call would do nothing, and the wait below would
  // time out and fail the test.
  act(() => navigationRef.current?.goBack());
  // Coming back has to subscribe anew, or the page would go on showing the price from before the
  // modal.
  await waitFor(() => expect(countFollowers()).toBeGreaterThan(0));
});
