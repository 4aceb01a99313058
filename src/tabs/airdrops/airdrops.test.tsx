/*
 * Runs the campaign pages in the sandbox for customers in different situations: a member, a former
 * member, somebody who is done and somebody who missed out. The asset in the route picks the
 * campaign. Situations and faults are set before the page opens, and the checks go by visible
 * texts, roles and the current route.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import type { AirdropRecord } from '@frontend/explore-content';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { airdrops } from '../../../sandbox/content/seeds/airdrops';
import { renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getCurrentRoute } from '../../base/navigation/navigationRef';
import { queryClient } from '../../base/queryClient';
import { AirdropTimerCard } from './AirdropTimerCard';

/**
 * One sandbox serves the whole file; the reset before each test keeps situations and faults from
 * reaching the next.
 */
const sandbox = runSandbox();
const customer = 'demo@vorlan.test';

// Content is requested from the test window's own origin, which stays the same for the whole file.
beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));
beforeEach(async () => {
  await sandbox.reset();
});

/**
 * For the usual customer; the test in yen calls `renderRoute` itself because it needs another one.
 */
const open = (asset: string) => renderRoute('AirdropDetails', { customer, params: { asset } });

test('an open campaign ticks off what the customer has done', async () => {
  await sandbox.situations({ [customer]: ['member'] });
  await open('USDG');
  await screen.findByText('Goal: $1,000.00');
  await screen.findByText('Trade SOL, share 20,000 USDG');
  // The checks for absence come after the awaited texts: `queryBy` looks just once and would pass
  // on a page that hasn't loaded.
  expect(screen.getByRole('progressbar', { value: { now: 0 } })).toBeTruthy();
  expect(screen.queryByText('You qualify')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Join Vorlan+' })).toBeNull();
  // The membership.
  expect(await screen.findAllByRole('img', { name: 'Done' })).toHaveLength(1);
  expect(screen.queryByRole('radio')).toBeNull();
});

const [forMembers] = airdrops as unknown as [AirdropRecord];
/**
 * Relies on the subscription being the first task of the first seed: without it, the same campaign
 * is open to everybody.
 */
const forAll = { ...forMembers, tasks: forMembers.tasks.slice(1) };

test('a former member is asked to join again where the drop is for members', async () => {
  await sandbox.situations({ [customer]: ['formerMember'] });
  await renderApp(
    () => (
      <>
        <AirdropTimerCard airdrop={forMembers} />
        <AirdropTimerCard airdrop={forAll} />
      </>
    ),
    { customer },
  );
  expect(await screen.findAllByText('Your SOL trades')).toHaveLength(2);
  // Two titles but one plea show that the warning depends on the campaign's tasks and not on the
  // customer alone.
  expect(await screen.findAllByText(/Join again/)).toHaveLength(1);
});

test('who did the tasks in time waits for the drop date', async () => {
  // The pattern below accepts `Mar 2 2026` but not `Mar 2, 2026`, so it also covers the comma that
  // `AirdropDropDate` removes.
  await open('BTC');
  await screen.findByText(/^Your coins arrive on [A-Z][a-z]{2} \d{1,2} \d{4}$/);
  await screen.findByText('You qualify');
});

test('a campaign asks the same of everybody, shown in the customer’s currency', async () => {
  // A goal of $1,000 at 150 yen is ¥150,000; the pattern takes ¥100,000 to ¥199,999, so the exact
  // rate doesn't matter.
  await renderRoute('AirdropDetails', { customer: 'yen@vorlan.test', params: { asset: 'USDG' } });
  // At some 150 yen to the dollar, not ¥1,000.
  await screen.findByText(/^Goal: ¥1\d\d,\d{3}$/);
});

test('a campaign that was missed gives way to a sheet, and not before that is certain', async () => {
  // Without the transactions it can't be known whether the tasks were done, so the page has to
  // stay and offer a retry.
  await sandbox.fault({ route: 'GET /portfolio/transactions', status: 400 });
  await open('ADA');
  await screen.findByRole('button', { name: 'Try again' });
  expect(getCurrentRoute()).toBe('AirdropDetails');
  // Each part of the page that opens asks once more.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // The faults end only when no query is running; otherwise a late request could succeed by itself
  // and remove the button before it is pressed.
  await sandbox.endFaults();
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('You missed the ADA drop');
  await waitFor(() => expect(getCurrentRoute()).toBe('AirdropFailedBottomSheet'));
});

test('before the start, the time runs down; and an asset without a campaign says so', async () => {
  const { unmount } = await open('DOT');
  // Five days less a second count as 4, hence `04` or `05`. The unit follows without a space
  // because `textContent` joins the texts of the columns.
  await waitFor(() => expect(screen.getByRole('timer').textContent).toMatch(/^0[45]days/));
  // What can be done by then is offered already.
  await screen.findByRole('button', { name: 'Join Vorlan+' });
  // Checked once the join button is there, which proves that the footer has been drawn.
  expect(screen.queryByRole('button', { name: 'Buy DOT' })).toBeNull();
  // Takes the first page down, so that the next text can only come from the second.
  unmount();
  await open('XRP');
  await screen.findByText('This drop has ended');
});
