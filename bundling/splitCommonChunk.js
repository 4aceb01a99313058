// Expo gathers all that two on-demand chunks share in one common chunk, and makes the start wait
// for it. This cuts that chunk into pieces by who needs them, and gives the page a table instead,
// from which `asyncRequire.js` learns what to fetch. Each module stays in exactly one file.
// It can go once Expo loads shared code on demand.
const { createHash } = require('node:crypto');
const { posix, relative } = require('node:path');
const { onDemandEntries, reachFrom, sizeOf } = require('./moduleGraph');

/** Below this, a request of its own costs more than the bytes that it spares others. */
const SMALLEST_PIECE = 40_000;

const countMissing = (from, among) => [...from].filter((entry) => !among.has(entry)).length;

/** The bytes that entries would fetch without need, were the two one piece. */
const wasteOf = (one, other) =>
  one.size * countMissing(other.neededBy, one.neededBy) +
  other.size * countMissing(one.neededBy, other.neededBy);

/** Modules that the same entries need make a piece; a small piece joins the one most like it. */
function planPieces(paths, graph) {
  const reaches = [...onDemandEntries(graph)].map((entry) => [entry, reachFrom(entry, graph)]);
  const byNeed = new Map();
  for (const path of paths) {
    const neededBy = reaches.filter(([, reach]) => reach.has(path)).map(([entry]) => entry);
    const key = neededBy.join();
    const piece = byNeed.get(key) ?? { neededBy: new Set(neededBy), paths: [], size: 0 };
    piece.paths.push(path);
    piece.size += sizeOf(path, graph);
    byNeed.set(key, piece);
  }

  const pieces = [...byNeed.values()];
  while (pieces.length > 1) {
    pieces.sort((one, other) => other.size - one.size);
    if (pieces.at(-1).size >= SMALLEST_PIECE) break;
    const small = pieces.pop();
    const wastes = pieces.map((piece) => wasteOf(small, piece));
    const host = pieces[wastes.indexOf(Math.min(...wastes))];
    host.paths.push(...small.paths);
    host.size += small.size;
    for (const entry of small.neededBy) host.neededBy.add(entry);
  }
  return pieces;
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

  const definitions = definitionsIn(common, idOf);
  const pieces = planPieces(common.metadata.modulePaths, graph).map(({ paths, neededBy }) => {
    // The lines of the other modules stay, empty, so that the one source map fits every piece.
    const own = new Set(paths);
    const source = definitions
      .map(([path, text]) => (own.has(path) ? text : text.replace(/[^\n]+/g, '')))
      .concat(common.source.match(/^\/\/# .*/gm) ?? [])
      .join('\n');
    const metadata = { isAsync: true, modulePaths: paths };
    return { neededBy, script: scriptBeside(common, 'shared', source, metadata) };
  });

  const files = [];
  const placeOf = ({ filename }) => {
    const name = posix.basename(filename);
    return files.includes(name) ? files.indexOf(name) : files.push(name) - 1;
  };
  const needs = {};
  for (const entry of onDemandEntries(graph)) {
    const isOwnChunk = ({ originFilename, metadata }) =>
      metadata.isAsync && originFilename === relative(projectRoot, entry);
    const shared = pieces.filter(({ neededBy }) => neededBy.has(entry)).map(({ script }) => script);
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
  const scripts = pieces.map(({ script }) => script);
  return [...others, table, ...scripts, ...(sourceMap ? [sourceMap] : [])];
}

module.exports = splitCommonChunk;
