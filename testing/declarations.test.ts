/*
 * Collects the English tables as their modules register them, then compares them with each other
 * and with the German, Spanish and French files. The mock must stand before any table is
 * registered, and the modules that define texts are required while this file loads, so the merged
 * `english` is complete before the first test starts. Other tests search the same list of source
 * files by pattern, for flags, prices, dates and an import. Offenders are gathered into lists, so
 * that a failure names them.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { getFeatureFlagConfigs } from '@frontend/monorepo-feature-flags-legacy';
import { translationEngine, translationService } from '@frontend/monorepo-intl-legacy';
import '../src/shell/startup/modules';

// What no single table can know of itself: how it stands to all others.

type Table = Record<string, string>;

// A `var`, since the mock is called before this file's own lines run
var mockTables: Table[] | undefined;
// Passes each table on to the real `addEnglish`, so the app's texts load as usual, and notes it on
// the way. Once merged, two tables that disagree about a key could no longer be told apart.
jest.mock('../packages/monorepo-intl-legacy/src/translations/english', () => {
  const actual = jest.requireActual('../packages/monorepo-intl-legacy/src/translations/english');
  // A copy, so that nothing added to the real object later can slip into the first table, which
  // stands for the common texts below.
  mockTables = [{ ...actual.english }];
  return {
    ...actual,
    addEnglish(table: Table) {
      mockTables?.push(table);
      actual.addEnglish(table);
    },
  };
});

/**
 * Tests are left out, so the patterns and calls quoted in this file are not found as offences.
 */
const sources = ['../src', '../packages'].flatMap((folder) =>
  readdirSync(join(__dirname, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|node_modules/.test(file))
    .map((file) => join(__dirname, folder, file)),
);
const filesWith = (call: string) =>
  sources.filter((file) => readFileSync(file, 'utf8').includes(call));

// Requiring a file runs its `defineTexts`, which is how its table reaches `mockTables`. This has
// to come before the next line, which takes the tables as they are then.
for (const file of filesWith('= defineTexts(')) require(file);
const [common = {}, ...tables] = mockTables ?? [];
/**
 * Later arguments win, so the common table has the last word, and among the others the one
 * registered last. A table that says otherwise for the same key then differs from `english` and is
 * listed by the first test.
 */
const english: Table = Object.assign({}, ...tables, common);

describe('English texts', () => {
  const rows = tables.flatMap((table) => Object.entries(table));

  test('a key reads the same in every table that has it', () => {
    expect(rows.length).toBeGreaterThan(0);
    const differing = rows.filter(([key, text]) => english[key] !== text);
    expect(differing.map(([key, text]) => [key, text, english[key]])).toEqual([]);
  });

  test('common keys stand in the common table alone', () => {
    expect(rows.filter(([key]) => key.startsWith('COMMON.'))).toEqual([]);
  });

  test('a plural has both forms', () => {
    // Only the ending is exchanged: `DAYS_one` asks for `DAYS_other`.
    const singulars = Object.keys(english).filter((key) => key.endsWith('_one'));
    expect(singulars.filter((key) => !(key.replace(/one$/, 'other') in english))).toEqual([]);
  });

  test('no screen has words of its own, which no other language would replace', () => {
    // Looks for literal words in the markup, either in a property that is shown or read out, or as
    // capitalised content between tags. Texts that come from a call in braces match neither
    // pattern.
    const asProperty =
      /\b(?:\w*[tT]itle|body|hint|label|placeholder|text|accessibility(?:Label|Hint))=(?:"[^"]*[a-z]{2}|\{`[A-Z][a-z])/;
    const asContent = /<\w[^<>]*>\s*[A-Z][^<>{}();=]*[a-z]{2}[^<>{}();=]*<\//;
    const found = sources
      .filter((file) => file.endsWith('.tsx') && !/catalogue|playground|standIn/.test(file))
      .filter((file) => {
        const source = readFileSync(file, 'utf8');
        return asProperty.test(source) || asContent.test(source);
      });
    // Names, switches for developers, and what was settled as it is for every language.
    expect(found.map((file) => basename(file, '.tsx')).sort()).toEqual([
      'Action',
      'EarnAnswer',
      'ForceRtlLayoutPreferenceListItem',
      'Holdex',
      'LongPressRow',
      'LoyaltyNavigationHeader',
      'MessariLogo',
      'PropsChallengeFailedScreen',
      'PropsChallengePassedScreen',
      'QuickLanguageSwitchPreferenceListItem',
      'SpinGameError',
      'sheets',
      'states',
    ]);
  });
});

/** A link, a lone placeholder or a number reads the same in every language, a percentage does not. */
const hasWords = (text = '') =>
  /\p{L}|\d%/u.test(text.replace(/\{\{.*?\}\}|<.*?>|https?:\S+/g, ''));

// With its placeholders, tags and links taken out, “{{amount}}.” leaves only the full stop and is
// listed, while “{{amount}} left.” passes.
test('a sentence has words of its own, since each language puts them in its order', () => {
  const bare = Object.entries<string>(english).filter(
    ([, text]) => /[.?!]$/.test(text) && !hasWords(text),
  );
  expect(bare).toEqual([]);
});

/** After a colon, as in “Last sign-in: 3 May”, none is wanted. */
const beforeDate: Record<string, RegExp> = {
  de: /(?:\b(?:am|vom|zum|dem|ab|seit)|:) $/i,
  es: /(?:\bel|del|al|:) $/i,
  fr: /(?:\ble|au|du|:) $/i,
};

describe.each(['de', 'es', 'fr'])('translations into %s', (language) => {
  const rows = sources
    .filter((file) => file.endsWith(`/${language}.ts`))
    .flatMap((file) => Object.entries<string>(require(file).default));
  // Sorted, because a translation may put its values in another order, but repeats still count.
  // “<b>{{n}}</b>” gives `</b`, `<b` and `{{n}}`. A text without marks gives undefined, and so
  // does a missing one, which is why the test below first asks that every key exists in English.
  const marksOf = (text: string | undefined) => text?.match(/\{\{.*?\}\}|<\/?\w+/g)?.sort();

  test('each has an English text with the same values and spans', () => {
    expect(rows.map(([key]) => key).filter((key) => !(key in english))).toEqual([]);
    expect(rows.map(([key, text]) => [key, marksOf(text)])).toEqual(
      rows.map(([key]) => [key, marksOf(english[key])]),
    );
  });

  test('each stands in the `lang/` of the feature whose text it is', () => {
    const strays = sources
      .filter((file) => file.endsWith(`/lang/${language}.ts`) && !file.includes('/src/lang/'))
      .flatMap((file) => {
        // Two steps up from `lang/de.ts` is the feature's folder. A key belongs there if a source
        // beneath it, outside `lang/`, has the key before a closing quote or a colon.
        const folder = `${dirname(dirname(file))}/`;
        const own = sources
          .filter((source) => source.startsWith(folder) && !source.includes('/lang/'))
          .map((source) => readFileSync(source, 'utf8'))
          .join();
        const isOwn = (key: string) => own.includes(`${key}'`) || own.includes(`${key}:`);
        return Object.keys(require(file).default).flatMap((key) => (isOwn(key) ? [] : [file, key]));
      });
    expect(strays).toEqual([]);
  });

  test('a date stands behind the article that its language wants', () => {
    // Splitting at each date leaves the words before it, and the last piece is dropped since no
    // date follows it. “Seit {{date}} aktiv” gives “Seit ”, which the German pattern accepts. A
    // text that opens with a date gives an empty piece, which is refused.
    const bare = rows.filter(([, text]) =>
      text
        .split(/(?:<\w+>)?\{\{\w*date\}\}/i)
        .slice(0, -1)
        .some((before) => !beforeDate[language]?.test(before)),
    );
    expect(bare).toEqual([]);
  });

  test('no text is left in English', () => {
    const translated = new Set(rows.map(([key]) => key));
    const missing = Object.keys(english).filter((key) => !translated.has(key));
    // Keys whose English has no words, such as a lone placeholder, may go without a translation.
    expect(missing.filter((key) => hasWords(english[key]))).toEqual([]);
  });

  test('the app loads them all', async () => {
    await translationService.initialize(language);
    const loaded = translationEngine.getResourceBundle(language, 'translation');
    // Two files that translate one key differently fail here too, as the bundle can hold only one
    // of the texts.
    expect(rows.filter(([key, text]) => loaded[key] !== text)).toEqual([]);
  });
});

