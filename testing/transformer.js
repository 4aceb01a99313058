const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join, relative } = require('node:path');
const babelJest = require('babel-jest');

const root = join(__dirname, '..');
const read = (path) => readFileSync(join(root, path), 'utf8');
const hashOf = (...parts) => createHash('sha1').update(JSON.stringify(parts)).digest('hex');

const compilers = Object.entries(JSON.parse(read('package-lock.json')).packages)
  .filter(([path]) => /^node_modules\/.*(babel|worklets|reanimated)/.test(path))
  .map(([path, { version }]) => path + version);
const setUp = hashOf(
  compilers,
  ['babel.config.js', 'bundling/splitImports.js', 'app.json', 'testing/transformer.js'].map(read),
);

/**
 * Babel, with cache keys that hold no absolute path and none of Jest's options: all checkouts of a
 * machine then share what any of them has compiled.
 */
exports.createTransformer = (options) => {
  const { canInstrument, process: compile } = babelJest.createTransformer(options);
  return {
    canInstrument,
    process: compile,
    getCacheKey: (source, path, { instrument }) =>
      // Coverage counters name their file by its absolute path.
      hashOf(
        setUp,
        options,
        process.env.NODE_ENV,
        instrument ? path : relative(root, path),
        source,
      ),
  };
};
