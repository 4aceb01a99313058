import { createInstance, type ThirdPartyModule } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { sharedLanguages } from '../languages';
import { splitLocale } from '../locales';
import { supportedLanguages } from '../supportedLanguages';
import { i18NDefaultVariables, type TranslationVariables } from '../variables';
import { formats } from './formats';
import { logMissingTranslation } from './missingTranslations';
import { getPluralRule } from './pluralRules';
import { DEFAULT_NAMESPACE, getNamespaces, tablesBackend } from './tables';

const textRules: ThirdPartyModule = {
  type: '3rdParty',
  init({ services }) {
    for (const [name, format] of Object.entries(formats)) services.formatter?.add(name, format);
    services.pluralResolver.getRule = getPluralRule;
  },
};

export const translationEngine = createInstance()
  .use(initReactI18next)
  .use(tablesBackend)
  .use(textRules);

export const translationService = {
  /** Called for every key without a text; the app may set its own. */
  onMissingKey: logMissingTranslation,

  async initialize(locale: string): Promise<void> {
    if (translationEngine.isInitialized || translationEngine.isInitializing) {
      await translationEngine.changeLanguage(locale);
      return;
    }
    await translationEngine.init({
      lng: locale,
      fallbackLng: 'en',
      ns: getNamespaces(),
      defaultNS: DEFAULT_NAMESPACE,
      initAsync: false,
      maxRetries: 2,
      // Keys hold dots, and some keys are the beginning of another.
      keySeparator: false,
      nsSeparator: false,
      ignoreJSONStructure: false,
      returnEmptyString: false,
      saveMissing: true,
      saveMissingPlurals: false,
      missingKeyHandler: (...report) => translationService.onMissingKey(...report),
      interpolation: { escapeValue: false, defaultVariables: i18NDefaultVariables },
      react: { useSuspense: false, bindI18nStore: 'added' },
      showSupportNotice: false,
    });
  },

  /** The languages to offer: those that are enabled and have texts. */
  availableLanguages: (enabledLanguages: readonly string[]): string[] =>
    Object.entries(supportedLanguages).flatMap(([key, { phraseCode }]) => {
      const hasTexts = key in sharedLanguages || splitLocale(key).language in sharedLanguages;
      const isEnabled = enabledLanguages.includes(key) || enabledLanguages.includes(phraseCode);
      return hasTexts && isEnabled ? [key] : [];
    }),

  /** Changes what the product's names in the texts stand for. */
  setVariables(defaultVariables: TranslationVariables): void {
    const { interpolation } = translationEngine.options;
    if (!interpolation || interpolation.defaultVariables === defaultVariables) return;
    interpolation.defaultVariables = defaultVariables;
    translationEngine.emit('languageChanged', translationEngine.language);
  },
};
