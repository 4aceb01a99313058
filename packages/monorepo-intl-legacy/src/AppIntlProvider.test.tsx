import './intlModule';
import {
  createAppSharedReducer,
  localeSelector,
  moduleManager,
  type StateWithAppShared,
} from '@frontend/app-core';
import { configureStore } from '@reduxjs/toolkit';
import { act, render, renderHook, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import {
  AppIntlProvider,
  defineTexts,
  i18NDefaultTarselVariables,
  translationEngine,
  translationService,
  useCountriesIndex,
} from '.';
import { getLocaleToChangeTo } from './enabledLanguages';

const { t, useTranslation } = defineTexts({
  'TRADE.TITLE': 'Trade on {{APP_FUTURES_TITLE}}',
  'TRADE.TITLE.HINT': 'Get {{asset, startsWithVowel}}',
  'TRADE.ONLY_ENGLISH': 'English only',
  'TRADE.DAYS_one': '{{count}} day',
  'TRADE.DAYS_other': '{{count}} days',
});

let isOffline = true;

moduleManager.defineModule('feature', () => ({
  translations: {
    de: async () => ({
      default: {
        'TRADE.TITLE': 'Handeln mit {{APP_FUTURES_TITLE}}',
        'TRADE.ONLY_ENGLISH': '',
        'LATE.TRANSLATED': 'Übersetzt',
      },
    }),
    fr_FR: async () => ({
      default: { 'TRADE.DAYS_one': '{{count}} jour', 'TRADE.DAYS_other': '{{count}} jours' },
    }),
    ja: async () => {
      if (isOffline) throw new Error('offline');
      return { default: { 'TRADE.ONLY_ENGLISH': '日本語' } };
    },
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
  expect(document.documentElement.lang).toBe('de-AT');

  await act(() => translationEngine.changeLanguage('en-US'));
  expect(screen.getByText('Trade on Vorlan Futures')).toBeTruthy();
  expect(document.documentElement.lang).toBe('en-US');
  act(() => translationService.setVariables(i18NDefaultTarselVariables));
  expect(screen.getByText('Trade on Vorlan Derivatives')).toBeTruthy();
});

test('a text that a language lacks reads in English', async () => {
  await translationService.initialize('de-DE');

  expect(t('TRADE.ONLY_ENGLISH')).toBe('English only');
});

test('a table that loads after the start reads in the language that is shown', () => {
  const late = defineTexts({ 'LATE.TRANSLATED': 'Translated', 'LATE.NEW': 'New' });
  expect([late.t('LATE.TRANSLATED'), late.t('LATE.NEW')]).toEqual(['Übersetzt', 'New']);
});

test('a correction shows at once, and outlasts a table that loads after it', () => {
  const { result } = renderHook(useTranslation);
  const before = result.current.t;
  act(() => {
    translationEngine.addResourceBundle('en', 'translation', { 'LATE.FEE': 'Fee' }, true, true);
    translationEngine.emit('textsCorrected');
  });
  expect(result.current.t).not.toBe(before);
  expect(defineTexts({ 'LATE.FEE': 'Fe' }).t('LATE.FEE')).toBe('Fee');
});

test('counts take the form of one or of many', async () => {
  await translationEngine.changeLanguage('fr-FR');
  expect([0, 1, 1_000_000].map((count) => t('TRADE.DAYS', { count }))).toEqual([
    '0 jour',
    '1 jour',
    '1000000 jours',
  ]);
});

test('values in a text run no instructions of their own', async () => {
  const asset = '$t(TRADE.ONLY_ENGLISH) {{APP_TITLE}}';
  expect(t('TRADE.TITLE.HINT', { asset })).toBe(`Get ${asset}`);
});

test('a language whose texts do not arrive leaves the app in English until they do', async () => {
  jest.useFakeTimers();
  const changing = translationEngine.changeLanguage('ja-JP');
  await jest.advanceTimersByTimeAsync(10_000);
  await changing;
  const { result } = renderHook(useTranslation);
  expect(result.current.t('TRADE.ONLY_ENGLISH')).toBe('English only');
  isOffline = false;
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(result.current.t('TRADE.ONLY_ENGLISH')).toBe('日本語');
  jest.useRealTimers();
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
