/*
 * Tests the nav bar of the home tab inside the whole app, in both designs. Flags choose the design
 * before each render, and changes to the store then show how the bar reacts while it is on screen.
 * The tests of the rewards pill turn the redesign off, because only the older bar contains it.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { setAccountProfile } from '@frontend/monorepo-user-account-legacy';
import { setLocalExperiments } from '@frontend/statsig';
import { act, fireEvent, screen } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { setBalancesVisible } from '../../base/preferences/preferencesSlice';
import { TabNavBar } from './TabNavBar';

runSandbox();

const Bar = () => <TabNavBar screen="Home" />;
const customer = 'demo@vorlan.test';

test('the redesigned bar shows the balance unless it is hidden, and warns in the United Kingdom', async () => {
  setMockedFlags({ agenticUIRedesignEnabled: true });
  const { store } = await renderApp(Bar, { customer });
  const pill = await screen.findByTestId('HeaderBalancePill');
  expect(pill.textContent).toMatch(/^\$[\d,.]+$/);
  // The element found above is kept, so this also checks that the pill stays mounted and changes
  // its text in place.
  act(() => void store.dispatch(setBalancesVisible(false)));
  expect(pill.textContent).toBe('••••');

  // The banner has to be absent first, or its presence after the change of country would prove
  // nothing.
  expect(screen.queryByTestId('GBRegulatoryBanner-Home')).toBeNull();
  act(
    () =>
      void store.dispatch(
        setAccountProfile({ tier: 3, tier_bucket: 'intermediate', created_time: 1, country: 'GB' }),
      ),
  );
  // This is the assertion: `getByTestId` throws if the banner isn't there.
  screen.getByTestId('GBRegulatoryBanner-Home');
});

test.each([false, true])('the bell leads to the notifications (redesign: %s)', async (isOn) => {
  setMockedFlags({ agenticUIRedesignEnabled: isOn });
  await renderApp(Bar, { customer, routes: { Notifications: () => 'Nothing new' } });
  // The pattern is open at its end, so a label that goes on after the word still matches.
  fireEvent.click(screen.getByRole('button', { name: /^Notifications/ }));
  await screen.findByText('Nothing new');
});

describe('the rewards pill', () => {
  // Without this route `RewardsHubNavBarItem` renders nothing, whatever the flags say.
  const routes = { RewardsHub: () => 'Your rewards' };

  test('has a dot for new promotions until it has led to the hub', async () => {
    // A free spin would keep the dot, and first steps give the avatar another.
    setMockedFlags({ agenticUIRedesignEnabled: false, rewardsSpinToWinExperiment: 'control' });
    setLocalExperiments({ launchpad: 'control' });
    await renderApp(Bar, { customer, routes });
    const pill = await screen.findByRole('button', { name: 'Get $10' });
    // Fails on two dots as well as on none, so the pill's must be the only one.
    screen.getByTestId('DotBadge');
    fireEvent.click(pill);
    await screen.findByText('Your rewards');
    expect(screen.queryByTestId('DotBadge')).toBeNull();
  });

  test('shows without promotions only where the membership is offered', async () => {
    // With the incentives off, only the membership can bring up the pill, and it then reads
    // "Rewards" instead of an amount.
    const flags = { agenticUIRedesignEnabled: false, userActivationIncentivesEnabled: false };
    setMockedFlags({ ...flags, enableSubscriptionPlans: false });
    const { unmount } = await renderApp(Bar, { customer, routes });
    expect(screen.queryByRole('button', { name: 'Rewards' })).toBeNull();
    // The first app must leave the document, or the later query could search both.
    unmount();
    setMockedFlags({ ...flags, enableSubscriptionPlans: true });
    await renderApp(Bar, { customer, routes });
    await screen.findByRole('button', { name: 'Rewards' });
  });
});
