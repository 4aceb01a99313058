// What `import()` is compiled to. Before Expo's own runs a module, this fetches side by side all
// files that the table of `splitCommonChunk.js` names for it. Only web releases have that table.
const expoAsyncRequire = require('expo/internal/async-require-module');

const SECOND_TRY_DELAY_MS = 300;
/** Of each of the two tries: after half a minute the customer hears of it. */
const PATIENCE_MS = 15_000;

const fetched = new Set();
/** How often each file was asked for in vain, by its place in the table. */
const silences = {};

/** Fails as its script does, or after some silence: a connection can die without a word. */
function loadFile(place, onArrival) {
  const { base, files } = globalThis.__chunks;
  const address = new URL(files[place], base);
  const before = silences[place] ?? 0;
  // Expo's loader would go on waiting for the answer to the first address.
  if (before) address.search = before;
  return new Promise((_resolve, reject) => {
    const timer = setTimeout(() => {
      // Several screens may wait for one file, and share its next address.
      silences[place] = before + 1;
      reject(new Error(`No answer from ${address}`));
    }, PATIENCE_MS);
    globalThis
      .__loadBundleAsync(address.href)
      .then(() => onArrival(fetched.add(place)), reject)
      .finally(() => clearTimeout(timer));
  });
}

/** Asks a second time before anybody hears of it. What was only slow counts whenever it arrives. */
const fetchFile = (place) =>
  new Promise((resolve, reject) => {
    const load = () => loadFile(place, resolve);
    load()
      .catch(() => new Promise((goOn) => setTimeout(goOn, SECOND_TRY_DELAY_MS)).then(load))
      .catch(reject);
  });

function asyncRequire(moduleId, ...details) {
  const run = () => expoAsyncRequire(moduleId, ...details);
  const missing = globalThis.__chunks?.needs[moduleId]?.filter((place) => !fetched.has(place));
  if (!missing?.length) return run();
  const loading = Promise.all(missing.map(fetchFile)).then(run);
  // As with Expo's own: the module if it was there at once, and otherwise the promise of it.
  return Object.assign(loading, { _result: loading });
}

module.exports = Object.assign(asyncRequire, expoAsyncRequire);
