const { sep } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the code as it is compiled, but the cache of compiled files does not
// know of them: without this, a release would carry the settings of the build before it.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// Libraries and the design system run an import when it is first used, which spares the start
// most of them. All else keeps the written order: modules register with the store as they load.
const LAZY_FOLDERS = [`${sep}node_modules${sep}`, `${sep}packages${sep}design-system-`];
const isLazy = (path) => LAZY_FOLDERS.some((folder) => path.includes(folder));
config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: true,
    // Metro asks `path in blockList`.
    inlineRequires: { blockList: new Proxy({}, { has: (_list, path) => !isLazy(path) }) },
  },
});

// zod brings its messages in some fifty languages, and no customer ever reads one.
config.resolver.resolveRequest = (context, name, platform) =>
  name === '../locales/index.js' && context.originModulePath.includes(`${sep}zod${sep}`)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
