/** The constants of a module that is loaded anew, as at the start of the app. */
function load<Module>(path: string): Module {
  let loaded: Module | undefined;
  // A fresh module registry makes top-level constants be computed again, from the window, mocks
  // and environment of that moment. The callback runs synchronously, so `loaded` is set before the
  // return.
  jest.isolateModules(() => {
    loaded = require(path);
  });
  return loaded as Module;
}

const onPhones = () => jest.requireActual('./appWindow.ts');
const inBrowsers = () => jest.requireActual('./appWindow.web.ts');

// On a phone, 800 by 380 is turned upright to 380 by 800: narrow, and so medium. In a browser,
// 1280 by 593 becomes 440 by 593: wide, but small as 593 is below 600.
it.each([
  [380, 800, 'medium narrow tall'],
  [800, 380, 'medium narrow tall', onPhones],
  [1280, 593, 'small wide short'],
  [400, 650, 'medium wide short'],
  [400, 750, 'large wide short'],
  [390, 760, 'large wide tall'],
  [360, 590, 'small narrow short'],
  [390, 600, 'medium wide short'],
] as const)('sorts a window of %s by %s', (width, height, classes, platform = inBrowsers) => {
  // Unlike `jest.mock`, `doMock` isn't hoisted, so it can use the row's platform; it must run
  // before `load`.
  jest.doMock('./appWindow', platform);
  Object.defineProperty(document.documentElement, 'clientWidth', {
    value: width,
    configurable: true,
  });
  Object.defineProperty(document.documentElement, 'clientHeight', {
    value: height,
    configurable: true,
  });
  const device = load<typeof import('./deviceUtils')>('./deviceUtils');
  const names = {
    small: device.isSmallDevice,
    medium: device.isMediumDevice,
    large: device.isLargeDevice,
    narrow: device.isScreenNarrow,
    wide: device.isScreenWide,
    short: device.isScreenShort,
    tall: device.isScreenTall,
  };
  // Names that hold come out in the order of `names`, so each row lists size, width, then height.
  expect(Object.entries(names).flatMap(([name, holds]) => (holds ? name : []))).toEqual(
    classes.split(' '),
  );
});

it('gives the Pro app larger icons', () => {
  expect(load<typeof import('./useSize')>('./useSize').ICON_SIZE.md).toBe(24);
  process.env.EXPO_PUBLIC_PRODUCT_FLAVOUR = 'pro';
  expect(load<typeof import('./useSize')>('./useSize').ICON_SIZE.md).toBe(28);
  delete process.env.EXPO_PUBLIC_PRODUCT_FLAVOUR;
});
