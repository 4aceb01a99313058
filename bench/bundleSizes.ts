import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { BuildName } from './builds';

const codeIn = (folder: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(js|hbc)$/.test(file))
    .map((file) => join(folder, file));

/** The scripts that the page itself names; the others are loaded when needed. */
function firstScriptsIn(folder: string): string[] {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  return [...page.matchAll(/<script src="(.+?)"/g)].map(([, path = '']) => join(folder, path));
}

const megabytes = (contents: Buffer[]) =>
  `${(contents.reduce((total, { length }) => total + length, 0) / 1_000_000).toFixed(2)} MB`;

function describe(name: string, files: string[]): string {
  const contents = files.map((file) => readFileSync(file));
  const compressed = contents.map((content) => gzipSync(content));
  return `${megabytes(contents)} (${megabytes(compressed)} compressed)  ${name}`;
}

export async function reportBundleSizes(
  folderOf: (name: BuildName) => Promise<string>,
): Promise<string> {
  const web = await folderOf('web');
  return [
    describe("The bare shell's web bundle", firstScriptsIn(await folderOf('shell'))),
    describe('The web bundle that the start screen needs', firstScriptsIn(web)),
    describe('The web bundle with all that is loaded on demand', codeIn(web)),
    describe('The Android bundle', codeIn(await folderOf('android'))),
    describe('The iOS bundle', codeIn(await folderOf('ios'))),
  ].join('\n');
}
