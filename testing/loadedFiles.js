const { tmpdir, userInfo } = require('node:os');
const { join } = require('node:path');

/** The checkouts of one machine share it, as they do what Jest has compiled. */
const folder = join(tmpdir(), `vorlan-loaded-files-${userInfo().username}`);

/**
 * Where it stands what a unit test needed of ours when it last passed, one on each line: a file, a name
 * of a file (`file?name`), or all of a folder (`folder/`).
 */
exports.recordOf = (test) => join(folder, `${test.replace(/[\\/]/g, '+')}.txt`);

/**
 * The table of backend operations. The development backend lays out its routes by all of its rows, so
 * each test with a backend loads them all, and needs only those that it asks for by name.
 */
exports.OPERATIONS = 'packages/zweb-internal-handlers/src/operations/';

/** Neither is there when a test runs, or what it changes shows in what uses it. */
const CHANGES_NOTHING = /^(Import|TSTypeAlias|TSInterface)/;

/** The statements of a file with operations, by their text, with the names that a row defines. */
function readStatements(source) {
  const { parse } = require('@babel/parser');
  const { body } = parse(source, { sourceType: 'module', plugins: ['typescript'] }).program;
  return new Map(
    body
      .filter(({ type, declaration }) => !CHANGES_NOTHING.test(declaration?.type ?? type))
      .map(({ start, end, declaration }) => {
        const { properties } = declaration?.declarations?.[0].id ?? {};
        return [source.slice(start, end), properties?.map(({ key }) => key.name)];
      }),
  );
}

/** What is no longer as it was: the names of rows, or nothing if it can be any of them. */
exports.findChangedRows = (before, after) => {
  const present = readStatements(after);
  const changed = [...readStatements(before)].filter(([text]) => !present.has(text));
  return changed.every(([, names]) => names)
    ? new Set(changed.flatMap(([, names]) => names))
    : undefined;
};
