// Expo gathers all that two on-demand chunks share in one common chunk, and makes the start wait
// for it. This cuts that chunk into pieces by who needs them, and gives the page a table instead,
// from which `asyncRequire.js` learns what to fetch. Each module stays in exactly one file.
// It can go once Expo loads shared code on demand.
const { createHash } = require('node:crypto');
const { join, posix, relative } = require('node:path');
const { codeOf, importsOf, onDemandEntries, reachFrom, sizeOf } = require('./moduleGraph');

/** What a request costs besides the bytes that it brings, in bytes. */
const REQUEST_COST = 60_000;

/** What every start of a customer fetches, before any other screen opens. */
const AT_EVERY_START = [
  'src/shell/gates/Gatekeeper.tsx',
  'src/shell/router/RouterStartupEffects.tsx',
  'src/tabs/home/screens.ts',
  'src/trading/futures/runFutures.ts',
];

/** What is loaded by the features that have screens for visitors, who have fetched nothing before. */
const entriesForVisitors = (graph) =>
  [...graph.dependencies.values()]
    .filter((module) => /\baccess: ?["']visitor["']/.test(codeOf(module)))
    .flatMap((module) => importsOf(module, { onDemand: true }));

/**
 * Tells by which entries a module is needed. One that is fetched at every start costs nobody anything
 * later on, so of it only the start's own entries and those for visitors are told.
 */
function createNeedFinder(reaches, graph, projectRoot) {
  const atStart = AT_EVERY_START.map((name) => join(projectRoot, name));
  const forVisitors = entriesForVisitors(graph);
  if (!atStart.every((entry) => reaches.has(entry)) || forVisitors.length === 0) {
    throw new Error('What is fetched at every start, or by visitors, has another name than here');
  }

  const isAtStart = (path) => atStart.some((entry) => reaches.get(entry).has(path));
  const first = new Set([...atStart, ...forVisitors.filter((entry) => !isAtStart(entry))]);
  return (path) =>
    [...reaches.keys()].filter(
      (entry) => reaches.get(entry).has(path) && (first.has(entry) || !isAtStart(path)),
    );
}

/** The bytes that are spared, were the two one piece: whoever needs only one would fetch both. */
function gainOf(one, other) {
  const both = [...one.neededBy].filter((entry) => other.neededBy.has(entry)).length;
  const waste = one.size * (other.neededBy.size - both) + other.size * (one.neededBy.size - both);
  return both * REQUEST_COST - waste;
}

/** Modules that the same entries need make a piece, and pieces join where that is a gain. */
function planPieces(paths, findNeed, graph) {
  const byNeed = new Map();
  for (const path of paths) {
    const neededBy = findNeed(path);
    const key = neededBy.join();
    const piece = byNeed.get(key) ?? { neededBy: new Set(neededBy), paths: [], size: 0 };
    piece.paths.push(path);
    piece.size += sizeOf(path, graph);
    byNeed.set(key, piece);
  }

  const finished = [];
  const pieces = [...byNeed.values()];
  while (pieces.length > 0) {
    pieces.sort((one, other) => other.size - one.size);
    const small = pieces.pop();
    const gains = pieces.map((piece) => gainOf(small, piece));
    const gain = Math.max(0, ...gains);
    if (gain === 0) {
      finished.push(small.paths);
      continue;
    }
    const host = pieces[gains.indexOf(gain)];
    host.paths.push(...small.paths);
    host.size += small.size;
    for (const entry of small.neededBy) host.neededBy.add(entry);
  }
  return finished;
}

/** The text of each module by its path, in the order of the script. */
function definitionsIn({ source, metadata }, idOf) {
  const paths = [...metadata.modulePaths].sort((one, other) => idOf(one) - idOf(other));
  const texts = source.replace(/\n\/\/# .*/g, '').split(/\n(?=__d\()/);
  const isAsExpected = (path, index) => texts[index].includes(`},${idOf(path)},`);
  if (texts.length !== paths.length || !paths.every(isAsExpected)) {
    throw new Error('The common chunk is no longer one definition after another, by their ids');
  }
  return paths.map((path, index) => [path, texts[index]]);
}

function scriptBeside(common, name, source, metadata) {
  const hash = createHash('md5').update(source).digest('hex');
  const filename = posix.join(posix.dirname(common.filename), `${name}-${hash}.js`);
  return { ...common, filename, source, metadata: { requires: [], ...metadata } };
}

function splitCommonChunk(artifacts, graph, { createModuleId: idOf, projectRoot }) {
  const commonFiles = artifacts.filter(({ filename }) => filename.includes('/__common-'));
  const common = commonFiles.find(({ type }) => type === 'js');
  if (!common) return artifacts;
  const sourceMap = commonFiles.find(({ type }) => type === 'map');
  const others = artifacts.filter((artifact) => !commonFiles.includes(artifact));

  /** All that must be there for each entry to run. */
  const reaches = new Map(
    [...onDemandEntries(graph)].map((entry) => [entry, reachFrom(entry, graph)]),
  );
  const findNeed = createNeedFinder(reaches, graph, projectRoot);
  const definitions = definitionsIn(common, idOf);
  const pieces = planPieces(common.metadata.modulePaths, findNeed, graph).map((paths) => {
    // The lines of the other modules stay, empty, so that the one source map fits every piece.
    const own = new Set(paths);
    const source = definitions
      .map(([path, text]) => (own.has(path) ? text : text.replace(/[^\n]+/g, '')))
      .concat(common.source.match(/^\/\/# .*/gm) ?? [])
      .join('\n');
    const metadata = { isAsync: true, modulePaths: paths };
    return scriptBeside(common, 'shared', source, metadata);
  });

  const files = [];
  const placeOf = ({ filename }) => {
    const name = posix.basename(filename);
    return files.includes(name) ? files.indexOf(name) : files.push(name) - 1;
  };
  const needs = {};
  for (const [entry, reach] of reaches) {
    const isOwnChunk = ({ originFilename, metadata }) =>
      metadata.isAsync && originFilename === relative(projectRoot, entry);
    const shared = pieces.filter(({ metadata }) =>
      metadata.modulePaths.some((path) => reach.has(path)),
    );
    needs[idOf(entry)] = [...others.filter(isOwnChunk), ...shared].map(placeOf);
  }
  const table = scriptBeside(
    common,
    'chunks',
    `__chunks={base:document.currentScript.src,...${JSON.stringify({ files, needs })}}`,
    { isAsync: false, modulePaths: [] },
  );

  for (const { metadata } of others) {
    metadata.requires &&= metadata.requires.map((name) =>
      name === common.filename ? table.filename : name,
    );
  }
  return [...others, table, ...pieces, ...(sourceMap ? [sourceMap] : [])];
}

module.exports = splitCommonChunk;
