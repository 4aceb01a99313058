/*
 * Runs the identity verification in the whole app against a sandbox backend, from the form to the
 * server's record of the flow. A test puts the customer into a situation or passes some steps,
 * opens the flow, then fills and submits it as a person would. Faults are set just before the
 * request that they are to hit, and with `times: 1` the next try goes through. Besides the texts
 * on screen, the tests check the current route, the number of submissions and what the server
 * holds.
 */
import { setAppLocale } from '@frontend/app-core';
import { getKycFlow } from '@frontend/kyc-flows';
import { type FlowSessionOptions, flowSessionManager } from '@frontend/kyc-flows-ui-mobile';
import { addLogSink } from '@frontend/logger';
import { persistentStorage } from '@frontend/storage';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { requestForegroundPermissionsAsync } from 'expo-location';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getCurrentRoute, navigationRef } from '../../base/navigation/navigationRef';
import { openRoute } from '../../base/navigation/openRoute';

// Location access is granted and the position fixed, so no device is needed. A test that wants a
// refusal overrides a single answer.
jest.mock('expo-location', () => ({
  requestForegroundPermissionsAsync: jest.fn(async () => ({ granted: true })),
  getCurrentPositionAsync: async () => ({ coords: { latitude: 30.27, longitude: -97.74 } }),
}));

const backend = runSandbox();

const DEMO = 'demo@vorlan.test';
const UNVERIFIED = 'unverified@vorlan.test';
const SUBMIT = 'POST /kyc/flows/{id}';
const READ = 'GET /kyc/flows/{id}';

const press = async (name: string) => fireEvent.click(await screen.findByText(name));

const getRootRoutes = () => navigationRef.current?.getRootState()?.routes.map(({ name }) => name);

/**
 * Waits for each field before changing it, in the order of the object, so it may be called before
 * the form has appeared.
 */
async function fill(texts: Record<string, string>) {
  for (const [label, value] of Object.entries(texts)) {
    fireEvent.change(await screen.findByLabelText(label), { target: { value } });
  }
}

/**
 * Moves the flow on at the backend, one step after the other. Called before `open`, it makes the
 * app start at a later step without filling in the earlier ones.
 */
async function skipSteps(count: number, email: string, flow: string) {
  for (let step = 0; step < count; step++) await backend.control('passFlowStep', { email, flow });
}

/**
 * A session is created only when options are given, and its id travels in the params. Without
 * options the flow opens with no session prepared.
 */
function open(customer: string, flowName: string, options?: FlowSessionOptions) {
  const flowExecutionDataId = options && flowSessionManager.newFlowSession(flowName, options).id;
  const params = { flowName, flowExecutionDataId };
  return renderRoute('Onboarding', { customer, params: { screen: 'KycFlowExecutor', params } });
}

/**
 * Valid answers to the first step of `intermediate`. Tests spread it and replace the one field
 * that they are about.
 */
const PERSON = {
  'First name': 'Una',
  'Last name': 'Reed',
  Day: '4',
  Month: '7',
  Year: '1990',
  'Phone number': '+1 555 010 0199',
};

beforeEach(() => backend.reset());

// Each situation stops the flow in its own way. The text tells the customer what to do, and Close
// must still lead back to the tabs.
test.each([
  ['unknownComponent', 'Verify on the web'],
  ['brokenDescription', 'Verify on the web'],
  ['reviewNeedsTfa', 'Turn on two-factor authentication'],
  ['reviewNeedsUnlock', 'Your settings are locked'],
  ['reviewNeedsSupport', 'We need to talk to you'],
  ['reviewNeedsSignOut', 'Sign out to continue'],
] as const)('in %s the flow says "%s", and can be left', async (situation, text) => {
  await backend.situations({ [DEMO]: [situation] });
  await open(DEMO, 'account_review');
  await screen.findByText(text);
  fireEvent.click(screen.getByLabelText('Close'));
  await waitFor(() => expect(getCurrentRoute()).toBe('HomeTabs'));
});

