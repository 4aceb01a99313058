import { createInstance, type InitOptions, type i18n, type ThirdPartyModule } from 'i18next';
import { hasTexts } from '../languages';
import { supportedLanguages } from '../supportedLanguages';
import { i18NDefaultVariables, type TranslationVariables } from '../variables';
import { english } from './english';
import { formats } from './formats';
import { logMissingTranslation } from './missingTranslations';
import { getPluralRule } from './pluralRules';
import { createTablesBackend, DEFAULT_NAMESPACE } from './tables';

const textRules: ThirdPartyModule = {
  type: '3rdParty',
  init({ services }) {
    for (const [name, format] of Object.entries(formats)) services.formatter?.add(name, format);
    services.pluralResolver.getRule = getPluralRule;
  },
};

const optionsFor = (locale: string): InitOptions => ({
  lng: locale,
  fallbackLng: 'en',
  resources: { en: { [DEFAULT_NAMESPACE]: english } },
  partialBundledLanguages: true,
  initAsync: false,
  // Keys hold dots, and some keys are the beginning of another.
  keySeparator: false,
  nsSeparator: false,
  ignoreJSONStructure: false,
  returnEmptyString: false,
  saveMissing: true,
  saveMissingPlurals: false,
  missingKeyHandler: (...report) => translationService.onMissingKey(...report),
  interpolation: { escapeValue: false, defaultVariables: i18NDefaultVariables },
  showSupportNotice: false,
});

const tablesBackend = createTablesBackend((language, table) => {
  // What has been corrected meanwhile stays so.
  translationEngine.addResourceBundle(language, DEFAULT_NAMESPACE, table, true);
  translationEngine.emit('textsCorrected');
});

export const translationEngine = createInstance().use(tablesBackend).use(textRules);

let englishEngine: i18n | undefined;

/** What shows before the stored language is known, such as a crash at the start, is English. */
export function getReadyEngine(): i18n {
  if (translationEngine.isInitialized) return translationEngine;
  if (!englishEngine) {
    englishEngine = createInstance().use(textRules);
    void englishEngine.init(optionsFor('en'));
  }
  return englishEngine;
}

export const translationService = {
  /** Called for every key without a text; the app may set its own. */
  onMissingKey: logMissingTranslation,

  async initialize(locale: string): Promise<void> {
    if (translationEngine.isInitialized || translationEngine.isInitializing) {
      await translationEngine.changeLanguage(locale);
      return;
    }
    await translationEngine.init(optionsFor(locale));
  },

  /** The languages to offer: those that are enabled and have texts. */
  availableLanguages: (enabledLanguages: readonly string[]): string[] =>
    Object.entries(supportedLanguages).flatMap(([key, { phraseCode }]) => {
      const isEnabled = enabledLanguages.includes(key) || enabledLanguages.includes(phraseCode);
      return hasTexts(key) && isEnabled ? [key] : [];
    }),

  /** Changes what the product's names in the texts stand for. */
  setVariables(defaultVariables: TranslationVariables): void {
    const { interpolation } = translationEngine.options;
    if (!interpolation || interpolation.defaultVariables === defaultVariables) return;
    interpolation.defaultVariables = defaultVariables;
    translationEngine.emit('languageChanged', translationEngine.language);
  },
};
