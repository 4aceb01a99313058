// Resolves 'index?Name' to the file that defines `Name`. Metro follows files, not names, so an
// index would otherwise bring along all that it lists.
const { readFileSync, statSync } = require('node:fs');
const { dirname } = require('node:path');
const { parse } = require('@babel/parser');
const { getOuterBindingIdentifiers } = require('@babel/types');

const parsed = new Map();

/**
 * A build asks for the same few names from thousands of files. Whenever a watched file changes, Metro
 * makes this function of its resolver anew, and what was found by the former one is forgotten.
 */
const findings = new WeakMap();
function findOnce({ fileSystemLookup }, key, find) {
  if (!findings.has(fileSystemLookup)) findings.set(fileSystemLookup, new Map());
  const found = findings.get(fileSystemLookup);
  if (!found.has(key)) found.set(key, find());
  return found.get(key);
}

const DEFINITION = /^export (?:async |abstract )?(?:const|let|class|enum|function\*?) ([\w$]+)/;
const NO_NAMED_VALUE = /^export (?:default|type|interface|declare) /;
const SEVERAL = /^export (?:const|let) [^([{<'"`]*,|,$/;

/**
 * What a file exports, if its lines tell: most files only define names, and to parse all that they do
 * takes a hundred times as long.
 */
function readDefinitions(source) {
  const lines = source.match(/^export\b.*/gm) ?? [];
  const names = lines
    .filter((line) => !NO_NAMED_VALUE.test(line))
    .map((line) => !SEVERAL.test(line) && DEFINITION.exec(line)?.[1]);
  return names.every(Boolean) ? new Set(names) : undefined;
}

/** The names that a file defines, those that it passes on, and the files that it passes on whole. */
function exportsOf(file) {
  const { mtimeMs } = statSync(file);
  if (parsed.get(file)?.mtimeMs === mtimeMs) return parsed.get(file);
  const text = readFileSync(file, 'utf8');
  const definitions = readDefinitions(text);
  const found = { mtimeMs, own: definitions ?? new Set(), passed: new Map(), whole: [] };
  const plugins = file.endsWith('.ts') ? ['typescript'] : ['typescript', 'jsx'];
  const body = definitions ? [] : parse(text, { sourceType: 'module', plugins }).program.body;
  for (const { type, exportKind, declaration, specifiers, source } of body) {
    if (exportKind === 'type') continue;
    if (type === 'ExportAllDeclaration') found.whole.push(source.value);
    if (type !== 'ExportNamedDeclaration') continue;
    if (declaration?.id) found.own.add(declaration.id.name);
    else if (declaration) {
      for (const name of Object.keys(getOuterBindingIdentifiers(declaration))) found.own.add(name);
    }
    for (const { exportKind, exported, local } of specifiers) {
      if (exportKind === 'type') continue;
      if (source && local?.name === exported.name) found.passed.set(exported.name, source.value);
      else found.own.add(exported.name);
    }
  }
  parsed.set(file, found);
  return found;
}

/**
 * The files that a name comes by, from an index to the one that defines it; none if the index lacks it.
 * `locate` finds what a file imports, as `{ filePath }`.
 */
function followName(name, from, locate, read = exportsOf) {
  const file = from.filePath;
  if (!file) return [];
  const { own, passed, whole } = read(file);
  if (own.has(name)) return [from];
  if (passed.has(name)) {
    const source = passed.get(name);
    const isFollowed = source.startsWith('.') || source.startsWith('@frontend/');
    return [from, ...(isFollowed ? followName(name, locate(source, file), locate, read) : [])];
  }
  for (const source of whole) {
    const found = followName(name, locate(source, file), locate, read);
    if (found.length > 0) return [from, ...found];
  }
  return [];
}

function skipIndexes(context, request, platform) {
  const [index, name] = request.split('?');
  const { dev, customResolverOptions } = context;
  const build = JSON.stringify([platform, dev, customResolverOptions]);

  function locate(source, originModulePath) {
    // Our packages are found by name, from everywhere alike.
    const origin = source.startsWith('@frontend/') ? '' : dirname(originModulePath);
    return findOnce(context, `${build} ${origin} ${source}`, () =>
      // Without `isESMImport`, a library with two builds would be bundled in both.
      context.resolveRequest({ ...context, originModulePath, isESMImport: true }, source, platform),
    );
  }

  const read = (file) => findOnce(context, file, () => exportsOf(file));
  const start = locate(index, context.originModulePath);
  return findOnce(
    context,
    `${build} ${start.filePath}?${name}`,
    () => followName(name, start, locate, read).at(-1) ?? start,
  );
}

module.exports = Object.assign(skipIndexes, { followName });
