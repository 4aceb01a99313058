import type { TranslationTable } from './translations/tables';

const placeholdersOf = (table: TranslationTable) =>
  Object.fromEntries(
    Object.entries(table).map(([key, text]) => [key, text.match(/\{\{.*?\}\}/g)?.sort() ?? []]),
  );

/** For the tests of every package with texts: no language may lack a text or a value in it. */
export function testTranslations(
  english: TranslationTable,
  others: Record<string, TranslationTable>,
): void {
  test.each(Object.entries(others))('%s has every text of the English table', (_name, table) => {
    expect(placeholdersOf(table)).toEqual(placeholdersOf(english));
  });
}
