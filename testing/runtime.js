const { mkdirSync, readdirSync, rmSync, writeFileSync } = require('node:fs');
const { dirname, relative, resolve, sep } = require('node:path');
const { default: Runtime } = require('jest-runtime');
const { followName } = require('../bundling/skipIndexes');
const { recordOf } = require('./loadedFiles');

/**
 * What is kept from one test file to the next: the files by which each name comes, and what has been
 * read and compiled. Jest makes its resolver anew when files have changed.
 */
const keptByResolver = new WeakMap();
function keptFor(resolver) {
  if (!keptByResolver.has(resolver)) {
    keptByResolver.set(resolver, { ways: new Map(), transforms: new Map() });
  }
  return keptByResolver.get(resolver);
}

/**
 * Loads of an index only the file that defines what is imported, as the bundler does. Where a test
 * has mocked the index, or a file by which the name comes, it gets the mock.
 *
 * Also notes which of our files a test needs, for `npm run test:changed`.
 */
module.exports = class IndexSkippingRuntime extends Runtime {
  needed = new Set();

  requireModuleOrMock(from, request) {
    const [source, name] = request.split('?');
    return super.requireModuleOrMock(from, name ? this.fileOf(name, source, from) : source);
  }

  fileOf(name, index, from) {
    const { ways } = keptFor(this._resolver);
    const locate = (source, origin) => ({ filePath: this._resolveCjsModule(origin, source) });
    const start = locate(index, from);
    const key = `${start.filePath}?${name}`;
    if (!ways.has(key)) {
      const way = followName(name, start, locate);
      ways.set(key, way.length > 0 ? way.map(({ filePath }) => filePath) : [start.filePath]);
    }
    const way = ways.get(key);
    for (const file of way) this.needed.add(file);
    return way.find((file) => this.isMocked(file)) ?? way.at(-1);
  }

  /** With Metro's `require.context`, which gives the files of a folder that match. */
  _createRequireImplementation(from, options) {
    const load = super._createRequireImplementation(from, options);
    const context = (folder, _isRecursive, filter) => {
      const root = resolve(dirname(from.filename), folder);
      const keys = readdirSync(root, { recursive: true })
        .map((file) => `./${file.replaceAll(sep, '/')}`)
        .filter((key) => filter.test(key));
      return Object.assign((key) => load(resolve(root, key)), { keys: () => keys });
    };
    return Object.assign(load, { context });
  }

  transformFile(file, options) {
    if (options?.isInternalModule) return super.transformFile(file, options);
    const { transforms } = keptFor(this._resolver);
    if (!transforms.has(file)) {
      super.transformFile(file, options);
      transforms.set(file, this._fileTransforms.get(file));
    }
    const transform = transforms.get(file);
    this._fileTransforms.set(file, transform);
    if (transform.sourceMapPath) this._sourceMapRegistry.set(file, transform.sourceMapPath);
    return transform.code;
  }

  isMocked(file) {
    const options = { conditions: this.cjsConditions };
    return this._explicitShouldMock.get(
      this._resolver.getModuleID(this._virtualMocks, file, undefined, options),
    );
  }

  _loadModule(module, ...details) {
    this.needed.add(module.filename);
    return super._loadModule(module, ...details);
  }

  teardown() {
    const { rootDir } = this._config;
    const record = recordOf(relative(rootDir, this._testPath));
    // A test that fails may have stopped before it needed all.
    if (this._environment.hasFailed) rmSync(record, { force: true });
    else {
      const files = [...this.needed]
        .filter((file) => !file.includes('node_modules'))
        .map((file) => relative(rootDir, file).replaceAll(sep, '/'));
      mkdirSync(dirname(record), { recursive: true });
      writeFileSync(record, files.join('\n'));
    }
    super.teardown();
  }
};
