import { moduleManager } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import type { i18n } from 'i18next';
import { getDeviceCountry, getLanguageTag } from './device';
import { sharedLanguages } from './languages';
import { splitLocale } from './locales';
import { DEFAULT_QUOTES, type QuotesByCountry } from './quotes';

export interface IntlSettings {
  defaultCountry?: string;
  defaultLocale?: string;
  defaultQuotes?: QuotesByCountry;
  translationEngine: i18n;
}

export const intlModuleConfig = moduleManager.defineModule(
  'intl',
  ({
    defaultCountry,
    defaultLocale,
    defaultQuotes,
    translationEngine,
  }: Partial<IntlSettings> = {}) => ({
    defaultCountry: defaultCountry || getDeviceCountry(),
    defaultLocale: defaultLocale || getLanguageTag(),
    defaultQuotes: defaultQuotes || DEFAULT_QUOTES,
    translations: sharedLanguages,
    translationEngine,
  }),
);

const logger = getLogger('intl-service');

function isConfigured(): boolean {
  try {
    return Boolean(intlModuleConfig('defaultCountry'));
  } catch {
    logger.warn('intlModule is not configured, using fallback values.');
    return false;
  }
}

// Packages ask for these as they load, so each call looks again whether the app has settings.
export const getDefaultCountry = (): string =>
  isConfigured() ? intlModuleConfig('defaultCountry') : getDeviceCountry();

export const getDefaultLocale = (): string =>
  isConfigured() ? intlModuleConfig('defaultLocale') : getLanguageTag();

export const getDefaultQuotes = (): QuotesByCountry =>
  isConfigured() ? intlModuleConfig('defaultQuotes') : DEFAULT_QUOTES;

export const getDefaultLanguage = (): string => splitLocale(getDefaultLocale()).language;

export const getDefaultRegion = (): string =>
  splitLocale(getDefaultLocale()).region ||
  splitLocale(getLanguageTag()).region ||
  getDefaultCountry();

export const getDefaultQuoteForCountry = (country: string): string =>
  getDefaultQuotes()[country.toUpperCase()] ?? 'USD';
