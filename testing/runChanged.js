// Runs the unit tests that a change can have broken: those that needed one of the changed files when
// they last passed on this machine. Those that never did go by what they import, which is far more.
//   npm run test:changed            what has changed since `main`, committed or not
//   npm run test:changed -- HEAD    what isn't committed; further options go to Jest
const { execFileSync, spawnSync } = require('node:child_process');
const { existsSync, readFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');
const { findChangedRows, OPERATIONS, recordOf } = require('./loadedFiles');

/** What every test depends on without loading it, and tests that read the sources as texts. */
const CHANGES_ALL =
  /^(package-lock\.json|(babel|jest)\.config\.js|app\.json|(bundling|testing)\/\w+\.js)$/;
const READS_SOURCES = /readdirSync|readFileSync|execFileSync/;

/** The lists of features, and by what a new one reaches tests that know nothing of it. */
const FEATURES = {
  'src/features.ts':
    /^import '|\b(effects|flags|links|moduleSettings|parts|preload|providers|reducers|startup)\b/m,
  'sandbox/features/index.ts': /\b(flags|jobs|routes|sockets)\b/,
};
const ASKS_FOR_ALL_FEATURES = /getRoutes|\/features'|\/registry'|createSandbox/;

const given = process.argv.slice(2);
const since = given[0] && !given[0].startsWith('-') ? given.shift() : 'main';
const list = (...command) =>
  execFileSync('git', command, { encoding: 'utf8' }).split('\n').filter(Boolean);

const changed = new Set([
  ...list('diff', '--name-only', '--no-renames', '--merge-base', since),
  ...list('ls-files', '--others', '--exclude-standard'),
]);
const isAllChanged = [...changed].some((file) => CHANGES_ALL.test(file));

/** Of each changed file with operations: the names of the changed ones, or nothing if it can be any. */
const base = execFileSync('git', ['merge-base', since, 'HEAD'], { encoding: 'utf8' }).trim();
const changedRows = new Map(
  [...changed]
    .filter((file) => file.startsWith(OPERATIONS))
    .map((file) => {
      const isNew = list('ls-tree', '--name-only', base, file).length === 0;
      const before = isNew
        ? ''
        : execFileSync('git', ['show', `${base}:${file}`], { encoding: 'utf8' });
      return [file, findChangedRows(before, existsSync(file) ? readFileSync(file, 'utf8') : '')];
    }),
);

/** Whether a list has only got new features, each of which shows nowhere but on its own pages. */
function hasOnlyNewPages(file) {
  const lines = list('diff', '-U0', '--no-color', base, '--', file).filter((line) =>
    /^[-+](?![-+])/.test(line),
  );
  return lines.every((line) => {
    const path = join(dirname(file), line.match(/^\+export .* from '(.+)';$/)?.[1] ?? '?');
    const feature = [`${path}.ts`, `${path}/index.ts`].find((each) => changed.has(each));
    return feature && !FEATURES[file].test(readFileSync(feature, 'utf8'));
  });
}
const grownLists = Object.keys(FEATURES).filter(
  (file) => changed.has(file) && hasOnlyNewPages(file),
);

function hasChanged(needed) {
  if (needed === OPERATIONS) return changedRows.size > 0;
  const [file, name] = needed.split('?');
  if (grownLists.includes(file)) return false;
  return changed.has(file) && (!name || (changedRows.get(file)?.has(name) ?? true));
}

let importers;
function importsChanged(test) {
  importers ??= execFileSync('jest', ['--listTests', `--changedSince=${since}`], {
    encoding: 'utf8',
    shell: process.platform === 'win32',
  })
    .split('\n')
    .map((path) => relative(process.cwd(), path));
  return importers.includes(test);
}

function canHaveBroken(test) {
  if (isAllChanged) return true;
  const source = readFileSync(test, 'utf8');
  if (READS_SOURCES.test(source)) return true;
  if (grownLists.length > 0 && ASKS_FOR_ALL_FEATURES.test(source)) return true;
  const record = recordOf(test);
  return existsSync(record)
    ? readFileSync(record, 'utf8').split('\n').some(hasChanged)
    : importsChanged(test);
}

const tests = list('ls-files', '--cached', '--others', '--exclude-standard', '*.test.*')
  .filter((test) => existsSync(test))
  .filter((test) => changed.size > 0 && canHaveBroken(test));
process.stdout.write(`${changed.size} changed files, ${tests.length} unit tests need them.\n`);
if (tests.length > 0) {
  const { status } = spawnSync('jest', ['--runTestsByPath', ...tests, ...given], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  process.exitCode = status ?? 1;
}
