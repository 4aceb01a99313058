const { fork } = require('node:child_process');
const { once } = require('node:events');
const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const { WebSocket } = require('ws');

/** What Node has and a phone cannot count on: neither its engine nor the platform brings it. */
const NOT_ON_PHONES = {
  globalThis: 'crypto Buffer MessageChannel BroadcastChannel CompressionStream',
  Intl: 'DisplayNames ListFormat Locale PluralRules RelativeTimeFormat Segmenter supportedValuesOf',
  'Intl.NumberFormat.prototype': 'formatToParts formatRange',
  'Intl.DateTimeFormat.prototype': 'formatRange',
  'Array.prototype': 'toReversed toSorted toSpliced',
};

/**
 * A phone's script engine, with a development backend in a process of its own. A test's option
 * "isDevelopmentBuild" switches every feature on.
 */
module.exports = class extends PhoneEnvironment {
  timers = new Set();

  constructor(config, context) {
    super(config, context);
    this.options = config.projectConfig.testEnvironmentOptions;
  }

  async setup() {
    await super.setup();
    this.backend = fork(require.resolve('./backend.ts'), { execArgv: ['--import', 'tsx'] });
    const [origin] = await once(this.backend, 'message');
    const { env } = this.global.process;
    env.EXPO_PUBLIC_VORLAN_IAPI_URL = origin;
    if (this.options.isDevelopmentBuild) env.EXPO_PUBLIC_CATALOGUE = '1';
    // What is still under way when the test ends never comes back.
    const untilEnd = (request) => request.finally(() => this.hasEnded && new Promise(() => {}));
    Object.assign(this.global, { WebSocket, nodeFetch: (...args) => untilEnd(fetch(...args)) });

    for (const [path, names] of Object.entries(NOT_ON_PHONES)) {
      const owner = path.split('.').reduce((object, name) => object[name], this.global);
      for (const name of names.split(' ')) delete owner[name];
    }
    // An app is never shut down, so its timers would keep the test's process alive.
    for (const name of ['setTimeout', 'setInterval']) {
      this.global[name] = (...args) => {
        if (this.hasEnded) return undefined;
        const timer = globalThis[name](...args);
        this.timers.add(timer);
        return timer;
      };
    }
  }

  async teardown() {
    this.hasEnded = true;
    for (const timer of this.timers) clearTimeout(timer);
    if (this.backend?.kill()) await once(this.backend, 'exit');
    await super.teardown();
  }
};
