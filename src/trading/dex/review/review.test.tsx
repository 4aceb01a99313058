import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { loadAccountProfile } from '@frontend/monorepo-user-account-legacy';
import { act, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

const sandbox = runSandbox();

beforeEach(() => sandbox.reset());
afterEach(() => setMockedFlags({}));

async function openPurchase(amount: string) {
  setMockedFlags({ dexEnabled: true });
  const request = {
    type: 'QUOTE_TYPE_BUY',
    tokenId: 'token-lumo',
    fundingSource: 'FUNDING_SOURCE_USDC',
    amount,
    displayCurrency: 'USD',
  } as const;
  const params = {
    tradeType: 'buy',
    request,
    inputAsset: { asset: 'USDC', asset_class: 'currency' },
    amount,
  } as const;
  const { store } = await renderRoute('DexTrade', {
    customer: 'demo@vorlan.test',
    params: { screen: 'DexReview', params },
  });
  return store;
}

const submitState = (name: string) => screen.getByTestId('SubmitDexOrder').getAttribute(name);

test('a purchase that the fees would eat up can’t be ordered', async () => {
  await openPurchase('1');
  await screen.findByText(/The fees would take all of it/);
  expect(submitState('aria-disabled')).toBe('true');
});

test('the button shows that it waits for the account', async () => {
  await sandbox.fault({ route: 'GET /account/profile', status: 500 });
  const store = await openPurchase('100');
  await screen.findByTestId('DexReviewAmount');
  expect(submitState('aria-busy')).toBe('true');
  await sandbox.endFaults();
  act(() => void store.dispatch(loadAccountProfile()));
  await waitFor(() => expect(submitState('aria-disabled')).not.toBe('true'));
});
