/*
 * Runs the account effects, actions and selectors together against the fake backend of
 * `createTestAccount`. Most tests sign in, dispatch a load or a change, and wait for the state to
 * show the outcome; the selector and region tests at the end need no sign-in. The recurring
 * subject is order: answers that come after a sign-out, after a newer change, or not at all.
 * Handlers close over local variables, so a test can change the next answer while it runs.
 */
import { waitFor } from '@testing-library/react';
import {
  accountBaselRiskCodeSelector,
  accountPreferencesSelector,
  accountProfileLoadedSelector,
  accountProfileSelector,
  accountProfileTierSelector,
  accountRestrictedSelector,
  canExpressVerifySelector,
  changeAccountRecord,
  createLoadingSelector,
  extractAccountPreferencesValue,
  getBaselRiskWithFallback,
  hasAccountDataSelector,
  isUnverifiedCorporateAccountSelector,
  lastAccountFetchSelector,
  loadAccountPreferences,
  loadAccountProfile,
  loadAccountSettings,
  type StateWithUserAccount,
  updateAccountPreferences,
  userHashSelector,
} from '..';
import { createTestAccount } from '../testAccount';

/**
 * The name "Maine" is what the state code is looked up by, and the tax number is there to prove
 * that it stays out of the store.
 */
const profile = {
  country: 'US',
  province: { name: 'Maine' },
  created_time: 1_609_459_200,
  tier: 0,
  tier_bucket: 'none',
  tax_id: [{ country: 'US', value: '123-45-6789' }],
};
const settings = { account_id: 'AA11', analytics_cookie: 'hash', access_flags: {} };

/**
 * The profile's "US" and "Maine" lead to /countries/US, which gives "ME", and so to
 * /basel-risk/US_ME.
 */
const answers = {
  'GET /account/profile': () => ({ result: profile }),
  'GET /account/settings': () => ({ result: settings }),
  'GET /preferences': () => ({ result: { 'global.language': { value: 'de', is_valid: true } } }),
  'GET /countries/US': () => ({
    result: {
      country_code: 'USA',
      telephone_digits: [10],
      provinces: { 20: { abbr: 'ME', name: 'Maine' } },
    },
  }),
  'GET /basel-risk/US_ME': () => ({ result: { code: 'red', restricted: true } }),
};
/**
 * Loading is tracked by action type, so the selector is made from the type of the load action.
 */
const isProfileLoadingSelector = createLoadingSelector(loadAccountProfile.type);

// Undoes the `fetch` spy and the fake timers even when a test fails halfway.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('account data is loaded for a signed-in customer, and gone after the sign-out', async () => {
  // The first look-up gets a 503, so 'red' can only arrive through the retry.
  let riskLookUps = 0;
  const { store, requests, signIn, signOut } = createTestAccount({
    ...answers,
    'GET /basel-risk/US_ME': () =>
      riskLookUps++ === 0 ? { status: 503 } : answers['GET /basel-risk/US_ME'](),
  });
  // Nobody is signed in yet, so this must send no request.
  store.dispatch(loadAccountProfile());
  expect(requests).toEqual([]);

  await signIn();
  store.dispatch(loadAccountSettings());
  store.dispatch(loadAccountPreferences(['global.language']));
  store.dispatch(loadAccountProfile());
  // Read straight after the dispatch: the loading mark is set synchronously.
  expect(isProfileLoadingSelector(store.getState())).toBe(true);
  await waitFor(() => expect(accountBaselRiskCodeSelector(store.getState())).toBe('red'));

  const state = store.getState();
  expect(isProfileLoadingSelector(state)).toBe(false);
  expect(hasAccountDataSelector(state)).toBe(true);
  expect(accountRestrictedSelector(state)).toBe(true);
  expect(userHashSelector(state)).toBe('hash');
  // `toBe` compares identity: two calls on the same state must give the same Date object, or
  // components would see a change each time.
  expect(lastAccountFetchSelector(state)).toBe(lastAccountFetchSelector(state));
  expect(lastAccountFetchSelector(state)?.getTime()).toBeGreaterThan(Date.now() - 10_000);
  expect(extractAccountPreferencesValue(accountPreferencesSelector(state), 'global.language')).toBe(
    'de',
  );
  // Searches the whole state as text, so the number may not turn up under any other key either.
  expect(JSON.stringify(state)).not.toContain('123-45-6789');

  signOut();
  expect(accountProfileSelector(store.getState())).toBeUndefined();
  expect(accountPreferencesSelector(store.getState())).toBeUndefined();
});

