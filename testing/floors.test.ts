/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, normalize, relative, sep } from 'node:path';

// The linter sees to it that imports run down from floor to floor. This is about the features that
// share a floor.

const src = join(__dirname, '../src');
const IMPORT = /^(?:import|export) (?!type\b)[^'"]*?['"](\.[^'"]+)['"]/gm;

interface Import {
  file: string;
  path: string;
  /** As "floor/feature". */
  from: string;
  to: string;
}

const featureOf = (path: string) => path.split('/').slice(0, 2).join('/');
const floorOf = (path: string) => path.split('/')[0];

const imports = readdirSync(src, { recursive: true, encoding: 'utf8' })
  .map((file) => file.replaceAll(sep, '/'))
  .filter((file) => /^\w+\/\w+\/.*\.tsx?$/.test(file) && !/\.test\.|\/lang\//.test(file))
  .flatMap((file): Import[] =>
    [...readFileSync(join(src, file), 'utf8').matchAll(IMPORT)].map(([, source = '']) => {
      const path = relative(src, normalize(join(src, dirname(file), source))).replaceAll(sep, '/');
      return { file, path, from: featureOf(file), to: featureOf(path) };
    }),
  )
  .filter(({ from, to }) => from !== to && floorOf(from) === floorOf(to));

test('a feature imports another only through its index', () => {
  expect(imports.length).toBeGreaterThan(100);
  const inner = imports.filter(({ path, to }) => path !== to);
  expect(inner.map(({ file, path }) => `${file} imports ${path}`)).toEqual([]);
});

test('features of one floor import each other one way only', () => {
  function stoodOnBy(feature: string, found = new Set<string>()): Set<string> {
    for (const { from, to } of imports) {
      if (from !== feature || found.has(to)) continue;
      found.add(to);
      stoodOnBy(to, found);
    }
    return found;
  }
  const features = new Set(imports.map(({ from }) => from));
  expect([...features].filter((feature) => stoodOnBy(feature).has(feature))).toEqual([]);
});
