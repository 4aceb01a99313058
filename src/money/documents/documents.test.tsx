/*
 * Tests the documents from file names and export periods to downloads, sign-out and paging. The
 * pure functions are checked with tables of cases; the rest renders the app against a sandbox
 * backend, whose faults and clock the tests set. Saving files is mocked, so a test can tell
 * whether a document would have reached the device.
 */
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { logout } from '@frontend/monorepo-auth-native-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import {
  useCreateOtcHistoryExport,
  useInfiniteListReports,
  usePaginatedListReports,
} from '@frontend/portfolio-sdk';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { inTimeZone } from '../../../testing/inTimeZone';
import { renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { toFileName } from './download/fileName';
import { deleteSavedFiles, saveFile } from './download/saveFile';
import { useDownload } from './download/useDownloadDocument';
import { planExport } from './export/exportRequest';

jest.mock('./download/saveFile', () => ({ saveFile: jest.fn(), deleteSavedFiles: jest.fn() }));

const sandbox = runSandbox();
const customer = 'demo@vorlan.test';
const DOWNLOAD = 'GET /reports/{id}/download';

afterEach(async () => {
  // Calls from an earlier test would otherwise break the checks that nothing was saved.
  jest.mocked(saveFile).mockClear();
  await sandbox.reset();
});

// A slash inside a name becomes a dash, while leading path steps vanish. The extension comes from
// the type without its parameters and isn't doubled if the name has it in capitals. A name of
// which nothing remains becomes `document`.
test.each([
  ['Statement 01/2026', 'application/pdf', 'Statement 01-2026.pdf'],
  ['../../secret', 'text/csv; charset=utf-8', 'secret.csv'],
  ['Form.PDF', 'application/pdf', 'Form.PDF'],
  ['..', '', 'document'],
])('%s is saved under a safe name', (name, type, fileName) => {
  expect(toFileName(name, { type })).toBe(fileName);
});

// The columns give the new year in the zone, then the expected start and end. Los Angeles is eight
// hours behind UTC, so its year turns at 08:00Z; Kiritimati is fourteen ahead and turns at 10:00Z
// the day before.
test.each([
  ['UTC', '2026-01-01T00:00Z', '2025-01-01T00:00Z', '2026-01-01T00:00Z'],
  ['America/Los_Angeles', '2026-01-01T08:00Z', '2025-01-01T08:00Z', '2026-01-01T08:00Z'],
  ['Pacific/Kiritimati', '2025-12-31T10:00Z', '2024-12-31T10:00Z', '2025-12-31T10:00Z'],
])('in %s, last year’s export covers that year and no more', (zone, newYear, start, end) => {
  const plan = (period: 'lastYear' | 'thisYear', time: number) =>
    inTimeZone(zone, () => planExport({ report: 'trades', period, format: 'CSV' }, new Date(time)));
  // The payload counts in seconds, hence the division by 1000.
  const year = {
    name: 'trades-2025',
    payload: { start_time: Date.parse(start) / 1000, end_time: Date.parse(end) / 1000 },
  };
  // The same range is reached from both sides of the turn of the year: at its first instant 2025
  // is last year, and one millisecond earlier it is still this year.
  expect(plan('lastYear', Date.parse(newYear))).toMatchObject(year);
  expect(plan('thisYear', Date.parse(newYear) - 1)).toMatchObject(year);
});

test('“This year” is the backend’s, whatever the device’s clock shows', async () => {
  // 366 days always lead into another calendar year, even from 1 January of a leap year, so the
  // backend's year is sure to differ from the device's.
  const now = new Date(await sandbox.advanceClock(366 * 86_400_000));
  await renderRoute('ExportHistory', { customer });
  fireEvent.click(await screen.findByText('This year'));
  fireEvent.click(screen.getByText('Export'));
  await waitFor(() =>
    expect(saveFile).toHaveBeenCalledWith(
      expect.objectContaining({ name: `ledgers-${now.getFullYear()}` }),
    ),
  );
});

test.each([
  ['forbidden', () => sandbox.situations({ [customer]: ['documentsForbidden'] }), /isn’t allowed/],
  [
    'refused with a success’s status',
    () => sandbox.fault({ route: DOWNLOAD, status: 200, errors: [{ type: 'Permission denied' }] }),
    /isn’t allowed/,
  ],
  ['empty', () => sandbox.situations({ [customer]: ['documentsEmpty'] }), /file is empty/],
  ['failing', () => sandbox.fault({ route: DOWNLOAD, status: 500 }), /couldn’t download/],
])('a download that is %s saves nothing, and says why', async (name, arrange, message) => {
  const support = [expect.objectContaining({ text: 'Contact support' })];
  // Spying again on the same method returns the existing spy, so calls of the previous case have
  // to be cleared.
  const toast = jest.spyOn(ToastService, 'show').mockReset();
  await arrange();
  await renderRoute('OtherDocuments', { customer });
  const button = await screen.findByLabelText(/^Download/);
  fireEvent.click(button);
  // The second press comes while the first download is still running; the single toast and the
  // single request below show that it is ignored.
  fireEvent.click(button);
  await waitFor(() =>
    expect(toast.mock.calls).toEqual([
      [
        {
          tone: 'negative',
          text: expect.stringMatching(message),
          buttonPropsList: name === 'failing' ? undefined : support,
        },
      ],
    ]),
  );
  expect(saveFile).not.toHaveBeenCalled();
  expect(await sandbox.calls(DOWNLOAD)).toBe(1);
});

/**
 * Takes the hook's result out of the component, so that a test can start a download without any
 * interface.
 */
let downloads: ReturnType<typeof useDownload>;

function Downloads() {
  downloads = useDownload();
  return null;
}

test('a sign-out leaves no document behind, not even one that is still on its way', async () => {
  const { store } = await renderApp(Downloads, { customer });
  // Forgets deletions from the start of the app, so that the ones seen below come from the
  // sign-out.
  jest.mocked(deleteSavedFiles).mockClear();
  await act(() =>
    downloads.download(async () => {
      store.dispatch(logout());
      // The file is returned after the cleanup has already run. If it were saved then, nothing
      // would delete it again.
      await waitFor(() => expect(deleteSavedFiles).toHaveBeenCalled());
      return { id: 'R1', name: 'Statement', content: new Blob(['%PDF']) };
    }),
  );
  expect(deleteSavedFiles).toHaveBeenCalled();
  expect(saveFile).not.toHaveBeenCalled();
});

test('a document is handed over although the account came after the press', async () => {
  // The delay makes the download begin before the user's hash is known. Its appearing meanwhile
  // must not be taken for a change of customer, which would discard the file.
  await sandbox.fault({ route: 'GET /account/settings', delayMs: 1000 });
  const { store } = await renderApp(Downloads, { customer });
  const file = { id: 'R1', name: 'Statement', content: new Blob(['%PDF']) };
  await downloads.download(async () => {
    await waitFor(() => expect(userHashSelector(store.getState())).toBeDefined());
    return file;
  });
  expect(saveFile).toHaveBeenCalledWith(file);
});

/**
 * Both lists ask for the same type in pages of 40, so that their pages can be compared.
 */
const useReports = () => ({
  growing: useInfiniteListReports({ query: { type: 'statement', position: 0, limit: 40 } }),
  paged: usePaginatedListReports({ type: 'statement', pageSize: 40 }),
  otc: useCreateOtcHistoryExport(),
});

let reports: ReturnType<typeof useReports>;

function Probe() {
  reports = useReports();
  // Reading them is what subscribes to them.
  return `${reports.growing.data?.pages.length} ${reports.paged.data?.start}`;
}

test('one query serves a growing and a paged list side by side', async () => {
  await renderApp(Probe, { customer });
  // The text is the number of loaded pages, then the start of the paged list: one page, from 0.
  await screen.findByText('1 0');
  act(() => reports.paged.onPaginationChange({ pageIndex: 1, pageSize: 40 }));
  // The paged list keeps its old page until the new one has arrived. Page index 1 at 40 per page
  // then starts at 40, which gives the `2 40` below.
  expect(reports.paged.data?.start).toBe(0);
  await act(() => reports.growing.fetchNextPage());
  await screen.findByText('2 40');
  expect(reports.growing.data?.pages[1]?.data.data).toEqual(reports.paged.data?.data);
});

// The payload names no dates, so the start date in the mail has to come from the default. The file
// itself isn't returned to the app; the sandbox's outbox is where the result shows.
test('an OTC export without dates covers all time, and comes by e-mail', async () => {
  await renderApp(Probe, { customer });
  await act(() => reports.otc.mutateAsync({ payload: { product: 'otc-options' } }));
  await waitFor(async () =>
    expect(JSON.stringify(await sandbox.outbox())).toContain('options trades from 2017-01-01'),
  );
});
