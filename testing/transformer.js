const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const inspector = require('node:inspector');
const { extname, join, relative, sep } = require('node:path');
const { Script } = require('node:vm');

/** Takes half a second to load, which a worker can do without where all is compiled. */
const babel = () => require('@babel/core');

const root = join(__dirname, '..');
const read = (path) => readFileSync(join(root, path), 'utf8');

const compilers = Object.entries(JSON.parse(read('package-lock.json')).packages)
  .filter(([path]) => /^node_modules\/.*(babel|worklets|reanimated)/.test(path))
  .map(([path, { version }]) => path + version);
const ownSteps = [
  'babel.config.js',
  'bundling/splitImports.js',
  'app.json',
  'testing/transformer.js',
];
const setUp = createHash('sha1')
  .update(JSON.stringify([compilers, ownSteps.map(read)]))
  .digest('hex');

/** By these alone can a script learn its platform while it is compiled. */
const ASKS_FOR_PLATFORM = /EXPO_OS|APP_MANIFEST/;
/** Browsers get it from another library. */
const USES_REACT_NATIVE = /react-native|codegenNative/;
const HAS_OWN_STEPS = /react-native|reanimated|worklet|EXPO_|APP_MANIFEST|\bimport\s*\(|\bjest\./;

/** The platform for which to compile: the same one for all platforms where that makes no difference. */
function platformFor(source, platform) {
  if (platform === 'web' || ASKS_FOR_PLATFORM.test(source)) return platform;
  return USES_REACT_NATIVE.test(source) ? 'ios' : 'web';
}

/** As are half of the libraries' files. */
function isReadyToRun(source, path) {
  if (!path.includes(`${sep}node_modules${sep}`) || HAS_OWN_STEPS.test(source)) return false;
  try {
    return Boolean(new Script(`(function () {${source}\n})`));
  } catch {
    return false;
  }
}

// Debuggers look for it in the code, where it's more than half of what each worker reads.
const sourceMaps = inspector.url() ? 'both' : true;

/** Babel's settings. It would work them out anew for each file, in a sixth of its time. */
const settings = new Map();
function settingsFor(filename, platform, isTest) {
  const kind = [extname(filename), platform, isTest].join();
  if (!settings.has(kind)) {
    const found = babel().loadOptionsSync({
      filename,
      cwd: root,
      // Phones' code is compiled for their engine, as in a release.
      caller: {
        name: 'metro',
        bundler: 'metro',
        platform,
        engine: 'hermes',
        supportsReactCompiler: true,
      },
      presets: isTest ? ['jest'] : [],
      compact: false,
      sourceMaps,
      // A library's files are not traced back to what they were made of.
      inputSourceMap: false,
    });
    settings.set(kind, found);
  }
  return { ...settings.get(kind), filename };
}

/**
 * Babel, with cache keys that hold no absolute path and none of Jest's options: all checkouts of a
 * machine then share what any of them has compiled, and so do the platforms where they can.
 */
exports.createTransformer = ({ platform }) => ({
  getCacheKey(source, path, { instrument }) {
    const target = platformFor(source, platform);
    // Coverage counters name their file by its absolute path.
    const file = instrument ? path : relative(root, path);
    const options = JSON.stringify([process.env.NODE_ENV, target, sourceMaps, file]);
    return createHash('sha1').update(setUp).update(options).update(source).digest('hex');
  },
  process(source, filename) {
    const { stackTraceLimit } = Error;
    // Babel takes a stack trace with most of what it writes, which costs a sixth of its time.
    Error.stackTraceLimit = 0;
    try {
      if (isReadyToRun(source, filename)) return { code: source };
      const target = platformFor(source, platform);
      return babel().transformSync(source, settingsFor(filename, target, /\bjest\b/.test(source)));
    } finally {
      Error.stackTraceLimit = stackTraceLimit;
    }
  },
});
