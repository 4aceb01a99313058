// Expo compiles each export to a getter, which only cycles of imports and `export let` need. Our own
// files have neither, and as plain values their exports take a fifth of the bytes.
const expoWorker = require(require('expo/metro-config').unstable_transformerPath);

function transform(config, projectRoot, filename, source, options) {
  const customTransformOptions = filename.includes('node_modules')
    ? options.customTransformOptions
    : { ...options.customTransformOptions, liveBindings: 'false' };
  return expoWorker.transform(config, projectRoot, filename, source, {
    ...options,
    customTransformOptions,
  });
}

module.exports = { ...expoWorker, transform };
