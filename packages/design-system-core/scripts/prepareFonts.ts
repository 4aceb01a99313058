/**
 * Copies the app's fonts from their packages, with their contextual alternates switched off:
 * `pip install fonttools brotli && npx tsx packages/design-system-core/scripts/prepareFonts.ts`
 *
 * Those would draw the x of an address such as 0x52 as a multiplication sign, and "==" as one
 * sign. Once phones honour the font variant "no-contextual", a text style can do this instead.
 */
import { execFileSync } from 'node:child_process';
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { LATIN } from '../src/fonts/latin';

const FILES = {
  inter: [
    '400Regular/Inter_400Regular.ttf',
    '500Medium/Inter_500Medium.ttf',
    '600SemiBold/Inter_600SemiBold.ttf',
  ],
  'jetbrains-mono': [
    '400Regular/JetBrainsMono_400Regular.ttf',
    '600SemiBold/JetBrainsMono_600SemiBold.ttf',
  ],
  manrope: ['600SemiBold/Manrope_600SemiBold.ttf'],
};

const packages = join(__dirname, '../../../node_modules/@expo-google-fonts');
const target = join(__dirname, '../src/fonts');
const webTarget = join(__dirname, '../../../public/fonts');

/** Where the records with a tag stand, in a list of records that each begin with theirs. */
function findRecords(
  font: Buffer,
  tag: string,
  { first, count, size }: Record<'first' | 'count' | 'size', number>,
) {
  const records = Array.from({ length: count }, (_, index) => first + index * size);
  return records.filter((record) => font.toString('latin1', record, record + 4) === tag);
}

/** The sum of a stretch of 32-bit words, by which an OpenType file checks itself. */
function checksum(font: Buffer, start: number, length: number) {
  let sum = 0;
  for (let at = start; at < start + length; at += 4) sum = (sum + font.readUInt32BE(at)) >>> 0;
  return sum;
}

const WHOLE_FILE_CHECKSUM = 0xb1b0afba;

function switchOffFeature(font: Buffer, tag: string) {
  const tables = { first: 12, count: font.readUInt16BE(4), size: 16 };
  const [substitutionsRecord] = findRecords(font, 'GSUB', tables);
  const [headRecord] = findRecords(font, 'head', tables);
  if (!substitutionsRecord || !headRecord) throw new Error('Not a font with substitutions');

  const substitutions = font.readUInt32BE(substitutionsRecord + 8);
  const list = substitutions + font.readUInt16BE(substitutions + 6);
  const features = { first: list + 2, count: font.readUInt16BE(list), size: 6 };
  for (const record of findRecords(font, tag, features)) {
    const lookupCount = list + font.readUInt16BE(record + 4) + 2;
    font.writeUInt16BE(0, lookupCount);
  }

  const length = font.readUInt32BE(substitutionsRecord + 12);
  font.writeUInt32BE(checksum(font, substitutions, length), substitutionsRecord + 4);
  const adjustment = font.readUInt32BE(headRecord + 8) + 8;
  font.writeUInt32BE(0, adjustment);
  font.writeUInt32BE((WHOLE_FILE_CHECKSUM - checksum(font, 0, font.length)) >>> 0, adjustment);
}

/** The small file that a browser fetches beside the first script. */
function writeLatinPart(name: string) {
  execFileSync('pyftsubset', [
    join(target, `${name}.ttf`),
    `--unicodes=${LATIN}`,
    '--layout-features+=tnum',
    '--flavor=woff2',
    `--output-file=${join(webTarget, `${name}.latin.woff2`)}`,
  ]);
}

for (const [family, files] of Object.entries(FILES)) {
  copyFileSync(join(packages, family, 'LICENSE_FONT'), join(target, `LICENSE-${family}.txt`));
  for (const file of files) {
    const font = readFileSync(join(packages, family, file));
    switchOffFeature(font, 'calt');
    writeFileSync(join(target, basename(file)), font);
    if (family !== 'jetbrains-mono') writeLatinPart(basename(file, '.ttf'));
  }
}
