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

module.exports = class BrowserWithNodeEnvironment extends TestEnvironment {
  constructor(config, context) {
    super(config, context);
    for (const name of FROM_NODE) this.global[name] = globalThis[name];
    Object.defineProperty(this.global, 'crypto', { value: globalThis.crypto });
    // A test's own `process.env` is a copy, which no `Date` reads.
    const { TZ } = process.env;
    this.global.setTimeZone = (zone = TZ) => {
      if (zone) process.env.TZ = zone;
      else delete process.env.TZ;
    };
  }

  async teardown() {
    this.global.setTimeZone();
    await super.teardown();
  }

  handleTestEvent({ name, test }) {
    if (name === 'test_done' && test.errors.length > 0) this.hasFailed = true;
  }

  exportConditions() {
    return ['node', 'require', 'default'];
  }
};
