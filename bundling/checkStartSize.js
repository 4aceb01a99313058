const { relative, sep } = require('node:path');
const { reachFrom, sizeOf } = require('./moduleGraph');

const START_LIMIT = 2_060_000;
const LINES = 20;

const kilobytes = (bytes) => `${Math.round(bytes / 1000)} kB`.padStart(8);

/** The library that a file is of, or for our own code its folder. */
const ownerOf = (file) =>
  file.match(/.*node_modules\/((?:@[^/]+\/)?[^/]+)/)?.[1] ??
  file.match(/^(?:packages\/[^/]+\/src(?:\/[^/]+(?=\/))?|src(?:\/[^/]+(?=\/)){0,2})/)?.[0] ??
  file;

/** The largest owners and files of the start, each with the shortest chain of imports to it. */
function describeStart(entry, graph, projectRoot) {
  const importers = reachFrom(entry, graph);
  const nameOf = (path) => relative(projectRoot, path).replaceAll(sep, '/');
  const chainTo = (path) => (path ? [...chainTo(importers.get(path)), nameOf(path)] : []);
  const largestBy = (groupOf) => {
    const groups = new Map();
    for (const path of importers.keys()) {
      const name = groupOf(nameOf(path));
      const { nearest = path, size = 0 } = groups.get(name) ?? {};
      groups.set(name, { name, nearest, size: size + sizeOf(path, graph) });
    }
    return [...groups.values()]
      .sort((one, other) => other.size - one.size)
      .slice(0, LINES)
      .map(({ name, nearest, size }) => {
        const chain = chainTo(nearest).join(' > ');
        return `${kilobytes(size)}  ${name}\n            ${chain}`;
      });
  };
  return [
    `Of its ${importers.size} modules, the largest libraries and folders:`,
    ...largestBy(ownerOf),
    'The largest files:',
    ...largestBy((file) => file),
  ].join('\n');
}

/**
 * Refuses a release whose page itself names too large scripts, and tells why they are. With
 * `START_SIZE=show` it tells whatever the size.
 */
function checkStartSize(artifacts, entry, graph, { projectRoot }) {
  const size = artifacts
    .filter(({ type, metadata }) => type === 'js' && !metadata.isAsync)
    .reduce((total, { source }) => total + Buffer.byteLength(source), 0);
  const isTooLarge = size > START_LIMIT;
  if (!isTooLarge && process.env.START_SIZE !== 'show') return;

  const summary = `The start has ${size} bytes of scripts, and may have ${START_LIMIT}: see docs/speed.md.`;
  process.stderr.write(`\n${summary}\n${describeStart(entry, graph, projectRoot)}\n`);
  if (isTooLarge) throw new Error(summary);
}

module.exports = checkStartSize;
