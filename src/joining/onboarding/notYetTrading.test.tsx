/*
 * Runs the onboarding, home and portfolio screens against a sandbox backend and checks what a
 * customer reads when verified but not yet able to trade. Each case sets the situations of one
 * customer on the backend, renders the route or component as that customer, then waits for the
 * text to appear. Situations have to be set before rendering, and the backend is reset before each
 * test so that none carries over.
 */
import { screen, waitFor } from '@testing-library/react';
import { profileLoaded, renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getCurrentRoute } from '../../base/navigation/navigationRef';
import { setFTUEBannerTimer } from '../../base/preferences';
import { queryClient } from '../../base/queryClient';
import { store } from '../../base/store/store';
import { DepositPendingBanner } from '../../tabs/home/ftue/stepBanners';
import { NothingOwned } from '../../tabs/portfolio/cards/NothingOwned';

// A customer can be verified and still have to wait: nothing may promise them a trade meanwhile.

const backend = runSandbox();
const customer = 'empty@vorlan.test';
const COOL_OFF = /24 hours/;

const DepositOnItsWay = () => <DepositPendingBanner ftueState="first-deposit-in-progress" />;

beforeEach(() => backend.reset());

test.each([
  [undefined, 'Your account is ready. You can deposit, buy and sell.', 'Deposit'],
  ['ukNewInvestor', /short assessment before you trade/, 'Continue'],
  ['ukAssessmentLocked', /locked for now/, 'Continue'],
  ['tradingCoolOff', COOL_OFF, 'Deposit'],
] as const)(
  'once verified, a customer in %s reads what comes next',
  async (situation, text, next) => {
    // The first row has no situation and shows the plain promise; the other rows replace it with
    // their own text.
    if (situation) await backend.situations({ [customer]: [situation] });
    await renderRoute('FullScreenBannerIdentityVerified', { customer });
    await screen.findByText(text);
    await screen.findByRole('button', { name: next });
    // Left out for the first row, whose expected text contains this very phrase.
    if (situation) expect(screen.queryByText(/You can deposit, buy and sell/)).toBeNull();
  },
);

test.each([
  [[], 'You can trade with it as soon as it arrives.'],
  [['tradingCoolOff' as const], COOL_OFF],
  [['ukNewInvestor' as const], 'You can trade with it once your account is up to date.'],
])('a first deposit on its way, in %j', async (situations, text) => {
  await backend.situations({ 'waiting@vorlan.test': situations });
  await renderApp(DepositOnItsWay, { customer: 'waiting@vorlan.test' });
  await screen.findByText(text);
});

test.each([
  [[], 'Your account is ready. Start with any amount that suits you.'],
  [['tradingCoolOff' as const], 'Your portfolio starts here'],
])('an empty portfolio, in %j', async (situations, text) => {
  await backend.situations({ [customer]: situations });
  await renderApp(NothingOwned, { customer });
  await profileLoaded();
  store.dispatch(setFTUEBannerTimer(1));
  // With no query in flight any more, the text is judged on settled data and not on a loading
  // state.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await screen.findByText(text);
});

test('an offer that leads past the usual checks ends at the wait', async () => {
  await backend.situations({ [customer]: ['tradingCoolOff', 'lossProtection'] });
  await renderRoute('Trade', { customer, params: { screen: 'LossProtectionAssetSelection' } });
  // The route asked for was Trade, so only a redirect can make the current route CoolOff.
  await waitFor(() => expect(getCurrentRoute()).toBe('CoolOff'));
});
