// What `import()` is compiled to. Before Expo's own runs a module, this fetches side by side all
// files that the table of `splitCommonChunk.js` names for it. Only web releases have that table.
const expoAsyncRequire = require('expo/internal/async-require-module');
const { createPatience, LONGEST_LOADING_MS } = require('../packages/zweb-request/src/patience');

const SECOND_TRY_DELAY_MS = 300;

const fetched = new Set();
/** By their places in the table: several screens may wait for one file. */
const arriving = {};
const failures = {};
/** The files share the line, so each that arrives is a sign of life for those behind it. */
const waiting = new Set();

/**
 * Fetches a file, and runs it. A script's own element would keep its connection for ever. A preload that is
 * taken away gives it back, and the element then has the file from there, whatever a host lets browsers keep.
 */
async function runFile(address) {
  const link = document.createElement('link');
  let patience;
  try {
    await new Promise((resolve, reject) => {
      const fail = () => reject(new Error(`${address} could not be fetched`));
      patience = createPatience({ timeoutMs: LONGEST_LOADING_MS, onEnd: fail });
      waiting.add(patience);
      // With the low priority of a script's element.
      const settings = { rel: 'preload', as: 'script', fetchPriority: 'low', href: address };
      Object.assign(link, settings, { onload: resolve, onerror: fail });
      document.head.append(link);
    });
    await globalThis.__loadBundleAsync(address);
  } finally {
    waiting.delete(patience);
    patience.stopTimer();
    link.remove();
  }
}

async function tryFile(place) {
  const { base, files } = globalThis.__chunks;
  const address = new URL(files[place], base);
  // A browser remembers a preload that has failed, and would ask no more.
  if (failures[place]) address.search = failures[place];
  try {
    await runFile(address.href);
  } catch (error) {
    failures[place] = (failures[place] ?? 0) + 1;
    throw error;
  }
}

/** Asks a second time before anybody hears of it. */
async function fetchFile(place) {
  try {
    await tryFile(place).catch(async () => {
      await new Promise((goOn) => setTimeout(goOn, SECOND_TRY_DELAY_MS));
      await tryFile(place);
    });
    fetched.add(place);
    for (const { hear } of waiting) hear();
  } finally {
    delete arriving[place];
  }
}

function asyncRequire(moduleId, ...details) {
  const run = () => expoAsyncRequire(moduleId, ...details);
  const missing = globalThis.__chunks?.needs[moduleId]?.filter((place) => !fetched.has(place));
  if (!missing?.length) return run();
  for (const place of missing) arriving[place] ??= fetchFile(place);
  const loading = Promise.all(missing.map((place) => arriving[place])).then(run);
  // As with Expo's own: the module if it was there at once, and otherwise the promise of it.
  return Object.assign(loading, { _result: loading });
}

module.exports = Object.assign(asyncRequire, expoAsyncRequire);
