/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const ROOT = join(__dirname, '..');

test('only what a release leaves out knows the development backend’s own addresses', () => {
  const sources = ['src', 'packages'].flatMap((folder) =>
    readdirSync(join(ROOT, folder), { recursive: true, encoding: 'utf8' })
      .filter((path) => /\.tsx?$/.test(path) && !/node_modules|\.test\.|\.standIn\./.test(path))
      .map((path) => join(folder, path)),
  );
  const knowing = sources.filter((path) => {
    const code = readFileSync(join(ROOT, path), 'utf8');
    return code.includes('/sandbox/') && !/EXPO_PUBLIC_CATALOGUE [!=]== '1'/.test(code);
  });
  expect(sources.length).toBeGreaterThan(1000);
  expect(knowing).toEqual([]);
});