test('the app knows every table of flags, and no flag is declared in two ways', () => {
  const known = getFeatureFlagConfigs();
  // A file that calls `defineFlags` has to export the result as `flags`. If two files declare a
  // flag differently, `known` has one entry for the key and cannot equal both rows.
  const rows = filesWith('= defineFlags(').flatMap((file) => Object.entries(require(file).flags));
  expect(rows.length).toBeGreaterThan(0);
  expect(rows.map(([key]) => [key, known[key]])).toEqual(rows);
});

test('a price is written by `usePriceFormatter`, which keeps the digits below a cent', () => {
  const asAmount = /\w*price\w* = use\w*(?:AssetFormatter|FormattedAsset)\(/i;
  const found = sources.flatMap((file) => asAmount.exec(readFileSync(file, 'utf8'))?.[0] ?? []);
  expect(found).toEqual([]);
});

test('dates, numbers and capitals follow the language of the app, not that of the device', () => {
  // `toLocaleString()` and `toLocaleDateString(undefined, …)` are caught, as both fall back to the
  // device's language. A call that passes a locale is not.
  const asOnDevice =
    /\.toLocale\w*String\(\s*(?:undefined|\))|Intl\.\w+Format\(\s*(?:undefined|\))|\.toLocale\w+Case\(\)/;
  const found = sources.filter((file) => asOnDevice.test(readFileSync(file, 'utf8')));
  // It tells how the device writes numbers until the app's settings are there.
  expect(found.map((file) => basename(file))).toEqual(['numberFormat.ts']);
});

test('an observable is followed by `useObserved`, which outlives a change of tabs', () => {
  expect(filesWith("'@legendapp/state/react'")).toEqual([]);
});
