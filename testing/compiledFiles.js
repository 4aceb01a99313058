const { closeSync, existsSync, mkdirSync, openSync, rmSync, statSync } = require('node:fs');
const { dirname } = require('node:path');
const { default: Runtime } = require('jest-runtime');

/** What is kept from one test file to the next. Jest makes its resolver anew when files have changed. */
const keptByResolver = new WeakMap();
function keptFor(resolver, kind, make = () => new Map()) {
  if (!keptByResolver.has(resolver)) keptByResolver.set(resolver, {});
  const kept = keptByResolver.get(resolver);
  kept[kind] ??= make();
  return kept[kind];
}

const sleep = (ms) => Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, ms);

/** Whether a claim is now ours. One that has grown old is of a worker that was stopped. */
function take(claim) {
  try {
    mkdirSync(dirname(claim), { recursive: true });
    closeSync(openSync(claim, 'wx'));
    return true;
  } catch (error) {
    if (error.code !== 'EEXIST') return true;
    const made = statSync(claim, { throwIfNoEntry: false })?.mtimeMs;
    return made !== undefined && Date.now() - made > 30_000;
  }
}

/**
 * Has each file compiled by one worker, and read by each only once. Else all workers of a first run would
 * go through the app side by side, and each compile all of it: in place of waiting for another, a worker
 * compiles what is needed next.
 */
class CompilingRuntime extends Runtime {
  transforms = keptFor(this._resolver, 'transforms');
  ahead = keptFor(this._resolver, 'ahead', () => ({ read: [], found: [] }));

  constructor(config, environment, resolver, transformer, ...others) {
    super(config, environment, resolver, transformer, ...others);
    // One cache for all platforms: its keys tell apart what differs.
    transformer._config = { ...config, id: 'vorlan' };
  }

  transformFile(file, options) {
    if (options?.isInternalModule) return super.transformFile(file, options);
    while (!this.transforms.has(file) && !this.compile(file, options)) {
      if (!this.compileAhead(options)) sleep(1);
    }
    const transform = this.transforms.get(file);
    this._fileTransforms.set(file, transform);
    if (transform.sourceMapPath) this._sourceMapRegistry.set(file, transform.sourceMapPath);
    return transform.code;
  }

  /** False if another worker is just doing it. */
  compile(file, options) {
    const claim = this.claimFor(file);
    if (claim && !take(claim)) return false;
    try {
      super.transformFile(file, options);
      this.transforms.set(file, this._fileTransforms.get(file));
      this.ahead.read.push(file);
    } finally {
      if (claim) rmSync(claim, { force: true });
    }
    return true;
  }

  /** None for what is compiled already. */
  claimFor(file) {
    const transformer = this._scriptTransformer;
    if (this._coverageOptions.collectCoverage || !transformer.shouldTransform(file))
      return undefined;
    const compiled = transformer._getFileCachePath(file, this.readFile(file), {});
    return existsSync(compiled) ? undefined : `${compiled}.claim`;
  }

  /** Takes a file that those read so far import. False if there is none. */
  compileAhead(options) {
    const { read, found } = this.ahead;
    while (found.length > 0 || read.length > 0) {
      if (found.length === 0) found.push(...this.importsOf(read.shift()));
      const file = found.pop();
      try {
        if (file && !this.transforms.has(file) && this.compile(file, options)) return true;
      } catch {
        // It fails again for the test that runs it.
      }
    }
    return false;
  }

  importsOf(file) {
    const requests = this.transforms.get(file).code.matchAll(/\brequire\("([^"]+)"\)/g);
    return [...requests].flatMap(([, request]) => {
      try {
        const files = this.wayOf(file, request).map((step) => step.file);
        return files.filter((step) => /\.[jt]sx?$/.test(step));
      } catch {
        // Not every import that is written down is ever run.
        return [];
      }
    });
  }
}

module.exports = { CompilingRuntime, keptFor };
