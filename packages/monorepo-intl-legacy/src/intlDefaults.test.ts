import { moduleManager } from '@frontend/app-core';
import { getDeviceLocale } from '@frontend/device-locale';
import { addLogSink } from '@frontend/logger';
import {
  getCountryCodeForBaselRisk,
  getDateFormattingLocale,
  getDefaultCountry,
  getDefaultLanguage,
  getDefaultLocale,
  getDefaultQuoteForCountry,
  getDefaultRegion,
  getDeviceLanguageCode,
  getSupportedLanguage,
  i18NDefaultTarselVariables,
  translationEngine,
} from '.';

jest.mock('@frontend/device-locale', () => ({
  getDeviceLocale: jest.fn(),
}));

const setDevice = (languageTag: string, regionCode: string | null = null) =>
  jest
    .mocked(getDeviceLocale)
    .mockReturnValue({ languageTag, regionCode, languageCode: languageTag.slice(0, 2) });

const configure = (intl: object) =>
  moduleManager.configure({ app: {}, intl: { translationEngine, ...intl } });

test('the device gives the defaults until the app has configured the module', () => {
  const warnings: string[] = [];
  addLogSink(({ logger, message }) => warnings.push(`${logger}: ${message}`));
  setDevice('fr-CA', 'ca');

  expect([getDefaultCountry(), getDefaultLocale(), getDefaultQuoteForCountry('ca')]).toEqual([
    'CA',
    'fr-CA',
    'CAD',
  ]);
  expect(warnings[0]).toBe('intl-service: intlModule is not configured, using fallback values.');

  configure({ defaultCountry: 'GB', defaultLocale: 'en', defaultQuotes: { CA: 'USD' } });
  expect([getDefaultCountry(), getDefaultLocale(), getDefaultQuoteForCountry('ca')]).toEqual([
    'GB',
    'en',
    'USD',
  ]);
  expect([getDefaultLanguage(), getDefaultRegion()]).toEqual(['en', 'CA']);

  configure({ defaultCountry: '', defaultLocale: '' });
  expect([getDefaultCountry(), getDefaultLocale()]).toEqual(['CA', 'fr-CA']);
});

test('a device without locales speaks English', () => {
  jest.mocked(getDeviceLocale).mockReturnValue([] as never);
  expect(getDeviceLanguageCode()).toBe('en');
});

test.each([
  ['Deutsch', 'de-DE'],
  ['DE', 'de-DE'],
  ['de-AT', 'de-DE'],
  ['en', 'en-US'],
  ['en-GB', 'en-GB'],
  ['pt-PT', 'pt-BR'],
  ['xx', undefined],
])('the language "%s" is the one of %s', (code, phraseCode) => {
  expect(getSupportedLanguage(code)?.phraseCode).toBe(phraseCode);
});

test.each([
  ['de-DE', 'de-AT', 'de-AT'],
  ['de-DE', 'en-US', 'de-DE'],
  ['en-US', 'en-CA@posix', 'en-CA'],
  ['en-US', 'en-GB', 'en-US'],
  ['en-GB', 'en-CA', 'en-GB'],
  ['en-XPIRATE', 'en-CA', 'en-US'],
])('an app in %s on a device in %s writes dates as in %s', (locale, device, expected) => {
  setDevice(device);
  expect(getDateFormattingLocale(locale)).toBe(expected);
});

test('the risk of a country is asked for under its upper-case code', () => {
  expect(['us', 'DE', 'ZZ', undefined].map(getCountryCodeForBaselRisk)).toEqual([
    'US',
    'DE',
    undefined,
    undefined,
  ]);
  expect(i18NDefaultTarselVariables.APP_FUTURES_TITLE).toBe('Vorlan Derivatives');
});

test.each(['de-AT-u-fw-mon-mu-celsius', 'de-AT@euro'])('the device tag %s is de-AT', (tag) => {
  setDevice(tag);
  expect(getDateFormattingLocale('de-DE')).toBe('de-AT');
});
