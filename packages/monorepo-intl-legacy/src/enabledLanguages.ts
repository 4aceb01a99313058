import { hasTexts } from './languages';
import { getLocaleByLangTag, splitLocale } from './locales';
import { supportedLanguages } from './supportedLanguages';

const codesOf = (keys: string[]) => [
  ...new Set(keys.flatMap((key) => [key, supportedLanguages[key]?.phraseCode ?? key])),
];

const WITH_TEXTS = codesOf(Object.keys(supportedLanguages).filter(hasTexts));

/** The regulators of these countries approve the app's texts in single languages only. */
const BY_COUNTRY: Record<string, readonly string[]> = { GB: codesOf(['en', 'en-GB']) };

interface CustomerCountries {
  ipCountry?: string;
  kycCountry?: string;
}

/** Codes and tags that a customer may choose; where they are verified counts before where they are. */
export const useEnabledLanguages = ({
  ipCountry,
  kycCountry,
}: CustomerCountries): readonly string[] => BY_COUNTRY[kycCountry || ipCountry || ''] ?? WITH_TEXTS;

/** The locale that the app must change to, if its language is not among the enabled ones. */
export function getLocaleToChangeTo(
  currentLocale: string,
  enabledLanguages: readonly string[],
): string | undefined {
  // The engine writes variants in lower case, the table does not.
  const isEnabled = (code: string) =>
    enabledLanguages.some((enabled) => enabled.toLowerCase() === code.toLowerCase());

  if (enabledLanguages.length === 0) return undefined;
  const { language } = splitLocale(currentLocale);
  if (!isEnabled(language)) return 'en-US';
  const defaultLocale = getLocaleByLangTag(language);
  return isEnabled(currentLocale) || defaultLocale === currentLocale ? undefined : defaultLocale;
}
