// What `import()` is compiled to. Before Expo's own runs a module, this fetches side by side all
// files that the table of `splitCommonChunk.js` names for it. Only web releases have that table.
const expoAsyncRequire = require('expo/internal/async-require-module');

const SECOND_TRY_DELAY_MS = 300;

const fetched = new Set();

async function fetchFile(place) {
  const { base, files } = globalThis.__chunks;
  const load = () => globalThis.__loadBundleAsync(new URL(files[place], base).href);
  await load().catch(async () => {
    // A connection that was cut mostly holds the next time, and nobody needs to hear of it.
    await new Promise((resolve) => setTimeout(resolve, SECOND_TRY_DELAY_MS));
    return load();
  });
  fetched.add(place);
}

function asyncRequire(moduleId, ...details) {
  const run = () => expoAsyncRequire(moduleId, ...details);
  const missing = globalThis.__chunks?.needs[moduleId]?.filter((place) => !fetched.has(place));
  if (!missing?.length) return run();
  const loading = Promise.all(missing.map(fetchFile)).then(run);
  // As with Expo's own: the module if it was there at once, and otherwise the promise of it.
  return Object.assign(loading, { _result: loading });
}

module.exports = Object.assign(asyncRequire, expoAsyncRequire);
