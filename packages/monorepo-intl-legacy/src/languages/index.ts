import { splitLocale } from '../locales';

/** The common texts and the countries' names. A language is offered once it has a table here. */
export const sharedLanguages = {
  'en-XPIRATE': () => import('./en-XPIRATE'),
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
};

export function hasTexts(locale: string): boolean {
  const { language } = splitLocale(locale);
  return language === 'en' || language in sharedLanguages;
}
