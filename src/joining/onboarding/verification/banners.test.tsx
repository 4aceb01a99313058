/*
 * Checks the verification banners, the deep link and the related screens against a sandbox
 * backend. Tests put a customer into named situations, render a banner or a route, and then look
 * at the visible texts or at the names in the root stack. Because loading is asynchronous, they
 * wait for a text or a state before they assert that something is absent.
 */
import { FlowNames, KycBanner } from '@frontend/kyc-flows';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import {
  getKycFlows,
  kycFlowLoadedSelector,
  useProMobileEarnOnboardingBanner,
  useProMobileHomeOnboardingBanner,
  useProMobileOrderFormOnboardingBanner,
} from '@frontend/onboarding-mobile';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { relaunch, renderApp, renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { navigationRef } from '../../../base/navigation/navigationRef';
import { openRoute } from '../../../base/navigation/openRoute';

/** A situation, the title of its banner, and the button that opens its flow, with the flow's name. */
const BANNERS = [
  ['ukReassessment', 'Finish your assessment to trade', 'Start', 'uk_finprom_remediation'],
  ['ukAssessmentLocked', 'Your assessment is locked for now'],
  ['tradingCoolOff', 'You can trade '],
  ['vintorMigration', 'Finish moving your Vintor account', 'Get started', 'vintor_remediation'],
  ['tarselTerms', 'Your account is moving to our partner', 'Continue', 'tarsel_terms_of_service'],
  ['tarselFailure', 'We couldn’t move your account', 'Continue', 'tarsel_terminal_failure'],
  ['vintorOffboarding', 'Withdraw your assets'],
  [
    'franceVasp',
    'A new company serves customers in France',
    'Review the change',
    'france_pl_bcm_remediation',
  ],
  ['ssnMismatch', 'Confirm your Social Security number', 'Confirm SSN', 'usa_gather_verified_ssn'],
  ['bcmMigrationAhead', 'Your account is moving to our local company'],
  [
    'identityRecheck',
    'Confirm your details to go on using your account.',
    'Continue',
    'pvi_remediation',
  ],
  ['usTerms', 'We’ve updated our terms', 'Review the terms', 'us_terms_of_service'],
  [
    'starterLimitsReached',
    'Add an ID to raise your limits',
    'Add my ID',
    'ndv_get_higher_limits_remediation',
  ],
  [
    'incidentNotice',
    'An important notice about your account',
    'Read the notice',
    'acknowledge_incident',
  ],
  ['latAmTaxId', 'Add your tax ID', 'Add tax ID', 'latam_individual_tax_id_remediation'],
  [
    'missingDocuments',
    'Verify your identity with your documents',
    'Continue',
    'eu_row_intermediate_remediation',
  ],
  ['italianIdentifier', 'Italy’s rules require', 'Continue', 'italy_vasp_remediation'],
  ['spainRegistration', 'Spain’s rules require', 'Continue', 'spain_vasp_remediation'],
  ['profileQuestions', 'United States: local rules require', 'Continue', 'post_t2'],
  ['futuresNeedSupport', 'We need to talk with you'],
  ['unverified', 'It takes a few minutes, and you need it to deposit money and buy.'],
  ['accountReview', 'It takes a few minutes. Meanwhile, you can go on as usual.'],
  ['verificationPending', 'Verification in progress'],
] as const;

/**
 * One sandbox serves all tests, so it is reset before each; otherwise situations would carry over.
 */
const backend = runSandbox();
const customer = 'empty@vorlan.test';
const routes = { Onboarding: () => null };

beforeEach(() => backend.reset());

/**
 * Titles match as substrings, so the table may hold just the start of a text that goes on with a
 * varying part, such as 'You can trade '. The result follows the table's order, not that of the
 * page.
 */
const shownTitles = () =>
  BANNERS.map(([, title]) => title).filter((title) => document.body.textContent?.includes(title));
/**
 * The names run from the bottom of the stack to the top, so the last one is the screen in front.
 */
const rootRoutes = () => navigationRef.current?.getRootState()?.routes.map(({ name }) => name);
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
/**
 * Looks at the top route alone. The flow name sits two levels deep because the outer params
 * address a nested navigator, and toMatchObject ignores whatever else is there.
 */
const expectFlow = (flowName: string) =>
  waitFor(() =>
    expect(navigationRef.current?.getRootState()?.routes.at(-1)).toMatchObject({
      name: 'Onboarding',
      params: { params: { flowName } },
    }),
  );

// The name is repeated before the row so that %s prints just the situation.
test.each(BANNERS.map((row) => [row[0], row] as const))(
  'the situation %s has its own banner, and no other',
  async (situation, [, title, button, flowName]) => {
    await backend.situations({ [customer]: [situation] });
    await renderApp(() => <KycBanner />, { customer, routes });
    // Comparing with a list of exactly one title also proves that no other banner of the table is
    // on the page.
    await waitFor(() => expect(shownTitles()).toEqual([title]));
    // Rows without a button name describe banners that are checked by title alone.
    if (!button) return;
    await press(button);
    await expectFlow(flowName);
  },
);

test('a remediation that is in review asks for nothing more, and says how it stands', async () => {
  await backend.situations({ [customer]: ['missingDocuments'] });
  // Sending the documents puts the remediation in review, so the pending title is expected in
  // place of the one the table gives for missingDocuments.
  await backend.control('sendDocuments', { email: customer, flow: FlowNames.EURowIntermediate });
  await renderApp(() => <KycBanner />, { customer, routes });
  await waitFor(() => expect(shownTitles()).toEqual(['Verification in progress']));
  await press('See status');
  // The status button leads to the same flow that the documents were sent for.
  await expectFlow(FlowNames.EURowIntermediate);
});

test('only a new customer’s review comes with first steps', async () => {
  await backend.situations({ [customer]: ['missingDocuments'] });
  await backend.control('sendDocuments', { email: customer, flow: FlowNames.EURowIntermediate });
  await renderApp(() => <KycBanner />, { customer });
  await screen.findByText('Verification in progress');
  // This absence means something only because the banner's title was awaited first.
  expect(screen.queryByText('Get started')).toBeNull();
  // Unmounts the first render, so that its texts can't satisfy the queries that follow.
  cleanup();

  await backend.situations({ [customer]: ['verificationPending'] });
  await renderApp(() => <KycBanner />, { customer });
  await screen.findByText('Get started');
});

test('a customer with only applications open has no banner', async () => {
  await backend.situations({ [customer]: ['mifidDerivatives', 'bundlesRetake'] });
  const { store } = await renderApp(() => <KycBanner />, { customer });
  // A page that hasn't loaded yet has no banner either, so the test waits for the flows before it
  // checks for none.
  await waitFor(() => expect(kycFlowLoadedSelector(store.getState())).toBe(true));
  expect(shownTitles()).toEqual([]);
});

test('of two banners the earlier in the chain shows, with the optional one beside it', async () => {
  setMockedFlags({ revampedKycBannerTone: true });
  // The terms are listed first and still lose to the identity check, which shows that the order
  // given here doesn't decide.
  await backend.situations({ [customer]: ['usTerms', 'identityRecheck', 'futuresNeedSupport'] });
  await renderApp(() => <KycBanner />, { customer });
  await screen.findByText('We need to confirm it’s you');
  await screen.findByText(/^We need to talk with you/);
  expect(shownTitles()).not.toContain('We’ve updated our terms');
});

/**
 * Turns the banners chosen for home, order form and earn into one line of text, in that order. The
 * shared prefix is cut, so a result of 'PdslBanner Empty Empty' means that only home has a banner.
 */
function ProductBanners() {
  const enabledProducts = { mifidDerivatives: true, mifidOIR: true, pdslDerivatives: true };
  return [
    useProMobileHomeOnboardingBanner({ hasDerivativesAccount: true, enabledProducts }),
    useProMobileOrderFormOnboardingBanner('margin', enabledProducts, true),
    useProMobileEarnOnboardingBanner({ hasOIRAccount: false, enabledProducts }),
  ]
    .map(({ name }) => name.replace('proMobileOnboarding', ''))
    .join(' ');
}

// The first two cases share futuresNeedSupport and differ in the second situation, which is enough
// to change the banner on home.
test.each([
  [['futuresNeedSupport', 'mifidMargin'], 'PdslBanner Empty Empty'],
  [['futuresNeedSupport', 'mifidDerivatives'], 'HomeMifidBanner Empty Empty'],
  [['mifidOptInRewards'], 'Empty Empty EarnMifidBanner'],
] as const)('the products’ banners in %j', async (situations, names) => {
  setMockedFlags({ showPdslRemediationBanner: true });
  await backend.situations({ [customer]: [...situations] });
  await renderApp(ProductBanners, { customer });
  await screen.findByText(names);
});

test('the link returns a verified customer, and opens nothing while the flows are unknown', async () => {
  await renderRoute('VerificationDeeplink', { customer });
  // A verified customer has nothing to do, so the link's screen has left the stack again.
  await waitFor(() => expect(rootRoutes()).toEqual(['HomeTabs']));
  cleanup();

  await backend.situations({ [customer]: ['unverified'] });
  // With the flows failing to load, the app can't tell whether there is anything to verify.
  await backend.fault({ route: 'GET /kyc/flows', status: 400 });
  await renderRoute('VerificationDeeplink', { customer });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // The link's screen is still in front: it has neither gone back nor opened a flow.
  expect(rootRoutes()).toEqual(['HomeTabs', 'VerificationDeeplink']);
  await backend.endFaults();
  fireEvent.click(retry);
  // After the retry the flow stands where the link's screen was, not on top of it.
  await waitFor(() => expect(rootRoutes()).toEqual(['HomeTabs', 'Onboarding']));
});

// A pass replaces the waiting screen with the verified one, while a rejection just removes it.
test.each([
  ['passFlowStep', ['HomeTabs', 'FullScreenBannerIdentityVerified']],
  ['rejectFlowStep', ['HomeTabs']],
] as const)(
  'the screen that tells of a review ends with it, on %s',
  async (outcome, routesAfter) => {
    await backend.situations({ [customer]: ['verificationPending'] });
    const { store } = await relaunch(customer);
    // The pending state must be in the store before the outcome is set, because the screen reacts
    // to the change away from pending, not to the outcome by itself.
    await waitFor(() => expect(kycFlowLoadedSelector(store.getState())).toBe(true));
    act(() => openRoute('FullScreenBannerExpressLoading'));
    await screen.findByText('Verifying your identity');
    await backend.control(outcome, { email: customer });
    // Loads the flows again, so that the outcome set in the backend reaches the store.
    store.dispatch(getKycFlows());
    await waitFor(() => expect(rootRoutes()).toEqual(routesAfter));
  },
);

test('the requirements are those of the customer’s country, and can be asked for again', async () => {
  // The first request fails, which brings up the retry text; once the fault ends, a press must
  // load the list.
  await backend.fault({ route: 'GET /kyc/tiers', status: 400 });
  await renderRoute('VerificationRequirements', { customer });
  const retry = await screen.findByText(/Tap to try again/);
  await backend.endFaults();
  fireEvent.click(retry);
  await screen.findByText('Social Security number');
  cleanup();

  await renderRoute('VerificationRequirements', { customer: 'yen@vorlan.test' });
  await screen.findByText('Photo ID');
  // The second customer's list has loaded by now, so the missing row is a difference between the
  // two customers and not a matter of timing.
  expect(screen.queryByText('Social Security number')).toBeNull();
});

test('the spin-to-win screen leaves the stack for the verification', async () => {
  await renderRoute('OnboardingSpinToWinActivation', { customer: 'unverified@vorlan.test' });
  await screen.findByText('Spin to win up to $2,500');
  await press('Verify your identity');
  // The activation screen is gone from the stack, so going back from the flow leads to the tabs.
  await waitFor(() => expect(rootRoutes()).toEqual(['HomeTabs', 'Onboarding']));
});
