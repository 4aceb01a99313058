import { browserFetch } from './browserFetch';

if (typeof window !== 'undefined') {
  globalThis.fetch = browserFetch;

  // The size of a common phone: without layout, a page would be 0 points wide.
  Object.defineProperties(document.documentElement, {
    clientWidth: { configurable: true, value: 390 },
    clientHeight: { configurable: true, value: 844 },
  });

  window.matchMedia ??= ((query: string) => ({
    matches: false,
    media: query,
    onchange: null,
    addListener: () => {},
    removeListener: () => {},
    addEventListener: () => {},
    removeEventListener: () => {},
    dispatchEvent: () => false,
  })) as typeof window.matchMedia;

  // As if every press were long over.
  window.open = () => null;

  window.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
}

// The platform rounds a half to the even digit, as an iPhone does: no text may leave that to it.
Intl.NumberFormat = new Proxy(Intl.NumberFormat, {
  construct: (Target, [locale, options]) =>
    new Target(locale, { roundingMode: 'halfEven', ...options }),
});
Number.prototype.toLocaleString = function format(locale, options) {
  return new Intl.NumberFormat(locale, options).format(Number(this));
};

// No test taps twice by accident, so none has to wait until a new screen takes presses.
jest.mock('../packages/design-system-ui-kit-mobile/src/Arrival/pressHold', () => ({
  holdPresses: () => {},
  arePressesHeld: () => false,
  subscribeToPressHold: () => () => {},
}));

// The app's entry registers the features before the store is used; a test may come by any file. It sees
// the app as customers do: one that is about another flag or arm names it.
jest.mock('../src/base/store/store', () => {
  require('../src/shell/startup/modules');
  const flags = jest.requireActual('@frontend/monorepo-feature-flags-legacy');
  const { DEMO_EXPERIMENTS } = require('../src/shell/startup/sandboxOverrides');
  const { applyServiceOverrides } = jest.requireActual('@frontend/statsig');
  applyServiceOverrides({ flags: flags.getDemoFlags(), experiments: DEMO_EXPERIMENTS });
  return jest.requireActual('../src/base/store/store');
});
