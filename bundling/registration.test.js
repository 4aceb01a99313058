/** @jest-environment node */
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { dirname, join, resolve } = require('node:path');

const root = resolve(__dirname, '..');
const foldersIn = (folder) =>
  readdirSync(join(root, folder)).map((name) => join(root, folder, name));
const read = (file) => readFileSync(file, 'utf8');

// Jest runs whatever is imported. The app runs only what is used, or is imported without a name.
it('runs every file that defines a module before the store is made', () => {
  const list = join(root, 'src/features.ts');
  const features = [...read(list).matchAll(/from '(\..+\/feature)';/g)].map(([, source]) =>
    require.resolve(join(dirname(list), source)),
  );
  const run = new Set([join(root, 'src/index.ts'), ...features]);
  for (const file of run) {
    for (const [, source] of read(file).matchAll(/^import '(\..+|@frontend\/.+\/module)';/gm)) {
      run.add(require.resolve(source.startsWith('.') ? join(dirname(file), source) : source));
    }
  }

  const defining = [
    join(root, 'src'),
    ...foldersIn('packages').map((folder) => join(folder, 'src')),
  ]
    .filter(existsSync)
    .flatMap((folder) => readdirSync(folder, { recursive: true }).map((name) => join(folder, name)))
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .filter((file) => /^(\S.*)?moduleManager\.defineModule\(/m.test(read(file)));
  expect(defining).not.toEqual([]);
  expect(defining.filter((file) => !run.has(file))).toEqual([]);
});

it('finds every start-up by its name, to bundle them in one file', () => {
  const imports = readdirSync(join(root, 'src'), { recursive: true })
    .filter((name) => /(^|\/)feature\.ts$/.test(name))
    .flatMap(
      (name) =>
        /\bstartup: \(\) => import\('(.+)'\)/.exec(read(join(root, 'src', name)))?.[1] ?? [],
    );
  expect(imports).not.toEqual([]);
  expect(imports.filter((source) => !source.endsWith('/Startup'))).toEqual([]);
});