test('what was settled on the web or with support is noticed', async () => {
  // Passes a step behind the app's back. Nothing is pressed in between, so the app has to find out
  // by itself.
  const pass = () => backend.control('passFlowStep', { email: DEMO, flow: 'account_review' });
  await backend.situations({ [DEMO]: ['brokenDescription', 'reviewNeedsUnlock'] });
  await open(DEMO, 'account_review');
  await screen.findByText('Verify on the web');
  await pass();
  await screen.findByText('Your settings are locked');
  await pass();
  await screen.findByText('Your yearly review');
});

test('two-factor authentication that is on takes nobody out of its setup', async () => {
  await backend.situations({ [DEMO]: ['reviewNeedsTfa'] });
  await open(DEMO, 'account_review');
  await press('Set it up');
  await waitFor(() => expect(getCurrentRoute()).toBe('TfaPromotion'));
  // Nine steps are passed on the server while the setup screen is open, and the wait of six
  // seconds gives the app time to react. It must stay where it is; only going back shows the new
  // state of the flow.
  await skipSteps(9, DEMO, 'account_review');
  await act(() => new Promise((resolve) => setTimeout(resolve, 6000)));
  expect(getCurrentRoute()).toBe('TfaPromotion');
  act(() => navigationRef.current?.goBack());
  await waitFor(() => expect(getCurrentRoute()).toBe('OnboardingKycSubmitSuccess'));
});

test('a refusal that names no answer leads to support', async () => {
  await backend.situations({ [DEMO]: ['usTerms'] });
  // The refusal carries no field that could be marked, so there is nothing for the customer to
  // correct.
  await backend.fault({ route: SUBMIT, status: 400 });
  await open(DEMO, 'us_terms_of_service');
  await press('Agree and continue');
  await press('Cancel');
  await screen.findByText('Contact support');
});

// Without a button the form has to return on its own. The fault hits one read only, so the second
// one succeeds.
test.each([
  ['by itself', undefined],
  ['on demand', 'Try again'],
])('a flow that cannot be loaded is tried again %s', async (_how, button) => {
  await backend.fault({ route: READ, status: 400, times: 1 });
  await open(UNVERIFIED, 'intermediate');
  await screen.findByText('We couldn’t load your verification');
  if (button) await press(button);
  await screen.findByText('Tell us about yourself');
});

test('a birthday out of bounds is not sent', async () => {
  await open(UNVERIFIED, 'intermediate');
  await fill({ ...PERSON, Year: '1850' });
  await press('Continue');
  await screen.findByText(/Enter a date on or after/);
  // A count of zero shows that the form itself stopped the date, before any request.
  expect(await backend.calls(SUBMIT)).toBe(0);
});

test.each([
  ['en-US', ['Month', 'Day', 'Year']],
  ['de-DE', ['Tag', 'Monat', 'Jahr']],
])('a date is asked as %s writes it', async (locale, order) => {
  const { store } = await open(UNVERIFIED, 'intermediate');
  act(() => void store.dispatch(setAppLocale(locale)));
  const first = await screen.findByLabelText(order[0] ?? '');
  // The three boxes are read from their shared group, in document order, so the labels show the
  // order on screen.
  const boxes = within(first.closest('[role=group]') as HTMLElement).getAllByRole('textbox');
  expect(boxes.map((box) => box.getAttribute('aria-label'))).toEqual(order);
  // Puts the locale back, so that the tests after this one find the English labels again.
  act(() => void store.dispatch(setAppLocale('en-US')));
});

// With a plus the digits count as an international number, so +2125550199 isn't taken as a US one
// and is refused. Without it the customer's country supplies the code: (212) 555-0199 becomes +1
// 212 555 0199.
test('a phone number of one’s own country needs no code, and a form that was closed is kept', async () => {
  await open(UNVERIFIED, 'intermediate');
  await screen.findByText(/United States, \+1/);
  await fill({ ...PERSON, 'Phone number': '+2125550199' });
  await press('Continue');
  await screen.findByText(/Enter the whole number/);
  await fill({ 'Phone number': '(212) 555-0199' });
  await screen.findByText('+1 212 555 0199 · United States');
  fireEvent.click(screen.getByLabelText('Close'));
  await waitFor(() => expect(getCurrentRoute()).toBe('HomeTabs'));

  // Opens the flow a second time in the same running app. The answers must come from what was kept
  // at closing, as nothing had been submitted.
  act(() =>
    openRoute('Onboarding', { screen: 'KycFlowExecutor', params: { flowName: 'intermediate' } }),
  );
  await screen.findByDisplayValue('+1 212 555 0199');
  screen.getByDisplayValue('Una');
  await press('Continue');
  await screen.findByText('Where do you live?');
});

