const { createRequire } = require('node:module');

// To find a button by its role, jsdom holds each element and all above it to every style of the app,
// of which there are some thousand, each for one class. Its selector engine takes seconds for that.
const requireAsJest = createRequire(require.resolve('jest-environment-jsdom'));
const selectors = requireAsJest('jsdom/lib/jsdom/living/helpers/selectors');
const { matchesDontThrow: matchesAny } = selectors;
const classNames = new Map();
selectors.matchesDontThrow = (element, selector) => {
  let className = classNames.get(selector);
  if (className === undefined) {
    className = /^\.([\w-]+)$/.exec(selector)?.[1] ?? null;
    classNames.set(selector, className);
  }
  return className ? element.classList.contains(className) : matchesAny(element, selector);
};

const { TestEnvironment } = require('jest-environment-jsdom');

// What browsers have and jsdom lacks, and what the in-process development backend needs of Node.
const FROM_NODE = [
  'fetch',
  'Headers',
  'Request',
  'Response',
  'FormData',
  'AbortController',
  'AbortSignal',
  'TextEncoder',
  'TextDecoder',
  'TextDecoderStream',
  'ReadableStream',
  'TransformStream',
  'structuredClone',
  'setImmediate',
  'clearImmediate',
  'Uint8Array',
  'ArrayBuffer',
];

// Jest gives a worker half a second to end, and Node needs longer to take apart a heap that has
// held the whole app. This skips that, and only once nothing is left running: a leak still warns.
if (process.env.JEST_WORKER_ID && process.send) process.once('beforeExit', () => process.exit());

module.exports = class BrowserWithNodeEnvironment extends TestEnvironment {
  constructor(config, context) {
    super(config, context);
    for (const name of FROM_NODE) this.global[name] = globalThis[name];
    Object.defineProperty(this.global, 'crypto', { value: globalThis.crypto });
  }

  handleTestEvent({ name, test }) {
    if (name === 'test_done' && test.errors.length > 0) this.hasFailed = true;
  }

  exportConditions() {
    return ['node', 'require', 'default'];
  }
};
