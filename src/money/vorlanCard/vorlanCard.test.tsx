/*
 * Runs the card area against a sandbox backend that is reset before each test. Tests set faults or
 * situations on it, press what a customer would press, and check the texts, the current route or
 * the number of calls. Others call the polling order or the pure functions directly. Faults
 * limited by times wear off, so a later press in the same test meets a working backend.
 */
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { useGetUserQards } from '@frontend/zweb-internal-handlers';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getCurrentRoute } from '../../base/navigation/navigationRef';
import { queryClient } from '../../base/queryClient';
import { getErrorKind } from './onboarding/errors';
import { getOnboardingState } from './onboarding/onboardingState';
import { orderVirtualCardWithPolling } from './onboarding/orderVirtualCardWithPolling';
import { useOrderCard } from './onboarding/useOrderCard';
import { dragToRotation, hasTurnedOver, sheenAt, showsFront } from './preview/motion';

const backend = runSandbox();
const customer = 'demo@vorlan.test';

beforeEach(async () => {
  await backend.reset();
});

const open = () => renderRoute('VorlanCardOnboarding', { customer });
/** A button that is still busy with the last press would ignore this one. */
const press = async (name: string) =>
  fireEvent.click(await screen.findByRole('button', { name, busy: false }));
const orders = () => backend.calls('POST /qard/orders');

test('a double tap orders one card, which then has its page', async () => {
  await open();
  fireEvent.click(await screen.findByRole('radio', { name: 'Violet' }));
  const order = screen.getByRole('button', { name: 'Get virtual card' });
  fireEvent.click(order);
  // Follows without a wait, so it arrives while the first order is still under way and the mutex
  // of useOrderCard has to deal with it.
  fireEvent.click(order);
  await screen.findByText('Your card is ready');
  // The calls of a single order: two that were answered as accepted but not done, and the one that
  // ended the polling.
  expect(await orders()).toBe(3);
  await press('See your card');
  await waitFor(() => expect(getCurrentRoute()).toBe('VorlanCardHub'));
  await screen.findByText('No payments yet');
  await press('Open Bixo');
  await waitFor(() => expect(getCurrentRoute()).toBe('MigrateToPayApp'));
});

test('after a lost answer, a retry goes on with the same order, though the account came late', async () => {
  // Settings that come 1.5 seconds late let the first press happen before the user hash is known.
  await backend.fault({ route: 'GET /account/settings', delayMs: 1500 });
  await backend.fault({ route: 'POST /qard/orders', loseAnswer: true, times: 1 });
  const { store } = await open();
  await press('Get virtual card');
  await screen.findByText('We don’t know how your order went');
  // The open order is stored with the customer as its owner. Waiting for the hash makes sure that
  // the retry looks for the nonce after the customer is known, though it may have been written
  // before.
  await waitFor(() => expect(userHashSelector(store.getState())).toBeDefined());
  await press('Get virtual card');
  await screen.findByText('Your card is ready');
});

test('a repeat that is refused for its haste leaves the order open', async () => {
  await backend.fault({ route: 'POST /qard/orders', loseAnswer: true, times: 1 });
  await open();
  await press('Get virtual card');
  await screen.findByText('We don’t know how your order went');
  // A 429 isn't taken as a refusal of the order: getErrorKind gives 'orderFailed', so the nonce is
  // kept and the third press goes on with it.
  await backend.fault({ route: 'POST /qard/orders', status: 429, times: 1 });
  await press('Get virtual card');
  // The lost order and the hasty repeat make two. Without this wait the next press could come
  // before the repeat was even sent.
  await waitFor(async () => expect(await orders()).toBe(2));
  await press('Get virtual card');
  await screen.findByText('Your card is ready');
});

test('a lock on trading doesn’t ask who is verified to verify themselves', async () => {
  await backend.situations({ [customer]: ['tradingLocked'] });
  await open();
  await screen.findByRole('button', { name: 'Get virtual card' });
});

test('who is refused a card can ask support', async () => {
  await backend.fault({ route: 'POST /qard/orders', errors: [{ type: 'Permission denied' }] });
  await open();
  await press('Get virtual card');
  await screen.findByText('We couldn’t make your card');
  await press('Contact support');
  await screen.findByText(/how can we help/);
});

test('a new card that cannot be loaded is not taken for none', async () => {
  await open();
  await screen.findByRole('button', { name: 'Get virtual card' });
  // Set only after the button has appeared, so that the first read of the cards succeeds and the
  // one that follows the order fails.
  await backend.fault({ route: 'GET /qard/cards', status: 400 });
  await press('Get virtual card');
  await press('See your card');
  await waitFor(() => expect(getCurrentRoute()).toBe('VorlanCardHub'));
  await press('Try again');
  expect(screen.queryByText('You have no card yet')).toBeNull();
});

const seen: boolean[] = [];
function Cards() {
  const { order } = useOrderCard({ hasCard: false });
  const isShown = useGetUserQards().data !== undefined;
  // Notes changes only, so renders that leave the data as it was add nothing to the list.
  if (seen.at(-1) !== isShown) seen.push(isShown);
  return <Text onPress={() => void order('VIOLET')}>Order</Text>;
}

test('the page of a new card waits once, though the cards are read again later', async () => {
  await renderApp(Cards, { customer });
  await waitFor(() => expect(seen).toEqual([false, true]));
  const reads = await backend.calls('GET /qard/cards');
  fireEvent.click(screen.getByText('Order'));
  // The reset of the queries reads the cards once, and the invalidation after it leads to the
  // second read.
  await waitFor(async () => expect(await backend.calls('GET /qard/cards')).toBe(reads + 2));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // The reset drops the list, which gives the one false after the order. The later read keeps the
  // old data in place while it runs, so no further false follows.
  expect(seen).toEqual([false, true, false, true]);
});

