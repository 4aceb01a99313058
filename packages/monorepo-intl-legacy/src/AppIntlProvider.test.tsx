import {
  createAppSharedReducer,
  localeSelector,
  moduleManager,
  type StateWithAppShared,
} from '@frontend/app-core';
import { addLogSink, type LogEntry } from '@frontend/logger';
import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react';
import { useTranslation } from 'react-i18next';
import { Provider } from 'react-redux';
import {
  AppIntlProvider,
  i18NDefaultTarselVariables,
  inNamespace,
  onDemand,
  translationEngine,
  translationService,
  useCountriesIndex,
} from '.';
import { getLocaleToChangeTo } from './enabledLanguages';

const broken = onDemand(() => Promise.reject(new Error('offline')));

moduleManager.defineModule('feature', () => ({
  translations: {
    en: {
      'TRADE.TITLE': 'Trade on {{APP_FUTURES_TITLE}}',
      'TRADE.TITLE.HINT': 'Get {{asset, startsWithVowel}}',
      'TRADE.ONLY_ENGLISH': 'English only',
      'TRADE.DAYS_one': '{{count}} day',
      'TRADE.DAYS_other': '{{count}} days',
    },
    de: onDemand(async () => ({
      default: { 'TRADE.TITLE': 'Handeln mit {{APP_FUTURES_TITLE}}', 'TRADE.ONLY_ENGLISH': '' },
    })),
    fr_FR: { 'TRADE.DAYS_one': '{{count}} jour', 'TRADE.DAYS_other': '{{count}} jours' },
    ja: broken,
    ...inNamespace('sdk', { en: { 'TRADE.TITLE': 'Kept apart' } }),
  },
}));
moduleManager.configure({ app: {}, intl: { translationEngine } });

function Texts() {
  const { t } = useTranslation();
  const { countries } = useCountriesIndex();
  return (
    <>
      <h1>{t('TRADE.TITLE')}</h1>
      <p>{Object.values(countries)[1]}</p>
    </>
  );
}

const createStore = (locale: string) => {
  const slice = createAppSharedReducer({ locale });
  return configureStore({
    reducer: { appShared: slice },
    preloadedState: {
      appShared: { ...slice(undefined, { type: '' }), _persist: { version: 1, rehydrated: true } },
    } as StateWithAppShared,
  });
};

test('the app shows in the stored language and follows a change of it', async () => {
  const store = createStore('de-AT');
  const { container } = render(
    <Provider store={store}>
      <AppIntlProvider ipCountry="DE">
        <Texts />
      </AppIntlProvider>
    </Provider>,
  );
  expect(container.textContent).toBe('');
  expect(await screen.findByText('Handeln mit Vorlan Futures')).toBeTruthy();
  expect(screen.getByText('Ägypten')).toBeTruthy();
  expect(localeSelector(store.getState())).toBe('de-DE');

  await act(() => translationEngine.changeLanguage('en-US'));
  expect(screen.getByText('Trade on Vorlan Futures')).toBeTruthy();
  act(() => translationService.setVariables(i18NDefaultTarselVariables));
  expect(screen.getByText('Trade on Vorlan Derivatives')).toBeTruthy();
});

test('a text that a language lacks reads in English, one without any text is logged', async () => {
  const entries: LogEntry[] = [];
  addLogSink((entry) => entries.push(entry));
  await translationService.initialize('de-DE');
  const { t } = translationEngine;

  expect(t('TRADE.ONLY_ENGLISH')).toBe('English only');
  expect(t('TRADE.TITLE.HINT', { lng: 'en', asset: 'ETH' })).toBe('Get an ETH');
  expect(t('TRADE.TITLE', { ns: 'sdk' })).toBe('Kept apart');
  expect(t('TRADE.GONE', { count: 2 })).toBe('TRADE.GONE');
  expect(t('1,234.56')).toBe('1,234.56');
  expect(t('TRADE.ELSEWHERE', { defaultValue: 'Given' })).toBe('Given');
  expect(entries.map(({ message, persist }) => [message, persist])).toEqual([
    ['Missing translation: TRADE.GONE', true],
  ]);
});

test('counts take the form of one or of many', async () => {
  await translationEngine.changeLanguage('fr-FR');
  const { t } = translationEngine;
  expect([0, 1, 1_000_000].map((count) => t('TRADE.DAYS', { count }))).toEqual([
    '0 jour',
    '1 jour',
    '1000000 jours',
  ]);
});

test('values in a text run no instructions of their own', async () => {
  const asset = '$t(TRADE.ONLY_ENGLISH) {{APP_TITLE}}';
  expect(translationEngine.t('TRADE.TITLE.HINT', { lng: 'en', asset })).toBe(`Get a ${asset}`);
});

test('a language whose texts do not arrive leaves the app in English', async () => {
  await translationEngine.changeLanguage('ja-JP');
  expect(translationEngine.t('TRADE.ONLY_ENGLISH')).toBe('English only');
});

test('languages are offered when they are enabled and have texts', () => {
  expect(translationService.availableLanguages(['en', 'en-GB', 'de-DE', 'ja', 'xx'])).toEqual([
    'en',
    'en-GB',
    'de',
  ]);
});

test.each([
  ['pt-PT', ['en', 'pt'], 'pt-BR'],
  ['pt-BR', ['en', 'pt'], undefined],
  ['de-DE', ['en', 'fr'], 'en-US'],
  ['de-DE', ['de', 'de-DE'], undefined],
  ['en-xpirate', ['en', 'en-XPIRATE'], undefined],
  ['', ['en'], 'en-US'],
  ['de-DE', [], undefined],
])('in %s with %j enabled the app changes to %s', (locale, enabled, expected) => {
  expect(getLocaleToChangeTo(locale, enabled)).toBe(expected);
});
