/*
 * Runs the trade entry points against a sandbox backend that fails or answers late. The first test
 * presses a buy button while a fact is missing and follows that press through the loading panel to
 * the screen it leads to. The second opens a flow directly and checks that the late customer check
 * leaves it open. Both share one sandbox, which is reset after each test.
 */
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { profileLoaded, renderApp, renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute } from '../../../base/navigation/navigationRef';
import type { RootParamList } from '../../../base/navigation/routes';
import { LATE_FACTS } from '../panels/lateFacts';
import { StillLoadingPanel } from '../panels/StillLoadingPanel';
import { useTradeCallbacks } from './useTradeCallbacks';

const sandbox = runSandbox();
afterEach(() => sandbox.reset());

const Blank = () => null;
const BTC = { asset: 'BTC', asset_class: 'currency' };

function Buy() {
  const { buy } = useTradeCallbacks(BTC);
  return <Button onPress={() => buy()} text="Buy" />;
}

test.each([
  ['demo', 'GET /trades/ptl/assets/list', 'Trade'],
  ['unverified', 'GET /kyc/flows', 'Onboarding'],
])(
  'a buy by %s@ that was pressed before %s had an answer goes on to %s',
  async (customer, route, next) => {
    // Set before the app renders, so that the first request already fails and the press finds the
    // fact unknown.
    await sandbox.fault({ route, status: 503 });
    await renderApp(Buy, {
      customer,
      routes: { StillLoadingPanel, Trade: Blank, Onboarding: Blank },
    });
    await profileLoaded();
    fireEvent.click(await screen.findByText('Buy'));
    await screen.findByText('We’re still loading');
    await sandbox.endFaults();
    const retry = await screen.findByRole('button', { name: 'Try again' });
    // The button is marked busy while the panel asks again, so the click waits until that mark is
    // gone.
    await waitFor(() => expect(retry.getAttribute('aria-busy')).toBeNull());
    fireEvent.click(retry);
    await waitFor(() => expect(getCurrentRoute()).toBe(next));
  },
);

test.each<[keyof RootParamList, object]>([
  ['Trade', { screen: 'Define', params: { tradeType: 'buy', receiveAsset: BTC } }],
  ['EarnAmountInputFlow', { asset: 'SOL', strategyId: 'bonded-SOL' }],
])('%s stays open for a locked account, which has nothing to verify', async (route, params) => {
  await sandbox.situations({ 'demo@vorlan.test': ['tradingLocked'] });
  await sandbox.fault({ route: 'GET /kyc/flows', answerDelayMs: 1000 });
  const { store } = await renderRoute(route, { customer: 'demo@vorlan.test', params } as never);
  // Until the fact is known the screen would be open in any case, and the check below would prove
  // nothing.
  await waitFor(() => expect(LATE_FACTS.verification.isKnown(store.getState())).toBe(true));
  expect(getCurrentRoute()).not.toBe('HomeTabs');
});