test('an order is repeated for a minute, and each order has a nonce of its own', async () => {
  await open();
  await screen.findByRole('button', { name: 'Get virtual card' });
  await backend.situations({ [customer]: ['cardOrdersHang'] });
  const now = jest.spyOn(Date, 'now');
  const start = Date.now();
  // The first value becomes startedAt, and the check after the wait sees 60 000 ms gone. As 60 000
  // < 60 000 is false, the loop ends after one order and one real second instead of a minute.
  now.mockReturnValueOnce(start).mockReturnValue(start + 60_000);
  const error = await orderVirtualCardWithPolling({ designVariant: 'coral' }).catch(getErrorKind);
  now.mockRestore();
  expect(error).toBe('orderTimeout');
  expect(await orders()).toBe(1);
  // No nonce is passed, so this call draws a new one. The refusal shows that it counts as another
  // order; as a continuation of the first it would hang again.
  const refusal = await orderVirtualCardWithPolling({ designVariant: 'coral' }).catch(getErrorKind);
  expect(refusal).toBe('orderRefused');
});

// The last two share a title, though one is about the customer's access and the other about the
// offer.
test.each([
  ['cardHolder', 'You already have your card'],
  ['cardUnavailable', 'The card isn’t available to you yet'],
  ['cardNotOffered', 'The card isn’t available to you yet'],
] as const)('with %s, the sheet says why there is nothing to order', async (situation, title) => {
  await backend.situations({ [customer]: [situation] });
  await open();
  await screen.findByText(title);
});

test('the page of the card offers one only to who can order it', async () => {
  await backend.situations({ [customer]: ['cardUnavailable'] });
  await renderRoute('VorlanCardHub', { customer });
  await screen.findByText('The card isn’t available to you yet');
  expect(screen.queryByText('Get the card')).toBeNull();
});

test('a visitor is asked to sign in', async () => {
  await renderRoute('VorlanCardOnboarding');
  await press('Sign in');
  await waitFor(() => expect(getCurrentRoute()).toBe('SignIn'));
});

// Each row names a customer, a further situation and the route where the button has to end. The
// button reads the same in all three; what is still to do decides the route.
test.each([
  ['unverified', undefined, 'Onboarding'],
  ['empty', 'ukNewInvestor', 'KycFlowForm'],
  ['empty', 'tradingCoolOff', 'CoolOff'],
] as const)('%s, in %s, is led to what is still to do', async (name, situation, route) => {
  const email = `${name}@vorlan.test`;
  if (situation) await backend.situations({ [email]: [situation] });
  await renderRoute('VorlanCardOnboarding', { customer: email });
  await press('Continue');
  await waitFor(() => expect(getCurrentRoute()).toBe(route));
});

test('what can’t be loaded is never taken for a no', () => {
  // A cardCount of 0 is an answer that was read, whereas the undefined eligibility is the one that
  // is missing.
  const facts = {
    isAuthenticated: true,
    isOffered: true,
    accessKeys: ['vorlan_card'],
    cardCount: 0,
    eligibility: undefined,
    hasFailed: true,
    isAskedAnew: false,
  };
  expect(getOnboardingState(facts)).toBe('LOAD_FAILED');
  expect(getOnboardingState({ ...facts, hasFailed: false })).toBe('LOADING');
  // hasFailed is still true here, but with all three facts known it no longer matters.
  const unverified = { ...facts, eligibility: 'needs_verification' } as const;
  expect(getOnboardingState(unverified)).toBe('UNVERIFIED');
  // The same no has to wait while a new read is under way.
  expect(getOnboardingState({ ...unverified, isAskedAnew: true })).toBe('LOADING');
  expect(getOnboardingState({ ...facts, eligibility: 'eligible' })).toBe('READY');
  expect(getOnboardingState({ ...facts, eligibility: 'eligible', accessKeys: undefined })).toBe(
    'LOAD_FAILED',
  );
});

test('the card shows its face, its back and its sheen by its angle', () => {
  // At 90 and 270 the card stands edge-on, which counts as its back. -30 is reduced to 330 and so
  // shows the front, 450 to 90 and so doesn't.
  expect([-30, 0, 89, 90, 270, 271, 450].map(showsFront)).toEqual([
    true,
    true,
    true,
    false,
    false,
    true,
    false,
  ]);
  // A drag of 150 points is half a turn, so 75 gives 90 degrees; 300 would give 360 and is held at
  // 180.
  expect([75, 300, -300].map(dragToRotation)).toEqual([90, 180, -180]);
  expect(hasTurnedOver(190, 170)).toBe(true);
  // Neither a move back across 180 nor a first reading without a previous one counts as a turn.
  expect([hasTurnedOver(170, 190), hasTurnedOver(190, null)]).toEqual([false, false]);
  expect(sheenAt(0)).toEqual({ opacity: 0.05, offset: 0 });
  expect(sheenAt(90)).toEqual({ opacity: 0.45, offset: 80 });
  // Beyond 90 degrees the opacity stays level while the offset keeps growing: -135 / 90 * 80 =
  // -120.
  expect(sheenAt(-135)).toEqual({ opacity: 0.45, offset: -120 });
  // Halfway from 0 to 45 degrees lies halfway from 0.05 to 0.3; the comparison is approximate
  // because of floating point.
  expect(sheenAt(22.5).opacity).toBeCloseTo(0.175);
});
