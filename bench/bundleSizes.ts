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

export const reportBundleSizes = (folderOf: (name: BuildName) => string): string =>
  [
    describe("The empty app's web bundle", firstScriptsIn(folderOf('empty'))),
    describe('The web bundle that the start screen needs', firstScriptsIn(folderOf('web'))),
    describe('The web bundle with all that is loaded on demand', codeIn(folderOf('web'))),
    describe('The Android bundle', codeIn(folderOf('android'))),
    describe('The iOS bundle', codeIn(folderOf('ios'))),
  ].join('\n');