test('an answer that comes after the sign-out is dropped', async () => {
  // Does nothing until the handler puts the real `resolve` in its place.
  let answer = (_profile: { result: unknown }) => {};
  const { store, signIn, signOut } = createTestAccount({
    'GET /account/profile': () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  });
  await signIn();
  store.dispatch(loadAccountProfile());
  // Without this wait `answer` could still be the empty function, and the test would pass without
  // any late answer.
  await waitFor(() => expect(fetch).toHaveBeenCalled());
  signOut();
  answer({ result: profile });
  // That nothing happens can't be waited for, so a wrongly accepted answer gets 20 ms to show up.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(accountProfileSelector(store.getState())).toBeUndefined();
  expect(isProfileLoadingSelector(store.getState())).toBe(false);
});

test('a profile that fails to load is neither loaded nor loading', async () => {
  // Read by the handler at each request, so setting it to 500 later affects the second load.
  let status = 200;
  const { store, signIn } = createTestAccount({
    ...answers,
    'GET /account/profile': () => ({ status, result: profile }),
  });
  await signIn();
  store.dispatch(loadAccountProfile());
  await waitFor(() => expect(accountProfileLoadedSelector(store.getState())).toBe(true));
  status = 500;
  store.dispatch(loadAccountProfile());
  await waitFor(() => expect(accountProfileLoadedSelector(store.getState())).toBe(false));
  expect(isProfileLoadingSelector(store.getState())).toBe(false);
  // The failed reload leaves the former profile in place: its tier can still be read.
  expect(accountProfileTierSelector(store.getState())).toBe(0);
});

test('preferences that are all null are loaded, and nothing is stored in them', async () => {
  const { store, signIn } = createTestAccount({
    'GET /preferences': () => ({ result: { 'global.language': null } }),
  });
  await signIn();
  store.dispatch(loadAccountPreferences(['global.language']));
  // An empty object means loaded, where undefined would mean not loaded; the null entry itself is
  // gone.
  await waitFor(() => expect(accountPreferencesSelector(store.getState())).toEqual({}));
});

const preferenceOf = (state: StateWithUserAccount, key: string) =>
  extractAccountPreferencesValue(accountPreferencesSelector(state), key);

// The columns are the case, the status of the first try to save 'de', the value held in the end,
// and how often 'de' is sent.
test.each([
  ['one that found no answer is sent again', 0, 'de', 2],
  ['so is one that met a server error', 500, 'de', 2],
  ['a refusal is final, and the former value is back', 400, 'fr', 1],
])('a preference holds at once: %s', async (_case, firstStatus, stored, sent) => {
  // The first 200 is for saving 'fr', the second status for 'de'; any further try falls back to
  // 200 below.
  const statuses = [200, firstStatus];
  const bodies: unknown[] = [];
  const { store, signIn } = createTestAccount({
    'GET /preferences': () => ({ result: { 'global.language': { value: 'fr', is_valid: true } } }),
    'PUT /preferences': (body) => {
      bodies.push(body);
      const status = statuses.shift() ?? 200;
      // Status 0 stands for no answer at all, which `fetch` reports by rejecting with a TypeError.
      if (!status) throw new TypeError('Failed to fetch');
      return { status };
    },
  });
  const getLanguage = () => preferenceOf(store.getState(), 'global.language');
  await signIn();
  jest.useFakeTimers();
  store.dispatch(updateAccountPreferences({ 'global.language': 'fr' }));
  // Lets the save of 'fr' finish, so that a refusal of 'de' has a settled value to go back to.
  await jest.advanceTimersByTimeAsync(10);
  store.dispatch(updateAccountPreferences({ 'global.language': 'de' }));
  expect(getLanguage()).toBe('de');
  // Time enough for a second sending. The backend still reads 'fr' then, so a check whether 'de'
  // was saved says no.
  await jest.advanceTimersByTimeAsync(1500);
  expect(getLanguage()).toBe(stored);
  // The first body is the save of 'fr' and is not counted.
  expect(bodies.slice(1)).toEqual(Array(sent).fill({ 'global.language': 'de' }));
});

