// What `import()` is compiled to. Before Expo's own runs a module, this fetches side by side all
// files that the table of `splitCommonChunk.js` names for it. Only web releases have that table.
const expoAsyncRequire = require('expo/internal/async-require-module');
const { createPatience, LONGEST_LOADING_MS } = require('../packages/zweb-request/src/patience');

const SECOND_TRY_DELAY_MS = 300;
/** A line that brings no file for so long is taken for dead. If it's only slow, the next try lasts longer. */
const FIRST_PATIENCE_MS = 60_000;

const fetched = new Set();
/** By their places in the table: several screens may wait for one file. */
const arriving = {};
const failures = {};
const wereSilent = new Set();
/** The files share the line, so each that arrives is a sign of life for those behind it. */
const waiting = new Set();

/**
 * Fetches a file, and runs it. A script's own element would keep its connection for ever. A preload that is
 * taken away gives it back, and the element then has the file from there, whatever a host lets browsers keep.
 */
async function tryFile(place, signal) {
  const { base, files } = globalThis.__chunks;
  const address = new URL(files[place], base);
  // A browser remembers a preload that has failed, and would ask no more.
  if (failures[place]) address.search = failures[place];
  const { href } = address;
  const link = document.createElement('link');
  try {
    await new Promise((resolve, reject) => {
      const run = () => globalThis.__loadBundleAsync(href).then(resolve, reject);
      const fail = () => reject(new Error(`${href} could not be fetched`));
      signal.addEventListener('abort', fail);
      // With the low priority of a script's element.
      const settings = { rel: 'preload', as: 'script', fetchPriority: 'low', href };
      document.head.append(Object.assign(link, settings, { onload: run, onerror: fail }));
    });
  } catch (error) {
    failures[place] = (failures[place] ?? 0) + 1;
    throw error;
  } finally {
    link.remove();
  }
}

/** Asks a second time before anybody hears of an error. Whoever met silence has waited long enough. */
async function fetchFile(place) {
  const timeoutMs = wereSilent.has(place) ? LONGEST_LOADING_MS : FIRST_PATIENCE_MS;
  const patience = createPatience({ timeoutMs, onEnd: () => wereSilent.add(place) });
  waiting.add(patience);
  try {
    await tryFile(place, patience.signal).catch(async (error) => {
      await new Promise((goOn) => setTimeout(goOn, SECOND_TRY_DELAY_MS));
      if (patience.signal.aborted) throw error;
      await tryFile(place, patience.signal);
    });
    fetched.add(place);
    for (const { hear } of waiting) hear();
  } finally {
    waiting.delete(patience);
    patience.stopTimer();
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
