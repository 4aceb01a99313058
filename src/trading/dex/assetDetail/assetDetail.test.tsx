import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

const sandbox = runSandbox();
beforeEach(() => sandbox.reset());
afterEach(() => {
  act(() => onlineManager.setOnline(true));
  setMockedFlags({});
});

test.each([
  ['Orders', 'No orders yet'],
  ['Activity', 'No activity yet'],
])('%s that can’t be read offline are not told as none', async (tab, none) => {
  setMockedFlags({ dexEnabled: true });
  await renderRoute('DexAsset', {
    customer: 'demo@vorlan.test',
    params: { tokenId: 'token-moss' },
  });
  await screen.findByTestId('DexStats');
  act(() => onlineManager.setOnline(false));
  fireEvent.click(await screen.findByRole('tab', { name: tab }));
  await screen.findByText(/offline/i);
  expect(screen.queryByText(none)).toBeNull();
});