test('a submission that never arrived is sent again with what was typed', async () => {
  // The request is lost on its way, so the server is still on the first step and sending the same
  // answers again is right.
  await backend.fault({ route: SUBMIT, drop: true, times: 1 });
  await open(UNVERIFIED, 'intermediate');
  await fill(PERSON);
  await press('Continue');
  await press('Try again');
  await screen.findByText('Where do you live?');
});

test('a submission whose answer was lost is not sent to the next step', async () => {
  await open(UNVERIFIED, 'intermediate');
  await fill(PERSON);
  // Here the server has taken the answers, but the app doesn't learn of it, and its next read
  // fails too. Try again must therefore find out where the flow stands before it sends: a second
  // submission would give a person's details to the address step. The count of one proves that it
  // didn't.
  await backend.fault({ route: SUBMIT, loseAnswer: true, times: 1 });
  await backend.fault({ route: READ, status: 400, times: 1 });
  await press('Continue');
  await press('Try again');
  await screen.findByText('Where do you live?');
  expect(await backend.calls(SUBMIT)).toBe(1);
});

test('a refused tax number is marked and kept, and reaches no log or store', async () => {
  const logged: unknown[] = [];
  const stopLogging = addLogSink((entry) => logged.push(entry));
  // The tax number is asked in the third step.
  await skipSteps(2, UNVERIFIED, 'intermediate');
  const { store } = await open(UNVERIFIED, 'intermediate');
  await fill({ 'Social Security number': '666-12-3456' });
  await press('Student');
  await press('Continue');
  await screen.findByText(/• Social Security number/);
  await press('Try again');
  await screen.findByText(/We couldn’t accept this/);
  screen.getByDisplayValue('666-12-3456');
  stopLogging();
  const stored = persistentStorage.getAllKeys().map((key) => persistentStorage.getString(key));
  // Looks through the log entries, all stored values and the state of the store at once. Only the
  // end of the number is searched for, which also finds it where the first digits were cut off.
  expect(JSON.stringify([logged, stored, store.getState()])).not.toContain('12-3456');
});

test('a location that is refused says what to do, and one that is shared is confirmed', async () => {
  // Only the first request is refused; the second press gets the granted answer of the mock above.
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValueOnce({ granted: false } as never);
  await backend.situations({ [DEMO]: ['accountReview'] });
  await open(DEMO, 'account_review');
  await press('Start the review');
  await fill({ ...PERSON, 'E-mail for statements': 'una@mail.test' });
  await press('Nationality');
  await press('Albania');
  await press('City of birth');
  await press('Boston');
  await press('Continue');
  await fill({ 'Street address': '48 Maple Avenue', City: 'Austin', 'Postal code': '78701' });
  await press('Share my location');
  await screen.findByText(/Allow location access/);
  await press('Share my location');
  await screen.findByText('Your location will be sent with your answers.');
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
  await screen.findByText('Your finances');
});

describe('a button that submits and opens something', () => {
  const NOTICE = 'ndv_acknowledgement_us';
  // Asks the backend for the status of the notice, as the screen has moved on by then and can't
  // show it.
  const readStatus = async () => (await getKycFlow({ path: { id: NOTICE } })).data.result.status;

  // Runs after the reset at the top of the file, which would otherwise wipe this situation.
  beforeEach(() => backend.situations({ [DEMO]: ['verifiedWithoutDocuments'] }));

  test('leads to the other flow', async () => {
    await open(DEMO, NOTICE);
    await press('Get higher limits');
    await screen.findByText('Passport');
    expect(await readStatus()).toBe('completed');
  });

  test('leads to funding, but only once the answer has arrived', async () => {
    // The first submission is lost. Funding must not open on the press alone, or the customer
    // would leave with the notice unanswered on the server.
    await backend.fault({ route: SUBMIT, drop: true, times: 1 });
    await open(DEMO, NOTICE);
    await press('Deposit');
    await screen.findByText('Try again');
    expect(getCurrentRoute()).toBe('KycFlowForm');
    await press('Try again');
    await waitFor(() => expect(getRootRoutes()).toEqual(['HomeTabs', 'OneFunding']));
    expect(await readStatus()).toBe('completed');
  });
});

