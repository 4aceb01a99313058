// Android and iOS are compiled alike, but for the files that ask which of them they run on. So a
// release for both compiles every other file once.
const { readFileSync } = require('node:fs');
const { resolve } = require('node:path');

const PHONES = ['android', 'ios'];
/** By these alone can a script learn its platform while it is compiled. */
const ASKS_FOR_PLATFORM = /Platform|EXPO_OS/;

/** Whoever gets a result adds to it. */
const copyOf = ({ result, ...others }) => ({
  ...others,
  result: { ...result, output: result.output.map((part) => ({ ...part, data: { ...part.data } })) },
});

/** Takes the function by which Metro has a file compiled, and gives the one to use in its place. */
function shareBetweenPhones(compile, projectRoot) {
  const phones = new Set();
  const forTheOther = new Map();

  return async function compileOnce(file, options, content) {
    const { platform, dev, type, ...others } = options;
    const isForPhone = PHONES.includes(platform) && !dev && type !== 'asset';
    if (isForPhone) phones.add(platform);
    // Nothing is kept for a phone that isn't asked for.
    if (!isForPhone || phones.size < PHONES.length)
      return compile.call(this, file, options, content);

    const key = JSON.stringify([file, type, others]);
    const compiled = forTheOther.get(key);
    if (compiled) {
      forTheOther.delete(key);
      return copyOf(await compiled);
    }
    const source = content ?? readFileSync(resolve(projectRoot, file));
    if (ASKS_FOR_PLATFORM.test(source)) return compile.call(this, file, options, content);
    const result = compile.call(this, file, options, content);
    forTheOther.set(key, result);
    return copyOf(await result);
  };
}

module.exports = shareBetweenPhones;
