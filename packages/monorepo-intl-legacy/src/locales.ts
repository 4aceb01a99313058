import { getLanguageTag } from './device';
import { type SupportedLanguage, supportedLanguages } from './supportedLanguages';

/** The record that stands for a language when none names its region. */
const KEYS_BY_LANGUAGE = new Map([
  ...Object.keys(supportedLanguages).map((key) => [key, key] as const),
  ['pt', 'pt-BR'],
]);

const REGION = /^(?:[a-z]{2}|\d{3})$/i;

/** Language and region of a locale tag; other parts, such as a script, are left out. */
export function splitLocale(locale: string): { language: string; region: string | undefined } {
  const [language = '', ...rest] = locale.split('-');
  return { language, region: rest.find((part) => REGION.test(part)) };
}

export function getSupportedLanguage(
  code: string,
  languages: Record<string, SupportedLanguage> = supportedLanguages,
): SupportedLanguage | undefined {
  const named = Object.values(languages).find((language) =>
    [
      language.displayCode,
      language.displayName,
      language.fullCode,
      language.htmlCode,
      language.phraseCode,
    ].includes(code),
  );
  return named ?? languages[KEYS_BY_LANGUAGE.get(splitLocale(code).language.toLowerCase()) ?? ''];
}

/** The locale that a customer gets who asks for a language and for no region that the app has. */
export const getLocaleByLangTag = (language: string): string =>
  getSupportedLanguage(language)?.phraseCode ?? language;

/**
 * The locale whose way of writing dates and numbers suits an app locale. The app has one German,
 * yet a device from Austria or Switzerland keeps the way of its region.
 */
export function getDateFormattingLocale(locale: string): string {
  const { language } = splitLocale(locale);
  const device = getLanguageTag();
  const isRegionOfLanguage =
    locale === getLocaleByLangTag(language) &&
    splitLocale(device).language === language &&
    !Object.values(supportedLanguages).some(({ phraseCode }) => phraseCode === device);
  return isRegionOfLanguage ? device : (getSupportedLanguage(locale)?.htmlCode ?? locale);
}
