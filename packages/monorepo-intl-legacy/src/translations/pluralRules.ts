import { splitLocale } from '../locales';

/**
 * Phones have no `Intl.PluralRules`, and where it exists it asks for a form of its own for a
 * million in Spanish and French. Two forms serve every language that the app has texts in; one
 * with more forms, such as Polish, needs its rule here.
 */
export const getPluralRule = (locale: string) => {
  const { language } = splitLocale(locale);
  const isOne = (count: number) =>
    language === 'fr' ? Math.abs(count) < 2 : Math.abs(count) === 1;
  return {
    select: (count: number) => (isOne(count) ? 'one' : 'other'),
    resolvedOptions: () => ({ pluralCategories: ['one', 'other'] }),
  };
};
