/** @jest-environment node */
const { mkdtempSync, rmSync, writeFileSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { dirname, join } = require('node:path');
const skipIndexes = require('./skipIndexes');

const folder = mkdtempSync(join(tmpdir(), 'skip-indexes-'));
afterAll(() => rmSync(folder, { recursive: true }));

const write = (name, text) => writeFileSync(join(folder, `${name}.ts`), text);
const resolveRequest = jest.fn(({ originModulePath }, source) => ({
  type: 'sourceFile',
  filePath: join(dirname(originModulePath), `${source}.ts`),
}));
/** Metro's resolver as it is after a change of files. */
const refresh = () => ({
  resolveRequest,
  fileSystemLookup: () => undefined,
  originModulePath: join(folder, 'screen.ts'),
  dev: true,
});

it('looks for a name once, until a file changes', () => {
  write('index', "export * from './old';\nexport * from './new';");
  write('old', 'export const first = 1, moved = 2;');
  write('new', 'export const last = 3;');
  const find = (context, name) => skipIndexes(context, `./index?${name}`, 'web').filePath;

  const before = refresh();
  expect(find(before, 'moved')).toBe(join(folder, 'old.ts'));
  expect(find(before, 'last')).toBe(join(folder, 'new.ts'));
  resolveRequest.mockClear();
  expect(find(before, 'moved')).toBe(join(folder, 'old.ts'));
  expect(resolveRequest).not.toHaveBeenCalled();

  write('old', 'export const first = 1;  // one less');
  write('new', 'export const last = 3, moved = 2;');
  expect(find(refresh(), 'moved')).toBe(join(folder, 'new.ts'));
});
