/*
 * Checks the maintenance gate against a sandboxed status page. A small component renders the app's
 * status and the gate's verdict as one line of text, which the tests wait for. The table crosses
 * the reported status with the two flags, and the last test lets a refetch fail after a good
 * answer.
 */
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { act, screen, waitFor } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { queryClient } from '../../base/queryClient';
import { fetchComponentsStatus, useAppStatus, useIsMaintenanceMode } from './maintenance';

const sandbox = runSandbox();
const STATUS_ROUTE = 'GET /api/v2/components.json';

function Gate() {
  const { data } = useAppStatus();
  return `${data?.status ?? 'unasked'}: ${useIsMaintenanceMode() ? 'closed' : 'open'}`;
}

afterEach(async () => {
  clearMockedFlags();
  await sandbox.reset();
});

// Ignoring the status page disables the query, so there is no entry and the text says 'unasked';
// the forced flag closes the gate even then.
test.each([
  ['under_maintenance', false, false, 'under_maintenance: closed'],
  ['major_outage', false, false, 'major_outage: open'],
  ['under_maintenance', false, true, 'unasked: open'],
  ['operational', true, true, 'unasked: closed'],
])('status %s, forced %s, ignored %s', async (app, isForced, isIgnored, shown) => {
  await sandbox.status({ app });
  setMockedFlags({ maintenanceModeFullScreenEnabled: isForced, ignoreVorlanStatusAPI: isIgnored });
  await renderApp(Gate);
  await screen.findByText(shown);
});

test('a status page that fails leaves the gate as it was', async () => {
  await sandbox.status({ app: 'under_maintenance' });
  await renderApp(Gate);
  await screen.findByText('under_maintenance: closed');

  await sandbox.fault({ route: STATUS_ROUTE, status: 503 });
  await expect(fetchComponentsStatus()).rejects.toThrow(
    `Failed to fetch status: ${location.origin}`,
  );
  // A prefix of the hook's key, which goes on with 'COMPONENTS', so it matches that query.
  const filter = { queryKey: ['GET', 'STATUS.VORLAN'] };
  act(() => void queryClient.refetchQueries(filter));
  // The old text is on the screen all along, so the last check proves something only once the
  // refetch has failed.
  await waitFor(() =>
    expect(queryClient.getQueryCache().findAll(filter)[0]?.state.fetchFailureCount).toBe(1),
  );
  screen.getByText('under_maintenance: closed');
});
