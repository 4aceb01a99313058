// Runs the unit tests that a change can have broken: those that needed one of the changed files when
// they last passed on this machine, and those that never did.
//   npm run test:changed            what has changed since `main`, committed or not
//   npm run test:changed -- HEAD    what isn't committed; further options go to Jest
const { execFileSync, spawnSync } = require('node:child_process');
const { existsSync, readFileSync } = require('node:fs');
const { findChangedRows, OPERATIONS, recordOf } = require('./loadedFiles');

/** What every test depends on without loading it, and tests that read the sources as texts. */
const CHANGES_ALL =
  /^(package-lock\.json|(babel|jest)\.config\.js|app\.json|(bundling|testing)\/\w+\.js)$/;
const READS_SOURCES = /readdirSync|readFileSync|execFileSync/;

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

function hasChanged(needed) {
  if (needed === OPERATIONS) return changedRows.size > 0;
  const [file, name] = needed.split('?');
  return changed.has(file) && (!name || (changedRows.get(file)?.has(name) ?? true));
}

function canHaveBroken(test) {
  const record = recordOf(test);
  if (isAllChanged || !existsSync(record)) return true;
  if (READS_SOURCES.test(readFileSync(test, 'utf8'))) return true;
  return readFileSync(record, 'utf8').split('\n').some(hasChanged);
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
