import { Button } from '@frontend/design-system-ui-kit-mobile';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { profileLoaded, renderApp } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute } from '../../../base/navigation/navigationRef';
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
    await waitFor(() => expect(retry.getAttribute('aria-busy')).toBeNull());
    fireEvent.click(retry);
    await waitFor(() => expect(getCurrentRoute()).toBe(next));
  },
);
