/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, normalize, relative, sep } from 'node:path';

// The linter sees to it that imports run down from floor to floor, and that no files import each
// other in a ring. This is about the folders that stand side by side.

const VALUES = /^(?:import|export) (?!type\b)[^'"]*?['"](\.[^'"]+)['"]/gm;
/**
 * Unlike `VALUES`, this also takes type imports and `import()` calls. Both patterns want a path
 * that begins with a dot, so packages imported by name play no part in the rules below.
 */
const VALUES_AND_TYPES = /(?:\bfrom |^import |\bimport\()['"](\.[^'"]*)['"]/gm;

/** Both paths are relative to the root. */
function readImports(root: string, pattern: RegExp) {
  return readdirSync(root, { recursive: true, encoding: 'utf8' })
    .map((file) => file.replaceAll(sep, '/'))
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|\/lang\//.test(file))
    .flatMap((file) =>
      [...readFileSync(join(root, file), 'utf8').matchAll(pattern)].map(([, source = '']) => {
        // The target stays as written, without an extension or `index`: `../y` in `base/x/a.ts`
        // becomes `base/y`. The index test relies on this.
        const target = normalize(join(root, dirname(file), source));
        return { file, path: relative(root, target).replaceAll(sep, '/') };
      }),
    );
}

/** Those that stand on themselves, by way of others. */
function findRings(steps: readonly { from: string; to: string }[]): string[] {
  const targets = new Map<string, Set<string>>();
  for (const { from, to } of steps) targets.set(from, (targets.get(from) ?? new Set()).add(to));
  // `found` is shared by the whole walk, and a place is entered only when first found, so the walk
  // ends even on a ring. The starting place is not put in beforehand: it turns up only if some
  // path leads back to it. With a→b, b→a and c→a, the result is a and b, but not c.
  function stoodOnBy(place: string, found = new Set<string>()): Set<string> {
    for (const to of targets.get(place) ?? []) {
      if (!found.has(to)) stoodOnBy(to, found.add(to));
    }
    return found;
  }
  return [...targets.keys()].filter((place) => stoodOnBy(place).has(place));
}

describe('the features of a floor', () => {
  const featureOf = (path: string) => path.split('/').slice(0, 2).join('/');
  const floorOf = (path: string) => path.split('/')[0];
  const src = join(__dirname, '../src');
  // In `base/`, the types of a registration name the routes, which registrations declare.
  const inBase = ({ file }: { file: string }) => floorOf(file) === 'base';
  // Keeps the imports that cross from one feature to another on the same floor. Files that lie
  // directly on a floor belong to no feature and are dropped, and files in `base/` are judged by
  // their value imports alone.
  const imports = [
    ...readImports(src, VALUES).filter(inBase),
    ...readImports(src, VALUES_AND_TYPES).filter((each) => !inBase(each)),
  ]
    .filter(({ file }) => file.split('/').length > 2)
    .map((each) => ({ ...each, from: featureOf(each.file), to: featureOf(each.path) }))
    .filter(({ from, to }) => from !== to && floorOf(from) === floorOf(to));

  test('import each other only through their index', () => {
    // Guards against a pattern that no longer matches, since an empty list would pass the tests
    // below.
    expect(imports.length).toBeGreaterThan(100);
    // An import by way of the index names just the folder, as in `base/y`. Anything longer, even
    // `base/y/index`, is reported.
    const inner = imports.filter(({ path, to }) => path !== to);
    expect(inner.map(({ file, path }) => `${file} imports ${path}`)).toEqual([]);
  });

  test('offer in their index only what others import', () => {
    const listed = /(?:import|export) (?:type )?\{([^}]*)\} from ['"](\.[^'"]*)['"]/g;
    const sources = readdirSync(src, { recursive: true, encoding: 'utf8' })
      .map((file) => file.replaceAll(sep, '/'))
      .filter((file) => /\.tsx?$/.test(file) && !/\.test\./.test(file))
      .map((file) => ({ file, text: readFileSync(join(src, file), 'utf8') }));
    const namesIn = (text: string) =>
      [...text.matchAll(listed)].flatMap(([, names = '', source = '']) =>
        names.split(',').flatMap((each) => {
          // `type Foo as Bar` gives the name `Foo` and the alias `Bar`; without `as` both are the
          // same. The empty piece after a trailing comma is dropped.
          const [name = '', alias = name] = each
            .replace(/\btype /, '')
            .trim()
            .split(' as ');
          return name ? { name, alias, source } : [];
        }),
      );
    // An entry reads like `base/y Foo`: the resolved folder and the name asked for there. The
    // index is matched by its alias, since that is the name importers see. Tests are not among the
    // sources, so an export that only a test imports counts as unused.
    const imported = new Set(
      sources.flatMap(({ file, text }) =>
        namesIn(text).map(({ name, source }) => `${join(dirname(file), source)} ${name}`),
      ),
    );
    const unused = sources
      .filter(({ file }) => /^\w+\/\w+\/index\.ts$/.test(file))
      .flatMap(({ file, text }) => namesIn(text).map(({ alias }) => `${dirname(file)} ${alias}`))
      .filter((offer) => !imported.has(offer));
    expect(unused).toEqual([]);
  });

  test('import each other one way only', () => {
    expect(findRings(imports)).toEqual([]);
  });
});

test('the folders of deposits and withdrawals import each other one way only, types included', () => {
  const root = join(__dirname, '../packages/funding-sdk/src');
  /** Of two paths, what stands side by side in the last folder that they share. */
  const steps = readImports(root, VALUES_AND_TYPES).map(({ file, path }) => {
    // For `a/b/c.ts` importing `../d/e`, the paths first differ at the second part, so the step is
    // `a/b` to `a/d`. The added `index` gives an import of a folder a file to stand for it:
    // `a/b.ts` importing `.` becomes `a/b` to `a/index`, and not to the whole of `a`.
    const from = file.replace(/\.tsx?$/, '').split('/');
    const to = [...path.split('/').filter(Boolean), 'index'];
    const end = from.findIndex((name, at) => name !== to[at]) + 1;
    return { from: from.slice(0, end).join('/'), to: to.slice(0, end).join('/') };
  });
  expect(steps.length).toBeGreaterThan(1000);
  expect(findRings(steps)).toEqual([]);
});
