const { sep } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the code as it is compiled, but the cache of compiled files does not
// know of them: without this, a release would carry the settings of the build before it.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// zod brings its messages in some fifty languages, and no customer ever reads one.
config.resolver.resolveRequest = (context, name, platform) =>
  name === '../locales/index.js' && context.originModulePath.includes(`${sep}zod${sep}`)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
