/** @jest-environment node */
const { basename } = require('node:path');
const { runInNewContext } = require('node:vm');
const checkStartSize = require('./checkStartSize');
const joinStartups = require('./joinStartups');
const splitCommonChunk = require('./splitCommonChunk');

const STARTUPS = 'src/shell/router/RouterStartupEffects.tsx';
const HOST = 'src/shell/router/FeatureStartups.tsx';
const HOME = 'src/tabs/home/screens.ts';
const GATES = 'src/shell/gates/Gatekeeper.tsx';
const FUTURES = 'src/trading/futures/runFutures.ts';

/** Each module's size in kB, and its imports; a question mark is `import()`. */
const MODULES = {
  index: [1, 'shell', 'signInFeature', '?trade', '?earn', '?earn/Startup.tsx', '?help'],
  shell: [2100, `?${GATES}`, `?${STARTUPS}`, `?${HOME}`, `?${FUTURES}`],
  signInFeature: [1, '?signIn', '?signIn/Startup.ts'],
  signIn: [1, 'form'],
  [STARTUPS]: [1, HOST],
  [HOST]: [1],
  'signIn/Startup.ts': [1],
  'earn/Startup.tsx': [1],
  [GATES]: [1],
  [FUTURES]: [1],
  [HOME]: [1, 'form', 'chart', 'list'],
  trade: [80, 'shell', 'chart', 'keypad', 'hint'],
  earn: [1, 'trade', 'list', 'keypad'],
  help: [1, 'form', 'hint'],
  form: [80],
  chart: [80],
  list: [80],
  keypad: [80],
  hint: [80],
};
const options = {
  projectRoot: '/',
  createModuleId: (path) => Object.keys(MODULES).indexOf(path.slice(1)),
};
const codeOf = (name) =>
  name.endsWith('Feature') ? 'access:"visitor"' : 'x'.repeat(MODULES[name][0] * 1000);
const textOf = (name) =>
  `__d(function(){\`${codeOf(name)}\n\`},${options.createModuleId(`/${name}`)},[]);`;
const toDependency = (name) => ({
  absolutePath: `/${name.replace('?', '')}`,
  data: { data: { asyncType: name.startsWith('?') ? 'async' : null } },
});
const graph = {
  dependencies: new Map(
    Object.entries(MODULES).map(([name, [, ...imports]]) => [
      `/${name}`,
      {
        path: `/${name}`,
        dependencies: new Map(imports.map((imported) => [imported, toDependency(imported)])),
        output: [{ data: { code: textOf(name) } }],
      },
    ]),
  ),
};
const chunk = (name, modules, metadata) => ({
  type: 'js',
  filename: `js/${basename(name)}-1.js`,
  originFilename: name,
  source: modules.map(textOf).join('\n'),
  metadata: { modulePaths: modules.map((module) => `/${module}`), requires: [], ...metadata },
});
const IN_START = ['index', 'shell', 'signInFeature'];
/** Expo gives the modules of a single entry a chunk of its own. */
const ENTRIES = ['signIn', GATES, STARTUPS, HOME, FUTURES, 'earn', 'help'];
const bundle = () => [
  chunk('index', IN_START, { requires: ['js/__common-1.js'] }),
  chunk(
    '__common',
    Object.keys(MODULES).filter((name) => ![...IN_START, ...ENTRIES].includes(name)),
  ),
  ...ENTRIES.map((name) => chunk(name, [name], { isAsync: true })),
];
const modulesIn = ({ source }) =>
  Object.keys(MODULES).filter((name) => source.includes(textOf(name)));

it('keeps each module in one file, and gives an entry its modules with few others', () => {
  joinStartups(graph);
  const scripts = splitCommonChunk(bundle(), graph, options);
  expect(scripts.flatMap(modulesIn).sort()).toEqual(Object.keys(MODULES).sort());

  const [start, table, ...more] = scripts.filter(({ metadata }) => !metadata.isAsync);
  expect([start.metadata.requires, more]).toEqual([[table.filename], []]);
  const { files, needs } = runInNewContext(table.source, { document: { currentScript: {} } });
  const fetchedFor = (name) =>
    Array.from(needs[options.createModuleId(`/${name}`)], (place) =>
      modulesIn(scripts.find(({ filename }) => filename === `js/${files[place]}`)).join(' + '),
    ).sort();
  expect(fetchedFor(STARTUPS)).toEqual([
    `${HOST} + signIn/Startup.ts + earn/Startup.tsx`,
    STARTUPS,
  ]);
  // Some need the chart without the list, but all of them after Home. A visitor has nothing yet.
  expect(fetchedFor(HOME)).toEqual(['chart + list', 'form', HOME]);
  expect(fetchedFor('signIn')).toEqual(['form', 'signIn']);
  expect(fetchedFor('trade')).toEqual(['chart + list', 'hint', 'trade + keypad']);
  expect(fetchedFor('help')).toEqual(['form', 'help', 'hint']);
});

it.each([HOME, 'signInFeature'])('misses %s if it has got another name', (missing) => {
  const dependencies = new Map(graph.dependencies);
  const shell = dependencies.get('/shell');
  const imports = [...shell.dependencies].filter(([name]) => name !== `?${missing}`);
  dependencies.set('/shell', { ...shell, dependencies: new Map(imports) }).delete(`/${missing}`);
  expect(() => splitCommonChunk(bundle(), { dependencies }, options)).toThrow('another name');
});

it('refuses a start that is too large, and tells what brought the most', () => {
  const write = jest.spyOn(process.stderr, 'write').mockReturnValue(true);
  expect(() => checkStartSize(bundle(), '/index', graph, options)).toThrow('may have 2060000');
  expect(write.mock.calls[0][0]).toMatch(/2100 kB {2}shell\s+index > shell/);
  jest.restoreAllMocks();
});