test('an answer that is older than a change leaves it out, saved or not', async () => {
  const accepted = { a: { dt: '2026-01-01' } };
  const backend: Record<string, unknown> = { 'global.language': 'fr', terms: accepted };
  const held: (() => void)[] = [];
  // Empties the list as it answers, so a later wait for length 1 counts new requests only.
  const release = () => held.splice(0).forEach((answer) => void answer());
  /** As the backend acts: at once, while its answer is on its way for long. */
  const held$ = (result: unknown) =>
    new Promise<{ result: unknown }>((resolve) => held.push(() => resolve({ result })));
  const { store, signIn } = createTestAccount({
    'GET /preferences': () =>
      held$(Object.fromEntries(Object.entries(backend).map(([key, value]) => [key, { value }]))),
    'PUT /preferences': (body) => {
      Object.assign(backend, body);
      return {};
    },
  });
  const getTerms = () => preferenceOf(store.getState(), 'terms');
  const accept = (topic: string) =>
    changeAccountRecord<object>(store, 'terms', (others) => ({ ...others, [topic]: {} }));
  await signIn();
  // Must do nothing, since the preferences are not loaded yet; the check after the first load
  // would show a "too early" entry.
  accept('too early');
  store.dispatch(loadAccountPreferences(['terms']));
  await waitFor(() => expect(held).toHaveLength(1));
  release();
  await waitFor(() => expect(getTerms()).toEqual(accepted));

  store.dispatch(loadAccountPreferences(['terms', 'global.language']));
  await waitFor(() => expect(held).toHaveLength(1));
  // The held answer was built before this line and still says 'fr', so finding 'fr' at the end
  // proves that the answer was applied.
  backend['global.language'] = 'chosen elsewhere, after that load';
  accept('b');
  // Follows at once, so it has to build on the record that already holds "b" though that save is
  // still under way.
  accept('c');
  const all = { ...accepted, b: {}, c: {} };
  expect(getTerms()).toEqual(all);
  await waitFor(() => expect(backend.terms).toEqual(all));
  // With no save pending any more, the old answer can be kept out only by what is remembered about
  // finished saves.
  await waitFor(() => expect(store.getState().userAccount.unsavedPreferences).toEqual([]));
  release();
  await waitFor(() => expect(preferenceOf(store.getState(), 'global.language')).toBe('fr'));
  // The held answer had "terms" without "b" and "c"; taking it over would have lost both.
  expect(getTerms()).toEqual(all);
});

test('what a visitor would save is not kept for the next customer', async () => {
  const { store } = createTestAccount({});
  store.dispatch(updateAccountPreferences({ 'global.language': 'de' }));
  // Null is the fallback of the reader: the visitor's 'de' was refused and left nothing behind.
  expect(preferenceOf(store.getState(), 'global.language')).toBeNull();
});

test.each([
  [{ tier: 0, tier_bucket: 'none' }, false, true, false],
  [{ tier: 2, tier_bucket: 'express_failed' }, false, false, false],
  [{ tier: 0, tier_bucket: 'none' }, true, false, true],
  [{ tier: 3, tier_bucket: 'pro' }, true, false, false],
])(
  '%j, corporate %s: express %s, unverified corporate %s',
  (verification, is_corporate, express, corporate) => {
    // Cast because it holds just the parts that these two selectors are tested with.
    const state = {
      userAccount: {
        accountProfile: { ...profile, ...verification },
        accountSettings: { ...settings, account_tags: { user_kyc: { is_corporate } } },
      },
    } as unknown as StateWithUserAccount;
    expect(canExpressVerifySelector(state)).toBe(express);
    expect(isUnverifiedCorporateAccountSelector(state)).toBe(corporate);
  },
);

test('a region that the backend does not know is no risk, other failures are', async () => {
  // Only FR has a handler, so DE gets the 404 that counts as no risk, while the 500 for FR is
  // passed on.
  createTestAccount({ 'GET /basel-risk/FR': () => ({ status: 500 }) });
  await expect(getBaselRiskWithFallback('DE')).resolves.toEqual({
    code: 'green',
    restricted: false,
  });
  await expect(getBaselRiskWithFallback('FR')).rejects.toMatchObject({ response: { status: 500 } });
});
