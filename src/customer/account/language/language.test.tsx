/*
 * Tests how the selected language is worked out and how it travels between the screen, the store
 * and the customer's account. Most tests render the screen next to LanguagePreferenceSync, press a
 * language by its name, then read the account through the sandbox or the locale from the store.
 * Faults put on the sandbox's routes stand for old data, failures and slow answers.
 */
import { localeSelector, setAppLocale } from '@frontend/app-core';
import { getLocalEvents } from '@frontend/monorepo-tracking-legacy';
import { accountPreferencesLoadedSelector } from '@frontend/monorepo-user-account-legacy';
import { getPreferences } from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderApp } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { store } from '../../../base/store/store';
import { LanguagePreferenceSync } from './LanguagePreferenceSync';
import { LanguageScreen } from './LanguageScreen';
import { getLanguageChoice } from './useSelectLanguage';

const sandbox = runSandbox();
const customer = 'demo@vorlan.test';

/**
 * The screen alone only changes the locale in the store; the tests need the sync beside it to see
 * the account change too.
 */
const Synced = () => (
  <>
    <LanguagePreferenceSync />
    <LanguageScreen />
  </>
);

async function readAccountLanguage() {
  const { data } = await getPreferences({ query: { keys: 'global.language' } });
  return data.result?.['global.language']?.value;
}

/**
 * Saving runs in the background after a press, so the account is read again and again until it
 * matches or time runs out.
 */
const expectAccountLanguage = (locale: string) =>
  waitFor(async () => expect(await readAccountLanguage()).toBe(locale));

// The store is shared by all tests in this module, so the locale that one leaves behind has to be
// set back.
beforeEach(async () => {
  await sandbox.reset();
  store.dispatch(setAppLocale('en-US'));
});

// In order: the full locale beats the bare language, the language serves when its region is not
// offered, English stands in when neither is, and no codes at all select nothing.
test.each([
  [['en', 'en-GB', 'de'], 'en-GB', 'en', 'English (UK)'],
  [['en', 'de'], 'de-CH', 'de', 'Deutsch'],
  [['de'], 'ja-JP', 'ja', 'English'],
  [[], 'en-US', 'en', undefined],
])('of %j, the locale %s (%s) selects %s', (codes, locale, language, name) => {
  expect(getLanguageChoice(codes, locale, language).selectedLanguage?.displayName).toBe(name);
});

test('a choice is counted, saved, and holds at the next sign-in on a device in another language', async () => {
  const { unmount } = await renderApp(Synced, { customer });
  await expectAccountLanguage('en-US');
  fireEvent.click(screen.getByText('Deutsch'));
  await screen.findByText('Sprache');
  await expectAccountLanguage('de-DE');
  expect(getLocalEvents().map(({ properties }) => properties)).toContainEqual(
    expect.objectContaining({ from: 'en', to: 'de' }),
  );

  // Unmounting and setting a French locale imitates another device; German can then come only from
  // the account.
  unmount();
  act(() => void store.dispatch(setAppLocale('fr-FR')));
  await renderApp(Synced, { customer });
  await screen.findByText('Sprache');
});

// A bare language gets a region: de becomes de-DE, while en keeps the en-GB that the app already
// speaks.
test.each([
  ['de', 'en-US', 'de-DE'],
  ['en', 'en-GB', 'en-GB'],
])('%s, stored without its region, leads from %s to %s', async (value, locale, expected) => {
  store.dispatch(setAppLocale(locale));
  const body = { result: { 'global.language': { value } } };
  await sandbox.fault({ route: 'GET /preferences', body });
  await renderApp(Synced, { customer });
  await waitFor(() => expect(accountPreferencesLoadedSelector(store.getState())).toBe(true));
  await waitFor(() => expect(localeSelector(store.getState())).toBe(expected));
});

test('a region that is chosen is stored where the language had none', async () => {
  store.dispatch(setAppLocale('en-GB'));
  const body = { result: { 'global.language': { value: 'en' } } };
  await sandbox.fault({ route: 'GET /preferences', body });
  await renderApp(Synced, { customer });
  await waitFor(() => expect(accountPreferencesLoadedSelector(store.getState())).toBe(true));
  // Until the fault ends, reading the account would still answer with the fixed "en" and hide what
  // was saved.
  await sandbox.endFaults();
  fireEvent.click(await screen.findByText('English'));
  await expectAccountLanguage('en-US');
});

test('a save that fails leaves the app in the chosen language', async () => {
  await renderApp(Synced, { customer });
  await expectAccountLanguage('en-US');
  await sandbox.fault({ route: 'PUT /preferences', status: 500 });
  fireEvent.click(screen.getByText('Español'));
  await screen.findByText('Idioma');
  await expectAccountLanguage('en-US');
  expect(localeSelector(store.getState())).toBe('es-ES');
});

test('a choice holds that is made before the account’s settings have come', async () => {
  const { unmount } = await renderApp(Synced, { customer });
  await expectAccountLanguage('en-US');
  unmount();
  act(() => void store.dispatch(setAppLocale('fr-FR')));
  // Only one answer is held back, so the press comes before the settings while later reads are not
  // delayed.
  await sandbox.fault({ route: 'GET /preferences', answerDelayMs: 3000, times: 1 });
  await renderApp(Synced, { customer });
  fireEvent.click(screen.getByText('Deutsch'));
  await expectAccountLanguage('de-DE');
  expect(localeSelector(store.getState())).toBe('de-DE');
});
