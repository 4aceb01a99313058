/*
 * Builds links to support articles and to the MoneyGram location finder, falling back to a general
 * address where the locale or country is missing.
 */
import { SUPPORT_HOST } from '@frontend/linking';
import { EXIT_POINT_CONFIG } from '../constants/exitPoints';

export const generalSupportUrls = { ApayloDeposit: `${SUPPORT_HOST}/articles/bill-pay` } as const;

export function createSupportArticleUrl(articleId?: string, locale?: string): string | undefined {
  if (!articleId) return undefined;
  return `${SUPPORT_HOST}/hc/${locale ? `${locale}/` : ''}articles/${articleId}`;
}

export function getMoneyGramLocationsUrl({
  country,
  locale = '',
}: {
  country?: string;
  locale?: string;
}): string {
  const base = EXIT_POINT_CONFIG.externalUrls.moneyGramLocations;
  if (!country) return base;
  // Only the language is used, so pt-BR gives pt; an empty locale gives en.
  const language = locale.split('-')[0]?.toLowerCase() || 'en';
  return `${base}/${country.toLowerCase()}/${language}/f/cash-pickup`;
}
