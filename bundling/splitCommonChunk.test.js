/** @jest-environment node */
const { runInNewContext } = require('node:vm');
const checkStartSize = require('./checkStartSize');
const splitCommonChunk = require('./splitCommonChunk');

/** Each module's size in kB, and its imports; a question mark is `import()`. */
const MODULES = {
  index: [1, 'shell', '?asset', '?trade', '?earn', '?help'],
  shell: [2100],
  asset: [1, 'trade', 'chart'],
  trade: [50, 'shell', 'list', 'hint'],
  earn: [1, 'chart', 'list'],
  help: [1, 'hint'],
  chart: [50],
  list: [50],
  hint: [1],
};
const options = {
  projectRoot: '/',
  createModuleId: (path) => Object.keys(MODULES).indexOf(path.slice(1)),
};
const textOf = (name) =>
  `__d(function(){\`${'x'.repeat(MODULES[name][0] * 1000)}\n\`},${options.createModuleId(`/${name}`)},[]);`;
const toDependency = (name) => ({
  absolutePath: `/${name.replace('?', '')}`,
  data: { data: { asyncType: name.startsWith('?') ? 'async' : null } },
});
const graph = {
  dependencies: new Map(
    Object.entries(MODULES).map(([name, [, ...imports]]) => [
      `/${name}`,
      { dependencies: imports.map(toDependency), output: [{ data: { code: textOf(name) } }] },
    ]),
  ),
};
const chunk = (name, modules, metadata) => ({
  type: 'js',
  filename: `js/${name}-1.js`,
  originFilename: name,
  source: modules.map(textOf).join('\n'),
  metadata: { modulePaths: modules.map((module) => `/${module}`), requires: [], ...metadata },
});
/** As Expo gives them: `trade` is part of `asset` too, and so has no chunk of its own. */
const bundle = () => [
  chunk('index', ['index', 'shell'], { requires: ['js/__common-1.js'] }),
  chunk('__common', ['trade', 'chart', 'list', 'hint']),
  ...['asset', 'earn', 'help'].map((name) => chunk(name, [name], { isAsync: true })),
];
const modulesIn = ({ source }) =>
  Object.keys(MODULES).filter((name) => source.includes(textOf(name)));

it('keeps each module in one file, and gives an entry its modules with few others', () => {
  const scripts = splitCommonChunk(bundle(), graph, options);
  expect(scripts.flatMap(modulesIn).sort()).toEqual(Object.keys(MODULES).sort());

  const [start, table, ...more] = scripts.filter(({ metadata }) => !metadata.isAsync);
  expect([start.metadata.requires, more]).toEqual([[table.filename], []]);
  const { files, needs } = runInNewContext(table.source, { document: { currentScript: {} } });
  const fetchedFor = (name) =>
    [...needs[options.createModuleId(`/${name}`)]]
      .flatMap((place) =>
        modulesIn(scripts.find(({ filename }) => filename === `js/${files[place]}`)),
      )
      .sort();
  expect(fetchedFor('asset')).toEqual(['asset', 'chart', 'hint', 'list', 'trade']);
  expect(fetchedFor('trade')).toEqual(['hint', 'list', 'trade']);
  expect(fetchedFor('earn')).toEqual(['chart', 'earn', 'list']);
  // Too small for a file of its own, the hint came to stand beside what is most often used with it.
  expect(fetchedFor('help')).toEqual(['help', 'hint', 'trade']);
});

it('refuses a start that is too large, and tells what brought the most', () => {
  const write = jest.spyOn(process.stderr, 'write').mockReturnValue(true);
  jest.replaceProperty(process, 'env', { START_SIZE: 'check' });
  expect(() => checkStartSize(bundle(), '/index', graph, options)).toThrow('may have 2050000');
  expect(write.mock.calls[0][0]).toMatch(/2100 kB {2}shell\s+index > shell/);
  jest.restoreAllMocks();
});
