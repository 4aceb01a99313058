/** @jest-environment node */
const shareBetweenPhones = require('./shareBetweenPhones');

const FILES = {
  'plain.ts': 'export const one = 1;',
  'asking.ts': "export const isApple = Platform.OS === 'ios';",
  'built.ts': "export const isApple = process.env.EXPO_OS === 'ios';",
};

it('compiles a file once for both phones, unless it asks which of them it runs on', async () => {
  const compile = jest.fn(async (file, { platform }) => ({
    result: {
      dependencies: [],
      output: [{ type: 'js/module', data: { code: `${file} ${platform}` } }],
    },
  }));
  const compileOnce = shareBetweenPhones(compile, __dirname);
  const bundle = (file, options) =>
    compileOnce(file, { dev: false, type: 'module', minify: true, ...options }, FILES[file]);
  const compiledFor = async (file, options) => {
    compile.mockClear();
    await Promise.all(['android', 'ios'].map((platform) => bundle(file, { ...options, platform })));
    return compile.mock.calls.map(([, { platform }]) => platform);
  };

  // The first file is asked for before it is known that there will be two phones.
  await compiledFor('plain.ts', { minify: false });
  expect(await compiledFor('plain.ts')).toEqual(['android']);
  expect(await compiledFor('asking.ts')).toEqual(['android', 'ios']);
  expect(await compiledFor('built.ts')).toEqual(['android', 'ios']);
  expect(await compiledFor('plain.ts', { dev: true })).toEqual(['android', 'ios']);
  expect(await compiledFor('plain.ts', { type: 'asset' })).toEqual(['android', 'ios']);
});

it('gives each phone a result of its own, since Metro adds to it', async () => {
  const output = [{ type: 'js/module', data: { map: 'as compiled' } }];
  const compileOnce = shareBetweenPhones(async () => ({ result: { output } }), __dirname);
  const bundle = (platform) => compileOnce('plain.ts', { platform }, FILES['plain.ts']);
  await Promise.all([bundle('android'), bundle('ios')]);

  const forAndroid = await bundle('android');
  forAndroid.result.output[0].data.map = 'as packed';
  const forApple = await bundle('ios');
  expect(forApple.result.output[0].data.map).toBe('as compiled');
});