// While documents are pending there is nothing left to fill in, so both ways out have to lead to
// the tabs.
test.each(['Close', 'Continue'])('“%s” leaves documents that are being looked at', async (way) => {
  const children = [{ type: 'field', name: 'Identity' }];
  const result = {
    name: 'eu_row_intermediate_remediation',
    type: 'remediation',
    modality: 'blocking',
    status: 'open',
    title: 'intermediate_docs',
    next: {
      document_verifications: { verifications: [{ document_type: 'Identity', status: 'pending' }] },
      ui_schemas: { form: { 'ui:layout:mobile': [{ type: 'screen', children }] } },
    },
  };
  // Reading and submitting give the same answer, which keeps the flow at the pending document
  // whatever the app sends.
  for (const route of [READ, SUBMIT]) await backend.fault({ route, status: 200, body: { result } });
  await open(DEMO, result.name);
  await screen.findByText('Identity document received');
  fireEvent.click(await screen.findByRole('button', { name: way }));
  await waitFor(() => expect(getCurrentRoute()).toBe('HomeTabs'));
});

test('answers that are given again begin with empty fields', async () => {
  await open(UNVERIFIED, 'intermediate');
  await fill(PERSON);
  await press('Something not right?');
  await press('Answer again');
  // The form may take a moment to be built anew, so the first field is waited for. The day is
  // checked too, since a date is made of several boxes.
  await waitFor(() => expect(screen.getByLabelText('First name')).toHaveProperty('value', ''));
  expect(screen.getByLabelText('Day')).toHaveProperty('value', '');
});

test('another address takes the post code of the one before with it', async () => {
  await skipSteps(1, UNVERIFIED, 'intermediate');
  // The details leave out the postal code. The 10001 typed before belongs to another address, so
  // the field has to become empty instead of keeping it.
  const address_components = { address1: '48 Maple Avenue', city: 'Austin' };
  const body = { result: { address_components } };
  await backend.fault({ route: 'GET /address/details', status: 200, body });
  await open(UNVERIFIED, 'intermediate');
  await fill({ 'Postal code': '10001' });
  await press('Search for your address');
  fireEvent.change(await screen.findByPlaceholderText('Search'), { target: { value: 'maple' } });
  await press('48 Maple Avenue, Austin, TX, 78701');
  await screen.findByDisplayValue('Austin');
  expect(screen.getByLabelText('Postal code')).toHaveProperty('value', '');
});

test('starting over goes back to the first step on the server too', async () => {
  await backend.situations({ [DEMO]: ['accountReview'] });
  // Two steps are passed on the server first, so seeing the opening screen again means that the
  // server went back as well.
  await skipSteps(2, DEMO, 'account_review');
  await open(DEMO, 'account_review');
  await press('Start over');
  await screen.findByText('Your yearly review');
});

// This customer has already completed the flow, so it ends as soon as it opens. With the success
// screen, Done closes it; without, it goes to the tabs by itself. Either way the opener is told
// once and no active session remains.
test.each([true, false])(
  'a completed flow ends its session once (success screen: %s)',
  async (allowSuccessScreen) => {
    const onComplete = jest.fn();
    await open(DEMO, 'intermediate', { onComplete, allowSuccessScreen });
    if (allowSuccessScreen) {
      await screen.findByText(/Your identity is verified/);
      await press('Done');
    }
    await waitFor(() => expect(getCurrentRoute()).toBe('HomeTabs'));
    expect(onComplete).toHaveBeenCalledTimes(1);
    await waitFor(() => expect(flowSessionManager.getActiveFlowSession()).toBeUndefined());
  },
);

test('an opener that wants one step only is told when it is done', async () => {
  const onComplete = jest.fn();
  // With `autoStepChange` off, the first step alone counts as completion for the opener, although
  // the flow itself has more steps.
  await open(UNVERIFIED, 'intermediate', { onComplete, autoStepChange: false });
  await fill(PERSON);
  await press('Continue');
  await waitFor(() => expect(onComplete).toHaveBeenCalledTimes(1));
});
