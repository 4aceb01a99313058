require('./styleRules');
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
