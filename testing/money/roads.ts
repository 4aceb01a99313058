/*
 * Takes a customer to screens that need more than a route: loaded market data, accepted terms, a
 * second login or a flag. The openers take the customer, as those made by `at` do, so they fit as
 * `open` in the action tables; `enter` and `toPreOrder` are steps to take once the screen is
 * there. Where data or a sheet is needed, a screen is rendered first, and the rest is loaded or
 * opened on top of it.
 */
import { getDexPrivy } from '@frontend/dex-trading';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { act, screen } from '@testing-library/react';
import { loadAssets } from '../../src/base/appLoading/appLoadingSlice';
import { openRoute } from '../../src/base/navigation/openRoute';
import { futuresAuthService } from '../../src/trading/futures/auth/futuresAuthService';
import {
  loadFuturesInstruments,
  loadFuturesTickers,
} from '../../src/trading/futures/instruments/loadFuturesInstruments';
import { loadFuturesPositions } from '../../src/trading/futures/positions/loadFuturesPositions';
import { askAsTest } from '../browserFetch';
import { at, type Steps, tick } from './steps';

// The ways to actions that more than one table walks.

export const openFunding = (
  type: 'depositAsset' | 'withdraw' | 'withdrawFiat',
  asset: string,
  method?: string,
) => at('OneFunding', { entrypointDescriptor: { type, payload: { asset, method } } as never });

/**
 * Waits for the limit to be shown, then presses the amount key by key: '12.5' spreads into '1',
 * '2', '.', '5', followed by the submit button.
 */
export const enter = (amount: string, submit = 'Review'): Steps => [
  () => screen.findByText(/^Up to | available$/),
  ...amount,
  submit,
];

const BITCOIN = { ticker: 'PF_XBTUSD' };

/**
 * The ticker is `unknown` because an action table calls its opener with the customer and the
 * backend. A second argument that isn't a string falls back to the bitcoin ticker, so this can be
 * passed as `open` directly.
 */
export async function draftPosition(customer: string, ticker: unknown = BITCOIN.ticker) {
  const params = { ticker: typeof ticker === 'string' ? ticker : BITCOIN.ticker };
  const { store } = await at('FuturesOrderEntry', params as never)(customer);
  // `void` keeps the dispatch result from being returned to `act`, which would otherwise treat a
  // returned promise as an asynchronous call that has to be awaited.
  act(() => void store.dispatch(loadAssets()));
  await act(() => Promise.all([loadFuturesInstruments(true), loadFuturesTickers()]));
}

export const openPositionSheet =
  (name: 'FuturesClosePositionSheet' | 'FuturesPositionSheet') => async (customer: string) => {
    await at('Documents')(customer);
    // Keeps this order: terms first, then instruments and tickers together, and positions last,
    // once both are loaded. The sheet opens after all of it.
    await act(async () => {
      await futuresAuthService.acceptTermsAndConditions();
      await Promise.all([loadFuturesInstruments(true), loadFuturesTickers()]);
      await askAsTest(loadFuturesPositions);
    });
    act(() => void openRoute(name, BITCOIN));
  };

export const reviewToken =
  (amount: string, fundingSource = 'FUNDING_SOURCE_USDC') =>
  async (customer: string) => {
    await at('Documents')(customer);
    // This login is separate from the one made by rendering, and is finished before the review
    // opens.
    await getDexPrivy().loginWithCode({ email: customer, code: '123456' });
    const request = {
      type: 'QUOTE_TYPE_BUY',
      tokenId: 'token-lumo',
      fundingSource,
      amount,
      displayCurrency: 'USD',
    };
    // Derived from the funding source so that the two can't disagree: 'FUNDING_SOURCE_USDC' gives
    // the asset 'USDC'.
    const inputAsset = {
      asset: fundingSource.replace('FUNDING_SOURCE_', ''),
      asset_class: 'currency',
    };
    const params = { tradeType: 'buy', request, inputAsset, amount };
    act(() => void openRoute('DexTrade', { screen: 'DexReview', params } as never));
  };

/**
 * Sets the flag before rendering, so the first render already sees it.
 */
export const openOffering = (tokenizedAssetsEnabled: boolean) => (customer: string) => {
  setMockedFlags({ tokenizedAssetsEnabled });
  return at('IpoDetails', { id: 'lumara' })(customer);
};

/**
 * Ends with the ticked checkbox and leaves the placing button out, so a caller can make it the
 * press under test or add it as a last step.
 */
export const toPreOrder: Steps = ['Pre-order shares', '$100', 'Review pre-order', tick];
