const { readFileSync } = require('node:fs');
const { sep } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const checkStartSize = require('./bundling/checkStartSize');
const joinStartups = require('./bundling/joinStartups');
const runAfterLoading = require('./bundling/runAfterLoading');
const shareBetweenPhones = require('./bundling/shareBetweenPhones');
const skipIndexes = require('./bundling/skipIndexes');
const splitCommonChunk = require('./bundling/splitCommonChunk');

const config = getDefaultConfig(__dirname);

// Settings are written into the code as it is compiled, but the cache of compiled files does not
// know of them: without this, a release would carry the settings of the build before it.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
// Nor does it know of our own steps of compiling.
const ownSteps = ['./bundling/splitImports', './bundling/transformWorker'].map((step) =>
  readFileSync(require.resolve(step), 'utf8'),
);
config.cacheVersion = JSON.stringify([settings.sort(), ownSteps]);
config.transformerPath = require.resolve('./bundling/transformWorker');
// Metro has no setting for it.
const { default: Compilers } = require('@expo/metro/metro/DeltaBundler/WorkerFarm');
Compilers.prototype.transform = shareBetweenPhones(Compilers.prototype.transform, __dirname);

/** What stands in for a service or a library during development. */
const STAND_IN = /\.standIn\.tsx?$/;
const isDevelopmentApp = process.env.EXPO_PUBLIC_CATALOGUE === '1';

let isOwnOriginTold = false;

/** A release can't look for its backend on this machine, as the development app does. */
function checkBackend(platform) {
  const address = process.env.EXPO_PUBLIC_VORLAN_IAPI_URL;
  if (platform !== 'web' && !/^https:/.test(address ?? '')) {
    throw new Error(
      'EXPO_PUBLIC_VORLAN_IAPI_URL must name the https address of the backend that this release is for',
    );
  }
  if (address || isOwnOriginTold) return;
  isOwnOriginTold = true;
  process.stderr.write(
    'EXPO_PUBLIC_VORLAN_IAPI_URL is not set: this release will look for its backend where its page comes from\n',
  );
}

// A module runs when something of it is first used. One that must run is imported without a name.
config.transformer.getTransformOptions = async (_entries, { dev, platform }) => {
  if (!dev && !isDevelopmentApp) checkBackend(platform);
  return { transform: { experimentalImportSupport: true, inlineRequires: true } };
};

/** What no browser's release uses of a library, by the names under which the library imports it. */
const UNUSED_IN_BROWSERS = {
  // Of the ways in which a view can come and go, the app only fades, and a release need not compare
  // the versions of its libraries.
  'react-native-reanimated':
    /^\.\/(animation\/)?(Bounce|Flip|Lightspeed|Pinwheel|Roll|Rotate|Slide|Stretch|Zoom)(\.web)?$|\/validate-worklets-version$/,
  // Only the navigation uses the platform's own `Animated`, and it moves no list.
  'react-native-web': /^\.\/components\/Animated(FlatList|SectionList)$/,
};

const isUnusedInBrowsers = (name, { originModulePath }) =>
  Object.entries(UNUSED_IN_BROWSERS).some(
    ([library, names]) => originModulePath.includes(`${sep}${library}${sep}`) && names.test(name),
  );

const compiledFiles = new Set();
// For whoever started the bundler and waits for it.
if (process.send) {
  const tell = () => process.connected && process.send({ compiledFiles: compiledFiles.size });
  setInterval(() => compiledFiles.size > 0 && tell(), 500).unref();
}

function resolveRequest(context, name, platform) {
  if (/\?[\w$]+$/.test(name)) return skipIndexes(context, name, platform);
  // zod brings its messages in some fifty languages, and no customer ever reads one.
  if (name === '../locales/index.js' && context.originModulePath.includes(`${sep}zod${sep}`)) {
    return { type: 'empty' };
  }
  // Brought by the wallet service's library. Its main files are for Node.
  if (name === 'jose') {
    const unstable_conditionNames = ['browser', 'import'];
    return context.resolveRequest({ ...context, unstable_conditionNames }, name, platform);
  }
  if (platform === 'web' && !context.dev && isUnusedInBrowsers(name, context)) {
    return { type: 'empty' };
  }
  // What such a file imports and passes on is asked for as if by `require`, and would be bundled in
  // both of its builds.
  const isESMImport = context.isESMImport || context.originModulePath.endsWith('.mjs');
  return context.resolveRequest({ ...context, isESMImport }, name, platform);
}
config.resolver.resolveRequest = (context, name, platform) => {
  compiledFiles.add(context.originModulePath);
  const resolution = resolveRequest(context, name, platform);
  return STAND_IN.test(resolution.filePath) && !isDevelopmentApp ? { type: 'empty' } : resolution;
};

config.transformer.asyncRequireModulePath = './bundling/asyncRequire.js';

const serialize = config.serializer.customSerializer;
async function serializeInPieces(entry, preModules, graph, options) {
  const isWebRelease = !options.dev && graph.transformOptions.platform === 'web';
  if (isWebRelease) joinStartups(graph);
  const bundle = await serialize(entry, preModules, graph, options);
  if (!isWebRelease || !bundle.artifacts) return bundle;
  const artifacts = runAfterLoading(splitCommonChunk(bundle.artifacts, graph, options));
  if (graph.transformOptions.minify) checkStartSize(artifacts, entry, graph, options);
  return { ...bundle, artifacts };
}
config.serializer.customSerializer = Object.assign(serializeInPieces, serialize);

module.exports = config;
