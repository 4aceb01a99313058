export interface SupportedLanguage {
  displayCode: string;
  /** The name in the list of languages, in the language itself. */
  displayName: string;
  fullCode: string;
  /** The tag that platforms know the language by. */
  htmlCode: string;
  /** Becomes the app's locale when the customer picks the language. */
  phraseCode: string;
  /** The code in analytics events. */
  monorepoCode: string;
  /** The code in surveys. */
  qualtricsCode: string;
}

const language = (
  displayName: string,
  locale: string,
  codes: Partial<SupportedLanguage> = {},
): SupportedLanguage => {
  const code = locale.split('-')[0] ?? locale;
  return {
    displayCode: code.toUpperCase(),
    displayName,
    fullCode: locale,
    htmlCode: locale,
    phraseCode: locale,
    monorepoCode: code,
    qualtricsCode: code.toUpperCase(),
    ...codes,
  };
};

export const supportedLanguages: Record<string, SupportedLanguage> = {
  en: language('English', 'en-US'),
  'en-GB': language('English (UK)', 'en-GB', {
    displayCode: 'EN-GB',
    monorepoCode: 'en-gb',
    qualtricsCode: 'EN-GB',
  }),
  'en-XPIRATE': language('English (Pirate)', 'en-XPIRATE', {
    displayCode: 'ARR',
    htmlCode: 'en-US',
    monorepoCode: 'en-xpirate',
  }),
  de: language('Deutsch', 'de-DE'),
  es: language('Español', 'es-ES'),
  fr: language('Français', 'fr-FR'),
  it: language('Italiano', 'it-IT'),
  ja: language('日本語', 'ja-JP', { qualtricsCode: 'JA' }),
  nl: language('Nederlands', 'nl-NL'),
  pl: language('Polski', 'pl-PL'),
  'pt-BR': language('Português (Brasil)', 'pt-BR', { qualtricsCode: 'PT-BR' }),
  tr: language('Türkçe', 'tr-TR'),
};
