/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { LATIN, LATIN_FONTS } from '@frontend/design-system-core/src/fonts/latin';
import {
  createAssetFormatter,
  createDateTimeFormatter,
  currencyNamesByLocale,
} from '@frontend/formatting-core';
import { AVAILABLE_NUMBER_FORMAT_SETTINGS } from '@frontend/monorepo-intl-legacy';

// For a sign that the small font files lack, a browser fetches a whole font, and shows no text
// beside it meanwhile.

const ranges = LATIN.split(',').map((range) =>
  range
    .slice(2)
    .split('-')
    .map((code) => Number.parseInt(code, 16)),
);
const isInPart = (sign: string) => {
  // A range with a single code has no second number, so `last` falls back to `first`. In a range
  // from 0 to FF, “é” with the code E9 would be included.
  const code = sign.codePointAt(0) ?? 0;
  return ranges.some(([first = 0, last = first]) => first <= code && code <= last);
};
/** Drawn by the system: no font of ours has them. */
const isInNoFont = (sign: string) => '☐☑'.includes(sign);
/**
 * Spreading goes by code points, so a sign made of two UTF-16 units stays whole, and the set
 * reports each sign once.
 */
const findMissing = (text: string) =>
  [...new Set(text)].filter((sign) => !isInPart(sign) && !isInNoFont(sign));

const LANGUAGES = ['en-US', 'de-DE', 'es-ES', 'fr-FR'];

it('has every letter and sign of the app’s own texts in the small font files', () => {
  const root = join(__dirname, '..');
  // The whole source is read, not just its texts, so a sign in a comment counts too.
  const missing = ['src', 'packages'].flatMap((folder) =>
    readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
      .filter((file) => /(?<!\.test)\.tsx?$/.test(file) && !file.includes('node_modules'))
      .flatMap((file) =>
        findMissing(readFileSync(join(root, folder, file), 'utf8'))
          // Other scripts stand in patterns, and in what only Japanese customers read.
          .filter((sign) => /[\p{Script=Latin}\p{Script=Greek}\p{S}\p{P}]/u.test(sign))
          .map((sign) => `${sign} of ${folder}/${file}`),
      ),
  );
  expect(missing).toEqual([]);
});

it('has those of amounts and dates there too', () => {
  const locales = [...LANGUAGES, ...AVAILABLE_NUMBER_FORMAT_SETTINGS.slice(1)];
  // Runs each currency through each locale. The negative amount, with its millions and its half,
  // brings out the minus, the grouping and decimal signs and the currency's own symbol.
  const amounts = locales.flatMap((locale) =>
    Object.keys(currencyNamesByLocale['en-US'] ?? {}).map((currency) =>
      createAssetFormatter(
        currency,
        { decimals: 2, display_decimals: 2 },
        locale,
        {},
      )('-1234567.5'),
    ),
  );
  // All twelve months are written out, since a letter may occur in the name of one month only.
  const dates = LANGUAGES.flatMap((locale) =>
    Array.from({ length: 12 }, (_, month) =>
      createDateTimeFormatter(locale, 'datetime', 'medium')(new Date(2026, month, 28, 15)),
    ),
  );
  // The product is zero if either list is empty, in which case the next check would have passed
  // with less to look at.
  expect(amounts.length * dates.length).toBeGreaterThan(0);
  expect(findMissing([...amounts, ...dates].join(''))).toEqual([]);
});

it('loads the small files with the page, for the same letters', () => {
  const page = readFileSync(join(__dirname, '../public/fonts/latin.js'), 'utf8');
  // `slice(1)` drops the whole match and leaves name and value, the pairs that
  // `Object.fromEntries` takes. The page script holds its own copy of the fonts and ranges, so a
  // change to `LATIN` or `LATIN_FONTS` has to be made there as well.
  const listed = [...page.matchAll(/'(Vorlan.*)': '(.*)'/g)].map((found) => found.slice(1));
  expect(Object.fromEntries(listed)).toEqual(LATIN_FONTS);
  expect(page).toContain(`'${LATIN}'`);
});
