const { mkdirSync, readdirSync, rmSync, writeFileSync } = require('node:fs');
const { dirname, relative, resolve, sep } = require('node:path');
const { followName } = require('../bundling/skipIndexes');
const { CompilingRuntime, keptFor } = require('./compiledFiles');
const { OPERATIONS, recordOf } = require('./loadedFiles');

/** By these, a test of the operations reads all of them. */
const TABLE = /^packages\/zweb-internal-handlers\/src\/(index|row)\.ts$/;

/**
 * Jest gives a worker half a second to end. Node first collects the garbage of all that the worker has
 * loaded, which can take longer. This skips that, but only with nothing left running: a leak still warns.
 */
function endAtOnce([request]) {
  const [END, STANDARD_STREAM] = [2, 'PipeWrap'];
  if (request !== END) return;
  process.off('message', endAtOnce);
  if (process.getActiveResourcesInfo().every((name) => name === STANDARD_STREAM)) process.exit();
}
if (process.env.JEST_WORKER_ID && process.send) process.on('message', endAtOnce);

/**
 * Loads of an index only the file that defines what is imported, as the bundler does. Where a test
 * has mocked the index, or a file by which the name comes, it gets the mock.
 *
 * Also notes which of our files a test needs, for `npm run test:changed`.
 */
module.exports = class IndexSkippingRuntime extends CompilingRuntime {
  needed = new Set();
  noted = new Set();
  // Tests without a page may be given other files of a library.
  ways = keptFor(this._resolver, `ways ${this.cjsConditions}`);

  requireModuleOrMock(from, request) {
    const way = this.wayOf(from, request);
    this.noteNeeds(from, request, way);
    const mocked = way.find(({ id }) => this._explicitShouldMock.get(id));
    const { file, name } = mocked ?? way.at(-1) ?? { name: request };
    // Most of what is imported has been loaded for another file. Jest would first look for it anew.
    const loaded = !mocked && (this._isolatedModuleRegistry ?? this._moduleRegistry).get(file);
    return loaded ? loaded.exports : super.requireModuleOrMock(from, name);
  }

  nameOf(file) {
    return relative(this._config.rootDir, file).replaceAll(sep, '/');
  }

  /** Of the operations, only what somebody asks for, since whoever has a backend loads all of them. */
  noteNeeds(from, request, way) {
    if (this.noted.has(way)) return;
    for (const { file } of way) this.noteFile(file);
    const file = this.nameOf(way.at(-1)?.file ?? '');
    if (TABLE.test(file)) {
      if (from === this._testPath) this.needed.add(OPERATIONS);
    } else if (file.startsWith(OPERATIONS)) this.noteOperation(this.nameOf(from), request, file);
    else this.noted.add(way);
  }

  noteOperation(asking, request, file) {
    const isOwnTest = this.nameOf(this._testPath).startsWith('sandbox/');
    if ([asking, file].includes(`${OPERATIONS}index.ts`)) return;
    if (asking.startsWith('sandbox/') && !isOwnTest) return;
    const [, name] = request.split('?');
    // These files lend each other shapes, and no rows.
    if (asking.startsWith(OPERATIONS)) this.needed.add(`${file}?shapes`);
    else this.needed.add(name ? `${file}?${name}` : file);
  }

  noteFile(path) {
    const file = this.nameOf(path);
    if (!file.includes('node_modules') && !file.startsWith(OPERATIONS)) this.needed.add(file);
  }

  /**
   * The files by which an import comes, of which the last defines it, with what Jest knows them by.
   * None if that is for Jest alone to find.
   */
  wayOf(from, request) {
    return this.once(`${from}>${request}`, () => {
      const [source, name] = request.split('?');
      if (name) {
        const index = this._resolveCjsModule(from, source);
        return this.once(`${index}?${name}`, () => this.wayThrough(index, name));
      }
      const { _moduleMap: ownMocks } = this._resolver;
      if (this._resolver.isCoreModule(source) || ownMocks.getMockModule(source)) return [];
      try {
        const file = this._resolveCjsModule(from, source);
        return [{ file, name: source, id: this.idOf(from, source) }];
      } catch {
        return [];
      }
    });
  }

  wayThrough(index, name) {
    const locate = (source, origin) => ({ filePath: this._resolveCjsModule(origin, source) });
    const start = { filePath: index };
    const way = followName(name, start, locate);
    return (way.length > 0 ? way : [start]).map(({ filePath: file }) => ({
      file,
      name: file,
      id: this.idOf(file),
    }));
  }

  idOf(from, name) {
    const options = { conditions: this.cjsConditions };
    return this._resolver.getModuleID(this._virtualMocks, from, name, options);
  }

  once(key, find) {
    if (!this.ways.has(key)) this.ways.set(key, find());
    return this.ways.get(key);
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

  _loadModule(module, ...details) {
    this.noteFile(module.filename);
    return super._loadModule(module, ...details);
  }

  teardown() {
    const { rootDir } = this._config;
    const record = recordOf(relative(rootDir, this._testPath));
    // A test that fails may have stopped before it needed all.
    if (this._environment.hasFailed) rmSync(record, { force: true });
    else {
      mkdirSync(dirname(record), { recursive: true });
      writeFileSync(record, [...this.needed].join('\n'));
    }
    super.teardown();
  }
};
